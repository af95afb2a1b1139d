import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Dialog } from '../../../components/dialogs/Dialog';
import { LoadingWithTip } from '../../../components/dialogs/LoadingWithTip';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import type { AnswersOf } from '../../../core/store/requestEpic';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { type SurveyHandle, SurveyPageBridge } from '../../surveyPage/shared/SurveyPageBridge';
import type { SurveyAnswers } from '../../surveyPage/shared/surveyMessage';
import {
  createQuestionnaireAction,
  initSurveyPageAction,
  startHraEngineForAPPOverviewAction,
} from '../keyReportActions';
import type * as epics from '../keyReportEpics';
import { resultsOf } from '../keyReportRecords';
import type { KeyReportState } from '../keyReportReducer';
import { useChain } from '../useChain';

type Answer<Type> = Extract<AnswersOf<typeof epics>, { type: Type }>;

const PREPARED = [
  'GET_KEY_REPORT_DNOTE_DATA_SUCCESS',
  'GET_KEY_REPORT_DNOTE_ID_FAILURE',
  'GET_KEY_REPORT_DNOTE_DATA_FAILURE',
] as const;

const ASSESSED = [
  'GET_PRE_HRA_REPORT__KEY_REPORT_SUCCESS',
  'START_HRA_ENGINE_FOR_APP_OVERVIEW__KEY_REPORT_FAILURE',
  'OVERVIEW_RUN_ID__KEY_REPORT_FAILURE',
  'GET_ENGINE_STATUS__KEY_REPORT_FAILURE',
  'GET_PRE_HRA_REPORT__KEY_REPORT_FAILURE',
] as const;

const notExecuted = () => ({
  title: I18n.t('keyReportSurvey.noExecuteTitle'),
  content: I18n.t('keyReportSurvey.noExecuteText'),
});

/** The questionnaire on one organ, whose answers are assessed at once. */
export function KeyReportSurvey() {
  const { keyCode } = useRoute<RouteProp<ScreenParamList, 'KeyReportSurvey'>>().params.model;
  const [survey, setSurvey] = useState<Pick<KeyReportState, 'dnoteData' | 'personalProfile'>>();
  const [isPreparing, setPreparing] = useState(true);
  const [isAssessing, setAssessing] = useState(false);
  const [hasFoundNothing, setFoundNothing] = useState(false);
  const page = useRef<SurveyHandle>(null);
  const store = useAppStore();
  const fault = useAppSelector(({ keyReport }) => keyReport.errorMsg);
  /** As its report calls it. People may look at another one before the answers are stored. */
  const [organ] = useState(() => store.getState().keyReport.keyCode ?? keyCode);
  const { isFocused } = useNavigation();
  const { goBack, replaceStack } = useAppNavigation();

  const prepare = useChain<Answer<(typeof PREPARED)[number]>>(PREPARED, (answer) => {
    const { dnoteData, personalProfile } = store.getState().keyReport;
    setPreparing(false);
    if (!isFailure(answer)) setSurvey({ dnoteData, personalProfile });
  });
  const load = useCallback(() => {
    setPreparing(true);
    prepare(initSurveyPageAction(keyCode));
  }, [prepare, keyCode]);
  useEffect(load, [load]);

  const tellNothingFound = () => {
    const leave = (go: () => void) => () => {
      setFoundNothing(false);
      go();
    };
    setFoundNothing(true);
    showAlert({
      ...notExecuted(),
      buttons: [
        {
          text: I18n.t('keyReportSurvey.contactUs'),
          onPress: leave(() => replaceStack('ContactUs', { fromKeyReportSurvey: true }, 'KeyReport')),
        },
        { text: I18n.t('keyReportSurvey.tryAgain'), onPress: leave(goBack) },
      ],
    });
  };

  /** The answers stay in the page. */
  const letTryAgain = () => {
    setAssessing(false);
    page.current?.unblock();
  };
  const assess = useChain<Answer<(typeof ASSESSED)[number]>>(ASSESSED, (answer) => {
    if (!isFailure(answer) && resultsOf(answer.payload).length > 0) {
      replaceStack('KeyReportRiskAssessment', answer.payload, 'KeyReport');
      return;
    }
    letTryAgain();
    // The ways on are for whoever still waits here.
    if (!isFailure(answer) && isFocused()) tellNothingFound();
    else if (!isFailure(answer) || !answer.isTimeout) showAlert(notExecuted());
  });
  const save = useRequest<typeof epics.createQuestionnaireEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) return assess(startHraEngineForAPPOverviewAction(organ));
    letTryAgain();
    tellFailure(answer, I18n.t('keyReportSurvey.submitWarn'), hasLeft);
  });

  const dnoteData = survey?.dnoteData;
  const submit = ({ answer, property }: SurveyAnswers) => {
    if (!dnoteData) return;
    setAssessing(true);
    const { id: dnoteId, version } = dnoteData;
    save(createQuestionnaireAction({ dnoteId, version, finished: '1', recordFrom: 'KeyReport', answer, property }));
  };

  return (
    <ScreenPage isLoading={isPreparing}>
      {!isPreparing && !dnoteData && <FailedLoad text={fault || undefined} onRetry={load} />}
      {dnoteData && (
        <SurveyPageBridge
          ref={page}
          dnoteData={dnoteData}
          personalProfile={survey.personalProfile}
          answer={{}}
          submitLabel={I18n.t('keyReportSurvey.submitBtn')}
          onAnswers={submit}
        />
      )}
      <LoadingWithTip isInPage show={isAssessing} displayText={I18n.t('keyReport.loading')} />
      <Dialog
        show={hasFoundNothing}
        content={I18n.t('keyReportSurvey.errorMsg')}
        buttonTxt={I18n.t('keyReportSurvey.confirm')}
        confirmFun={() => {
          setFoundNothing(false);
          page.current?.restart();
        }}
      />
    </ScreenPage>
  );
}
