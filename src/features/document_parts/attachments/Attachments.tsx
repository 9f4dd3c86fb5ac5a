/*
 * Shows one tile for a document's attachments: the first page as a thumbnail, else its letter,
 * else a placeholder. `DataFrame` takes the request and passes the pages to the function that
 * chooses the tile. Navigation is left to the caller through the two press handlers.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelConstants } from '../../../foundation/labels';
import type { Scalar } from '../../../foundation/session_store';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { NoneRecorded } from '../../patient/LabelledValue/LabelledValue';
import { Section } from '../Section';
import { AttachmentThumbnail } from './AttachmentThumbnail';
import type { AttachmentPages } from './use_attachment_pages';

const { LABS_AND_IMAGING_DETAILS, LOADING_ATTACHMENTS } = LabelConstants;

/**
 * The request's reply once it has arrived, so the handlers need not deal with its absence.
 */
type Pictures = NonNullable<AttachmentPages['reply']>;

interface AttachmentsProps {
  pages: AttachmentPages;
  /**
   * Receives all the pages, though only the first is drawn, so that the caller can choose between
   * a grid and a single page.
   */
  onPressPages: (pages: Pictures) => void;
  /** Shown where there are no pages. */
  letterId?: Scalar;
  /**
   * Without it the letter is still drawn, but pressing it does nothing.
   */
  onPressLetter?: () => void;
}

/**
 * The thumbnail takes 6 off the width of 76 and adds a margin of 3 on each side: the picture is 70
 * wide, and the tile takes up 76 in all.
 */
const FirstPage = ({ image, onPress }: { image: string; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="imagebutton"
    accessibilityLabel={LocatorIDConstants.ATTACHMENTS_THUMBNAIL}
    {...TestID(LocatorIDConstants.ATTACHMENTS_THUMBNAIL)}
    onPress={onPress}
    style={styles.tile}
  >
    <AttachmentThumbnail uri={image} height={100} width={76} />
  </TouchableOpacity>
);

const Letter = ({ id, onPress }: { id: Scalar; onPress?: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.tile, styles.letter]}>
    <View {...TestID(LocatorIDConstants.IMAGE_PREVIEW)}>
      <AppImages.ImagePreview width={moderateScale(32)} height={moderateScale(33)} />
    </View>
    <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={`#${id}`} />
  </TouchableOpacity>
);

/** The first of a document's pages, or its letter. */
export const Attachments = ({ pages, onPressPages, letterId, onPressLetter }: AttachmentsProps) => (
  <Section title={LABS_AND_IMAGING_DETAILS.ATTACHMENTS}>
    <DataFrame variant="section" request={pages} loadingText={LOADING_ATTACHMENTS}>
      {(pictures) => {
        // Pages win over a letter when both exist. `onPress` stands after the spread, so a page
        // field of that name could not replace it.
        if (pictures[0]) return <FirstPage {...pictures[0]} onPress={() => onPressPages(pictures)} />;
        // Tests for truth, so an empty or zero id counts as no letter.
        return letterId ? <Letter id={letterId} onPress={onPressLetter} /> : <NoneRecorded />;
      }}
    </DataFrame>
  </Section>
);

const styles = StyleSheet.create({
  tile: { alignSelf: 'flex-start' },
  letter: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(7) },
});
