import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Tabs } from '../../../components/page/Tabs';
import { color } from '../../../components/theme';
import { useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { Legend } from '../components/Legend';
import { Timeline } from '../components/Timeline';
import type { CalendarItem } from '../healthScheduleService';
import { useTimeline } from '../useTimeline';

/** All health records on one timeline: checkups, the passbook, and what was booked. */
export function HealthSchedule() {
  const { isFocused } = useNavigation();
  const { navigate } = useAppNavigation();
  const store = useAppStore();
  const { stage, kinds, years, indicatorIndex, days, hasMore, setIndicator, viewMore, retry } = useTimeline();

  const setNavigation = useCallback(
    ({ id, name, dataType, mhbType }: CalendarItem, date: string) => {
      // Of two records that are pressed at once the first one opens.
      if (!isFocused()) return;
      if (dataType === 'healthBook') {
        const ref009 = mhbType === 'M009' ? id.split(',') : [];
        const { fileNameMap: fileNameMapData } = store.getState().healthSchedule;
        navigate('HealthScheduleBook', { selectedMainId: ref009[0] ?? id, mhbType, ref009, fileNameMapData });
      } else if (dataType === 'healthReport') {
        const [formName = '', hospitalName = ''] = name.split(' ');
        navigate('HealthScheduleReport', { id, formName, hospitalName, checkDate: date });
      } else {
        navigate('HealthScheduleResv', { model: { id, dataType } });
      }
    },
    [isFocused, navigate, store],
  );

  useHeader({
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('healthScheduleFilter.filter')}
        icon={images.btn_nv_filter}
        isDisabled={!kinds}
        onPress={() => kinds && navigate('HealthScheduleFilter', { model: kinds })}
      />
    ),
  });

  return (
    <ScreenPage isLoading={stage === 'waiting'}>
      {years.length > 0 && (
        <Tabs tabs={years} index={indicatorIndex} tabWidth={70} barColor={color.inkSoft} onChange={setIndicator} />
      )}
      {days.length > 0 && (
        <>
          <Legend />
          <Timeline
            days={days}
            hasMore={hasMore}
            isLoading={stage === 'waiting'}
            onMore={viewMore}
            onOpen={setNavigation}
          />
        </>
      )}
      {days.length === 0 && stage === 'failed' && <FailedLoad onRetry={retry} />}
      {days.length === 0 && stage === 'answered' && (
        <EmptyState picture={images.bg_image_calendar} text={I18n.t('healthSchedule.noData')} />
      )}
    </ScreenPage>
  );
}
