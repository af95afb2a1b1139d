import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { FailedLoad } from '../../../../components/page/FailedLoad';
import { ListEnd } from '../../../../components/page/ListEnd';
import { ScreenPage } from '../../../../components/page/ScreenPage';
import { useLoaded } from '../../../../components/page/useLoaded';
import { Text } from '../../../../components/text/Text';
import { color, text } from '../../../../components/theme';
import { I18n } from '../../../../i18n/I18n';
import { images } from '../../../../images/images';
import type { ScreenParamList } from '../../../../navigation/params';
import { useAppNavigation } from '../../../../navigation/useAppNavigation';
import { BookingStepsBar } from '../../BookingStepsBar';
import { useBookingSteps } from '../../useBookingSteps';
import { useChangesDone } from '../../useCheckupChanges';
import type { HealthReservation } from '../../../reservations/healthReservation';
import { BookingFiles } from '../../../reservations/shared/BookingFiles';
import { DatedRow, datedRowHeight, StatusLine } from '../../../reservations/shared/DatedRow';
import { HeadSign } from '../../../reservations/shared/DateHead';
import { statusColors } from '../../../reservations/statusColors';
import { getUserResvListAction } from '../bookingListActions';
import type { getUserResvListEpic } from '../bookingListEpics';

const ROW_HEIGHT = datedRowHeight();

/** The checkups that the person has booked. Whoever has no valid one begins anew. */
export function BookingList() {
  const { ruleId } = useRoute<RouteProp<ScreenParamList, 'BookingList'>>().params.model;
  const { navigate } = useAppNavigation();
  const openStep = useBookingSteps();
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getUserResvListEpic>(getUserResvListAction());

  useChangesDone(reload);

  const hasNone = data !== undefined && (data[0]?.status ?? 'CR-REJECT') === 'CR-REJECT';
  useEffect(() => {
    if (hasNone) openStep('BookingHealth', { model: { isBookingAnew: true } }, ['bookingHealth']);
  }, [hasNone, openStep]);

  const pressRow = (row: HealthReservation) => {
    const companySurvey = { ...row, resvId: row.id };
    const isTour = row.crLevel.startsWith('T');
    openStep('BookingContent', { model: { companySurvey, previousPage: 'List', ruleId, isTour } }, ['bookingContent']);
  };

  return (
    <ScreenPage isLoading={isLoading}>
      <BookingStepsBar step={5} />
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t('bookingList.stepInfo')}
        </Text>
      </View>
      {hasFailed && <FailedLoad text={I18n.t('bookingList.fetchListError')} onRetry={reload} />}
      <FlatList
        data={hasNone ? [] : data}
        keyExtractor={({ id }) => String(id)}
        ListFooterComponent={data?.length ? <ListEnd hasLine /> : null}
        getItemLayout={(_rows, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        renderItem={({ item }) => {
          const { dot, list } = statusColors(item.status);
          return (
            <DatedRow
              date={item.resvDate}
              signs={
                <>
                  {item.surveyUrl !== '' && (
                    <HeadSign
                      name={`${I18n.t('bookingList.satisfaction.title')} ${item.progTypeDesc}`}
                      icon={images.btn_content_edit}
                      onPress={() => navigate('BookingSatisfaction', { model: { questionURL: item.surveyUrl } })}
                    />
                  )}
                  <BookingFiles files={item.attachs} owner={item.progTypeDesc} />
                </>
              }
              title={item.progTypeDesc}
              lines={[`${item.hospitalName}（${item.crLevelDesc}）`]}
              status={<StatusLine text={item.statusDesc} dotSize={14} dot={dot} color={list} />}
              onPress={() => pressRow(item)}
            />
          );
        }}
      />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  head: { height: 44, justifyContent: 'center', paddingHorizontal: 16 },
  title: { ...text.sub, color: color.inkSoft },
});
