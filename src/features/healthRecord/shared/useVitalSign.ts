import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { completeSummary } from '../../charts/completeSummary';
import { type CardParams, handOver, takeOver } from '../../charts/handedSummary';
import type { RangeSummary } from '../../charts/rangeSummary';

/** The days of a card count as searched ones unless they end today: "Today" marked for another day could not be pressed. */
function takeCard({ summary }: CardParams) {
  const card = takeOver(summary);
  const isPast = card.dateRange2 && !dayjs(card.dateRange2[1]).isSame(dayjs(), 'day');
  return isPast ? { ...card, glucoseSearchKey: -1 as const } : card;
}

/**
 * What a vital sign's screen shows: first what the card hands over that opened it, then what its own chart reports. The
 * card's series are taken once. A screen that comes back after another section finds its old params, and reads anew.
 */
export function useVitalSign() {
  const { params } = useRoute<RouteProp<{ VitalSign: CardParams | undefined }, 'VitalSign'>>();
  const navigation = useNavigation();
  const [card] = useState(() => params && takeCard(params));
  const [shown, setShown] = useState(() => completeSummary(card));

  useEffect(() => {
    if (!card) return;
    const { rangeType, dateRange, glucoseSearchKey, glucoseSearchType } = card;
    // The last days up to today may be others by then.
    const dateRange2 = glucoseSearchKey === -1 ? card.dateRange2 : undefined;
    const range = { rangeType, dateRange, dateRange2, glucoseSearchKey, glucoseSearchType };
    navigation.dispatch(CommonActions.setParams({ summary: handOver({ ...range, dataSize: 0 }) }));
  }, [navigation, card]);

  const onChange = (summary: RangeSummary) => setShown((former) => ({ ...former, ...summary }));
  const { rangeType, dateRange, dateRange2, glucoseSearchKey, glucoseSearchType, dataSize } = card ?? {};
  const viewer = {
    ...{ rangeType, dateRange, dateRange2, glucoseSearchKey, glucoseSearchType, dataSize },
    records: card?.records,
    records2: card?.records2,
    records3: card?.glucoseData,
    maxYGlucose: card?.glucoseResult?.maxYGlucose,
    sleepData: card,
    averageSleepLine: card?.averageSleepQuality,
    /** Opened by the menu, glucose reads its first range itself. */
    isGlucose: !card,
    onChange,
  };
  return { shown, viewer };
}
