/*
 * Guards two rules for adding a chart section: its key must be new to the whole store, and its
 * action types must belong to it alone.
 */
import { typeOf } from '../store/core/section';
import { lumorareducer } from '../store/registry';
import { reducer } from '.';

it('shares no key with the rest of the store, where one section would replace the other', () => {
  expect(Object.keys(reducer).filter((key) => key in lumorareducer)).toEqual([]);
});

it('has one section for each action type, though some share a name', () => {
  const types = Object.values(reducer).flatMap((section) =>
    Object.keys(section.handlers).map((handler) => typeOf(section, handler)),
  );
  // A Set drops repeats, so a type claimed twice makes the sizes differ.
  expect(types).toHaveLength(new Set(types).size);
});
