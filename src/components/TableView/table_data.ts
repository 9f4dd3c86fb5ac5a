import type { ReactNode } from 'react';

/** Draws itself from `extraData` if it has a renderer, else as the plain text of `data`. */
export interface TableViewCell {
  data?: { value?: string };
  /** Handed to the renderer. A member `style` is laid over the cell's own style. */
  extraData?: unknown;
  // A method, so that each renderer may name the type of its own data.
  renderer?(extraData: unknown): ReactNode;
}

export interface TableViewColumn extends TableViewCell {
  /** Fixed columns come first and never scroll sideways. */
  isColumnFixed?: boolean;
  /** Of the cells without a renderer; the others are measured. */
  width?: number;
}

export type TableViewRow = readonly TableViewCell[];

/** One of the two panes: some columns, their cells by row, and the number of the first of them. */
export interface Pane {
  columns: readonly TableViewColumn[];
  rows: readonly TableViewRow[];
  firstColumn: number;
}

/** Some of a pane's columns, up to `end`. */
export const cutPane = ({ columns, rows, firstColumn }: Pane, start: number, end?: number): Pane => ({
  columns: columns.slice(start, end),
  rows: rows.map((row) => row.slice(start, end)),
  firstColumn: firstColumn + start,
});

export const splitPanes = (columns: readonly TableViewColumn[], rows: readonly TableViewRow[]) => {
  const whole: Pane = { columns, rows, firstColumn: 0 };
  const count = columns.filter(({ isColumnFixed }) => isColumnFixed).length;
  return { left: cutPane(whole, 0, count), right: cutPane(whole, count) };
};
