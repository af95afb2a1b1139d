import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../../components/text/Text';
import { color, hairline, lift, radius, text } from '../../../../components/theme';
import { I18n } from '../../../../i18n/I18n';
import { images } from '../../../../images/images';

interface Props {
  header: string;
  program: string;
  contact: string;
}

/** The program whose packages are listed. A press unfolds what it is and whom to ask. */
export function ProgramCollapseCard({ header, program, contact }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        activeOpacity={0.6}
        onPress={() => setOpen(!isOpen)}
        style={styles.head}
      >
        <Text style={styles.title}>{header}</Text>
        <Image
          source={isOpen ? images.ic_tablecell_arrow_blue_close : images.ic_tablecell_arrow_blue_open}
          style={styles.arrow}
        />
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.body}>
          <Part name={I18n.t('bookingProgram.content.description')} words={program} />
          <View style={styles.rule} />
          <Part name={I18n.t('bookingProgram.content.contact')} words={contact} />
        </View>
      )}
    </View>
  );
}

const Part = ({ name, words }: { name: string; words: string }) => (
  <View>
    <View style={styles.part}>
      <Image source={images.ic_info_gray} style={styles.sign} />
      <Text style={styles.name}>{name}</Text>
    </View>
    <Text style={styles.words}>{words}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 16, borderRadius: radius.card, backgroundColor: color.white, ...lift },
  head: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { ...text.title, flex: 1, color: color.ink },
  arrow: { width: 13, height: 9 },
  body: { paddingHorizontal: 16, paddingBottom: 16 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { width: 18, height: 18 },
  name: { ...text.sub, color: color.inkMuted },
  words: { ...text.sub, marginLeft: 26, color: color.inkSoft },
  rule: { height: hairline, marginVertical: 12, backgroundColor: color.line },
});
