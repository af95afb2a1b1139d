import { StyleSheet } from 'react-native';
import { DigitInput, SettingRow } from '../../../components/fields/SettingRow';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import type { Norms } from '../norms';
import { UNIT_WIDTH } from './rowSizes';

interface Range {
  label: TextKey;
  unit: TextKey;
  low: keyof Norms;
  high: keyof Norms;
}
export const SYSTOLIC: Range = {
  label: 'initSetup.systolic',
  unit: 'initSetup.mmHg',
  low: 'systolicLow',
  high: 'systolicHigh',
};
export const DIASTOLIC: Range = {
  label: 'initSetup.diastolic',
  unit: 'initSetup.mmHg',
  low: 'diastolicLow',
  high: 'diastolicHigh',
};
export const HEART_RATE: Range = {
  label: 'initSetup.heartRate',
  unit: 'initSetup.bpm',
  low: 'heartRateLow',
  high: 'heartRateHigh',
};

interface Props {
  ranges: readonly Range[];
  norms: Norms;
  maxLength: number;
  onChange: (name: keyof Norms, value: string) => void;
}

/** The personal norms: a lower and an upper bound each. */
export const NormRows = ({ ranges, norms, maxLength, onChange }: Props) =>
  ranges.map(({ label, unit, low, high }, at) => {
    const bound = (name: keyof Norms, sign: string, style: object) => (
      <DigitInput
        accessibilityLabel={`${I18n.t(label)} ${sign}`}
        maxLength={maxLength}
        placeholder=""
        value={norms[name]}
        onChangeText={(value) => onChange(name, value)}
        style={style}
      />
    );
    return (
      <SettingRow
        key={label}
        name={I18n.t(label)}
        unit={I18n.t(unit)}
        unitWidth={UNIT_WIDTH}
        isBottom={at === ranges.length - 1}
      >
        {bound(low, '≥', styles.low)}
        <Text style={styles.dash}>-</Text>
        {bound(high, '≤', styles.high)}
      </SettingRow>
    );
  });

const styles = StyleSheet.create({
  low: { fontVariant: ['tabular-nums'] },
  dash: { ...text.body, width: 12, textAlign: 'center', color: color.inkSoft },
  high: { flexGrow: 0, flexShrink: 0, flexBasis: 36, fontVariant: ['tabular-nums'] },
});
