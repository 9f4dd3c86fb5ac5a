/*
 * Shows the page at `index` in a bordered box and lets the user step to its neighbours. Index and
 * failure flag live here: `Pager` only asks for another index through `show`, and `ImageViewer`
 * reports a failed load through `onError`. A failure replaces the viewer with a message until the
 * next step clears it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { getMessageFromLD } from '../../../foundation/messages';
import type { CHART_IMAGE_LIST_SCREEN, INBOX_IMAGE_LIST_SCREEN } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { AttachmentFrame } from '../attachments/AttachmentFrame';
import { ImageViewer } from './ImageViewer';
import { Pager } from './Pager';

type ImageListScreenProps = ScreenProps<typeof CHART_IMAGE_LIST_SCREEN | typeof INBOX_IMAGE_LIST_SCREEN>;

/** The pages of one attachment, one at a time. */
export const ImageListScreen = ({ route }: ImageListScreenProps) => {
  const { pages, selected, title, hideCustomHeader } = route.params;
  const { height } = useWindowDimensions();
  // `selected` only sets the opening page; later changes of the route parameter do not move an
  // already mounted screen.
  const [index, setIndex] = useState(selected);
  const [hasFailed, setFailed] = useState(false);
  // Undefined when the index lies outside `pages`, for instance with an empty list; the box then
  // stays empty.
  const page = pages[index];

  const show = (next: number) => {
    // The flag belongs to the page being left. If it stayed set, the next page would show the
    // failure message and its viewer would not be mounted. Paging back to a failed page therefore
    // tries it again.
    setFailed(false);
    setIndex(next);
  };

  return (
    <AttachmentFrame title={title} hideCustomHeader={hideCustomHeader}>
      <View style={[styles.frame, { height: height * (height > 700 ? 0.65 : 0.6) }]}>
        {hasFailed ? (
          <CustomLabel
            type={LabelTypes.HEADER1_SEMIBOLD}
            style={styles.failure}
            text={getMessageFromLD(MESSAGE_CONSTANTS_KEYS.UNABLE_TO_FETCH)}
          />
        ) : (
          page && <ImageViewer key={index} imageUrl={page.image} onError={() => setFailed(true)} />
        )}
      </View>
      {pages.length > 1 && <Pager index={index} count={pages.length} onChange={show} />}
    </AttachmentFrame>
  );
};

const styles = StyleSheet.create({
  frame: {
    width: '90%',
    flexShrink: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    marginTop: moderateScale(16),
    borderWidth: 1,
    borderRadius: moderateScale(8),
    borderColor: Colors.corviaMist01,
    overflow: 'hidden',
  },
  failure: { textAlign: 'center', padding: moderateScale(16) },
});
