/*
 * Shows page building blocks: pagers, a setting row, cut texts, and the empty and failed states.
 * Only the pagers keep state here, and the rest is drawn from constants with handlers that do
 * nothing. Values of different length and script show how the widgets cope with them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SettingRow } from '../../components/fields/SettingRow';
import { FailedLoad } from '../../components/page/FailedLoad';
import { EmptyState } from '../../components/page/EmptyState';
import { Pager } from '../../components/page/Pager';
import { CutText } from '../../components/text/CutText';
import { Text } from '../../components/text/Text';
import { color, radius, text } from '../../components/theme';
import { CellButton } from '../../components/touch/CellButton';
import { I18n } from '../../i18n/I18n';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

const meals = ['早餐', '午餐', '晚餐'];
/**
 * The value doubles as the React key, so no two entries may share one. The entries cover short and
 * long texts, with a unit and with null for none.
 */
const values = [
  { value: '陰性', unit: null },
  { value: '118', unit: 'mmHg' },
  { value: '輕度脂肪肝，建議每年追蹤一次腹部超音波', unit: null },
  { value: 'Occult blood 2+ (positive)', unit: 'mg/dL' },
];

const nothing = () => {};

/**
 * Day numbers 1 to 365, so the page at index 0 shows 1.
 */
const days = Array.from({ length: 365 }, (_, day) => day + 1);

/**
 * The first pager is given no index and no change handler. The second is driven from here: it gets
 * its index from the state and reports changes back, which makes the jump button possible.
 */
const Pagers = () => {
  // Zero-based, so the button label adds one. A jump goes 30 pages ahead and wraps at the end:
  // from index 350 it goes to 380 % 365 = 15, which shows day 16.
  const [settled, setSettled] = useState(0);
  return (
    <Sample title="Pager" isWide>
      <Pager
        name="Cards"
        pages={meals}
        renderPage={(meal) => (
          <View style={styles.page}>
            <DemoButton label={meal} onPress={nothing} />
          </View>
        )}
        style={styles.pager}
      />
      <Pager
        name="Days"
        pages={days}
        pageWidth={280}
        index={settled}
        onIndexChanged={setSettled}
        dots="none"
        renderPage={(day) => (
          <View style={styles.page}>
            <Text style={text.heading}>{day}</Text>
          </View>
        )}
        style={styles.pager}
      />
      <View style={styles.jump}>
        <DemoButton label={`Settled: ${settled + 1}`} onPress={() => setSettled((settled + 30) % days.length)} />
      </View>
    </Sample>
  );
};

/**
 * The empty and failed states are each put in a box of fixed height, because a cell of the
 * showcase has no height of its own for them to fill.
 */
export const PageSamples = () => (
  <>
    <Pagers />
    <Sample title="SettingRow" isWide>
      <SettingRow name="Height" unit="cm" isTop>
        <CutText value="168" title="Height" style={[text.body, { flex: 1, textAlign: 'right' }]} />
      </SettingRow>
      <CellButton name="CellButton" isBottom onPress={nothing} />
    </Sample>
    <Sample title="CutText">
      {values.map((entry) => (
        <CutText key={entry.value} {...entry} title={I18n.t('healthReport.examineValue')} style={text.body} />
      ))}
    </Sample>
    <Sample title="EmptyState, FailedLoad" isWide>
      <View style={styles.screen}>
        <EmptyState text={I18n.t('healthReport.noRecordContent')} />
      </View>
      <View style={styles.screen}>
        <FailedLoad onRetry={() => undefined} />
      </View>
    </Sample>
  </>
);

/**
 * A page takes 120 plus a margin of 16 above and below, 152 in all, and so fits into the pager's
 * 180. Raise both together.
 */
const styles = StyleSheet.create({
  pager: { height: 180 },
  page: {
    height: 120,
    margin: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.card,
    backgroundColor: color.tint,
  },
  jump: { alignItems: 'center' },
  screen: { height: 400 },
});
