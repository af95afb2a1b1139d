import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { sharedStyles } from '../sharedStyles';
import { Text } from '../text/Text';

interface Props {
  /** The sentence when there is nothing to show. */
  text: string;
  picture?: ImageSourcePropType;
  pictureStyle?: StyleProp<ImageStyle>;
  /** The first load failed, so nobody knows yet whether there is something. */
  hasFailed?: boolean;
}

/** Stands where a list would be, once the answer is there. */
export const EmptyState = ({ text, picture = images.bg_image_nodata, pictureStyle, hasFailed = false }: Props) => (
  <View style={sharedStyles.empty_container}>
    <Image source={picture} resizeMode="contain" style={[sharedStyles.empty_icon, pictureStyle]} />
    <Text style={sharedStyles.empty_txt}>{hasFailed ? I18n.t('common.error_getData') : text}</Text>
  </View>
);
