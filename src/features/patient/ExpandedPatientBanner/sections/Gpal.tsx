/*
 * Shows the one-line obstetric summary of the banner with a separator under it, loading it by
 * itself and vanishing when there is nothing to say.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../../components/CustomLabel/CustomLabel';
import { Separator } from '../../../../components/Separator/Separator';
import { moderateScale } from '../../../../components/theme/scaling';
import { LabelTypes } from '../../../../components/theme/typography';
import { LabelConstants } from '../../../../foundation/labels';
import { obHistory } from '../../../../session/requests/banner';
import { BannerData, useBannerData } from './BannerSection';

/** Pregnancies, births and living children in one line; nothing where none are known. */
export const Gpal = () => {
  const request = useBannerData(obHistory);
  // Read outside the frame, hence the optional chaining: while loading, or with parts of the reply
  // missing, it is undefined and does not throw.
  const text = request.reply?.data?.streamlineTitle;
  // Only a finished request without text hides the line and its separator. Loading and failure go
  // on to BannerData, which shows them.
  if (request.status === 'ready' && !text) return null;
  return (
    <>
      <View style={styles.box}>
        {request.status !== 'loading' && (
          <CustomLabel
            type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
            text={LabelConstants.GPAL}
            testId={LabelConstants.GPAL}
          />
        )}
        <BannerData request={request}>
          {() => <CustomLabel type={LabelTypes.BODY_DEFAULT} text={text} testId={text} />}
        </BannerData>
      </View>
      <Separator />
    </>
  );
};

const styles = StyleSheet.create({ box: { paddingVertical: moderateScale(10) } });
