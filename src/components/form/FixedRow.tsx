/*
 * Shows a value without a control and hands the row's `mask` to `TolvyText`. With a label the
 * value stands at the right of a `SettingRow`. Without one it fills a `Block`, inside a box if the
 * row is joined.
 */
import { StyleSheet, View } from 'react-native';
import { RequiredStar } from '../fields/RequiredStar';
import { SettingRow } from '../fields/SettingRow';
import { boxStyles } from '../fields/TextBox';
import { BALANCED_IN_BROWSERS } from '../text/BalancedText';
import { TolvyText } from '../text/TolvyText';
import { color, text } from '../theme';
import type { ValueRow } from './formRows';
import type { RowLines } from './linesOf';
import { Block, NAME_WIDTH } from './rowParts';

interface Props {
  row: ValueRow;
  lines: RowLines;
  starColor?: string;
}

/** A value that can't be changed. */
export function FixedRow({ row, lines, starColor }: Props) {
  const { label, value, isRequired, mask, color: ownColor } = row;
  // The row's own color must come second, because later styles win over `styles.value`.
  const look = [styles.value, ownColor !== undefined && { color: ownColor }];
  // Only `undefined` means no label; an empty string still gives a `SettingRow`. The star belongs
  // to that layout, so `isRequired` changes nothing here.
  if (label === undefined) {
    const whole = (
      <TolvyText maskType={mask} style={[look, styles.whole]}>
        {value}
      </TolvyText>
    );
    return (
      <Block lines={lines}>{lines.isJoined ? <View style={[boxStyles.box, styles.box]}>{whole}</View> : whole}</Block>
    );
  }
  return (
    <SettingRow name={label} nameWidth={NAME_WIDTH} star={isRequired && <RequiredStar tint={starColor} />} {...lines}>
      <TolvyText maskType={mask} style={[look, styles.beside]}>
        {value}
      </TolvyText>
    </SettingRow>
  );
}

/**
 * In browsers `minWidth: 0` lets `beside` get narrower than its longest word, so that it doesn't
 * push the name aside.
 */
const styles = StyleSheet.create({
  value: { ...text.body, color: color.inkSoft },
  // A long address leaves no single letter on its second line.
  beside: { ...BALANCED_IN_BROWSERS, flex: 1, minWidth: 0, marginVertical: 4, textAlign: 'right' },
  box: { marginBottom: 12 },
  whole: { paddingVertical: 11 },
});
