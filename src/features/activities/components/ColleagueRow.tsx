import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { images } from '../../../images/images';
import type { ColleagueCandidate } from '../activityService';

interface Props {
  colleague: ColleagueCandidate;
  index: number;
  isTicked: boolean;
  onPress: (index: number) => void;
}

export const ColleagueRow = memo(function ColleagueRow({ colleague, index, isTicked, onPress }: Props) {
  const { accountId, accountName, deptName, sectionName, locationName } = colleague;
  return (
    <TolvyTouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      activeOpacity={0.6}
      onPress={() => onPress(index)}
      style={styles.ground}
    >
      <View style={[styles.row, index > 0 && styles.line]}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>{`${accountId}/${accountName}`}</Text>
          {[deptName, sectionName, locationName].map((line, at) => (
            <Text key={at} numberOfLines={1} style={styles.detail}>
              {line}
            </Text>
          ))}
        </View>
        <Image source={isTicked ? images.checkbutton_checked : images.checkbutton_default} style={styles.sign} />
      </View>
    </TolvyTouchableOpacity>
  );
});

const styles = StyleSheet.create({
  ground: { minHeight: 108, backgroundColor: color.white },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 16, paddingRight: 16 },
  line: { borderTopWidth: hairline, borderTopColor: color.line },
  texts: { flex: 1 },
  name: { ...text.body, color: color.ink },
  detail: { ...text.caption, lineHeight: 22, color: color.inkSoft },
  sign: { width: 24, height: 24 },
});
