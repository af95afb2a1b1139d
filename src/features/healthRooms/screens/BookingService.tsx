import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Tabs } from '../../../components/page/Tabs';
import { useOutdated } from '../../../components/page/useOutdated';
import { useStored } from '../../../components/page/useStored';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { openLink } from '../../../components/web/openLink';
import { DEVICE_W } from '../../../core/deviceConstants';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AnswerOf } from '../../../core/store/requestEpic';
import { useAnswers, useRequest } from '../../../core/store/useRequest';
import { useForeground } from '../../../core/useForeground';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { HeadSign } from '../../reservations/shared/DateHead';
import type { VisitReservation } from '../../reservations/visitReservation';
import { cancelBKServiceAction, getBKServiceDataAction } from '../bookingServiceActions';
import type { cancelBKServiceEpic, getBKServiceDataEpic } from '../bookingServiceEpics';
import { isWaitingForVisits } from '../bookingServiceReducer';
import { SubjectFilter } from '../components/SubjectFilter';
import { VisitCard } from '../components/VisitCard';

const EDGE = 20;
const ENDS = ['GET_BKSERVICE_DATA_SUCCESS', 'GET_BKSERVICE_DATA_FAILURE'] as const;

/** This year's visits to the health rooms, and those to come. Whoever has none begins with a new one. */
export function BookingService() {
  const dispatch = useAppDispatch();
  const { navigate, replaceStack } = useAppNavigation();
  const isLoading = useAppSelector(isWaitingForVisits);
  const years = useAppSelector(({ bookingService }) => bookingService.cardItems);
  const subjects = useAppSelector(({ bookingService }) => bookingService.showOption);
  const byYear = useAppSelector(({ bookingService }) => bookingService.bookingDataByYear);
  const [indicatorIndex, setIndicatorIndex] = useState(0);
  const [hidden, setHidden] = useState<readonly string[]>([]);
  const [isFiltering, setFiltering] = useState(false);
  const [hasNone, setNone] = useState(false);
  const isFocused = useIsFocused();

  const { isShown, hasFailed, reload } = useStored(() => dispatch(getBKServiceDataAction()), ENDS, null);
  // A cancelled visit has them read again, too.
  useAnswers<AnswerOf<typeof getBKServiceDataEpic>>(ENDS, (answer) => {
    setIndicatorIndex(0);
    setHidden([]);
    setNone(!isFailure(answer) && answer.payload.length === 0);
  });
  useAnswers(['MAKE_BKSERVICE_FAILURE', 'CANCEL_BKSERVICE_FAILURE'], useOutdated(reload));
  useEffect(() => {
    // Whoever has begun a new visit before the answer came stays at it.
    if (hasNone && isFocused) replaceStack('BookingNewCase');
  }, [hasNone, isFocused, replaceStack]);

  const cancel = useRequest<typeof cancelBKServiceEpic>((answer, hasLeft) => {
    const title = hasLeft ? I18n.t('menu.label.BookingServiceNavigator') : '';
    // After a time-out, too: the visits are read again, which takes the banner of the network down.
    if (isFailure(answer)) showAlert({ title, content: I18n.t('common.error_rollback') });
    else if (hasLeft) showAlert({ title, content: I18n.t('common.success_delete') });
  });
  const askToCancel = useCallback(
    ({ id }: VisitReservation) =>
      showAlert({
        content: I18n.t('bookingService.sureToCancel'),
        buttons: [
          { text: I18n.t('common.cancel') },
          { text: I18n.t('common.confirm2'), onPress: () => cancel(cancelBKServiceAction(id)) },
        ],
      }),
    [cancel],
  );

  const isInSurvey = useRef(false);
  const openSurvey = useCallback(({ surveyUrl }: VisitReservation) => {
    isInSurvey.current = true;
    openLink(surveyUrl);
  }, []);
  useForeground(() => {
    if (isInSurvey.current) reload();
    isInSurvey.current = false;
  });

  useHeader({
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('menu.label.BookingNewCaseNavigator')}
        icon={images.btn_nv_add}
        onPress={() => navigate('BookingNewCase')}
      />
    ),
  });

  const year = years[indicatorIndex]?.title ?? '';
  const visits = byYear[year]?.filter(({ typeName }) => !hidden.includes(typeName)) ?? [];
  return (
    <ScreenPage isLoading={isLoading || hasNone}>
      {years.length > 0 && (
        <Tabs
          tabs={years.map(({ title }) => title)}
          index={indicatorIndex}
          onChange={setIndicatorIndex}
          tabWidth={(DEVICE_W - 2 * EDGE) / 4}
          edge={EDGE}
          style={styles.tabs}
        />
      )}
      {hasFailed && <FailedLoad onRetry={reload} />}
      {isShown && (
        <>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.title}>
              {I18n.t('bookingService.thisYearReserve')}
            </Text>
            <HeadSign
              name={I18n.t('bookingService.option')}
              icon={images.btn_content_filter}
              onPress={() => setFiltering(true)}
            />
          </View>
          <FlatList
            // Others are read from the top.
            key={[year, ...hidden].join()}
            data={visits}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <VisitCard visit={item} onCancel={askToCancel} onSurvey={openSurvey} />}
            ListEmptyComponent={
              isLoading || hasNone ? null : (
                <EmptyState
                  picture={images.bg_image_serviceitem}
                  pictureStyle={styles.picture}
                  text={I18n.t('bookingService.noOtherBooking')}
                />
              )
            }
            initialNumToRender={6}
            maxToRenderPerBatch={5}
            windowSize={7}
            contentContainerStyle={styles.list}
          />
        </>
      )}
      {isFiltering && (
        <SubjectFilter
          subjects={subjects.map(({ room }) => room)}
          hidden={hidden}
          onConfirm={(next) => {
            setHidden(next);
            setFiltering(false);
          }}
          onCancel={() => setFiltering(false)}
        />
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  tabs: { height: 44 },
  head: { height: 44, paddingLeft: 16, paddingRight: 4, flexDirection: 'row', alignItems: 'center' },
  title: { ...text.sub, flex: 1, color: color.inkSoft },
  list: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 20 },
  picture: { width: 243, height: 199 },
});
