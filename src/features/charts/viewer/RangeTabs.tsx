import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, size, text } from '../../../components/theme';
import { TAB_ROLE } from '../../../components/touch/tabRole';
import type { RangeType } from '../../../core/appConstants';
import { RANGE_TYPES } from '../../../core/appConstants';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { SEARCH_ITEMS } from '../../../core/glucose/glucoseScreenConstants';
import type { GlucoseRangeClass } from '../../../core/glucose/glucoseSettingHelpers';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';

interface TabProps {
  name: string;
  isChosen: boolean;
  /** As wide as its name asks, where names of different lengths share a narrow row. */
  isFitted?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** Six tabs with long names have little room on a narrow phone. */
const IS_TIGHT = IS_SMALLER_DEVICE && IS_EN;

const Tab = ({ name, isChosen, isFitted = false, onPress, children }: TabProps) => (
  <TouchableOpacity
    accessibilityRole={TAB_ROLE}
    accessibilityLabel={name}
    aria-selected={isChosen}
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.tab, isFitted && styles.fitted]}
  >
    {children ?? (
      <Text numberOfLines={1} style={[styles.name, isFitted && IS_TIGHT && styles.tight, isChosen && styles.chosen]}>
        {name}
      </Text>
    )}
    <View style={[styles.bar, isChosen && styles.chosenBar]} />
  </TouchableOpacity>
);

const RANGES = [
  [RANGE_TYPES.DAY, 'healthRecord.day'],
  [RANGE_TYPES.WEEK, 'healthRecord.week'],
  [RANGE_TYPES.MONTH, 'healthRecord.month'],
  [RANGE_TYPES.YEAR, 'healthRecord.year'],
] as const;

interface RangeProps {
  chosen: RangeType;
  onChoose: (rangeType: RangeType) => void;
}

export const RangeTabs = ({ chosen, onChoose }: RangeProps) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {RANGES.map(([range, name]) => (
      <Tab key={range} name={I18n.t(name)} isChosen={range === chosen} onPress={() => onChoose(range)} />
    ))}
  </View>
);

interface DaysProps {
  /** -1 for a search. */
  chosen: GlucoseRangeClass | -1;
  onChoose: (days: GlucoseRangeClass) => void;
  onSearch: () => void;
}

export const GlucoseTabs = ({ chosen, onChoose, onSearch }: DaysProps) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {SEARCH_ITEMS.map(({ key, txt }) =>
      key === -1 ? (
        <Tab
          key={key}
          name={I18n.t('glucose.manager.search.title')}
          isChosen={chosen === key}
          isFitted
          onPress={onSearch}
        >
          <Image source={images.ic_search_small_wh} style={styles.icon} />
        </Tab>
      ) : (
        <Tab key={key} name={txt} isChosen={chosen === key} isFitted onPress={() => onChoose(key)} />
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  tabs: { height: size.tab, flexDirection: 'row' },
  tab: { flexGrow: 1, flexShrink: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center' },
  fitted: { flexBasis: 'auto' },
  name: { ...text.body, color: color.white },
  tight: { fontSize: 15 },
  chosen: { fontWeight: 'bold' },
  bar: { position: 'absolute', bottom: 0, width: 40, height: 2 },
  chosenBar: { backgroundColor: color.white },
  icon: { width: size.icon, height: size.icon },
});
