import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

export const Spinner = ({ color = '#000', size = 'large', ...props }: ActivityIndicatorProps) => (
  <ActivityIndicator color={color} size={size} {...props} />
);
