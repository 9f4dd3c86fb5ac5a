import { useRef } from 'react';

import type { ApiObject } from '../api/request';
import { APIManager, getDownloadError } from '../api/transport';
import type { ApiErrorObject } from '../api/types/envelope';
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

/** As long as any other request may take; a large page on a slow network takes longer, but never rests so long. */
const REST = 120_000;

interface Turn {
  /** Nobody awaits the page any more. */
  isLeft: () => boolean;
  /** When data last arrived. */
  movedAt: number;
}

const download = (request: ApiObject, turn: Turn): Promise<string> =>
  new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const keepWaiting = () => {
      turn.movedAt = Date.now();
      clearTimeout(timer);
      timer = setTimeout(() => reject(new Error('The download has come to a stop')), REST);
    };
    keepWaiting();
    void APIManager.getBase64String(request, undefined, keepWaiting)
      .then(({ image }) => resolve(image), reject)
      .finally(() => clearTimeout(timer));
  });

/** How many pages of one document are fetched side by side. */
const AT_ONCE = 2;

/** And of all documents: requests of one that was left run on. A phone has five connections to the service. */
const AT_MOST = 3;

/** Without data for so long, pages that were left make room for one more. The last connection is for the rest of the app. */
const PATIENCE = 5000;

const turns = new Set<Turn>();

const isFull = () => {
  const isStuck = ({ isLeft, movedAt }: Turn) => Date.now() - movedAt >= PATIENCE && isLeft();
  return turns.size >= AT_MOST + ([...turns].every(isStuck) ? 1 : 0);
};

const takeTurn = async (turn: Turn): Promise<void> => {
  // Who awaits it is known only when the question has been put.
  await undefined;
  while (isFull() && !turn.isLeft()) await new Promise((resolve) => setTimeout(resolve, 100));
  turns.add(turn);
};

const LEFT = new Error('The document was left');

/** What has come or is under way, by its address: another try asks only for the rest. */
interface Kept {
  /** The patient and the session are still those for whom it was asked. */
  isValid: () => boolean;
  images: Map<string, Promise<string>>;
}

async function downloadPictures<Page extends object>(
  { build, keepsOthers }: PicturesDefinition<Page>,
  pages: readonly Page[],
  { isValid, images }: Kept,
  isAwaited: () => boolean,
): Promise<Answer<Picture<Page>[]>> {
  const imageOf = (page: Page, turn: Turn) => {
    const request = build(page);
    const image = images.get(request.url) ?? download(request, turn);
    images.set(request.url, image);
    image.catch(() => images.delete(request.url));
    return image;
  };
  const ordered = inOrder(pages);
  const ahead = ordered.values();
  const come = new Map<Page, string>();
  let failure: ApiErrorObject | undefined;
  let isOver = false;
  const isLeft = () => isOver || !isValid() || !isAwaited();

  const fetchInTurn = async () => {
    for (const page of ahead) {
      const turn = { isLeft, movedAt: Date.now() };
      await takeTurn(turn);
      try {
        if (isLeft()) throw LEFT;
        come.set(page, await imageOf(page, turn));
      } catch (error) {
        if (!keepsOthers || error === LEFT) throw error;
        failure ??= getDownloadError(error);
      } finally {
        turns.delete(turn);
      }
    }
  };
  try {
    await Promise.all(Array.from({ length: AT_ONCE }, fetchInTurn));
  } catch (error) {
    isOver = true;
    if (error === LEFT || !isValid()) return { kind: 'dropped' };
    return { kind: 'failure', failure: getDownloadError(error) };
  }
  if (!isValid()) return { kind: 'dropped' };
  const reply = ordered.flatMap((page) => {
    const image = come.get(page);
    return image ? { ...page, image } : [];
  });
  return { kind: 'reply', reply, body: { reply }, failure };
}

/** All pictures or none, unless the definition says otherwise: a document with a page missing would read as whole. */
export const usePictures = <Page extends object>(
  definition: PicturesDefinition<Page>,
  pages: readonly Page[],
  manners: Manners,
): RequestView<Picture<Page>[]> => {
  const kept = useRef<Kept>(undefined);
  return useAsking<Picture<Page>[]>({
    asksOnce: true,
    ...manners,
    method: definition.method,
    trace: definition.trace,
    ask: (_, isAwaited) => {
      if (!kept.current?.isValid()) {
        kept.current = { isValid: takeTicket({ ofPatient: true }), images: new Map() };
      }
      return downloadPictures(definition, pages, kept.current, isAwaited);
    },
  });
};
