/*
 * Draws the box that dialogs and alerts share, and keeps no state about being open. The backdrop
 * centres its content, the frame animates it and names it for screen readers, and the box fills a
 * frame with title, message, extra children and buttons. A press only calls the handler it was
 * given, so closing is up to the owner.
 */
import { type ReactNode, useRef } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { BalancedText } from '../text/BalancedText';
import { Text } from '../text/Text';
import { color, radius, text } from '../theme';
import { useReaderFocus } from '../overlay/readerFocus';
import { useEntrance } from '../overlay/useEntrance';

export interface DialogButton {
  text: string;
  onPress: () => void;
}

interface Props {
  title?: string;
  /**
   * An empty text leaves out the whole message, and the notes with it, since they are drawn in the
   * same scroll view.
   */
  content: string;
  /** Small print below the content. */
  notes?: readonly string[];
  /**
   * Adds a button to the left of `confirm` and, unless `hasLine` says otherwise, the line between
   * them.
   */
  cancel?: DialogButton;
  confirm: DialogButton;
  /** Draws the line that parts two buttons even beside a single one. */
  hasLine?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  /** What stands below the message. */
  children?: ReactNode;
}

/** Dims the app, with its content in the middle. */
export const DialogBackdrop = ({ children }: { children: ReactNode }) => (
  <View style={styles.backdrop}>{children}</View>
);

/**
 * `name` is what a screen reader calls the dialog. `DialogBox` makes it from title and content,
 * leaving out an empty one so that no stray line break remains.
 */
interface FrameProps {
  name: string;
  children: ReactNode;
}

/** The box of every dialog, which bounces in. */
export function DialogFrame({ name, children }: FrameProps) {
  const box = useRef(null);
  useReaderFocus(box);
  const progress = useEntrance(300);
  // Swings around full size with shrinking strokes. At 0.3 the scale is halfway between 1.1 and
  // 0.9, so 1, and it must end at 1 for the box to rest at its real size.
  const scale = progress.interpolate({
    inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
    outputRange: [0.3, 1.1, 0.9, 1.03, 0.97, 1],
  });
  // At 0.3 the box is half opaque. From 0.6 on it is solid, so the last small swings are seen in
  // full.
  const opacity = progress.interpolate({ inputRange: [0, 0.6, 1], outputRange: [0, 1, 1] });
  return (
    <Animated.View
      ref={box}
      role="alertdialog"
      aria-modal
      aria-label={name}
      style={[styles.box, { opacity, transform: [{ scale }] }]}
    >
      {children}
    </Animated.View>
  );
}

/** The one look of dialogs and alerts: a title, a message and one or two buttons. */
export function DialogBox({
  title = '',
  content,
  notes = [],
  cancel,
  confirm,
  hasLine = !!cancel,
  titleStyle,
  contentStyle,
  children,
}: Props) {
  return (
    <DialogFrame name={[title, content].filter(Boolean).join('\n')}>
      {title !== '' && (
        <View style={[styles.titleRow, content === '' && styles.titleAlone]}>
          <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
            {title}
          </Text>
        </View>
      )}
      {content !== '' && (
        <ScrollView keyboardShouldPersistTaps="always" style={styles.message}>
          <BalancedText style={[styles.content, contentStyle]}>{content}</BalancedText>
          {notes.length > 0 && (
            <View style={styles.notes}>
              {notes.map((note) => (
                <Text key={note} style={styles.note}>
                  {note}
                </Text>
              ))}
            </View>
          )}
        </ScrollView>
      )}
      {children}
      <View style={styles.footer}>
        {cancel && (
          <TouchableOpacity accessibilityRole="button" onPress={cancel.onPress} style={styles.button}>
            <Text style={styles.buttonText}>{cancel.text}</Text>
          </TouchableOpacity>
        )}
        <TouchableOpacity
          accessibilityRole="button"
          onPress={confirm.onPress}
          style={[styles.button, hasLine && styles.line]}
        >
          <Text style={[styles.buttonText, styles.confirm]}>{confirm.text}</Text>
        </TouchableOpacity>
      </View>
    </DialogFrame>
  );
}

/**
 * `box` and `message` may both shrink, so a long message scrolls while the buttons stay in view.
 * The notes pull up by 7 against the content's margin of 19, which leaves 12, the same as the gap
 * between notes.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 45,
    backgroundColor: color.dim,
  },
  box: {
    flexShrink: 1,
    width: 270,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: color.ground,
    borderRadius: radius.dialog,
    backgroundColor: color.ground,
  },
  titleRow: { minHeight: 45, paddingTop: 19, paddingHorizontal: 16 },
  titleAlone: { paddingBottom: 19 },
  title: { color: color.ink, fontSize: 17, lineHeight: 22, fontWeight: 'bold', textAlign: 'center' },
  message: { flexGrow: 0, flexShrink: 1 },
  content: {
    marginVertical: 19,
    marginHorizontal: 16,
    color: color.ink,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
  },
  notes: { marginTop: -7, marginHorizontal: 16, marginBottom: 19, gap: 12 },
  note: { ...text.caption, color: color.inkMuted },
  footer: { flexDirection: 'row', minHeight: 44, borderTopWidth: 1, borderTopColor: color.bandLine },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 8 },
  line: { borderLeftWidth: 1, borderLeftColor: color.bandLine },
  buttonText: { color: color.sheetBlue, fontSize: 17, lineHeight: 22, textAlign: 'center' },
  confirm: { fontWeight: 'bold' },
});
