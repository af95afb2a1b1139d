import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

/** The picture of the season above a list. */
export const Banner = ({ source }: { source?: ImageSourcePropType }) =>
  source === undefined ? null : <Image source={source} resizeMode="cover" style={styles.banner} />;

const styles = StyleSheet.create({ banner: { width: '100%', height: 176 } });
