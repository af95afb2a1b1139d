import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { images } from '../../../images/images';

interface Props {
  name?: string;
  englishName?: string;
}

/** The names of a drug over its page. */
export const DrugBanner = ({ name, englishName }: Props) => (
  <View style={styles.banner}>
    <View style={styles.scene}>
      <Image source={images.background_image_medicine} style={styles.picture} />
    </View>
    <Text accessibilityRole="header" style={styles.name}>
      {name}
    </Text>
    <Text style={styles.englishName}>{englishName}</Text>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    minHeight: 132,
    paddingVertical: 16,
    paddingLeft: 16,
    paddingRight: 132,
    justifyContent: 'center',
    gap: 4,
    backgroundColor: color.tint,
  },
  scene: {
    ...StyleSheet.absoluteFill,
    left: undefined,
    width: 124,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  picture: { width: 140, height: 140 },
  name: { ...text.heading, color: color.ink },
  englishName: { ...text.sub, color: color.inkSoft },
});
