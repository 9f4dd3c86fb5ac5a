/*
 * Shows the pages of an attachment as thumbnails in two columns and opens the pressed one in the
 * image list. The grid hands up only the index of a thumbnail; the screen passes it on together
 * with the same `pages`, so their order must not change on the way. One screen serves the chart
 * and the inbox, and useIsFromInbox decides which of the two image lists follows.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity } from 'react-native';

import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import {
  CHART_IMAGE_LIST_SCREEN,
  INBOX_IMAGE_LIST_SCREEN,
  type CHART_ATTACHMENT_GRID_SCREEN,
  type INBOX_ATTACHMENT_GRID_SCREEN,
} from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { AttachmentFrame, useIsFromInbox } from '../attachments/AttachmentFrame';
import { AttachmentThumbnail } from '../attachments/AttachmentThumbnail';
import type { AttachmentPage } from '../routes';

interface AttachmentGridProps {
  pages: readonly AttachmentPage[];
  /**
   * The index counts from 0, whereas the label read out for a thumbnail counts from 1.
   */
  handleThumbnailClick: (index: number) => void;
}

const GAP = moderateScale(16);

const AttachmentGrid = ({ pages, handleThumbnailClick }: AttachmentGridProps) => {
  // Set by the list's onLayout, so the cells get their real width on the render after it, and a
  // new one whenever the list is resized.
  const [width, setWidth] = useState(0);
  // Leaving scaling aside, a list 400 wide gives (400 - 16) / 2 - 24 = 168. Two cells and the gap
  // take 352, and the centred grid leaves 24 on either side.
  const cellWidth = (width - GAP) / 2 - moderateScale(24);
  return (
    <FlatList
      data={pages}
      numColumns={2}
      keyExtractor={(_, index) => String(index)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.grid}
      renderItem={({ item, index }) => (
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel={`Page ${index + 1} of ${pages.length}`}
          {...TestID(`attachmentGridThumbnail-${index}`)}
          onPress={() => handleThumbnailClick(index)}
        >
          <AttachmentThumbnail uri={item.image} height={200} width={cellWidth} />
        </TouchableOpacity>
      )}
    />
  );
};

type AttachmentGridScreenProps = ScreenProps<
  typeof CHART_ATTACHMENT_GRID_SCREEN | typeof INBOX_ATTACHMENT_GRID_SCREEN
>;

/** All pages of one attachment. */
export const AttachmentGridScreen = ({ route }: AttachmentGridScreenProps) => {
  const navigation = useNavigation();
  const isFromInbox = useIsFromInbox();
  const { pages, title, hideCustomHeader } = route.params;

  const openPage = (selected: number) =>
    navigation.navigate(isFromInbox ? INBOX_IMAGE_LIST_SCREEN : CHART_IMAGE_LIST_SCREEN, {
      pages,
      title,
      selected,
      hideCustomHeader: true,
    });

  return (
    <AttachmentFrame title={title} hideCustomHeader={hideCustomHeader}>
      <AttachmentGrid pages={pages} handleThumbnailClick={openPage} />
    </AttachmentFrame>
  );
};

const styles = StyleSheet.create({
  grid: { alignSelf: 'center', gap: GAP, paddingVertical: GAP },
  row: { gap: GAP },
});
