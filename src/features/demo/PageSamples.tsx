import { View } from 'react-native';
import { SettingRow } from '../../components/fields/SettingRow';
import { EmptyState } from '../../components/page/EmptyState';
import { CutText } from '../../components/text/CutText';
import { text } from '../../components/theme';
import { CellButton } from '../../components/touch/CellButton';
import { I18n } from '../../i18n/I18n';
import { Sample } from './Sample';

const values = [
  { value: '陰性', unit: null },
  { value: '118', unit: 'mmHg' },
  { value: '輕度脂肪肝，建議每年追蹤一次腹部超音波', unit: null },
  { value: 'Occult blood 2+ (positive)', unit: 'mg/dL' },
];

const nothing = () => {};

export const PageSamples = () => (
  <>
    <Sample title="SettingRow" isWide>
      <SettingRow name="Height" unit="cm" isTop>
        <CutText value="168" title="Height" style={[text.body, { flex: 1, textAlign: 'right' }]} />
      </SettingRow>
      <CellButton name="CellButton" isBottom onPress={nothing} />
    </Sample>
    <Sample title="CutText">
      {values.map((entry) => (
        <CutText key={entry.value} {...entry} title={I18n.t('healthReport.examineValue')} style={text.body} />
      ))}
    </Sample>
    <Sample title="EmptyState" isWide>
      <View style={{ height: 400 }}>
        <EmptyState text={I18n.t('healthReport.noRecordContent')} />
      </View>
      <View style={{ height: 400 }}>
        <EmptyState hasFailed text="" />
      </View>
    </Sample>
  </>
);
