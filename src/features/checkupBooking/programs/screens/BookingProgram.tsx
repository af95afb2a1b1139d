import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList, StyleSheet } from 'react-native';
import { FailedLoad } from '../../../../components/page/FailedLoad';
import { ScreenPage } from '../../../../components/page/ScreenPage';
import { useLoaded } from '../../../../components/page/useLoaded';
import { Text } from '../../../../components/text/Text';
import { color, text } from '../../../../components/theme';
import { resetReduxState } from '../../../../core/store/resetState';
import { I18n } from '../../../../i18n/I18n';
import type { ScreenParamList } from '../../../../navigation/params';
import { useAppNavigation } from '../../../../navigation/useAppNavigation';
import { useBookingSteps, useStepBack } from '../../useBookingSteps';
import { getProgramSubListAction } from '../bookingProgramActions';
import type { getProgramSubListEpic } from '../bookingProgramEpics';
import { ProgramCollapseCard } from '../components/ProgramCollapseCard';
import { ProgramCollapseDetail } from '../components/ProgramCollapseDetail';

/** A program with its packages, each of which has free days of its own. */
export function BookingProgram() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'BookingProgram'>>().params;
  const { ruleId, program, companySurvey, specialSurvey, isTour } = model;
  const { hospitalId, hospitalName, crLevelDesc, progDesc, contactDesc, contactDesc2 } = program;
  const { navigate } = useAppNavigation();
  const openStep = useBookingSteps();
  const { data, hasFailed, reload } = useLoaded<typeof getProgramSubListEpic>(getProgramSubListAction(program.id));

  useStepBack(() =>
    openStep('BookingProposal', { model: { ruleId, companySurvey, specialSurvey, isTour } }, [
      'bookingProgram',
      'bookingProposal',
    ]),
  );
  const chooseDate = (progSubId: string | number) => {
    resetReduxState(['bookingCalendar']);
    navigate('BookingCalendar', { model: { ...model, hospitalId, progSubId } });
  };

  return (
    <ScreenPage>
      <FlatList
        data={data}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            <ProgramCollapseCard
              header={hospitalName + crLevelDesc}
              program={progDesc}
              contact={contactDesc || contactDesc2}
            />
            <Text accessibilityRole="header" style={styles.title}>
              {I18n.t('bookingProgram.list')}
            </Text>
            {hasFailed && (
              <FailedLoad text={I18n.t('bookingProgramDetails.fetchProgramSubListError')} onRetry={reload} />
            )}
          </>
        }
        renderItem={({ item }) => (
          <ProgramCollapseDetail rowData={item} goToSelectCalendar={() => chooseDate(item.id)} />
        )}
      />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 45 },
  title: { ...text.title, marginTop: 20, marginBottom: 8, color: color.ink },
});
