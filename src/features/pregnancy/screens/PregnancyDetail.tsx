import { useCallback, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { shallowEqual } from 'react-redux';
import { showAlert } from '../../../components/dialogs/showAlert';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { PageFooter, WideButton } from '../../../components/page/PageFooter';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useOutdated } from '../../../components/page/useOutdated';
import { SelectSheet } from '../../../components/pickers/SelectSheet';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import type { AnswerOf } from '../../../core/store/requestEpic';
import type { RootState } from '../../../core/store/RootState';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { FilledForms } from '../components/FilledForms';
import { ReportView } from '../components/ReportView';
import { getPregnancyList, getPregnancyQuestionnaireList } from '../pregnancyActions';
import type * as epics from '../pregnancyEpics';
import type { MaternalQuestionnaireItem } from '../reports';

const LOADED = [
  'GET_PREGNANCY_EMPTY_LIST_SUCCESS',
  'GET_PREGNANCY_QUESTIONNAIRE_LIST_SUCCESS',
  'GET_PREGNANCY_LIST_FAILURE',
  'GET_PREGNANCY_QUESTIONNAIRE_LIST_FAILURE',
] as const;
type Loaded = AnswerOf<typeof epics.getPregnancyListEpic | typeof epics.getPregnancyQuestionnaireListEpic>;

const REPORT_SENT = ['ADD_MATERNAL_PREGNANCY_SUCCESS', 'ADD_MATERNAL_PREGNANCY_FAILURE'] as const;
const FORM_SENT = ['ADD_PREGNANCY_QUESTIONNAIRE_SUCCESS', 'ADD_PREGNANCY_QUESTIONNAIRE_FAILURE'] as const;

const select = ({ pregnancy }: RootState) => ({
  isLoadingDetail: pregnancy.isLoadingDetail,
  selectData: pregnancy.selectData,
  questionnaireItems: pregnancy.questionnaireItems,
  questionnaireList: pregnancy.questionnaireList,
});

/** One report with the forms that were filled for it: the latest, or one that was searched. */
export function PregnancyDetail() {
  const { navigate } = useAppNavigation();
  const store = useAppStore();
  const { isLoadingDetail, selectData, questionnaireItems, questionnaireList } = useAppSelector(select, shallowEqual);
  const [visit, setVisit] = useState<'opening' | 'failed' | 'shown'>('opening');
  const [isChoosing, setChoosing] = useState(false);
  const report = visit === 'shown' && selectData.seqNo !== undefined ? selectData : null;

  const load = useCallback(
    () => void store.dispatch(getPregnancyList(store.getState().pregnancy.matInfTypeList)),
    [store],
  );
  useEffect(load, [load]);

  const tellFailure = () => showAlert({ content: store.getState().pregnancy.errorMsg });
  useAnswers<Loaded>(LOADED, (answer) => {
    if (!isFailure(answer)) setVisit('shown');
    // Another report comes on show with its forms or not at all; the latest one is there before them.
    else if (answer.request.type === 'GET_PREGNANCY_QUESTIONNAIRE_LIST_REQUEST') tellFailure();
    // Without a list the former report is still there.
    else if (answer.type === 'GET_PREGNANCY_LIST_FAILURE' && report) tellFailure();
    else setVisit('failed');
  });
  // People may have left the form while it was being sent.
  useAnswers(REPORT_SENT, useOutdated(load));
  const loadForms = () => {
    const { informTypeList } = store.getState().pregnancy;
    if (selectData.seqNo === undefined) return;
    const { seqNo, informDate } = selectData;
    store.dispatch(getPregnancyQuestionnaireList(seqNo, informDate, selectData, informTypeList));
  };
  useAnswers(FORM_SENT, useOutdated(loadForms));

  const isLoading = visit === 'opening' || isLoadingDetail;
  useHeader({
    right: report ? (
      <HeaderButton
        side="right"
        name={I18n.t('common.search')}
        icon={images.btn_nv_search}
        onPress={() => navigate('PregnancySearch')}
      />
    ) : (
      <NoButton />
    ),
  });

  const goToAddPage = () => navigate('PregnancyAdd');
  const goToSurvey = (questionnaireId: string) => {
    setChoosing(false);
    if (report) navigate('PregnancySurvey', { seqNo: report.seqNo, questionnaireId });
  };
  const goToViewSurvey = ({ questionnaireId, answer, evalDateTxt: evalDate, workPlace }: MaternalQuestionnaireItem) => {
    if (report) navigate('PregnancySurvey', { seqNo: report.seqNo, questionnaireId, answer, evalDate, workPlace });
  };
  if (visit === 'failed' && !isLoading) {
    return (
      <ScreenPage>
        <FailedLoad text={I18n.t('pregnancy.error.fail')} onRetry={load} />
      </ScreenPage>
    );
  }
  return (
    <ScreenPage isLoading={isLoading}>
      {report && !isLoading ? (
        <ScrollView>
          <ReportView report={report} />
          <FilledForms forms={questionnaireItems} onOpen={goToViewSurvey} />
        </ScrollView>
      ) : (
        <EmptyState picture={images.bg_image_pregnancy_nodata} text={isLoading ? '' : I18n.t('pregnancy.noData')} />
      )}
      {report ? (
        <PageFooter>
          <WideButton isSecond label={I18n.t('pregnancy.addTitle')} onPress={goToAddPage} />
          <WideButton label={I18n.t('pregnancy.questionTitle')} onPress={() => setChoosing(true)} />
        </PageFooter>
      ) : (
        !isLoading && (
          <PageFooter>
            <WideButton label={I18n.t('pregnancy.addTitle')} onPress={goToAddPage} />
          </PageFooter>
        )
      )}
      {isChoosing && (
        <SelectSheet
          name={I18n.t('pregnancy.questionTitle')}
          data={questionnaireList}
          onSelect={({ key }) => goToSurvey(key)}
          onCancel={() => setChoosing(false)}
        />
      )}
    </ScreenPage>
  );
}
