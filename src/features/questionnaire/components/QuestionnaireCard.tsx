import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { Text } from '../../../components/text/Text';
import { color, hairline, lift, radius, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { openLink } from '../../../components/web/openLink';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { QuestionnaireRecord } from '../questionnaireService';

const PADDING = 12;
const NAME = 25;
const LINE = 26;
const FOOT = 48;

type CardLine = [sign: ImageSourcePropType, words: string];

const linesOf = ({ recordTime, relationMemo, title }: QuestionnaireRecord) =>
  (
    [
      [images.ic_questionnaire_time, showDate(recordTime, 'YYYY/MM/DD HH:mm:ss', '')],
      [images.ic_questionnaire_memo, relationMemo],
      [images.ic_questionnaire_type, title],
    ] satisfies CardLine[]
  ).filter(([, words]) => words !== '');

export const heightOf = (record: QuestionnaireRecord) => 2 * PADDING + NAME + linesOf(record).length * LINE + FOOT;

/** A questionnaire and the way to its page. */
export const QuestionnaireCard = memo(function QuestionnaireCard({ record }: { record: QuestionnaireRecord }) {
  const { questionnaireName, modifiedTime, answer: isDone, link } = record;
  const state = I18n.t(isDone ? 'questionnaire.done' : 'questionnaire.unDone');
  return (
    <View style={[styles.card, { height: heightOf(record) }]}>
      <View style={styles.content}>
        <View style={[styles.line, styles.head]}>
          <View style={[styles.dot, isDone && styles.done]} />
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {questionnaireName}
          </Text>
        </View>
        {linesOf(record).map(([sign, words], index) => (
          <View key={index} style={styles.line}>
            <Image source={sign} style={styles.sign} />
            <Text numberOfLines={1} style={styles.words}>
              {words}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.foot}>
        <Text style={styles.time}>{showDate(modifiedTime, AppGlobal.formatDateTime, '')}</Text>
        <TolvyTouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={`${state} ${questionnaireName}`}
          activeOpacity={0.6}
          disabled={link === ''}
          onPress={() => openLink(link)}
          style={styles.button}
        >
          <Image
            source={isDone ? images.btn_content_preview : images.btn_content_edit}
            tintColor={color.primary}
            style={styles.icon}
          />
          <Text style={[styles.state, !isDone && styles.bold]}>{state}</Text>
        </TolvyTouchableOpacity>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { ...lift, borderRadius: radius.card, backgroundColor: color.white },
  content: { flex: 1, paddingVertical: PADDING, paddingRight: 16 },
  line: { height: LINE, flexDirection: 'row', alignItems: 'center' },
  head: { height: NAME, paddingBottom: 3 },
  dot: { width: 10, height: 10, marginLeft: 21, marginRight: 10, borderRadius: 5, backgroundColor: color.accent },
  done: { backgroundColor: color.offFill },
  name: { ...text.title, flex: 1, color: color.ink },
  sign: { width: 16, height: 16, marginLeft: 18, marginRight: 7 },
  words: { ...text.sub, flex: 1, color: color.inkSoft },
  foot: {
    height: FOOT,
    marginLeft: 16,
    paddingRight: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: hairline,
    borderTopColor: color.line,
  },
  time: { ...text.caption, color: color.inkMuted },
  button: { height: 44, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 24, height: 24 },
  state: { ...text.sub, color: color.primary },
  bold: { fontWeight: 'bold' },
});
