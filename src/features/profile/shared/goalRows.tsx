import { useState } from 'react';
import { DigitInput, RowChoice, SettingRow } from '../../../components/fields/SettingRow';
import { WheelSheet } from '../../../components/pickers/WheelSheet';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { UNIT_WIDTH } from './rowSizes';

const twoDigits = (value: number) => String(value).padStart(2, '0');
const HOURS = Array.from({ length: 24 }, (_, hour) => twoDigits(hour));
const MINUTES = [0, 15, 30, 45].map(twoDigits);

/** Hours and minutes of a bed time, empty when it isn't known. */
export const bedTimeOf = (sleepTime: string | undefined) => /^\d+:\d+/.exec(sleepTime ?? '')?.[0] ?? '';

interface StepsProps {
  dailySteps: string;
  maxLength: number;
  onChange: (dailySteps: string) => void;
}

export const StepsRow = ({ dailySteps, maxLength, onChange }: StepsProps) => (
  <SettingRow name={I18n.t('initSetup.dailySteps')} unit={I18n.t('initSetup.step')} unitWidth={UNIT_WIDTH}>
    <DigitInput
      accessibilityLabel={I18n.t('initSetup.dailySteps')}
      maxLength={maxLength}
      value={dailySteps}
      onChangeText={onChange}
    />
  </SettingRow>
);

interface BedTimeProps {
  /** "HH:mm" */
  bedTime: string;
  onChange: (bedTime: string) => void;
}

export function BedTimeRow({ bedTime, onChange }: BedTimeProps) {
  const [isPicking, setPicking] = useState(false);
  const name = I18n.t('initSetup.bedTime');
  const [hour = '', minute = ''] = bedTime.split(':');
  return (
    <SettingRow isBottom name={name} unitWidth={UNIT_WIDTH}>
      <RowChoice name={name} value={bedTime} onPress={() => setPicking(true)} />
      <WheelSheet
        isVisible={isPicking}
        title={name}
        wheels={[
          { name: spoken('hour'), items: HOURS, selected: Math.max(0, HOURS.indexOf(hour)) },
          { name: spoken('minute'), items: MINUTES, selected: Math.max(0, MINUTES.indexOf(minute)) },
        ]}
        onCancel={() => setPicking(false)}
        onConfirm={([atHour = 0, atMinute = 0]) => {
          setPicking(false);
          onChange(`${HOURS[atHour]}:${MINUTES[atMinute]}`);
        }}
      />
    </SettingRow>
  );
}
