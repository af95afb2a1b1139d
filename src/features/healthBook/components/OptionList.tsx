/*
 * Holds the ticks of a filter list and draws the list. The screen calls useTicks, passes
 * selectedItems and toggle down to OptionList, and finally takes the ticked options from tickedOf.
 * Ticks are kept as bare values, apart from the options, so labels come from whatever list is
 * given to tickedOf.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { ListEnd } from '../../../components/page/ListEnd';
import { SAID_BESIDE } from '../../../components/text/saidBeside';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TickBox } from '../../../components/touch/TickBox';
import type { FilterOption } from '../healthBookService';

/** The ticks of a list, beginning with an earlier choice. They outlast a change of the list. */
export function useTicks(chosen: readonly FilterOption[]) {
  // The initializer runs on the first render only; a later change of chosen is not taken up.
  const [selectedItems, setSelectedItems] = useState(() => chosen.map(({ value }) => value));
  return {
    selectedItems,
    // Works on the latest items, so two toggles before a render both count. From ['a', 'b'],
    // toggling 'a' gives ['b'], and toggling it again gives ['b', 'a'].
    toggle: (value: string) =>
      setSelectedItems((items) => (items.includes(value) ? items.filter((item) => item !== value) : [...items, value])),
    /** What is ticked of a list, in its order. */
    tickedOf: (options: readonly FilterOption[]) =>
      options.filter(({ value }) => selectedItems.includes(value)).map((option) => ({ ...option, checked: true })),
  };
}

interface Props {
  /**
   * Values must be unique, as each is both the key of its row and the identity of its tick.
   */
  options: readonly FilterOption[];
  /**
   * Must be a new array after each change: it is passed as extraData, without which the rows would
   * not be drawn again while options stays the same.
   */
  selectedItems: readonly string[];
  onToggle: (value: string) => void;
  /** How much of a long label shows; without it all. */
  labelLines?: number;
}

/** Choices of a filter, white on the gradient. */
export const OptionList = ({ options, selectedItems, onToggle, labelLines }: Props) => (
  <FlatList
    ListFooterComponent={ListEnd}
    data={options}
    extraData={selectedItems}
    keyExtractor={({ value }) => value}
    renderItem={({ item: { value, label } }) => {
      const isChecked = selectedItems.includes(value);
      return (
        <View style={styles.row}>
          <Text {...SAID_BESIDE} numberOfLines={labelLines} style={styles.label}>
            {label}
          </Text>
          <TouchableOpacity
            accessibilityRole="checkbox"
            accessibilityLabel={label}
            aria-checked={isChecked}
            onPress={() => onToggle(value)}
            style={styles.target}
          >
            <TickBox isChecked={isChecked} />
          </TouchableOpacity>
        </View>
      );
    }}
    style={styles.list}
  />
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    minHeight: 48,
    marginLeft: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: hairline,
    borderBottomColor: 'rgba(255,255,255,0.4)',
  },
  label: { ...text.body, flex: 1, marginVertical: 11, color: color.white },
  target: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 16 },
});
