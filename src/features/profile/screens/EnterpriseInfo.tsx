import { type RouteProp, useRoute } from '@react-navigation/native';
import { Form } from '../../../components/form/Form';
import type { FormRow } from '../../../components/form/formRows';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';

const ROWS = [
  ['personalFile.companyInfo', 'company'],
  ['personalFile.corporate', 'dept'],
  ['personalFile.location', 'location'],
  ['personalFile.department', 'section'],
  ['personalFile.jobTitle', 'jobTitle'],
] as const;

/** Where the person works. */
export function EnterpriseInfo() {
  const { userData } = useRoute<RouteProp<ScreenParamList, 'EnterpriseInfo'>>().params;
  const rows: FormRow<never>[] = [
    { kind: 'gap', height: 16 },
    ...ROWS.map(([label, field]) => ({ kind: 'value', label: I18n.t(label), value: userData[field] }) as const),
  ];
  return (
    <ScreenPage>
      <Form rows={rows} />
    </ScreenPage>
  );
}
