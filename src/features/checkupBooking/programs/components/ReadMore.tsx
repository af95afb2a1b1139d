import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../../components/text/Text';
import { color, text } from '../../../../components/theme';
import { I18n } from '../../../../i18n/I18n';

const ROWS = 2;
const { lineHeight } = text.sub;

/** The first rows of a text, with a link to the rest if there is one. */
export function ReadMore({ children }: { children: string }) {
  const [isOpen, setOpen] = useState(false);
  const [isLong, setLong] = useState(false);
  return (
    <View>
      <Text numberOfLines={isOpen ? undefined : ROWS} style={styles.text}>
        {children}
      </Text>
      {/* The whole text, unseen: only its height tells whether something was cut. */}
      <View aria-hidden style={styles.measure}>
        <Text
          style={styles.text}
          onLayout={({ nativeEvent }) => setLong(nativeEvent.layout.height > (ROWS + 0.5) * lineHeight)}
        >
          {children}
        </Text>
      </View>
      {isLong && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={styles.link}
        >
          <Text style={styles.linkText}>{I18n.t(isOpen ? 'common.back' : 'common.more')}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...text.sub, color: color.inkSoft },
  measure: { position: 'absolute', left: 0, right: 0, height: 0, overflow: 'hidden', opacity: 0 },
  // As high as a finger needs, and no higher than the line in the layout.
  link: { alignSelf: 'flex-end', paddingVertical: 11, paddingLeft: 24, marginBottom: -11 },
  linkText: { ...text.sub, color: color.primary },
});
