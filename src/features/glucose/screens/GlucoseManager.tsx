import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius, ringRoom, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useMissingText, useSyncEnd } from '../../../core/AppContext';
import { FOOTER_EMPTY, IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { glucoseDayOf } from '../../../core/glucose/glucoseDays';
import { isOffline, useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import type { AnswerOf } from '../../../core/store/requestEpic';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { BLANK } from '../../../i18n/localeUtils';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { chartRegistry } from '../../charts/chartRegistry';
import type { GlucoseResult } from '../../charts/rangeSummary';
import { TYPE_INDEX } from '../../charts/vitalSigns';
import { useIsSlow } from '../../../core/useIsSlow';
import { ChartWithCard } from '../../healthRecord/shared/ChartWithCard';
import { Figures } from '../../healthRecord/shared/Figures';
import { useVitalSign } from '../../healthRecord/shared/useVitalSign';
import { GlucoseRows } from '../components/GlucoseRows';
import { MESSAGE_CHANGES } from '../../notification/notificationActions';
import { doInitPage, doReloadPage, getUnreadCount } from '../glucoseActions';
import type { doInitPageEpic, getLatestDataEpic } from '../glucoseEpics';
import { GLUCOSE_WRITES } from '../glucoseTypes';
import { useGlucoseEditor } from '../useGlucoseEditor';

const { BloodGlucosePieChart } = chartRegistry;

/** What of a range's figures is shown here. After a failed query most are missing. */
type Shown = Partial<
  Pick<GlucoseResult, 'glucoseRecords' | 'pieData' | 'glucoseLow' | 'glucoseHigh' | 'averageNum' | 'maxYGlucose'>
>;
type Answer = AnswerOf<typeof doInitPageEpic | typeof getLatestDataEpic>;

/** The glucose diary: a range as chart, shares and list, and the newest value. */
export function GlucoseManager() {
  const { isFocused } = useNavigation();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const count = useAppSelector(({ glucose }) => glucose.count);
  const latestData = useAppSelector(({ glucose }) => glucose.latestData);
  const isSlow = useIsSlow(useAppSelector(({ glucose }) => glucose.isLoading));

  const { shown, viewer } = useVitalSign();
  const result: Shown = shown.glucoseResult;
  const [toggleChartRefresh, setToggle] = useState(false);
  const rows = result.glucoseRecords ?? [];

  useEffect(() => {
    dispatch(doInitPage());
    if (!isOffline(store.getState())) dispatch(getUnreadCount());
  }, [dispatch, store]);
  useAnswers<Answer>(['GET_GLUCOSE_LATEST_SUCCESS', 'GET_GLUCOSE_LATEST_FAILURE', 'GET_GLUCOSE_FAILURE'], (answer) => {
    if (answer.type === 'GET_GLUCOSE_LATEST_SUCCESS') return setToggle((isToggled) => !isToggled);
    const { errorMsg } = store.getState().glucose;
    if (errorMsg) showAlert({ content: errorMsg });
  });
  const [noRows, noLatest] = [useMissingText('glucose.manager.noData'), useMissingText('common.error.noData')];
  useSyncEnd(() => dispatch(doInitPage()));
  // Messages that were left before their answer came no longer ask for this.
  useAnswers(MESSAGE_CHANGES, () => {
    if (isFocused()) dispatch(getUnreadCount());
  });
  useAnswers(GLUCOSE_WRITES, () => dispatch(doReloadPage()));

  const goToDetailPage = useGlucoseEditor();

  useHeader({
    right: (
      <View style={sharedStyles.nav_multi_icons_container}>
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('glucose.notification.title') + (count ? `, ${spoken('unread')}` : '')}
          icon={count ? images.btn_nv_msg_2 : images.btn_nv_msg_1}
          onPress={() => navigate('Notification', { isFromGlucose: true })}
        />
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('glucose.setting.title')}
          icon={images.btn_nv_glucose_setting}
          onPress={() => navigate('GlucoseSetting')}
        />
      </View>
    ),
  });

  return (
    <ScreenPage isLoading={isSlow}>
      <GlucoseRows
        rows={rows}
        onPress={goToDetailPage}
        headerHeight={HEAD_HEIGHT}
        header={
          <View style={styles.head}>
            <ChartWithCard
              {...viewer}
              typeIndex={TYPE_INDEX.glucose}
              toggleChartRefresh={toggleChartRefresh}
              height={CHART_HEIGHT}
              cardTop={420}
              cardHeight={CARD_HEIGHT}
            >
              <Shares result={result} />
            </ChartWithCard>
            <View style={styles.heading}>
              <Text accessibilityRole="header" style={styles.title}>
                {I18n.t('glucose.manager.records')}
              </Text>
              <TolvyTouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={I18n.t('glucose.iconList.title')}
                onPress={() => navigate('GlucoseIconList')}
                style={styles.info}
              >
                <Image source={images.ic_info_gray} style={styles.infoIcon} />
              </TolvyTouchableOpacity>
              <TolvyTouchableOpacity
                accessibilityRole="link"
                onPress={() => navigate('GlucoseList')}
                style={styles.more}
              >
                <Text style={styles.moreText}>{I18n.t('glucose.manager.viewMore')}</Text>
              </TolvyTouchableOpacity>
            </View>
          </View>
        }
        empty={
          <View style={styles.empty}>
            <Text style={styles.emptyText}>{noRows}</Text>
          </View>
        }
      />
      <View style={styles.footer}>
        <TolvyTouchableOpacity accessibilityRole="link" onPress={() => navigate('GlucoseList')} style={styles.latest}>
          <Text numberOfLines={1} style={styles.latestDate}>
            {I18n.t('glucose.manager.latest')}
            {latestData ? `: ${dayText(latestData.checkTime)}` : '：'}
          </Text>
          <Text numberOfLines={1} style={styles.latestValue}>
            {latestData ? `${latestData.valueNum} ${I18n.t('glucose.manager.unit')}` : noLatest}
          </Text>
        </TolvyTouchableOpacity>
        <TolvyTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={() => goToDetailPage()}
          style={styles.create}
        >
          <Text style={styles.createText}>{I18n.t('glucose.manager.create')}</Text>
        </TolvyTouchableOpacity>
      </View>
    </ScreenPage>
  );
}

