import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { spoken } from '../../i18n/spokenNames';

export const Spinner = ({ color = '#000', size = 'large', ...props }: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel={spoken('loading')} color={color} size={size} {...props} />
);
