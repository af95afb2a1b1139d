import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Dialog } from '../../../components/dialogs/Dialog';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { useLoaded } from '../../../components/page/useLoaded';
import { SurveyAddress } from '../../surveyPage/shared/SurveyAddress';
import { type SurveyHandle, SurveyPageBridge } from '../../surveyPage/shared/SurveyPageBridge';
import type { SurveyAnswers } from '../../surveyPage/shared/surveyMessage';
import { doAcceptColleaguesAction, getDNoteData, makeRegisterSelfAction } from '../activityActions';
import type * as epics from '../activityEpics';
import type { SignUpSurvey } from '../registrationOffer';
import { isSending } from '../sentChanges';
import { useSending } from '../useSending';

/** A questionnaire about an activity: a page that does all by itself, or the one that belongs to a registration. */
export function ActivityFeedback() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'ActivityFeedback'>>().params;
  const { goBack } = useAppNavigation();
  useHeader({
    left: <NoButton />,
    right: <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={goBack} />,
  });
  if ('signUpFrom' in model) return <SignUp {...model} onDone={goBack} />;
  return <SurveyAddress uri={model.questionURL} title={I18n.t('activityFeedback.title')} />;
}

/** Registers the person, or accepts an invitation, with the answers. They stay until that is done. */
function SignUp({ signUpFrom, id, dNoteId, version, onDone }: SignUpSurvey & { onDone: () => void }) {
  const page = useRef<SurveyHandle>(null);
  const [answers, setAnswers] = useState<SurveyAnswers>();
  const isWaiting = useAppSelector(isSending);
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof epics.getDNoteData>(getDNoteData(dNoteId, version));
  const letSendAgain = () => page.current?.unblock();
  const send = useSending<typeof epics.makeRegisterSelfEpic | typeof epics.doAcceptColleaguesEpic>({
    onDone,
    onFailure: letSendAgain,
  });

  const doSendAnswer = () => {
    const request = signUpFrom === 'self' ? makeRegisterSelfAction : doAcceptColleaguesAction;
    setAnswers(undefined);
    send(request(id, answers?.answer, answers?.answerHTML, answers?.property));
  };
  return (
    <ScreenPage isLoading={isLoading || isWaiting}>
      {hasFailed && <FailedLoad text={I18n.t('bookingSurvey.error.fetchSurvey')} onRetry={reload} />}
      {data && (
        <SurveyPageBridge
          ref={page}
          {...data}
          answer={{}}
          buttonPlace="floating"
          submitLabel={I18n.t('bookingSurvey.submitAnswer')}
          onAnswers={setAnswers}
        />
      )}
      <Dialog
        show={answers !== undefined}
        showCancel
        content={I18n.t('bookingActivityDetail.checkMessage')}
        confirmFun={doSendAnswer}
        cancelFun={() => {
          setAnswers(undefined);
          letSendAgain();
        }}
      />
    </ScreenPage>
  );
}
