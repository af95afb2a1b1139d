import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../../components/theme';
import { iconOf } from '../diaryIcons';
import type { MarkedItem } from '../itemGroups';
import { ImageCircle, ImageTimesBar } from './itemDiscs';
import { ItemGrid } from './ItemGrid';

interface Props {
  /** One of them can be chosen, or any, or each has a severity. */
  kind: 'one' | 'any' | 'severity';
  /** Has to stay the same function, so that a press draws nothing but the item that it changes. */
  onPress: (item: MarkedItem) => void;
}

const Choice = memo(function Choice({ item, kind, onPress }: Props & { item: MarkedItem }) {
  const shared = { source: iconOf(item), content: item.itemName, onPress: () => onPress(item) };
  return kind === 'severity' ? (
    <ImageTimesBar {...shared} times={item.severity} />
  ) : (
    <ImageCircle {...shared} isFocus={item.check} isSingle={kind === 'one'} />
  );
});

interface ChoicesProps extends Props {
  /** What a screen reader calls them together. */
  name?: string;
  items: readonly MarkedItem[];
}

/** Items to press. */
export const ItemChoices = ({ name, items, ...choice }: ChoicesProps) => (
  <View style={styles.choices}>
    <ItemGrid role={choice.kind === 'one' ? 'radiogroup' : undefined} name={name}>
      {items.map((item) => (
        <Choice key={item.id} item={item} {...choice} />
      ))}
    </ItemGrid>
  </View>
);

const styles = StyleSheet.create({ choices: { paddingVertical: 14, backgroundColor: color.white } });
