/*
 * Gives a detail page the means to move to another item of the list it was opened from. The items
 * and the index shown come from the route's params; `showItem` stores the target's details, notes
 * the opening and then rewrites the navigation stack. The details are stored before the dispatch
 * so that the new page finds them.
 */
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';

import { LabelConstants } from '../../../foundation/labels';
import { storeDocumentDetailsInCommonDataForNextPreviousNavigation } from '../../../foundation/patient_context';
import { PATIENT_CASES_LIST } from '../../../foundation/routes';
import type { UserPermissionProps } from '../../patient/access/with_user_permissions';
import type { InboxDetailsRouteParams } from '../../patient/routes';
import type { ItemSteps } from '../DetailFrame/InboxHeader';
import { noteInboxItemOpened } from './item_event';
import { getItemPage, headingOf, isGroupPage, type ItemList } from './item_pages';

const { NEXT, PREVIOUS } = LabelConstants.NAVIGATED_FROM_OPTIONS;

/** The arrows of a page that was opened from `list`; a page that was opened from elsewhere has none. */
export const useItemSteps = (list: ItemList, access: UserPermissionProps): ItemSteps | undefined => {
  const navigation = useNavigation();
  const params = useRoute().params as InboxDetailsRouteParams | undefined;
  const { itemIndex: shown = 0, inboxListItems: items = [] } = params ?? {};

  const showItem = (itemIndex: number) => {
    const item = items[itemIndex];
    // Past either end of the list there is no item, and the step does nothing.
    if (!item) return;
    const heading = headingOf(list);
    storeDocumentDetailsInCommonDataForNextPreviousNavigation(
      item,
      itemIndex > shown ? NEXT : PREVIOUS,
      heading,
      list !== PATIENT_CASES_LIST,
    );
    noteInboxItemOpened(heading);
    navigation.dispatch((state) => {
      // Drops the page shown: [list, group, document] at index 2 leaves [list, group], then [list]
      // once the group is popped.
      const beneath = state.routes.slice(0, state.index);
      // The group belongs to the item that is left.
      if (isGroupPage(beneath.at(-1)?.name)) beneath.pop();
      const routes = [...beneath, getItemPage(list, items, itemIndex)];
      // The new page is the last route, so its index equals the number of routes beneath it.
      return CommonActions.reset({ ...state, routes, index: beneath.length });
    });
  };

  return items.length ? { ...access, showItem } : undefined;
};
