/*
 * Draws the scanned files of an encounter as tiles in a section that folds, and opens the pages of
 * the one pressed. The files and the state of their request come in as props from the caller; the
 * component itself remembers only whether the section is unfolded. Tiles and request state are
 * drawn together, not one instead of the other, so files already there can be opened while the
 * rest loads or has failed.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Accordian } from '../../../components/Collapsible/Accordian';
import { AccordianAnchorDirection } from '../../../components/Collapsible/AccordianTitleBar';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { AppImages } from '../../../components/images/AppImages';
import { rowKey } from '../../../components/row_key';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { Touchable } from '../../../components/Touchable/Touchable';
import { getDateWithFormatForAttachments } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { INBOX_ATTACHMENT_GRID_SCREEN, INBOX_IMAGE_LIST_SCREEN } from '../../../foundation/routes';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { EncounterFile, EncounterFiles } from './use_encounter_files';

const { ATTACHMENTS, LOADING_ATTACHMENTS } = LabelConstants;

/**
 * Shows the number and date of a file. It knows nothing of the pages; the section decides where a
 * press leads.
 */
const FileTile = ({ file, onPress }: { file: EncounterFile; onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.tile}>
    <View {...TestID(LocatorIDConstants.IMAGE_PREVIEW)}>
      <AppImages.ImagePreview width={moderateScale(32)} height={moderateScale(33)} />
    </View>
    <View style={styles.texts}>
      <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} numberOfLines={1} text={`#${file.id}`} />
      <CustomLabel type={LabelTypes.BODY_SMALL} text={getDateWithFormatForAttachments(file.createdDate)} />
    </View>
  </Touchable>
);

/**
 * The papers scanned at an encounter; without any there is no such section. One that can't be had leaves the others to
 * be read, and the summary below.
 */
export const EncounterAttachments = ({ files, request, isExpected }: EncounterFiles) => {
  const navigation = useNavigation();
  // Unfolded at first. `setExpanded` is passed to the header as it is, so `Accordian` has to call
  // it with the new state.
  const [isExpanded, setExpanded] = useState(true);

  const open = ({ images }: EncounterFile) => {
    // Both pages take the same parameters, with each image wrapped in an object of its own.
    const params = { pages: images.map((image) => ({ image })), title: ATTACHMENTS, hideCustomHeader: true };
    // A file of three pages opens the grid, to choose from; one with a single page goes straight
    // to the image, with the first selected.
    if (images.length > 1) navigation.navigate(INBOX_ATTACHMENT_GRID_SCREEN, params);
    else navigation.navigate(INBOX_IMAGE_LIST_SCREEN, { ...params, selected: 0 });
  };

  // Has to stay below the hooks, which React needs to be called in the same order on each render.
  if (!isExpected) return null;
  // The count is withheld until the request is ready, since a number taken earlier could be too
  // low. The `DataFrame` below the tiles has no children: it is there for the loading text and for
  // a failure, not for the files.
  return (
    <Accordian
      accordianTitle={ATTACHMENTS}
      accordianAnchorDirection={AccordianAnchorDirection.LEFT}
      count={request.status === 'ready' ? files.length : undefined}
      isExpanded={isExpanded}
      onHeaderPress={setExpanded}
      containerStyle={styles.section}
      content={
        <ScrollView style={styles.files} contentContainerStyle={styles.grid}>
          {files.map((file, index) => (
            <FileTile key={rowKey(index, file.id)} file={file} onPress={() => open(file)} />
          ))}
          <View style={styles.state}>
            <DataFrame variant="section" request={request} loadingText={LOADING_ATTACHMENTS} />
          </View>
        </ScrollView>
      }
    />
  );
};

/**
 * Tiles of half the width stand two in a row. The state takes the full width and so gets a row of
 * its own beneath them. `files` limits the height of the scroll view, so further rows are reached
 * by scrolling inside it.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: moderateScale(16) },
  // However many there are, the summary keeps most of the page.
  files: { maxHeight: moderateScale(132) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: moderateScale(8) },
  tile: {
    width: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(6),
  },
  texts: { flex: 1, paddingRight: moderateScale(8) },
  state: { width: '100%' },
});
