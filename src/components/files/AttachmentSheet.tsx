/*
 * Fills an option sheet with one pressable row for each attachment and hands the pressed file to
 * `onSelect`. No state is kept here: the parent mounts the sheet and takes it away, so a press
 * alone doesn't close it. The props that style the rows are taken out first, and what remains,
 * `onCancel` included, goes on to `OptionSheet`.
 */
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { images } from '../../images/images';
import type { AttachmentFile } from './attachmentFile';
import { OptionSheet, type OptionSheetProps } from '../pickers/OptionSheet';
import { Text } from '../text/Text';
import { color } from '../theme';

/**
 * Leaves out `name` and `onCancel` because `AttachmentPicker` extends this type: there `name`
 * labels the face, and cancelling goes through the picker's own `close`.
 */
export interface AttachmentSheetLooks extends Omit<OptionSheetProps, 'name' | 'onCancel'> {
  optionContainerStyle?: StyleProp<ViewStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  /** Look of the rows with the red sign. */
  optionStyle2?: StyleProp<ViewStyle>;
  optionTextStyle?: StyleProp<TextStyle>;
}

interface Props extends AttachmentSheetLooks {
  data: readonly AttachmentFile[];
  onSelect: (file: AttachmentFile) => void;
  onCancel: () => void;
}

/** Lists attachments by their names. */
export const AttachmentSheet = ({
  data,
  onSelect,
  optionContainerStyle,
  optionStyle,
  optionStyle2,
  optionTextStyle,
  ...sheet
}: Props) => (
  <OptionSheet {...sheet}>
    <View style={[styles.rows, optionContainerStyle]}>
      {data.map((file) => {
        // Only a capital "Y" counts. A marked row takes `optionStyle2` in place of `optionStyle`,
        // not on top of it.
        const isMarked = file.elevel === 'Y';
        return (
          <TouchableOpacity
            key={file.key}
            accessibilityRole="button"
            activeOpacity={0.6}
            onPress={() => onSelect(file)}
            style={[styles.row, isMarked ? optionStyle2 : optionStyle]}
          >
            <Text numberOfLines={2} style={[styles.label, optionTextStyle]}>
              {file.label}
            </Text>
            {isMarked && <Image source={images.ic_info_red} style={styles.sign} />}
          </TouchableOpacity>
        );
      })}
    </View>
  </OptionSheet>
);

/**
 * With these numbers one line of text needs 25 + 2 × 10 + 1 = 46, so `minHeight` lifts the row to
 * 57, while two lines need 71 and the row grows.
 */
const styles = StyleSheet.create({
  // Reaches the edges of the sheet's box, which keeps 10 free.
  rows: { marginHorizontal: -10, paddingHorizontal: 10 },
  row: {
    minHeight: 57,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.bandLine,
  },
  label: {
    flexShrink: 1,
    paddingHorizontal: 10,
    color: color.sheetBlue,
    fontSize: 20,
    lineHeight: 25,
    textAlign: 'center',
  },
  sign: { width: 24, height: 24 },
});
