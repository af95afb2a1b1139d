import { useCallback, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { SectionBand } from '../../../components/fields/SectionBand';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useAnswers, useQuestion, useRequest } from '../../../core/store/useRequest';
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
import { areInOrder, normNames, type Norms, readNorms } from '../norms';
import { getPersonalInfo } from '../profileActions';
import type { getProfileDataEpic } from '../profileEpics';
import { HeightRow, shownHeight, WeightRow } from '../shared/bodyRows';
import { BedTimeRow, bedTimeOf, StepsRow } from '../shared/goalRows';
import { DIASTOLIC, HEART_RATE, NormRows, SYSTOLIC } from '../shared/NormRows';

const RANGES = [DIASTOLIC, SYSTOLIC, HEART_RATE];

interface Body {
  height: string | number;
  weight: string;
}
interface Standard extends Norms {
  dailySteps: string;
  bedTime: string;
}

type Measure = string | number | null | undefined;
const textOf = (value: Measure) => String(value ?? '');
const bodyOf = ({ height, weight }: { height?: Measure; weight?: Measure }): Body => ({
  height: textOf(height),
  weight: textOf(weight),
});

const NOTHING: Body & Standard = { height: '', weight: '', ...readNorms(null), dailySteps: '', bedTime: '' };

/** Height and weight, the norms by which the charts judge, and the goals of a day. */
export function StandardSetting() {
  const { goBack } = useAppNavigation();
  const [body, setBody] = useState<Body | null>(null);
  const [standard, setStandard] = useState<Standard | null>(null);
  /** What goes along with the norms; a record of this phone knows nothing of it. */
  const [names, setNames] = useState(() => normNames(null));
  /** Wins over whatever is still being read. */
  const [typed, setTyped] = useState<Partial<Body & Standard>>({});
  const [hasFailed, setFailed] = useState(false);
  const form = { ...NOTHING, ...body, ...standard, ...typed };
  const change = (values: typeof typed) => setTyped({ ...typed, ...values });

  const askStandard = useQuestion<typeof getPersonalDefinedDataEpic>((answer) => {
    if (isFailure(answer)) return setFailed(true);
    const { payload } = answer;
    const bedTime = bedTimeOf(payload.sleep);
    setStandard({ ...readNorms(payload), dailySteps: textOf(payload.exercise), bedTime });
    setNames(normNames(payload));
  });
  const askBody = useQuestion<typeof getProfileDataEpic>((answer) => {
    if (isFailure(answer)) setFailed(true);
    else setBody(bodyOf(answer.payload));
  });
  const load = useCallback(() => {
    setFailed(false);
    void getLocalUserStandard().then((stored) => {
      if (!stored) return askStandard(getPersonalDefinedData());
      setStandard({
        ...readNorms(stored),
        dailySteps: textOf(stored.dailyStep),
        bedTime: bedTimeOf(stored.sleepTime),
      });
      setNames({});
    });
    void getLocalMeasurement().then((stored) => (stored ? setBody(bodyOf(stored)) : askBody(getPersonalInfo())));
  }, [askBody, askStandard]);
  useEffect(load, [load]);
  // The screen may have been left with a save under way, and opened again.
  useAnswers(['UPDATE_PERSONAL_DEFINE_SUCCESS', 'UPDATE_PERSONAL_DETAIL_SUCCESS'], load);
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
    const { height, weight, dailySteps, bedTime, ...norms } = form;
    if (Object.values(form).includes('')) return showAlert({ content: I18n.t('initSetup.requiredField') });
    if (!areInOrder(norms)) return showAlert({ content: I18n.t('introAndSetting.missEntered') });
    sendStandard(
      updatePersonalDefinedData({
        ...norms,
        updateType: 'all',
        dailyStep: String(parseInt(dailySteps, 10)),
        sleepTime: bedTime,
        ...names,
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
    <ScreenPage isLoading={isSaving || (!hasFailed && !(body && standard))}>
      {hasFailed ? (
        <FailedLoad onRetry={load} />
      ) : (
        <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={styles.page}>
          <ScrollView keyboardShouldPersistTaps="handled">
            <SectionBand title={I18n.t('initSetup.measurement')} />
            <HeightRow height={form.height} maxLength={3} onChange={(height) => change({ height })} />
            <WeightRow weight={form.weight} maxLength={3} onChange={(weight) => change({ weight })} />
            <SectionBand title={I18n.t('initSetup.standardValue')} />
            <NormRows
              ranges={RANGES}
              norms={form}
              maxLength={3}
              onChange={(name, value) => change({ [name]: value })}
            />
            <SectionBand title={I18n.t('introAndSetting.achieve')} />
            <StepsRow dailySteps={form.dailySteps} maxLength={6} onChange={(dailySteps) => change({ dailySteps })} />
            <BedTimeRow bedTime={form.bedTime} onChange={(bedTime) => change({ bedTime })} />
          </ScrollView>
        </KeyboardAvoidingView>
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
