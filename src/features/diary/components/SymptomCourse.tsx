import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/dialogs/Loading';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { useAppSelector } from '../../../core/store/hooks';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { chartRegistry } from '../../charts/chartRegistry';
import { getStatisticChartAction } from '../diaryActions';
import type { getStatisticChartEpic } from '../diaryEpics';
import { type ItemCount, makeChartData } from '../diaryStatistics';
import { type DaySpan, spanOf } from '../statisticRange';
import { useItemFace } from '../useItemFace';
import { ImageBadgeFrame } from './itemBadges';

const { DiaryStaticChart } = chartRegistry;

interface Props {
  span: DaySpan;
  symptoms: readonly ItemCount[];
}

/** The symptoms of a span, and how severe the chosen one was day by day. */
export function SymptomCourse({ span, symptoms }: Props) {
  const settingStatistic = useAppSelector(({ diary }) => diary.settingStatistic);
  const faceOf = useItemFace('DiaryC-Symptom');
  const [selectCard, setSelectCard] = useState(0);
  const { name = '', num = 0 } = symptoms[selectCard] ?? {};

  const { startDate, endDate } = spanOf(span);
  const itemId = settingStatistic?.[name]?.id;
  const chart = useLoaded<typeof getStatisticChartEpic>(
    itemId ? getStatisticChartAction({ startDate, endDate, itemId }) : null,
  );
  const isSlow = useIsSlow(chart.isLoading);

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        contentContainerStyle={styles.cards}
      >
        {symptoms.map((symptom, index) => (
          <ImageBadgeFrame
            key={symptom.name}
            {...faceOf(symptom.name)}
            num={symptom.num}
            isFocus={index === selectCard}
            onPress={() => (index === selectCard ? chart.reload() : setSelectCard(index))}
          />
        ))}
      </ScrollView>
      <View style={styles.head}>
        <Text style={styles.name}>{faceOf(name).content}</Text>
        <Text style={styles.count}>
          {I18n.t('diaryStatistic.times')} : {num}
          {I18n.t('diaryStatistic.time')}
        </Text>
      </View>
      <View style={styles.chart}>
        {chart.hasFailed && <FailedLoad onRetry={chart.reload} />}
        {chart.data && (
          <DiaryStaticChart
            data={makeChartData(chart.data).sort((one, other) => one.x.getTime() - other.x.getTime())}
            currentDomain={[startDate, dayjs(endDate).startOf('day').toDate()]}
            day={span.rangeValue}
          />
        )}
        <Loading show={isSlow} style={StyleSheet.absoluteFill} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { paddingHorizontal: 16, gap: 8 },
  head: {
    marginTop: 14,
    marginHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  name: { ...text.title, flexShrink: 1, color: color.ink },
  count: { ...text.sub, color: color.inkSoft },
  // As high as the chart, so that nothing moves while it comes.
  chart: { height: 171, marginLeft: 16, borderBottomWidth: hairline, borderBottomColor: color.line },
});
