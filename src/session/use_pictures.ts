import type { ApiObject } from '../api/request';
import { APIManager, getDownloadError } from '../api/transport';
import { takeTicket } from '../store/core/freshness';
import type { Answer } from './ask';
import { useAsking, type Manners, type RequestView } from './use_asking';

/** Pictures of the open patient, one for each page. No section of the store keeps them. */
export interface PicturesDefinition<Page> {
  /** Called anew for each download. */
  build: (page: Page) => ApiObject;
  method: string;
  /** Times them all as one. */
  trace?: string;
  /** When some can't be had, the request has failed, and yet the others are its `reply`. */
  keepsOthers?: boolean;
}

export type Picture<Page> = Page & { image: string };

const inOrder = <Page extends { sequence?: number }>(pages: readonly Page[]) =>
  [...pages].sort((one, other) => (one.sequence ?? 0) - (other.sequence ?? 0));

/** As long as any other request may take. A download has no limit of its own, and would keep the loader for ever. */
const DOWNLOAD_TIME = 120_000;

const inTime = <Result>(download: Promise<Result>): Promise<Result> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The download took too long')), DOWNLOAD_TIME);
  });
  return Promise.race([download, late]).finally(() => clearTimeout(timer));
};

async function downloadPictures<Page extends object>(
  { build, keepsOthers }: PicturesDefinition<Page>,
  pages: readonly Page[],
): Promise<Answer<Picture<Page>[]>> {
  const isWanted = takeTicket({ ofPatient: true });
  const download = async (page: Page) => {
    const { image } = await APIManager.getBase64String(build(page), undefined);
    return { ...page, image };
  };
  const downloads = inOrder(pages).map((page) => inTime(download(page)));
  const answer = await Promise.all(downloads).then(
    (reply): Answer<Picture<Page>[]> => ({ kind: 'reply', reply, body: { reply } }),
    async (error: unknown): Promise<Answer<Picture<Page>[]>> => {
      const failure = getDownloadError(error);
      if (!keepsOthers) return { kind: 'failure', failure };
      const ended = await Promise.allSettled(downloads);
      const reply = ended.flatMap((one) => (one.status === 'fulfilled' ? one.value : []));
      return { kind: 'reply', reply, body: { reply }, failure };
    },
  );
  return isWanted() ? answer : { kind: 'dropped' };
}

/** All pictures or none, unless the definition says otherwise: a document with a page missing would read as whole. */
export const usePictures = <Page extends object>(
  definition: PicturesDefinition<Page>,
  pages: readonly Page[],
  manners: Manners,
): RequestView<Picture<Page>[]> =>
  useAsking<Picture<Page>[]>({
    asksOnce: true,
    ...manners,
    method: definition.method,
    trace: definition.trace,
    ask: () => downloadPictures(definition, pages),
  });
