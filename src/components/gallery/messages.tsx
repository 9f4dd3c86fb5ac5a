/*
 * Draws the components that tell the user how things stand: loading, failure, an empty list, a
 * notice, the foot of a page. Nearly all of them get what they show as props, inside a stage. The
 * info bar gets none: its demo first writes the flags and the notice to the common data store, and
 * the bar picks them up from there, so the write has to come before the drawing.
 */
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { CustomActivityIndicator } from '../CustomActivityIndicator/CustomActivityIndicator';
import { CustomInfoBar } from '../CustomInfoBar/CustomInfoBar';
import { EmptyStateComponent } from '../EmptyStateComponent/EmptyStateComponent';
import { ErrorComponent } from '../ErrorComponent/ErrorComponent';
import { FooterComponent } from '../FooterComponent/FooterComponent';
import { AppImages } from '../images/AppImages';
import { moderateScale } from '../theme/scaling';
import { LONG_TEXT } from './samples';
import { Stage } from './Stage';

/**
 * The first loader passes no size and so shows the component's default; only the second asks for
 * one.
 */
const Loaders = () => (
  <>
    <Stage caption="Large" height={160}>
      <CustomActivityIndicator text="Loading Chart..." />
    </Stage>
    <Stage caption="Small" height={100}>
      <CustomActivityIndicator size="Small" text="Loading..." />
    </Stage>
  </>
);

const Errors = () => (
  <>
    <Stage caption="Screen" height={220}>
      <ErrorComponent />
    </Stage>
    <Stage caption="Screen, offline" height={460}>
      <ErrorComponent type="offline" errorDetails={{ title: 'No network connection', message: LONG_TEXT }} />
    </Stage>
    <Stage caption="Section">
      <ErrorComponent variant="section" />
      <ErrorComponent variant="section" errorDetails={{ message: LONG_TEXT }} />
    </Stage>
  </>
);

const EmptyStates = () => (
  <>
    <Stage caption="Picture and title" height={220}>
      <EmptyStateComponent
        image={<AppImages.NoneAllergies width={moderateScale(120)} height={moderateScale(121)} />}
        title="None recorded"
      />
    </Stage>
    <Stage caption="With help and a button" height={380}>
      <EmptyStateComponent
        image={<AppImages.NoInboxItem width={moderateScale(220)} height={moderateScale(202)} />}
        title="No items match your filters"
        helpText="Choose other departments or users to see more."
        isButtonAvailable
        buttonText="Update filters"
      />
    </Stage>
  </>
);

/**
 * JSON.stringify leaves out a key that is missing, so the third notice reaches the bar without
 * tagText and the last one without infoText.
 */
const notices = [
  { infoText: 'Downtime tonight from 10 pm', tagText: 'New' },
  { infoText: LONG_TEXT, tagText: 'Maintenance' },
  { infoText: 'No tag' },
  { tagText: 'Only a tag' },
];

/**
 * All the bars share one key of the store. It works because React draws a component's children
 * before it goes on to the next sibling: write, bar, write, bar. Moved to an effect, the write
 * would come after the bars had been drawn.
 */
const InfoBar = ({ notice }: { notice: (typeof notices)[number] }) => {
  // The bar reads the flags while it is drawn, right after this.
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.LD_CONFIGS_GLOBAL, {
    ENABLE_CUSTOM_INFO_BAR: true,
    CUSTOM_INFO_BAR_CONFIG: JSON.stringify(notice),
  });
  return <CustomInfoBar />;
};

/**
 * The list is fixed and never reordered, so the index will do as a key.
 */
const InfoBars = () => notices.map((notice, index) => <InfoBar key={index} notice={notice} />);

const Footer = () => (
  <Stage height={140}>
    <FooterComponent />
  </Stage>
);

export const messages = [
  { title: 'Loaders', Demo: Loaders },
  { title: 'Errors', Demo: Errors },
  { title: 'Empty states', Demo: EmptyStates },
  { title: 'Info bars', Demo: InfoBars },
  { title: 'Footer', Demo: Footer },
];
