import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, View } from 'react-native';
import { images } from '../../images/images';
import { sharedStyles } from '../sharedStyles';
import { BalancedText } from '../text/BalancedText';

interface Props {
  /** The sentence when there is nothing to show. */
  text: string;
  picture?: ImageSourcePropType;
  pictureStyle?: StyleProp<ImageStyle>;
}

/** Stands where a list would be, once the answer is there. */
export const EmptyState = ({ text, picture = images.bg_image_nodata, pictureStyle }: Props) => (
  <View style={sharedStyles.empty_container}>
    <Image source={picture} resizeMode="contain" style={[sharedStyles.empty_icon, pictureStyle]} />
    <BalancedText style={sharedStyles.empty_txt}>{text}</BalancedText>
  </View>
);
