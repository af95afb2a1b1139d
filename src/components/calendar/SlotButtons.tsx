/*
 * Draws slots as a column of buttons and hands the pressed slot back to the owner. The kind
 * selects one set of styles from two with the same keys, and also decides whether a filled button
 * is announced as selected. The measured height of the last list that had slots is kept in state
 * and becomes the height of the placeholder once the list is empty.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';

export interface Slot {
  /**
   * Serves as the React key, so two slots in one list must not share it.
   */
  id: string | number;
  text: string;
  /** A second line. */
  note?: string;
  /**
   * Colours the button in both kinds, but counts as selected for a screen reader only in a
   * `choice`.
   */
  isFilled?: boolean;
  isDisabled?: boolean;
  /** What only a screen reader says after the text, such as "full". */
  state?: string;
}

interface Props<Given extends Slot> {
  slots: readonly Given[];
  /** A press on a `choice` fills the button; one on an `action` books at once. */
  kind?: 'action' | 'choice';
  /**
   * Gets the very object from `slots`, so fields that the owner added to its own slot type are
   * still there.
   */
  onPress: (slot: Given) => void;
}

/** What can be booked on a day, one button below the other. */
export const SlotButtons = <Given extends Slot>({ slots, kind = 'action', onPress }: Props<Given>) => {
  const look = looks[kind];
  // While those of another day load, what lies below keeps its place.
  const [height, setHeight] = useState(0);
  // Three action buttons at their least height measure 16 + 44 + 12 + 44 + 12 + 44 + 16 = 188, and
  // an empty list then stays 188 high. Before any slots have been laid out it is 0.
  const isEmpty = slots.length === 0;
  return (
    <View
      onLayout={({ nativeEvent }) => !isEmpty && setHeight(nativeEvent.layout.height)}
      style={isEmpty ? { height } : [styles.list, look.list]}
    >
      {slots.map((slot) => {
        const { id, isFilled = false, isDisabled = false, note, state } = slot;
        // Disabled is asked first, as `look.off` also comes after `look.filled` in the button's
        // styles.
        const ink = isDisabled ? look.offText : isFilled ? styles.onColour : look.text;
        return (
          <TolvyTouchableOpacity
            key={id}
            accessibilityRole="button"
            accessibilityLabel={[slot.text, note, state].filter(Boolean).join(' ')}
            accessibilityState={{ selected: kind === 'choice' && isFilled }}
            aria-pressed={kind === 'choice' ? isFilled : undefined}
            disabled={isDisabled}
            onPress={() => onPress(slot)}
            style={[styles.button, look.button, isFilled && look.filled, isDisabled && look.off]}
          >
            <Text style={[styles.text, ink, isFilled && styles.bold]}>{slot.text}</Text>
            {note && <Text style={[styles.note, ink]}>{note}</Text>}
          </TolvyTouchableOpacity>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 12, paddingVertical: 16 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 22,
    backgroundColor: color.white,
  },
  text: { ...text.sub, fontVariant: ['tabular-nums'], textAlign: 'center' },
  note: { ...text.caption, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  onColour: { color: color.white },
});

const looks = {
  action: StyleSheet.create({
    list: { marginHorizontal: 16 },
    button: { minHeight: 44, borderColor: color.gridBlue },
    text: { color: color.gridBlue },
    filled: { backgroundColor: color.gridBlue },
    off: { borderColor: color.closedDay, backgroundColor: color.closedDay },
    offText: { color: '#BCBCC1' },
  }),
  choice: StyleSheet.create({
    list: { marginHorizontal: 20 },
    button: { minHeight: 40, borderColor: color.sheetBlue },
    text: { color: color.sheetBlue },
    filled: { backgroundColor: color.sheetBlue },
    off: { borderColor: color.off, backgroundColor: color.band },
    offText: { color: color.line },
  }),
};
