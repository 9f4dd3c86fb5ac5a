import { useEffect, useRef } from 'react';

import type { Attachment } from '../../../api/types/results';
import { usePictures, type Picture, type PicturesDefinition } from '../../../session/use_pictures';
import type { RequestManners, RequestView } from '../../../session/use_request';

export type AttachmentPages = RequestView<Picture<Attachment>[]>;

/**
 * The pictures of the pages that `source` has told of: they load once it is ready, and anew when it tells of other
 * pages. A failure of either is theirs.
 */
export const useAttachmentPages = <Page extends object = Attachment>(
  definition: PicturesDefinition<Page>,
  source: RequestView,
  pages: readonly Page[] = [],
  manners: Pick<RequestManners, 'screen'>,
): RequestView<Picture<Page>[]> => {
  const pictures = usePictures(definition, pages, { ...manners, isLazy: pages.length === 0 });
  const { load } = pictures;
  const named = pages.length ? JSON.stringify(pages) : '';
  const asked = useRef(named);

  useEffect(() => {
    const isChanged = asked.current && named && asked.current !== named;
    asked.current = named;
    if (isChanged) load();
  }, [named, load]);

  if (source.status !== 'ready') return { ...source, reply: undefined };
  return pages.length ? pictures : { ...pictures, status: 'ready', reply: [] };
};
