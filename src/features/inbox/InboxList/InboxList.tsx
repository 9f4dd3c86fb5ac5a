import { LegendList, type LegendListRenderItemProps } from '@legendapp/list/react-native';
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { InboxBucketItem } from '../../../api/types/inbox';
import {
  CustomActivityIndicator,
  CustomActivityIndicatorSizes,
} from '../../../components/CustomActivityIndicator/CustomActivityIndicator';
import { ErrorComponent } from '../../../components/ErrorComponent/ErrorComponent';
import { rowKey } from '../../../components/row_key';
import { moderateScale } from '../../../components/theme/scaling';
import { useShieldOnMove } from '../../../components/TouchShield/TouchShield';
import type { ErrorDetails } from '../../../session/alerts';
import type { InboxCategoryVariant } from './inbox_texts';
import { InboxListItem } from './InboxListItem';

interface InboxListProps {
  listData: readonly InboxBucketItem[];
  variant: InboxCategoryVariant;
  refreshing: boolean;
  onRefresh: () => void;
  loadingMore: boolean;
  /** Why there are no further items yet. */
  error?: ErrorDetails;
  onRetry: () => void;
  /** Called whenever the end of the list comes into reach. */
  onLoadMoreHandler: () => void;
  onSubmit: (item: InboxBucketItem, index: number) => void;
}

/** The list asks for all keys with every new page; made anew, thousands of texts cost more than drawing the rows. */
const keys = new WeakMap<InboxBucketItem, string>();

/** Two items may share an id. */
const keyOf = (item: InboxBucketItem, index: number) => {
  const key = keys.get(item) ?? rowKey(index, item.eventId);
  keys.set(item, key);
  return key;
};

/** The items of a category: thousands, so their rows are used again as the list moves. */
export const InboxList = memo(
  ({
    listData,
    variant,
    refreshing,
    onRefresh,
    loadingMore,
    error,
    onRetry,
    onLoadMoreHandler,
    onSubmit,
  }: InboxListProps) => {
    useShieldOnMove(listData);
    const renderItem = useCallback(
      ({ item, index }: LegendListRenderItemProps<InboxBucketItem>) => (
        <InboxListItem bucketData={item} itemIndex={index} variant={variant} onPress={onSubmit} />
      ),
      [variant, onSubmit],
    );
    const footer = loadingMore ? (
      <CustomActivityIndicator size={CustomActivityIndicatorSizes.SMALL} />
    ) : (
      error && <ErrorComponent variant="section" errorDetails={error} onSubmit={onRetry} />
    );
    return (
      <LegendList
        data={listData}
        keyExtractor={keyOf}
        renderItem={renderItem}
        recycleItems
        estimatedItemSize={moderateScale(79)}
        refreshing={refreshing}
        onRefresh={onRefresh}
        onEndReached={onLoadMoreHandler}
        onEndReachedThreshold={0.5}
        ListFooterComponent={footer && <View style={styles.footer}>{footer}</View>}
      />
    );
  },
);
InboxList.displayName = 'InboxList';

const styles = StyleSheet.create({
  footer: { minHeight: moderateScale(80), padding: moderateScale(16) },
});
