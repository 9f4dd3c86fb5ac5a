/*
 * Shows the introduction as a carousel with a Skip button, and reports to analytics how the user
 * moves through it. Texts and pictures both come from `onboardingPages` and are matched by
 * position, so the two arrays must keep the same order and length. The carousel reports scrolling,
 * from which the shown page is tracked; that page decides what a skip is recorded against and when
 * Skip disappears. Skipping and the last page's button both end in `onFinish`.
 */
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { Carousal } from '../../components/Carousal/Carousal';
import {
  CarousalVariant,
  PAGE_WIDTH,
  type CarousalItemData,
} from '../../components/Carousal/carousal_item_data';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { Touchable } from '../../components/Touchable/Touchable';
import { EVENT_TYPES, SECTIONS } from '../../foundation/event_names';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { EventService } from '../../telemetry/event_service';
import { onboardingPages } from './onboarding_pages';

/** The practice's flags word the pages, so they are read when the screen opens. */
const readPages = (): CarousalItemData[] =>
  onboardingPages.map(({ title, message }, index) => ({
    id: index + 1,
    title: getMessageFromLD(title),
    subtitle: getMessageFromLD(message),
    variant: CarousalVariant.IMAGE_ONLY,
  }));

/**
 * The strings stored for analytics under ONBOARDING_SELECTION.
 */
const selections = { next: '1', skip: '0' } as const;

/**
 * `page` counts from 0, unlike the carousel items' ids, which start at 1. Both values are stored
 * before the event is triggered, so that they describe this page and not the one before. An index
 * outside the list stores an undefined workflow instead of throwing.
 */
const triggerOnboardingEvent = (page: number, selection: keyof typeof selections) => {
  setValuesInCommonDataStore(KEYS.ONBOARDING_WORKFLOWNAME, onboardingPages[page]?.workflow);
  setValuesInCommonDataStore(KEYS.ONBOARDING_SELECTION, selections[selection]);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.ONBOARDING_EVENT, SECTIONS.MAIN, '');
};

/** Calls `onFinish` when the user skips the pages or has seen the last one. */
export const OnboardingPages = ({ onFinish }: { onFinish: () => void }) => {
  // The function itself is passed, so React calls it for the first render alone. The wording and
  // the number of pages then stay the same while the screen is open.
  const [pages] = useState(readPages);
  const [shownPage, setShownPage] = useState(0);
  // With five pages this is true at index 4. Skip is then disabled and its text emptied, while the
  // header keeps its height so that the pages don't jump.
  const isLastPage = shownPage === pages.length - 1;

  // The event goes first, while `shownPage` is still the page being left. Skipping on the first
  // page records index 0 with selection '0'.
  const skip = () => {
    triggerOnboardingEvent(shownPage, 'skip');
    onFinish();
  };

  return (
    <>
      <View style={styles.header}>
        <Touchable accessibilityRole="button" disabled={isLastPage} onPress={skip}>
          <CustomLabel
            type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
            text={isLastPage ? '' : LabelConstants.SKIP}
            testId={LabelConstants.SKIP}
          />
        </Touchable>
      </View>
      <Carousal
        data={pages}
        SvgArray={pictures}
        // Reports come with every step of scrolling; only the next page or the one before can be true.
        onPageChange={(page) => setShownPage((shown) => (Math.abs(page - shown) === 1 ? page : shown))}
        onNextButtonClick={(page) => triggerOnboardingEvent(page, 'next')}
        onFinalNextButtonClick={onFinish}
        style={styles.carousel}
        carousalItemStyle={styles.page}
      />
    </>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    minHeight: moderateScale(48),
    alignItems: 'center',
    paddingHorizontal: moderateScale(20),
  },
  carousel: { flex: 1 },
  page: { paddingTop: moderateScale(33) },
  card: {
    borderWidth: 1,
    borderColor: Colors.corviaMist01,
    borderRadius: 8,
    backgroundColor: Colors.corviaMist04,
    elevation: 4,
  },
});

/** As large as the texts above and under it allow, in the shape in which the pictures are drawn. */
const pictureHeight = Math.min(Dimensions.get('window').height * 0.42, (PAGE_WIDTH * 0.68 * 280) / 240);

/**
 * The width is derived back from the height to keep the 240 to 280 shape. With a window height of
 * 800 and a PAGE_WIDTH of 360, the limits are 336 and 285.6, so the picture is 285.6 high and
 * 244.8 wide. This is computed when the module loads, so a later change of window size has no
 * effect, and `styles` must stand above.
 */
const pictures = onboardingPages.map(({ workflow, Picture }) => (
  <View key={workflow} style={styles.card}>
    <Picture width={(pictureHeight * 240) / 280} height={pictureHeight} />
  </View>
));
