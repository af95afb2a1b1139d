import { useState } from 'react';
import { calHeight, parseHeight } from '../../../components/fields/heightUtils';
import { DigitInput, RowChoice, SettingRow } from '../../../components/fields/SettingRow';
import { WheelSheet } from '../../../components/pickers/WheelSheet';
import { AppGlobal } from '../../../core/AppGlobal';
import { FEET, INCHES } from '../../../core/heightUnits';
import { I18n } from '../../../i18n/I18n';
import { BLANK } from '../../../i18n/localeUtils';
import { spoken } from '../../../i18n/spokenNames';
import { UNIT_WIDTH } from './rowSizes';

/** A height in centimetres, as the unit standard shows it. */
export const shownHeight = (height: string | number) => (Number(height) ? parseHeight(Number(height)).sHeight : '');

interface HeightProps {
  /** In centimetres, whatever the unit standard. */
  height: string | number;
  maxLength: number;
  onChange: (height: string | number) => void;
}

/** The height: typed in centimetres, or chosen in feet and inches. */
export function HeightRow({ height, maxLength, onChange }: HeightProps) {
  const [isPicking, setPicking] = useState(false);
  const name = I18n.t('initSetup.height');
  if (!AppGlobal.isUSCU) {
    return (
      <SettingRow name={name} unit={I18n.t('initSetup.cm')} unitWidth={UNIT_WIDTH}>
        <DigitInput accessibilityLabel={name} maxLength={maxLength} value={String(height)} onChangeText={onChange} />
      </SettingRow>
    );
  }
  const { feet, inches } = parseHeight(Number(height) || 0);
  return (
    <SettingRow name={name + BLANK + I18n.t('initSetup.inch')} unitWidth={UNIT_WIDTH}>
      <RowChoice name={name} value={shownHeight(height)} onPress={() => setPicking(true)} />
      <WheelSheet
        isVisible={isPicking}
        title={name}
        wheels={[
          { name: spoken('feet'), items: FEET.map(String), selected: feet },
          { name: spoken('inches'), items: INCHES.map(String), selected: inches },
        ]}
        onCancel={() => setPicking(false)}
        onConfirm={([chosenFeet = 0, chosenInches = 0]) => {
          setPicking(false);
          onChange(chosenFeet || chosenInches ? calHeight(chosenFeet, chosenInches) : '');
        }}
      />
    </SettingRow>
  );
}

interface WeightProps {
  weight: string;
  maxLength: number;
  onChange: (weight: string) => void;
}

export const WeightRow = ({ weight, maxLength, onChange }: WeightProps) => (
  <SettingRow
    isBottom
    name={I18n.t('initSetup.weight')}
    unit={I18n.t(AppGlobal.isUSCU ? 'initSetup.lb' : 'initSetup.kg')}
    unitWidth={UNIT_WIDTH}
  >
    <DigitInput
      accessibilityLabel={I18n.t('initSetup.weight')}
      maxLength={maxLength}
      value={weight}
      onChangeText={onChange}
    />
  </SettingRow>
);
