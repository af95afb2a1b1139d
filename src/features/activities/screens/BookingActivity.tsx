import { useCallback, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { getBKActivityDataAction, getBKActivityListAction } from '../activityActions';
import { askedYear, reservationYears } from '../activityYears';
import { ReservationRow, ROW_HEIGHT } from '../components/ReservationRow';
import { YearTabs } from '../components/YearTabs';
import { LIST_ANSWERS, useOutcome, YEAR_ANSWERS } from '../useOutcome';
import { useRefresh } from '../useRefresh';

/** The activities in which the person takes part, year by year. The open ones say how far the years reach. */
export function BookingActivity() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const resvList = useAppSelector(({ bookingActivity }) => bookingActivity.resvList);
  const resvData = useAppSelector(({ bookingActivity }) => bookingActivity.resvData);
  const detailData = useAppSelector(({ bookingActivity }) => bookingActivity.detailData);
  const resvYear = useAppSelector(({ bookingActivity }) => bookingActivity.resvYear);
  const actIsLoading = useAppSelector(({ bookingActivity }) => bookingActivity.actIsLoading);
  const isSlow = useIsSlow(actIsLoading);
  const year = useAppSelector(askedYear);
  const [hasYears, setYears] = useState(false);
  const isShown = hasYears && resvYear === year;
  const listOutcome = useOutcome(LIST_ANSWERS, hasYears);
  const yearOutcome = useOutcome(YEAR_ANSWERS, isShown);

  const loadYears = useCallback(() => void dispatch(getBKActivityListAction(false)), [dispatch]);
  const loadYear = (chosen: number) => dispatch(getBKActivityDataAction(chosen));
  useEffect(loadYears, [loadYears]);
  useAnswers(['GET_BKACTIVITY_LIST_DATA_SUCCESS'], () => {
    if (hasYears) return;
    setYears(true);
    loadYear(new Date().getFullYear());
  });

  useRefresh('yearChanges', () => {
    if (hasYears) loadYear(year);
  });

  useHeader({
    right: (
      <HeaderButton
        side="right"
        text={I18n.t('bookingActivitySignUp.title')}
        onPress={() => navigate('BookingActivitySignUp')}
      />
    ),
  });

  const hasFailed = !actIsLoading && (hasYears ? yearOutcome === 'failed' && !isShown : listOutcome === 'failed');
  return (
    <ScreenPage isLoading={isSlow}>
      {hasYears && (
        <YearTabs
          years={reservationYears(resvList)}
          year={year}
          onChange={(chosen) => {
            if (chosen !== year) loadYear(chosen);
          }}
        />
      )}
      {hasFailed && <FailedLoad onRetry={() => (hasYears ? loadYear(year) : loadYears())} />}
      {isShown && resvData.length === 0 && (
        <EmptyState
          picture={images.bg_image_activity}
          text={`${I18n.t('bookingActivity.you')}${year}${I18n.t('bookingActivity.noDataText')}`}
        />
      )}
      {isShown && resvData.length > 0 && (
        <FlatList
          key={year}
          data={resvData}
          keyExtractor={({ defineId }, index) => `${defineId}_${index}`}
          renderItem={({ item, index }) => <ReservationRow reservation={item} content={detailData[index]} />}
          getItemLayout={(_rows, index) => ({ length: ROW_HEIGHT, offset: HEAD_HEIGHT + ROW_HEIGHT * index, index })}
          initialNumToRender={10}
          windowSize={5}
          ListHeaderComponent={
            <View style={[sharedStyles.th3, styles.head]}>
              <Text style={[sharedStyles.thTxt2, styles.headText]}>{I18n.t('bookingActivity.stepInfo')}</Text>
            </View>
          }
          ListFooterComponent={<ListEnd hasLine />}
        />
      )}
    </ScreenPage>
  );
}

const HEAD_HEIGHT = 40;

const styles = StyleSheet.create({
  head: { height: HEAD_HEIGHT, borderTopWidth: 0, borderBottomWidth: 0 },
  headText: { color: color.inkSoft },
});
