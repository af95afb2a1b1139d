import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Spinner } from '../../../components/dialogs/Spinner';
import { color } from '../../../components/theme';
import { loginStyles } from './LoginField';

interface Props {
  isBusy: boolean;
  /** What else people can do, unless the service is asked just now. */
  children?: ReactNode;
}

/** The line under a login button. */
export const ButtonFoot = ({ isBusy, children }: Props) =>
  isBusy ? (
    <View style={loginStyles.link}>
      <Spinner color={color.white} />
    </View>
  ) : (
    children
  );
