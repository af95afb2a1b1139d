import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { openLink } from '../../../components/web/openLink';
import type { Paragraph, TextRun } from '../htmlText';

const LINE_HEIGHT = 24;

interface Props {
  paragraph: Paragraph;
  /** Styled spans bring no line height of their own. */
  isLoose: boolean;
}

/** Markup of the service in the app's own text. */
export function HtmlParagraph({ paragraph: { runs, marker }, isLoose }: Props) {
  const drawRun = ({ text, style: own, isInSpan, href }: TextRun, index: number) => (
    <Text
      key={index}
      accessibilityRole={href ? 'link' : undefined}
      onPress={href ? () => openLink(href) : undefined}
      style={[isInSpan && !isLoose && lineOf(own.fontSize), href !== undefined && styles.link, own]}
    >
      {text}
    </Text>
  );
  const isPlain = runs.every(({ style, href }) => !href && Object.keys(style).length === 0);
  return (
    <View style={styles.paragraph}>
      {marker && <Text style={[styles.text, styles.marker]}>{marker}</Text>}
      <Text style={[styles.text, styles.body]}>
        {isPlain ? runs.map(({ text }) => text).join('') : runs.map(drawRun)}
      </Text>
    </View>
  );
}

/** Large letters would run into the line above. */
const lineOf = (fontSize = 0) => ({ lineHeight: Math.max(LINE_HEIGHT, Math.ceil(fontSize * 1.2)) });

const styles = StyleSheet.create({
  paragraph: { flexDirection: 'row' },
  text: { fontSize: 17, lineHeight: LINE_HEIGHT, color: color.ink },
  marker: { width: 24 },
  body: { flex: 1 },
  link: { color: color.primary },
});
