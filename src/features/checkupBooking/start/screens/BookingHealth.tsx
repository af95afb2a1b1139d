import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { FailedLoad } from '../../../../components/page/FailedLoad';
import { ScreenPage } from '../../../../components/page/ScreenPage';
import { useLoaded } from '../../../../components/page/useLoaded';
import { Text } from '../../../../components/text/Text';
import { color } from '../../../../components/theme';
import { resetReduxState } from '../../../../core/store/resetState';
import { I18n } from '../../../../i18n/I18n';
import { images } from '../../../../images/images';
import type { ScreenParamList } from '../../../../navigation/params';
import { getCheckResvRuleAction, getReservationNumAction } from '../bookingHealthActions';
import type { getCheckResvRuleEpic, getReservationNumEpic } from '../bookingHealthEpics';
import { StartPage } from '../components/StartPage';
import { refusalOfRule } from '../refusalOfRule';
import { BookingStepsBar } from '../../BookingStepsBar';
import { useBookingSteps } from '../../useBookingSteps';

/** Whether the person may book a checkup this year, and by which rule. Whoever has booked one gets to the list. */
export function BookingHealth() {
  const { params } = useRoute<RouteProp<ScreenParamList, 'BookingHealth'>>();
  const openStep = useBookingSteps();
  const check = useLoaded<typeof getCheckResvRuleEpic>(getCheckResvRuleAction());
  const count = useLoaded<typeof getReservationNumEpic>(check.data ? getReservationNumAction() : null);
  useEffect(() => () => resetReduxState(['bookingHealth']), []);

  const resvRule = check.data;
  const ruleId = resvRule?.rule?.id ?? '';
  const hasBooked = !params?.model?.isBookingAnew && (count.data?.num ?? 0) > 0;
  useEffect(() => {
    if (hasBooked) openStep('BookingList', { model: { ruleId } }, ['bookingList']);
  }, [hasBooked, ruleId, openStep]);

  if (resvRule?.questionnaireNotFinished) {
    return (
      <ScreenPage isLoading={count.isLoading}>
        <BookingStepsBar step={1} />
        <Text style={[styles.text, styles.owed]}>
          {`抱歉！您尚有${resvRule.questionnaireName || '問卷'}未填寫，請至問卷專區填寫問卷。`}
        </Text>
      </ScreenPage>
    );
  }

  const isTour = resvRule?.crLevel.startsWith('T') ?? false;
  const goToNextPage = () => {
    if (!resvRule) return;
    const { companyDnoteId, specialDNotes, progList, subId } = resvRule;
    const [program] = progList;
    const hasOnePackage = progList.length === 1 && program?.subCount === 1;
    const progSubId = hasOnePackage ? subId : '';
    const hospitalId = hasOnePackage ? program.hospitalId : '';
    if (companyDnoteId || specialDNotes.length > 0) {
      const asked = { companyDnoteId, specialDNotes, step: 2 } as const;
      openStep('BookingSurvey', { model: { ...asked, ruleId, programs: progList, progSubId, hospitalId, isTour } }, [
        'bookingHealth',
        'bookingSurvey',
      ]);
    } else if (isTour && hasOnePackage) {
      openStep(
        'BookingCalendar',
        { model: { ruleId, program, hospitalId, progSubId, specialSurvey: [], isTour, fromStep: 1 } },
        ['bookingHealth', 'bookingCalendar'],
      );
    } else {
      openStep('BookingProposal', { model: { ruleId, isTour, fromStep: 1 } }, ['bookingHealth', 'bookingProposal']);
    }
  };

  const refusal = resvRule && (refusalOfRule(resvRule) || (resvRule.progList.length === 0 && NO_PROGRAM()));
  const isAnswered = count.data !== undefined && !hasBooked;
  return (
    <ScreenPage isLoading={check.isLoading || count.isLoading || hasBooked}>
      <BookingStepsBar step={1} />
      {check.hasFailed || count.hasFailed ? (
        <FailedLoad text={refusal || undefined} onRetry={check.hasFailed ? check.reload : count.reload} />
      ) : resvRule && isAnswered && !refusal ? (
        <StartPage resvRule={resvRule} isTour={isTour} onStart={goToNextPage} />
      ) : (
        <View style={styles.empty}>
          <Image source={images.bg_health_booking} style={styles.picture} />
          <Text style={styles.text}>{isAnswered && refusal}</Text>
        </View>
      )}
    </ScreenPage>
  );
}

const NO_PROGRAM = () => I18n.t('bookingIndex.error.noProgramList');

const styles = StyleSheet.create({
  empty: { alignItems: 'center' },
  picture: { width: 187, height: 187, marginTop: 93, marginBottom: 55 },
  text: { marginHorizontal: 16, fontSize: 18, lineHeight: 27, color: color.inkSoft, textAlign: 'center' },
  owed: { marginTop: 32 },
});
