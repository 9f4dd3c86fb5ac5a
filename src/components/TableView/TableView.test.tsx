/*
 * Checks the table by sending it layout and scroll events by hand, as nothing is really laid out
 * under Jest. The shared data has one fixed and two scrolling columns, so each row is split over
 * both panes and its halves must agree. A test reports sizes for some cells, lets the pending
 * frame run, and then looks at row heights, at visibility or at which columns exist.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet, Text, type ViewStyle } from 'react-native';

import { TableView } from './TableView';

/**
 * With a renderer the cell takes a measured minimum width instead of a column's fixed one, so the
 * tests go through the measuring path.
 */
const cell = (text: string) => ({ extraData: text, renderer: (value: string) => <Text>{value}</Text> });
const columns = [{ ...cell('Analyte'), isColumnFixed: true }, cell('Value'), cell('Notes')];
const rows = [
  [cell('Sodium'), cell('140'), cell('')],
  [cell('Potassium'), cell('4.2'), cell('Drawn twice')],
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Lays out cells by their text and lets the frame pass in which the measured sizes are taken over. */
const layOut = (sizes: Record<string, [width: number, height: number]>) => {
  for (const [text, [width, height]] of Object.entries(sizes)) {
    // The event climbs from the text to the nearest `onLayout`, which is that of the cell around
    // it.
    fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout: { width, height } } });
  }
  act(() => jest.advanceTimersByTime(50));
};

/** The height of the row that holds a cell: the second view around its text. */
const heightBeside = (text: string) => {
  let element = screen.getByText(text);
  // Other components stand between the native views in this tree, so a step counts only when the
  // type is the plain string View.
  for (let views = 0; views < 2; views += Number(String(element.type) === 'View')) element = element.parent!;
  return (StyleSheet.flatten(element.props.style) as ViewStyle).height;
};

test('both parts of a row are as high as its highest cell, whichever is measured last', () => {
  render(<TableView columns={columns} rows={rows} />);
  layOut({ Analyte: [80, 30], Sodium: [70, 20], Potassium: [90, 20] });
  // Row 2 has 20 from its fixed cell. The 60 raises it, and the 25 reported last does not lower
  // it, because sizes only grow.
  layOut({ 'Drawn twice': [120, 60], '4.2': [30, 25] });
  const cells = ['Analyte', 'Value', 'Sodium', '140', 'Potassium', 'Drawn twice'];
  expect(cells.map(heightBeside)).toEqual([30, 30, 20, 20, 60, 60]);
  // A cell that grows later, as when a font arrives, takes its row along.
  layOut({ Potassium: [90, 75] });
  expect([heightBeside('Potassium'), heightBeside('4.2')]).toEqual([75, 75]);
});

test('a row stays hidden until every row above it is measured', () => {
  render(<TableView columns={columns} rows={rows} />);
  // Rows 0 and 2 now have heights but row 1 has none, so only row 0 counts as placed.
  layOut({ Analyte: [80, 30], Potassium: [90, 20] });
  expect(screen.getByText('Value')).toBeVisible();
  expect(screen.getByText('4.2')).not.toBeVisible();
  layOut({ Sodium: [70, 20] });
  expect(screen.getByText('4.2')).toBeVisible();
});

test('a table keeps the rows that it was first shown with', () => {
  const { rerender } = render(<TableView columns={columns} rows={rows} />);
  // No new `key` is given, so the component keeps its state, and with it the panes split at the
  // first drawing.
  rerender(<TableView columns={columns} rows={[[cell('Chloride'), cell('101')]]} />);
  expect(screen.getByText('Potassium')).toBeOnTheScreen();
  expect(screen.queryByText('Chloride')).toBeNull();
});

test('of many columns, those in view and their neighbours are drawn', () => {
  const names = Array.from({ length: 200 }, (_, index) => `Visit ${index}`);
  const columnsOfVisits = [{ ...cell('Vital'), isColumnFixed: true }, ...names.map(cell)];
  render(<TableView columns={columnsOfVisits} rows={[]} />);
  const drawn = () => screen.getAllByText(/^Visit/).map((element) => names.indexOf(element.props.children));
  expect(drawn()[0]).toBe(0);
  expect(drawn().length).toBeLessThan(20);

  // The outer, sideways scroller comes first in the tree; the one for the rows is inside it.
  const [scroller] = screen.UNSAFE_getAllByType(ScrollView);
  fireEvent(scroller!, 'layout', { nativeEvent: { layout: { width: 300, height: 400 } } });
  // The other visits are unmeasured and count as 100 wide too, which makes 200 columns 20,000
  // wide.
  layOut({ 'Visit 0': [100, 30] });
  const scrollTo = (x: number) =>
    fireEvent.scroll(scroller!, {
      nativeEvent: {
        contentOffset: { x, y: 0 },
        contentSize: { width: 20_000, height: 400 },
        layoutMeasurement: { width: 300, height: 400 },
      },
    });
  // 19,700 / 300 rounds down to page 65. Columns ending before 64 × 300 = 19,200 are skipped,
  // which leaves Visit 191 to Visit 199, nine in all.
  scrollTo(19_700);
  expect(drawn()).toEqual(expect.arrayContaining([197, 198, 199]));
  expect(drawn().length).toBeLessThan(20);
  // On page 0 the columns that begin before 3 × 300 = 900 are drawn, Visit 0 to Visit 8.
  scrollTo(0);
  expect(drawn()).toEqual(expect.arrayContaining([0, 1, 2]));
});
