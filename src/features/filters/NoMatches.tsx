import type { ReactElement } from 'react';

import { isPlayStoreTestUserCredentials } from '../../api/demo_account';
import { EmptyStateComponent } from '../../components/EmptyStateComponent/EmptyStateComponent';
import { MESSAGE_CONSTANTS_KEYS as TEXTS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';

interface NoMatchesProps {
  image: ReactElement;
  openFilters: () => void;
}

/** In place of a list when the filter leaves nothing to show. */
export const NoMatches = ({ image, openFilters }: NoMatchesProps) => {
  // The account for the store's review has no practice, and so no flags with texts.
  const isDemo = isPlayStoreTestUserCredentials();
  return (
    <EmptyStateComponent
      image={image}
      title={isDemo ? LabelConstants.NO_DATA_TO_DISPLAY : getMessageFromLD(TEXTS.NO_DATA_TO_DISPLAY)}
      helpText={
        isDemo ? LabelConstants.SET_INBOX_FILTERS : getMessageFromLD(TEXTS.TRY_CHECKING_YOUR_FILTER_SELECTION)
      }
      isButtonAvailable
      buttonText={LabelConstants.UPDATE_FILTERS}
      onRefresh={openFilters}
    />
  );
};
