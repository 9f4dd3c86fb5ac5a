/*
 * Draws the header of an inbox page, with arrows to the neighbouring items when `steps` is given.
 * An arrow first has validatePatient open the patient of the next item, and only then shows the
 * item at the index it answers with.
 */
import { useNavigation } from '@react-navigation/native';

import { CustomHeader } from '../../../components/CustomHeader/CustomHeader';
import type { UserPermissionProps } from '../../patient/access/with_user_permissions';

export interface ItemSteps extends Pick<
  UserPermissionProps,
  'isBackwardButtonEnabled' | 'isForwardButtonEnabled' | 'validatePatient'
> {
  /** Shows the item at this position of the list, whose patient is open by then. */
  showItem: (itemIndex: number) => void;
}

interface InboxHeaderProps {
  title: string;
  onPressHelp: () => void;
  steps?: ItemSteps;
}

export const InboxHeader = ({ title, onPressHelp, steps }: InboxHeaderProps) => {
  const navigation = useNavigation();

  const step = async (direction: 'backward' | 'forward') => {
    const itemIndex = await steps?.validatePatient(direction);
    // Compared with undefined because 0, the first item of the list, is a valid index. Without an
    // index the page stays where it is.
    if (itemIndex !== undefined) steps?.showItem(itemIndex);
  };

  return (
    <CustomHeader
      title={title}
      backHandler={navigation.goBack}
      isHelpCenterEnabled
      onPressHelpCenter={onPressHelp}
      isBackwardForwardAvailable={Boolean(steps)}
      isBackwardButtonEnabled={steps?.isBackwardButtonEnabled}
      isForwardButtonEnabled={steps?.isForwardButtonEnabled}
      onPressBackward={() => void step('backward')}
      onPressForward={() => void step('forward')}
    />
  );
};
