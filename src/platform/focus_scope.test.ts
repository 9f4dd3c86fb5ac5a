/*
 * Runs the native `keepFocusIn` on a tree of fake views, which link parents and children as its
 * upward walk needs and keep the props last set on them.
 */
import type { HostInstance } from 'react-native';

import { keepFocusIn } from './focus_scope';

class FakeView {
  parentElement?: FakeView;
  props: object = {};
  constructor(readonly children: FakeView[] = []) {
    for (const child of children) child.parentElement = this;
  }
  setNativeProps(props: object) {
    this.props = props;
  }
}

test('screen readers reach the sheet alone, and the whole page again after it', () => {
  const [content, sheet, header, tabBar] = [
    new FakeView(),
    new FakeView([new FakeView()]),
    new FakeView(),
    new FakeView(),
  ];
  const page = new FakeView([header, new FakeView([content, sheet])]);
  const all = [header, content, tabBar, sheet, sheet.children[0]!, page, new FakeView([page, tabBar])];
  const reachable = () =>
    all.map(
      ({ props }) => !('importantForAccessibility' in props) || props.importantForAccessibility === 'auto',
    );

  const release = keepFocusIn(sheet as unknown as HostInstance);
  // In the order of `all`: header, content and tab bar are hidden, while the sheet, its child and
  // both ancestors stay untouched, since hiding an ancestor would hide the sheet too.
  expect(reachable()).toEqual([false, false, false, true, true, true, true]);
  release();
  expect(reachable()).not.toContain(false);
});
