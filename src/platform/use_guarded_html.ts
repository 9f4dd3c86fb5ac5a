import { useEffect, useState } from 'react';

import type { HtmlPageProps } from './web_page_types';

type Source = Pick<HtmlPageProps, 'html' | 'enclosure' | 'pictures'>;

/** The page to show, once it is made. The parser is fetched with the first text. */
export const useGuardedHtml = ({ html, enclosure, pictures }: Source): string | undefined => {
  const [page, setPage] = useState<string>();
  useEffect(() => {
    let isGone = false;
    const make = async () => {
      const { guardHtml } = await import('./guarded_html');
      if (!isGone) setPage(guardHtml([html, enclosure ?? ''], pictures));
    };
    make().catch((failure: unknown) =>
      // Thrown while React draws, so that the screen shows it.
      setPage(() => {
        throw failure;
      }),
    );
    return () => {
      isGone = true;
      setPage(undefined);
    };
  }, [html, enclosure, pictures]);
  return page;
};
