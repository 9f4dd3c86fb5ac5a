/*
 * Offers a button for each dialog and each toast. The modals are rendered from state, which holds
 * the name of the open one, so no two of them are open at once. The alert and the toasts are
 * opened by a call to `show` instead and keep no state here; they need their components mounted
 * elsewhere on the page.
 */
import { useState, type ComponentProps } from 'react';

import { AlertModal } from '../AlertModal/AlertModal';
import { CustomButton } from '../CustomButton/CustomButton';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { CustomModal } from '../CustomModal/CustomModal';
import { ReusableModal } from '../ReusableModal/ReusableModal';
import { ToastMessage } from '../ToastMessage/ToastMessage';
import type { ToastOptions } from '../ToastMessage/toast_options';
import { MessageConstants } from '../theme/kit_labels';
import { LabelTypes } from '../theme/typography';
import { LONG_TEXT } from './samples';
import { Stage } from './Stage';

const logout = { title: 'Logout', message: MessageConstants.LOGOUT_CONFIRMATION };

/**
 * Each key is the title of a button and the name that opens the modal. The entries hold just the
 * props that set a case apart, as the visibility and the handlers are added on rendering. The
 * repeated texts make the content long enough to test how a modal copes with it.
 */
const modals: Record<string, ComponentProps<typeof CustomModal>> = {
  Message: { contentDetails: { message: MessageConstants.API_ERROR } },
  Title: { contentDetails: logout, isAlertIconVisible: true },
  Question: { contentDetails: logout, variant: 'AcceptReject' },
  'Left first': { contentDetails: logout, variant: 'AcceptReject', isLeftPrimary: true },
  'Long text': {
    contentDetails: { title: LONG_TEXT, message: LONG_TEXT.repeat(12) },
    variant: 'AcceptReject',
    submitButtonText: 'Update filters and go on',
  },
  Custom: { customContent: <CustomLabel type={LabelTypes.BODY_DEFAULT} text="The caller's own content" /> },
  'Long custom': {
    customContent: <CustomLabel type={LabelTypes.BODY_DEFAULT} text={LONG_TEXT.repeat(12)} />,
    variant: 'AcceptReject',
  },
};

const Dialogs = () => {
  // The name of the open modal. A name without an entry in `modals` renders no `CustomModal`,
  // which covers both the closed state and 'Sliding'.
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  // 'Sliding' uses another component, so it is added to the names by hand and has a condition of
  // its own below. In `CustomModal` the handlers follow the spread props, so submit, cancel and a
  // request to close all end in `close`, whatever an entry holds.
  return (
    <Stage isRow>
      {[...Object.keys(modals), 'Sliding'].map((name) => (
        <CustomButton key={name} title={name} onSubmit={() => setOpen(name)} />
      ))}
      <CustomButton
        title="Alert"
        onSubmit={() =>
          AlertModal.show({
            title: 'Error',
            message: '',
            errorType: true,
            actualMessage: '',
            statusCode: 500,
          })
        }
      />
      {modals[open] && (
        <CustomModal
          modalVisible
          {...modals[open]}
          onSubmit={close}
          onCancel={close}
          onRequestClose={close}
        />
      )}
      {open === 'Sliding' && (
        <ReusableModal
          headerTitle="What's my username?"
          crossButtonHandler={close}
          modalContent={
            <CustomLabel type={LabelTypes.BODY_DEFAULT} style={{ margin: 24 }} text={LONG_TEXT} />
          }
        />
      )}
    </Stage>
  );
};

/**
 * Handed to `show` as they are. Between them they use all four variants and all three positions;
 * 'No icon' leaves out the variant, and some leave out the duration.
 */
const toasts: Record<string, ToastOptions> = {
  Success: { message: 'Feedback submitted', variant: 'success', position: 'bottom' },
  Alert: { message: 'Enter the date as MM/DD/YYYY', variant: 'alert', position: 'top', topOffset: 63 },
  Info: { message: LONG_TEXT, variant: 'info', position: 'center', duration: 'long' },
  Loader: { message: 'Sending...', variant: 'loader', position: 'bottom', duration: 'medium' },
  'No icon': { message: 'No patient found', position: 'bottom' },
};

const Toasts = () => (
  <Stage isRow>
    {Object.entries(toasts).map(([name, options]) => (
      <CustomButton key={name} title={name} onSubmit={() => ToastMessage.show(options)} />
    ))}
    <CustomButton title="Hide" variant="outlined" onSubmit={() => ToastMessage.hide()} />
  </Stage>
);

export const dialogs = [
  { title: 'Dialogs', Demo: Dialogs },
  { title: 'Toasts', Demo: Toasts },
];
