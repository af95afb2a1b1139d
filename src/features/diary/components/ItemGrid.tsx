import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEVICE_W, IS_SMALLER_DEVICE } from '../../../core/deviceConstants';

/** How many items stand in a row. */
export const COLUMNS = IS_SMALLER_DEVICE ? 4 : 5;
export const CELL_WIDTH = Math.floor((DEVICE_W - 32) / COLUMNS);

interface Props {
  /** "radiogroup" for items of which one can be chosen. */
  role?: 'radiogroup';
  /** What a screen reader calls the items together. */
  name?: string;
  children: ReactNode;
}

/** Rows of items, which stand at the same places on every screen. */
export const ItemGrid = ({ role, name, children }: Props) => (
  <View role={role} aria-label={name} style={styles.grid}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  grid: { width: COLUMNS * CELL_WIDTH, alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
});
