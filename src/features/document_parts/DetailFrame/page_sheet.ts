import { createContext, useContext, type ReactNode } from 'react';

import type { CustomBottomSheetProps } from '../../../components/CustomBottomSheet/CustomBottomSheet';

export type SheetFrame = Pick<CustomBottomSheetProps, 'parentViewHeight' | 'dismiss'>;

/** Draws a sheet over the whole page, in place of any that is open. */
export type ShowSheet = (draw: (frame: SheetFrame) => ReactNode) => void;

export const PageSheetContext = createContext<ShowSheet>(() => undefined);

/** For any part of a detail page: the page keeps its sheets, so no part has to hand them up. */
export const usePageSheet = (): ShowSheet => useContext(PageSheetContext);
