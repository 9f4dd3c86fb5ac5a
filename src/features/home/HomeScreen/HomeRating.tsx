/*
 * Settles after mounting whether the rating is due, then shows the sentiment card. The card can
 * ask for the store prompt through its callback and hide itself through setShown. The two flags
 * are separate, so the prompt stays up after the card is gone. Its texts come from the same config
 * as the card.
 */
import { useEffect, useState } from 'react';

import { CustomModal, CustomModalVariants } from '../../../components/CustomModal/CustomModal';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LD_CONFIGS, readConfigValue } from '../../../foundation/config_flags';
import { navigateToPlaystore } from '../../../foundation/links';
import {
  UserSentimentRating,
  type RatingCardConfig,
} from '../../support/UserSentimentRating/UserSentimentRating';
import { isRatingDue } from './rating_window';

const { HOMESCREEN_USER_SENTIMENT_RATING_CONFIG } = LD_CONFIGS.HOME_SCREEN_CONFIGS;

/** Asks how the user likes the app, and after a good answer to rate it in the store as well. */
export const HomeRating = () => {
  // Read once per mount. The value stays the same across renders, so the effect below doesn't ask
  // again on each one.
  const [config] = useState(() => readConfigValue<RatingCardConfig>(HOMESCREEN_USER_SENTIMENT_RATING_CONFIG));
  const [isShown, setShown] = useState(false);
  const [asksForStore, setAsksForStore] = useState(false);

  useEffect(() => {
    // isRatingDue reads storage, so its answer may come after the screen has gone. The cleanup
    // clears this flag and a late answer is dropped.
    let isOpen = true;
    void isRatingDue(config).then((isDue) => isOpen && setShown(isDue));
    return () => void (isOpen = false);
  }, [config]);

  const closeStorePrompt = () => setAsksForStore(false);
  const openStore = () => {
    closeStorePrompt();
    navigateToPlaystore();
  };

  // Without a setting the config is not an object, and the prompt then has no texts.
  const prompt = config ? config.rateOnPlaystoreAlert : undefined;
  return (
    <>
      {isShown && (
        <UserSentimentRating
          ratingConfig={config}
          invokePlaystoreLinkAlert={() => setAsksForStore(true)}
          setShouldShowUserRatingCallback={setShown}
        />
      )}
      <CustomModal
        modalVisible={asksForStore}
        variant={CustomModalVariants.ACCEPT_REJECT}
        contentDetails={{ title: prompt?.title, message: prompt?.alertMessage }}
        submitButtonText={prompt?.submitBtnText}
        submitButtonIcon={<AppImages.ForwardIcon width={moderateScale(16)} height={moderateScale(16)} />}
        cancelButtonText={prompt?.cancelBtnText}
        onSubmit={openStore}
        onCancel={closeStorePrompt}
        onRequestClose={closeStorePrompt}
      />
    </>
  );
};
