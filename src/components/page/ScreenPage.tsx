import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NetInfoToast } from '../banners/NetInfoToast';
import { Loading } from '../dialogs/Loading';
import { color } from '../theme';

interface Props {
  /** Covers the screen while it waits. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What every screen under a header stands on: the ground, the banner of the network and the waiting overlay. */
export const ScreenPage = ({ isLoading, style, children }: Props) => (
  <View style={[styles.page, style]}>
    {children}
    <NetInfoToast />
    <Loading show={isLoading} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.ground } });
