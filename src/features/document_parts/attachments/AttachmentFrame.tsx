/*
 * Wraps attachment pages in the patient banner, with a title and a way back in one of two layouts.
 * It also walks the navigation history to learn which page the user came from, and that decides
 * the banner's variant.
 */
import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomHeader } from '../../../components/CustomHeader/CustomHeader';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { ExpandedPatientBannerVariants } from '../../../foundation/labels';
import {
  CHART_ATTACHMENT_GRID_SCREEN,
  CHART_IMAGE_LIST_SCREEN,
  INBOX_ATTACHMENT_GRID_SCREEN,
  INBOX_ATTACHMENT_PARENT_ROUTES,
  INBOX_IMAGE_LIST_SCREEN,
} from '../../../foundation/routes';
import { PatientPage } from '../../patient/ChartPage/ChartPage';
import { PageTitle } from '../../patient/ChartPage/PageTitle';
import { useChartButton } from '../DetailFrame/use_chart_button';
import type { AttachmentGridRouteParams } from '../routes';

/**
 * Skipped when looking for the opener, because one attachment page can lead to another.
 */
const ownRoutes: readonly string[] = [
  CHART_ATTACHMENT_GRID_SCREEN,
  CHART_IMAGE_LIST_SCREEN,
  INBOX_ATTACHMENT_GRID_SCREEN,
  INBOX_IMAGE_LIST_SCREEN,
];

/** Whether the document was opened in the inbox, from where the banner leads on to the chart. */
export const useIsFromInbox = (): boolean => {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => {
    // Found by key, not by name: the same screen may be in the stack more than once.
    const own = routes.findIndex((route) => route.key === key);
    // Takes the nearest earlier route that is not an attachment page. With a detail page, the grid
    // and the image list in the stack, the image list skips the grid and finds the detail page.
    // With nothing before it the result is undefined, which counts as not from the inbox.
    const opener = routes.slice(0, own).findLast(({ name }) => !ownRoutes.includes(name));
    return opener !== undefined && INBOX_ATTACHMENT_PARENT_ROUTES.includes(opener.name);
  });
};

type AttachmentFrameProps = Pick<AttachmentGridRouteParams, 'title' | 'hideCustomHeader'> & {
  children: ReactNode;
};

/** The pages that show scanned pages: the patient's banner, the title and the way back. */
export const AttachmentFrame = ({ title, hideCustomHeader = false, children }: AttachmentFrameProps) => {
  const navigation = useNavigation();
  const chartButtonHandler = useChartButton();
  const { CHART, NONE } = ExpandedPatientBannerVariants;
  const type = useIsFromInbox() ? CHART : NONE;
  // `hideCustomHeader` switches title and back button together. When false, `CustomHeader` carries
  // both; when true, the banner gets the back button and `PageTitle` the title. Changing just one
  // of these conditions would double or drop one of them.
  return (
    <View style={styles.page}>
      {!hideCustomHeader && <CustomHeader title={title} backHandler={navigation.goBack} />}
      <PatientPage banner={{ type, showBackButton: hideCustomHeader, chartButtonHandler }}>
        {hideCustomHeader && (
          <>
            <PageTitle text={title} />
            <Separator height={2} />
          </>
        )}
        {children}
      </PatientPage>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.corviaMist04 },
});