const dayText = (time: number) => {
  const { dateKey, dateOfWeek } = glucoseDayOf(time);
  return dateKey + BLANK + dateOfWeek;
};

/** How many values are low, high and normal, and how far they reach. */
function Shares({ result: { glucoseRecords = [], pieData, ...figures } }: { result: Shown }) {
  const isEmpty = glucoseRecords.length === 0;
  const shown = (value?: number) => (isEmpty ? '-' : value);
  return (
    <>
      {isEmpty || !pieData ? <BloodGlucosePieChart noGlucoseData /> : <BloodGlucosePieChart data={pieData} />}
      <View style={styles.line} />
      <Figures
        figures={[
          { label: I18n.t('glucose.manager.lowest'), value: shown(figures.glucoseLow), color: '#569DFF' },
          { label: I18n.t('glucose.manager.highest'), value: shown(figures.glucoseHigh), color: color.alert },
          { label: I18n.t('glucose.manager.average'), value: shown(figures.averageNum), color: color.inkMuted },
        ]}
      />
    </>
  );
}

const CHART_HEIGHT = 698;
const CARD_HEIGHT = 254;
const HEAD_HEIGHT = CHART_HEIGHT + size.row;

const styles = StyleSheet.create({
  head: { height: HEAD_HEIGHT },
  line: { height: hairline, marginHorizontal: 16, backgroundColor: color.line },
  heading: { height: size.row, paddingLeft: 16, flexDirection: 'row', alignItems: 'center' },
  title: { ...text.title, color: color.ink },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  infoIcon: { width: 24, height: 24 },
  more: { minHeight: 44, marginLeft: 'auto', paddingHorizontal: 16, justifyContent: 'center' },
  moreText: { ...text.sub, color: color.primary },
  empty: { height: size.row, justifyContent: 'center', backgroundColor: color.white },
  emptyText: { ...text.sub, color: color.inkSoft, textAlign: 'center' },
  footer: {
    minHeight: size.footer + FOOTER_EMPTY,
    paddingHorizontal: 16,
    paddingBottom: FOOTER_EMPTY,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderTopWidth: hairline,
    borderTopColor: color.line,
    backgroundColor: color.white,
  },
  latest: { ...ringRoom, flex: 1, minHeight: 44, justifyContent: 'center' },
  latestDate: { ...text.caption, fontSize: IS_SMALLER_DEVICE ? 11 : 13, color: color.primary },
  latestValue: { ...text.body, color: color.primary },
  create: {
    width: 85,
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.button,
    backgroundColor: color.primary,
  },
  createText: { ...text.sub, fontWeight: 'bold', color: color.white },
});
