/*
 * Draws one person of an activity from a finished ParticipantView, with the texts on the left and
 * the questionnaires and deeds on the right. The row doesn't decide what is allowed: it shows the
 * surveys and deeds it is given, in their order. A pressed deed goes up through onDeed, while a
 * questionnaire is opened from here by navigating to ActivityFeedback. Both kinds of button are
 * drawn by PillButton.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import type { Deed, ParticipantView } from '../participantView';

interface Props {
  /**
   * Holds texts that are already translated, so the row needs neither the participant nor the
   * user.
   */
  view: ParticipantView;
  /** The line to the row above begins with the texts. */
  isFirst?: boolean;
  /**
   * Gets the deed alone. The caller has to know whom it concerns, as OwnRows does by closing over
   * the participant.
   */
  onDeed: (deed: Deed) => void;
}

/** Somebody who takes part or is invited, and what can be done about it. */
export function ParticipantRow({ view, isFirst = false, onDeed }: Props) {
  // Needed for surveys with a url only: those become pills that open it. One with an empty url
  // becomes a bordered label that can't be pressed.
  const { navigate } = useAppNavigation();
  // The labels serve as React keys, so they must differ among the surveys of a row and among its
  // deeds. An absent lead is an empty string, not null, which is why it is compared with ''.
  const { lead, name, kind, invitation, status, surveys, deeds } = view;
  return (
    <View style={styles.ground}>
      <View style={[styles.row, !isFirst && styles.line]}>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {lead !== '' && <Text style={styles.lead}>{`${lead}  `}</Text>}
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.detail}>
            {kind}
          </Text>
          <View style={styles.status}>
            {invitation && (
              <Image
                source={invitation === 'received' ? images.ic_invite_left : images.ic_invite_right}
                style={styles.arrow}
              />
            )}
            <Text style={[styles.detail, styles.words]}>{status}</Text>
          </View>
        </View>
        <View style={styles.buttons}>
          {surveys.map(({ label, isDone, url }) =>
            url ? (
              <PillButton
                key={label}
                label={label}
                name={name}
                icon={isDone ? images.ic_check_blue : images.btn_content_edit_white}
                isFilled={!isDone}
                onPress={() => navigate('ActivityFeedback', { model: { questionURL: url } })}
              />
            ) : (
              <View key={label} style={[styles.fact, isDone && styles.doneFact]}>
                <Text style={[styles.factText, isDone && styles.doneText]}>{label}</Text>
              </View>
            ),
          )}
          {deeds.map(({ deed, label }) => (
            <PillButton
              key={label}
              label={label}
              name={name}
              isFilled={deed === 'accept'}
              onPress={() => onDeed(deed)}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

interface ButtonProps {
  label: string;
  /** Whom it is about. */
  name: string;
  /**
   * Deeds pass none, and then no room is kept for an image.
   */
  icon?: ImageSourcePropType;
  /**
   * Makes the pill stand out: set for a questionnaire that isn't done yet and for accepting, while
   * the other pills are only outlined.
   */
  isFilled: boolean;
  onPress: () => void;
}

/**
 * Several rows can show the same label, so the accessibility label adds the name; without it a
 * screen reader would read out identical buttons for different people.
 */
const PillButton = ({ label, name, icon, isFilled, onPress }: ButtonProps) => (
  <TolvyTouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`${label} ${name}`}
    activeOpacity={0.6}
    onPress={onPress}
    style={styles.target}
  >
    <View style={[styles.pill, isFilled && styles.filled]}>
      {icon !== undefined && <Image source={icon} style={styles.sign} />}
      <Text style={[styles.label, isFilled && styles.filledLabel]}>{label}</Text>
    </View>
  </TolvyTouchableOpacity>
);

/** English takes more room. */
const FONT_SIZE = IS_EN ? 11 : 15;

/**
 * A fact is at least 28 high with margins of 8 above and below, which makes 44, the same as the
 * minimum of a target, so labels and pills stack evenly. The separating line belongs to the row,
 * which has a left margin of 16, while the white ground around it reaches the edge; moving the
 * border to the ground would draw it across the full width.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: color.white },
  row: { minHeight: 100, flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 16, paddingRight: 16 },
  line: { borderTopWidth: hairline, borderTopColor: color.line },
  texts: { flex: 1, paddingVertical: 10 },
  name: { ...text.body, color: color.ink },
  lead: { color: color.inkMuted },
  detail: { ...text.caption, lineHeight: 22, color: color.inkSoft },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flexShrink: 1 },
  arrow: { width: 16, height: 16 },
  buttons: { paddingVertical: 6, alignItems: 'flex-end' },
  // The pill takes presses above and below itself, too.
  target: { width: 100, minHeight: 44, justifyContent: 'center' },
  pill: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: color.primary,
    borderRadius: 18,
    backgroundColor: color.white,
  },
  filled: { backgroundColor: color.primary },
  sign: { width: 16, height: 16 },
  label: { ...text.sub, fontSize: FONT_SIZE, color: color.primary },
  filledLabel: { fontWeight: 'bold', color: color.white },
  fact: {
    width: 120,
    minHeight: 28,
    marginVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.off,
    borderRadius: 4,
  },
  doneFact: { borderColor: color.inkSoft },
  factText: { ...text.sub, fontSize: FONT_SIZE, color: color.inkMuted },
  doneText: { color: color.inkSoft },
});
