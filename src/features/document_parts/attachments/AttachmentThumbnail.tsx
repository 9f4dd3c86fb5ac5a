import { Image, StyleSheet, View } from 'react-native';

import { Colors } from '../../../components/theme/palette';

interface AttachmentThumbnailProps {
  uri: string;
  height: number;
  width: number;
}

/** One page, whole, on a small card. */
export const AttachmentThumbnail = ({ uri, height, width }: AttachmentThumbnailProps) => (
  <View style={[styles.card, { height, width: width - 6 }]}>
    <Image
      source={{ uri }}
      resizeMode="contain"
      // Otherwise Android keeps each scan in its full size: some 15 MB a page.
      resizeMethod="resize"
      style={{ height, width: width - 6 }}
    />
  </View>
);

const styles = StyleSheet.create({
  card: {
    margin: 3,
    borderRadius: 4,
    boxShadow: '0 1px 4px #00000040',
    backgroundColor: Colors.corviaMist04,
  },
});
