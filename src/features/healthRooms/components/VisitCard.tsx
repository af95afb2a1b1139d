import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, lift, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { DateHead, HeadSign } from '../../reservations/shared/DateHead';
import { periodText } from '../../reservations/shared/rowsOf';
import type { VisitReservation } from '../../reservations/visitReservation';
import { stageOf } from '../visitStage';

interface Props {
  visit: VisitReservation;
  onCancel: (visit: VisitReservation) => void;
  onSurvey: (visit: VisitReservation) => void;
}

/** One visit: when, what for and with whom, how far it is, and what can be done. */
export function VisitCard({ visit, onCancel, onSurvey }: Props) {
  const { visitDate, startTime, endTime, typeName, groupName, doctorName, surveyUrl, isFinished } = visit;
  const { text: stage, dot, canCancel } = stageOf(visit, Date.now());
  const answered = I18n.t(isFinished ? 'questionnaire.done' : 'questionnaire.unDone');
  return (
    <View style={styles.card}>
      <DateHead isOnCard date={visitDate}>
        {surveyUrl !== '' && (
          <HeadSign
            name={`${I18n.t('bookingList.satisfaction.title')} ${typeName} ${answered}`}
            icon={isFinished ? images.btn_content_preview : images.btn_content_edit}
            onPress={() => onSurvey(visit)}
          />
        )}
      </DateHead>
      <View style={styles.body}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {typeName}
          </Text>
          <Text numberOfLines={2} style={styles.line}>{`${groupName} ${doctorName}`}</Text>
          <Text numberOfLines={1} style={styles.line}>
            {`${periodText(visit)} ${startTime} - ${endTime}`}
          </Text>
        </View>
        {canCancel && (
          <TolvyTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${I18n.t('common.cancel')} ${typeName} ${visitDate}`}
            activeOpacity={0.8}
            onPress={() => onCancel(visit)}
            style={styles.cancel}
          >
            <Text style={styles.cancelText}>{I18n.t('common.cancel')}</Text>
          </TolvyTouchableOpacity>
        )}
      </View>
      {stage !== undefined && (
        <View style={styles.tag}>
          {dot && <View style={[styles.dot, { backgroundColor: dot }]} />}
          <Text style={styles.stage}>{stage}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...lift, marginBottom: 12, padding: 16, borderRadius: radius.card, backgroundColor: color.white },
  body: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  title: { ...text.title, color: color.ink },
  line: { ...text.sub, color: color.inkSoft },
  cancel: {
    width: 85,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size.button / 2,
    backgroundColor: color.accent,
  },
  cancelText: { ...text.sub, fontWeight: 'bold', color: color.white },
  tag: {
    maxWidth: '100%',
    minHeight: 26,
    alignSelf: 'flex-start',
    marginTop: 6,
    paddingVertical: 4,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: 13,
    backgroundColor: color.ground,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  stage: { ...text.caption, flexShrink: 1, color: color.inkSoft },
});
