import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { isFieldValid } from '../../../components/fields/checkField';
import { TolvyTextInputField } from '../../../components/fields/TolvyTextInputField';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { color, hairline } from '../../../components/theme';
import { appConfig } from '../../../core/appConfig';
import { AppGlobal } from '../../../core/AppGlobal';
import { useSystemBack } from '../../../core/ports/systemBack';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { useIsUnderWay } from '../../../core/store/underWay';
import { I18n } from '../../../i18n/I18n';
import { BackButton } from '../../../navigation/headerButtons';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { type SurveyHandle, SurveyPageBridge } from '../../surveyPage/shared/SurveyPageBridge';
import type { SurveyAnswers } from '../../surveyPage/shared/surveyMessage';
import { addPregnancyQuestionnaire, getPregnancyQuestionnaire } from '../pregnancyActions';
import type { addPregnancyQuestionnaireEpic, getPregnancyQuestionnaireEpic } from '../pregnancyEpics';

/** The one form that asks for a place as well. */
const WORKPLACE_FORM = 'MaternalWorkplace';
const CHECK_TYPE = 'Pregnancy';

const isGiven = (text: string) => isFieldValid('text', true, text);

/** A form of a report: to be filled, or as it was filled before. */
export function PregnancySurvey() {
  const { params } = useRoute<RouteProp<ScreenParamList, 'PregnancySurvey'>>();
  const { seqNo, questionnaireId, answer, isBackReset = false } = params;
  const readOnly = answer !== undefined && answer !== null && answer !== '';
  const hasWorkPlace = questionnaireId === WORKPLACE_FORM;
  const { goBack, replaceStack } = useAppNavigation();
  const isReading = useAppSelector(({ pregnancy }) => pregnancy.isLoadingQuestionnaire);
  const isWaiting = useIsUnderWay('ADD_PREGNANCY_QUESTIONNAIRE_REQUEST') || isReading;
  const [evalDate, setEvalDate] = useState(params.evalDate ?? '');
  const [workPlace, setWorkPlace] = useState(params.workPlace ?? '');
  const [isJudged, setJudged] = useState(false);
  const page = useRef<SurveyHandle>(null);

  const {
    data: dnoteData,
    hasFailed,
    reload,
  } = useLoaded<typeof getPregnancyQuestionnaireEpic>(getPregnancyQuestionnaire(questionnaireId));

  const goToDetail = () => replaceStack('PregnancyDetail');
  useSystemBack(goToDetail, isBackReset);
  useHeader({ left: <BackButton onPress={isBackReset ? goToDetail : goBack} /> });

  const send = useRequest<typeof addPregnancyQuestionnaireEpic>((sent) => {
    if (!isFailure(sent)) return goToDetail();
    page.current?.unblock();
    showAlert({ content: I18n.t('keyReportSurvey.submitWarn') });
  });
  const submit = ({ answer: given, answerHTML, property }: SurveyAnswers) => {
    setJudged(true);
    if (!dnoteData || !isGiven(evalDate) || (hasWorkPlace && !isGiven(workPlace))) return page.current?.unblock();
    const { id: dnoteId, title: dnoteTitle, version } = dnoteData;
    send(
      addPregnancyQuestionnaire({
        dnoteId,
        dnoteTitle,
        version,
        evalDate,
        workPlace,
        answer: given,
        answerHTML,
        property,
        pregnancyId: seqNo,
        evalForm: 'TOLVY-APP',
      }),
    );
  };

  const field = { readOnly, isRequired: !readOnly, isJudged, updateFromProps: true };
  return (
    <ScreenPage isLoading={isWaiting}>
      {hasFailed && <FailedLoad text={I18n.t('keyReportSurvey.dNoteDataWarn')} onRetry={reload} />}
      {dnoteData && (
        <>
          <View style={[styles.fields, { minHeight: hasWorkPlace ? 180 : 90 }]}>
            <TolvyTextInputField
              {...field}
              name={I18n.t('pregnancy.questionnaire.evalDate')}
              value={evalDate}
              type="date"
              format={appConfig.FORMAT_DATE}
              mode={AppGlobal.isUSCU ? 'dateUSCU' : 'date'}
              showIcon
              onSubmitEditing={({ input }) => setEvalDate(input)}
            />
            {hasWorkPlace && (
              <TolvyTextInputField
                {...field}
                name={I18n.t('pregnancy.questionnaire.workPlace')}
                value={workPlace}
                onSubmitEditing={({ input }) => setWorkPlace(input)}
              />
            )}
          </View>
          <SurveyPageBridge
            ref={page}
            dnoteData={dnoteData}
            personalProfile={{}}
            answer={{ answer: readOnly ? answer : {} }}
            checkType={CHECK_TYPE}
            submitWith={{ checkType: CHECK_TYPE }}
            submitLabel={readOnly ? undefined : I18n.t('keyReportSurvey.submitBtn')}
            buttonPlace="floating"
            onAnswers={submit}
            onMissing={() => setJudged(true)}
          />
        </>
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  fields: {
    paddingBottom: 8,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
});
