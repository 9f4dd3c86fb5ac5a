import { useEffect, useRef } from 'react';

import type { Attachment } from '../../../api/types/results';
import { usePictures, type Picture, type PicturesDefinition } from '../../../session/use_pictures';
import type { RequestManners, RequestView } from '../../../session/use_request';

export type AttachmentPages = RequestView<Picture<Attachment>[]>;

/**
 * The pictures of the pages that `source` has told of: they load once it is ready, and anew when it tells of other
 * pages. A failure of either is theirs.
 */
export const useAttachmentPages = (
  definition: PicturesDefinition<Attachment>,
  source: RequestView,
  pages: readonly Attachment[] = [],
  manners: Pick<RequestManners, 'screen'>,
): AttachmentPages => {
  const pictures = usePictures(definition, pages, { ...manners, isLazy: pages.length === 0 });
  const { load } = pictures;
  const ids = pages.map(({ pageId }) => pageId).join();
  const asked = useRef(ids);

  useEffect(() => {
    const isChanged = asked.current && ids && asked.current !== ids;
    asked.current = ids;
    if (isChanged) load();
  }, [ids, load]);

  if (source.status !== 'ready') return { ...source, reply: undefined };
  return pages.length ? pictures : { ...pictures, status: 'ready', reply: [] };
};
