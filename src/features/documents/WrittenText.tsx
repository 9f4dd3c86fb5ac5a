/*
 * Renders HTML in a web page with the caller's style sheet put in front of it, or a padded empty
 * note when there is neither HTML nor an enclosure. An enclosure alone is enough for a page, whose
 * HTML is then just the style sheet.
 */
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { moderateScale } from '../../components/theme/scaling';
import { HtmlPage } from '../../platform/WebPage';
import type { HtmlPageProps } from '../../platform/web_page_types';
import { NoneRecorded } from '../patient/LabelledValue/LabelledValue';

/**
 * The page's own html and loader props are left out, because the component builds the one from two
 * parts and fixes the other.
 */
interface WrittenTextProps extends Omit<HtmlPageProps, 'html' | 'loader'> {
  html?: string | null;
  /** The rules that fit it to a phone. */
  styleSheet: string;
}

/** A text that the service keeps as HTML. */
export const WrittenText = ({ html, enclosure, styleSheet, ...props }: WrittenTextProps) =>
  html || enclosure ? (
    <HtmlPage
      html={styleSheet + (html ?? '')}
      enclosure={enclosure}
      loader={<CustomActivityIndicator />}
      {...props}
    />
  ) : (
    <View style={styles.empty}>
      <NoneRecorded />
    </View>
  );

const styles = StyleSheet.create({ empty: { padding: moderateScale(16) } });
