/*
 * Shows a card on which the user picks one to five stars, may add a comment, and sends both as a
 * support case. The form state lives in `useForm`; its `send` step raises the case and leaves a
 * mark in device storage, and its `onSent` step tells the parent to hide the card, records the
 * star count and the event, and offers the store link for a high rating. A spinner fills the card
 * while the contact is looked up or the rating is on its way.
 */
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { CustomTextInput } from '../../../components/CustomTextInput/CustomTextInput';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { Touchable } from '../../../components/Touchable/Touchable';
import { APIMETHODS } from '../../../foundation/api_methods';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { Storage } from '../../../foundation/storage';
import { EventService } from '../../../telemetry/event_service';
import { buttonTitle } from '../button_title';
import { useContact } from '../contact';
import { sendCase } from '../send_case';
import { useForm } from '../use_form';

const { FEEDBACK_SUBMITTED, RATING_FEEDBACK, SUBMIT, TYPE_HERE } = LabelConstants.SUPPORT_CENTER;
/**
 * Zero is not among them: it stands for no choice yet and keeps the submit button disabled. A
 * choice can be changed to another star but not withdrawn.
 */
const STARS = [1, 2, 3, 4, 5];

/** The practice's setting of the card. The home screen reads the window and words the question about the store. */
export interface RatingCardConfig {
  /** As "2024, March, 1", both days included. */
  startDate?: string;
  endDate?: string;
  title?: string;
  commentBoxTitle?: string;
  rateOnPlaystoreAlert?: {
    title?: string;
    alertMessage?: string;
    submitBtnText?: string;
    cancelBtnText?: string;
  };
}

interface UserSentimentRatingProps {
  ratingConfig?: RatingCardConfig | '';
  /** Called after a high rating. */
  invokePlaystoreLinkAlert: () => void;
  /** Called with false once the user has rated the app. */
  setShouldShowUserRatingCallback: (isShown: boolean) => void;
}

/** Only its presence is ever read: it keeps the card away until the window ends. */
const rememberRating = () => {
  // `getUTCMonth` counts from zero, so 5 March 2024 is stored as "2024,2,5". Nothing waits for the
  // write to finish.
  const today = new Date();
  const parts = [today.getUTCFullYear(), today.getUTCMonth(), today.getUTCDate()];
  void Storage.storeData(LabelConstants.RATING_SUBMITTED_TIMESTAMP, parts.join(','));
};

/** Asks the user how they like the app. */
export const UserSentimentRating = ({
  ratingConfig,
  invokePlaystoreLinkAlert,
  setShouldShowUserRatingCallback,
}: UserSentimentRatingProps) => {
  // Just `isLoading` is used here, as an unknown user may rate too. A lookup that gets a reply
  // also stores its outcome for the session, so `findContact` can answer from there when the
  // rating is sent.
  const contact = useContact(SCREENS.HOME_SCREEN);
  const { fields, change, isSending, submit } = useForm({
    name: 'rating',
    title: RATING_FEEDBACK,
    empty: { stars: 0, comment: '' },
    screen: SCREENS.HOME_SCREEN,
    method: APIMETHODS.CASE,
    // A rating of 4 with the comment "Good" becomes "Rating: 4 stars. Good". With `needsNoAnswer`,
    // a null contact doesn't stop the case, though a failed lookup still does.
    send: async ({ stars, comment }) => {
      const caseDescription = `Rating: ${stars} stars. ${comment}`;
      const answer = await sendCase(
        { subject: RATING_FEEDBACK, caseDescription, needsNoAnswer: true },
        SCREENS.HOME_SCREEN,
      );
      // Done here rather than in `onSent`, so the mark depends on the reply alone. After a failure
      // nothing is stored.
      if (answer.kind === 'reply') rememberRating();
      return answer;
    },
    sentMessage: FEEDBACK_SUBMITTED,
    // The parent is told to hide the card before the store question comes up. Ratings of 4 and 5
    // lead to that question; 3 and below end here.
    onSent: ({ stars }) => {
      setShouldShowUserRatingCallback(false);
      setValuesInCommonDataStore(AllowedCommonDataStoreKeys.SURVEY_RATING_STAR_COUNT, stars);
      EventService.getInstance().triggerAmplitude(EVENT_TYPES.SURVEY_RATING_TAP, SECTIONS.ANDROID);
      if (stars > 3) invokePlaystoreLinkAlert();
    },
  });

  // Stands below the hooks because React needs them called in the same order on every render.
  // Without a setting just the empty frame of the card is drawn.
  if (!ratingConfig) return <View style={styles.card} />;
  if (isSending || contact.isLoading) {
    return (
      <View style={[styles.card, styles.busy]}>
        <CustomActivityIndicator />
      </View>
    );
  }
  const { title, commentBoxTitle } = ratingConfig;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <CustomLabel type={LabelTypes.BODY_LARGE_SEMIBOLD} text={title} testId={title} style={styles.title} />
        <CustomButton
          variant="outlined"
          title={SUBMIT}
          testId={SUBMIT}
          isDisabled={fields.stars === 0}
          fontStyle={buttonTitle}
          onSubmit={submit}
        />
      </View>
      <View style={styles.stars} accessibilityRole="radiogroup">
        {STARS.map((star) => {
          // With 3 stars chosen, stars 1 to 3 are drawn filled, but star 3 alone counts as checked
          // for a screen reader, as in a radio group. The capital letter is needed for JSX to
          // treat the variable as a component.
          const Star = star <= fields.stars ? AppImages.starIconFilled : AppImages.starIconEmpty;
          return (
            <Touchable
              key={star}
              accessibilityRole="radio"
              accessibilityLabel={String(star)}
              aria-checked={star === fields.stars}
              onPress={() => change({ stars: star })}
            >
              <Star width={moderateScale(32)} height={moderateScale(32)} />
            </Touchable>
          );
        })}
      </View>
      <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={commentBoxTitle} testId={title} />
      <CustomTextInput
        multiline
        hideCrossIcon
        value={fields.comment}
        changeText={(comment) => change({ comment })}
        placeholderValue={TYPE_HERE}
        accessibilityLabel={commentBoxTitle}
        testId={TYPE_HERE}
        style={styles.comment}
        textInputStyle={styles.comment}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    margin: moderateScale(16),
    padding: moderateScale(16),
    gap: moderateScale(16),
    borderWidth: 1,
    borderRadius: moderateScale(8),
    borderColor: Colors.corviaCarbon04,
  },
  busy: { height: moderateScale(200) },
  header: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  title: { flex: 1 },
  stars: { flexDirection: 'row', justifyContent: 'space-evenly' },
  comment: { width: '100%', height: moderateScale(126), marginVertical: 0 },
});
