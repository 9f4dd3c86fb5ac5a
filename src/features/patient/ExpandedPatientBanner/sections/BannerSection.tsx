/*
 * Gives the banner's sections their common frame: an accordion that reports its opening, and a
 * body that follows the state of a request. A section gets its request from the hook, then hands
 * it to the data component, which calls its children with the reply.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Accordian } from '../../../../components/Collapsible/Accordian';
import { AccordianAnchorDirection } from '../../../../components/Collapsible/AccordianTitleBar';
import { DataFrame } from '../../../../components/DataFrame/DataFrame';
import { moderateScale } from '../../../../components/theme/scaling';
import { SCREENS } from '../../../../foundation/screens';
import type { RequestDefinition } from '../../../../session/ask';
import { useHeld } from '../../../../session/use_request';
import { NoneRecorded } from '../../LabelledValue/LabelledValue';
import { triggerIndividualSectionTapEvent } from '../banner_events';

/**
 * Ties each request to the banner's screen. The comma after Reply keeps the parser from reading
 * the type parameter as a JSX tag.
 */
export const useBannerData = <Reply,>(definition: RequestDefinition<Reply>) =>
  useHeld(definition, { screen: SCREENS.PATIENT_BANNER });

interface BannerSectionProps {
  title: string;
  /** Its name in the event of its opening; without one no event is sent. */
  eventName?: string;
  /**
   * Zero is turned into undefined, so an empty section is given no count.
   */
  count?: number;
  isExpanded?: boolean;
  children: ReactNode;
}

export const BannerSection = ({ title, eventName, count, isExpanded, children }: BannerSectionProps) => (
  <Accordian
    accordianTitle={title}
    accordianAnchorDirection={AccordianAnchorDirection.LEFT}
    count={count || undefined}
    isExpanded={isExpanded}
    onHeaderPress={(isOpen) => {
      // Closing sends nothing.
      if (isOpen && eventName) triggerIndividualSectionTapEvent(eventName);
    }}
    content={<View style={styles.content}>{children}</View>}
  />
);

interface BannerDataProps<Reply> {
  request: ReturnType<typeof useBannerData<Reply>>;
  /**
   * Decides from the loaded reply whether "None recorded" takes the place of the children.
   */
  isEmpty?: (reply: Reply) => boolean;
  children: (reply: Reply) => ReactNode;
}

/** Loaded data, or the loader or failure in its place. */
export function BannerData<Reply>({ request, isEmpty, children }: BannerDataProps<Reply>) {
  // The fixed height holds only while loading, to give the loader room; otherwise the style is
  // false, which React Native ignores, and the content sets the height.
  return (
    <View style={request.status === 'loading' && styles.loading}>
      <DataFrame variant="section" request={request} isEmpty={isEmpty} empty={<NoneRecorded />}>
        {children}
      </DataFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(8), paddingBottom: moderateScale(16) },
  loading: { height: moderateScale(44) },
});
