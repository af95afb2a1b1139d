import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { SectionBand } from '../../../components/fields/SectionBand';
import { AfterChanges } from '../../../components/page/AfterChanges';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { getLocalMeasurement, getLocalUserStandard } from '../../login/storedRecords';
import { getPersonalDefinedData, updatePersonalData, updatePersonalDefinedData } from '../../setup/initSetupActions';
import type {
  getPersonalDefinedDataEpic,
  updatePersonalDefineEpic,
  updatePersonalDetailEpic,
} from '../../setup/initSetupEpics';
import { areInOrder, normNames, readNorms } from '../norms';
import type { StandardData } from '../personalDataService';
import { getPersonalInfo } from '../profileActions';
import type { getProfileDataEpic } from '../profileEpics';
import { HeightRow, shownHeight, WeightRow } from '../shared/bodyRows';
import { BedTimeRow, bedTimeOf, StepsRow } from '../shared/goalRows';
import { DIASTOLIC, HEART_RATE, NormRows, SYSTOLIC } from '../shared/NormRows';

const RANGES = [DIASTOLIC, SYSTOLIC, HEART_RATE];

type Measure = string | number | null | undefined;
const textOf = (value: Measure) => String(value ?? '');

interface Stored {
  standard: Awaited<ReturnType<typeof getLocalUserStandard>>;
  body: Awaited<ReturnType<typeof getLocalMeasurement>>;
}

const formOf = (stored?: Stored['standard'], served?: StandardData, body?: { height?: Measure; weight?: Measure }) => ({
  height: textOf(body?.height) as string | number,
  weight: textOf(body?.weight),
  ...readNorms(stored ?? served),
  dailySteps: textOf(stored ? stored.dailyStep : served?.exercise),
  bedTime: bedTimeOf(stored ? stored.sleepTime : served?.sleep),
});
type Form = ReturnType<typeof formOf>;

const SAVES = ['UPDATE_PERSONAL_DEFINE_REQUEST', 'UPDATE_PERSONAL_DETAIL_REQUEST'] as const;

/** Height and weight, the norms by which the charts judge, and the goals of a day. */
export const StandardSetting = () => (
  <AfterChanges of={SAVES}>
    <Standards />
  </AfterChanges>
);

function Standards() {
  const { goBack } = useAppNavigation();
  /** What lies on this phone; the service is only asked for what doesn't. */
  const [stored, setStored] = useState<Stored>();
  useEffect(
    () =>
      void Promise.all([getLocalUserStandard(), getLocalMeasurement()]).then(([standard, body]) =>
        setStored({ standard, body }),
      ),
    [],
  );
  const norms = useLoaded<typeof getPersonalDefinedDataEpic>(
    stored?.standard === null ? getPersonalDefinedData() : null,
  );
  const person = useLoaded<typeof getProfileDataEpic>(stored?.body === null ? getPersonalInfo() : null);
  const failed = [norms, person].filter(({ hasFailed }) => hasFailed);
  const [typed, setTyped] = useState<Partial<Form>>({});
  const form = { ...formOf(stored?.standard, norms.data, stored?.body ?? person.data), ...typed };
  const change = (values: typeof typed) => setTyped({ ...typed, ...values });

  const isSaving = useAppSelector(({ initSetup }) => initSetup.isLoading);

  // One message does for both saves. It comes after a time-out, too: the other save takes the network's banner away.
  const hasTold = useRef(false);
  const hear = (answer: { type: string }) => {
    if (!isFailure(answer) || hasTold.current) return;
    hasTold.current = true;
    showAlert({ content: I18n.t('common.error_save') });
  };
  const sendStandard = useRequest<typeof updatePersonalDefineEpic>(hear);
  const sendBody = useRequest<typeof updatePersonalDetailEpic>(hear);
  const saveData = () => {
    const { height, weight, dailySteps, bedTime, ...ranges } = form;
    if (Object.values(form).includes('')) return showAlert({ content: I18n.t('initSetup.requiredField') });
    if (!areInOrder(ranges)) return showAlert({ content: I18n.t('introAndSetting.missEntered') });
    sendStandard(
      updatePersonalDefinedData({
        ...ranges,
        updateType: 'all',
        dailyStep: String(parseInt(dailySteps, 10)),
        sleepTime: bedTime,
        // A record of this phone knows nothing of them.
        ...(!stored?.standard && normNames(norms.data ?? null)),
      }),
    );
    sendBody(
      updatePersonalData({
        weight,
        height,
        editWeight: weight,
        updateType: 'bodyMeasurement',
        ...(AppGlobal.isUSCU && { sHeight: shownHeight(height) }),
      }),
    );
    goBack();
  };
  const isChanged = Object.keys(typed).length > 0;
  useHeader({
    title: I18n.t(isChanged ? 'introAndSetting.editStandardSetting' : 'introAndSetting.standardSetting'),
    right: <HeaderButton side="right" text={I18n.t('common.save')} isDisabled={!isChanged} onPress={saveData} />,
  });

  return (
    <ScreenPage isLoading={isSaving || !stored || norms.isLoading || person.isLoading}>
      {failed.length > 0 ? (
        <FailedLoad onRetry={() => failed.forEach(({ reload }) => reload())} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          <SectionBand title={I18n.t('initSetup.measurement')} />
          <HeightRow height={form.height} maxLength={3} onChange={(height) => change({ height })} />
          <WeightRow weight={form.weight} maxLength={3} onChange={(weight) => change({ weight })} />
          <SectionBand title={I18n.t('initSetup.standardValue')} />
          <NormRows ranges={RANGES} norms={form} maxLength={3} onChange={(name, value) => change({ [name]: value })} />
          <SectionBand title={I18n.t('introAndSetting.achieve')} />
          <StepsRow dailySteps={form.dailySteps} maxLength={6} onChange={(dailySteps) => change({ dailySteps })} />
          <BedTimeRow bedTime={form.bedTime} onChange={(bedTime) => change({ bedTime })} />
        </ScrollView>
      )}
    </ScreenPage>
  );
}
