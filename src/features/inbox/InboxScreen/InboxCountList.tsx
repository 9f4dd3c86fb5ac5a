/*
 * Lists the inbox categories that are switched on and have a count, each as a row with its badges
 * and total. getCountedCategories picks and orders them from the reply, which the parent loads and
 * refreshes. A tap first checks the connection and whether the category has a list, then stores
 * the category's event name, sends the tap event and navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { InboxCountReply } from '../../../api/types/inbox';
import { CountBadge, CountBadgeVariants } from '../../../components/CountBadge/CountBadge';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import { StatusBadge, StatusBadgeVariants } from '../../../components/StatusBadge/StatusBadge';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { useNetworkStatus } from '../../../foundation/device';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { triggerOfflineAlert } from '../../../session/alerts';
import { EventService } from '../../../telemetry/event_service';
import { getCountedCategories, type CountedCategory } from '../categories';
import { InboxConfig } from '../inbox_config';

const { CRITICAL, ABNORMAL } = LabelConstants.INBOX_COUNT;

interface CategoryRowProps {
  category: CountedCategory;
  onPress: () => void;
}

/**
 * Counts are compared as numbers: "3" draws a badge, while "0" does not, and a missing count
 * becomes NaN, which is not above 0 either. The comparison also yields a boolean, so no bare 0
 * lands in the View. The total ends in null for the same reason.
 */
const CategoryRow = ({ category: { label, totalCount, critical, abnormal }, onPress }: CategoryRowProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} text={label} testId={label} />
      <View style={styles.badges}>
        {Number(critical) > 0 && (
          <StatusBadge variant={StatusBadgeVariants.CRITICAL} text={`${critical} ${CRITICAL}`} />
        )}
        {Number(abnormal) > 0 && (
          <StatusBadge variant={StatusBadgeVariants.ALERT} text={`${abnormal} ${ABNORMAL}`} />
        )}
      </View>
    </View>
    {totalCount ? <CountBadge variant={CountBadgeVariants.REGULAR} count={Number(totalCount)} /> : null}
    <View {...TestID(LocatorIDConstants.CHEVRON)}>
      <AppImages.Chevron width={moderateScale(12)} height={moderateScale(12)} />
    </View>
  </TouchableOpacity>
);

interface InboxCountListProps {
  countDetailsData: InboxCountReply;
  refreshing: boolean;
  onRefresh: () => void;
}

/** How many items wait in each category. */
export const InboxCountList = ({ countDetailsData, refreshing, onRefresh }: InboxCountListProps) => {
  const navigation = useNavigation();
  // Read through a hook, so the handler below works with the state of the latest render and not
  // with that of the first one.
  const isConnected = useNetworkStatus();

  const openCategory = ({ key }: CountedCategory) => {
    // Comes first, so a tap without a connection shows the alert and neither stores, reports nor
    // opens anything.
    if (!isConnected) return triggerOfflineAlert();
    // Some category keys have no list: urgent, document and unknownDocument are absent from the
    // config. Without this line the destructuring below would throw for them; it also justifies
    // the cast.
    if (!(key in InboxConfig)) return;
    const { navigationSource, categoryTapEventName } = InboxConfig[key as keyof typeof InboxConfig];
    // Set before the event and the navigation, so whatever reads this key from then on finds the
    // category just tapped.
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.INBOX_SELECTED_CATEGORY, categoryTapEventName);
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.INBOX_CATEGORY_TAP_EVENT, SECTIONS.INBOX2, '');
    navigation.navigate(navigationSource);
  };

  // The categories are worked out on each render because their switches are read at that moment;
  // keeping them by reply alone would miss a changed switch. Each key occurs once in the mappings,
  // so it can serve as the row's key.
  return (
    <FlatList
      data={getCountedCategories(countDetailsData)}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => <CategoryRow category={item} onPress={() => openCategory(item)} />}
      refreshing={refreshing}
      onRefresh={onRefresh}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={Separator}
    />
  );
};

/**
 * The texts take up the free width and so push the total and the chevron to the right; the badges
 * wrap when both do not fit on one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: moderateScale(56),
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(12),
  },
  texts: { flex: 1, gap: moderateScale(6) },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
});
