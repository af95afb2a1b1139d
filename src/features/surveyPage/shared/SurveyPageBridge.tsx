import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { alerts, showAlert } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, hairline, lift, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import type { PageHandle } from '../../../components/web/PageViewProps';
import { WebPage } from '../../../components/web/WebPage';
import { FOOTER_BOTTOM, FOOTER_EMPTY, FOOTER_MARGIN_BOTTOM } from '../../../core/deviceConstants';
import { addressOf, path } from '../../../core/http/service';
import { useKeyboardShown } from '../../../core/useKeyboardShown';
import { I18n } from '../../../i18n/I18n';
import type { PersonalProfile, QuestionnaireTemplate } from '../surveyService';
import { readSurveyMessage, type SurveyAnswers, titleOf } from './surveyMessage';

const FOOTER = 60;
const ROOM = `'${PixelRatio.roundToNearestPixel(FOOTER_BOTTOM + FOOTER)}px'`;
// The end of the page can be scrolled clear of the button, and so does whatever a key leads to.
const LEAVE_ROOM = `document.body.style.marginBottom = document.documentElement.style.scrollPaddingBottom = ${ROOM}`;

export interface SurveyHandle {
  /** Lets the page hand in its answers again, which it keeps. */
  unblock: () => void;
  /** Begins anew with what the page was given at first. */
  restart: () => void;
}

interface Props {
  ref?: Ref<SurveyHandle>;
  dnoteData: QuestionnaireTemplate;
  personalProfile: PersonalProfile | null;
  /** Answers that were given before. */
  answer: unknown;
  /** What kind of questionnaire the page shows; left out where it makes no difference. */
  checkType?: string | null;
  /** Goes to the page with the request for its answers. */
  submitWith?: { checkType: string };
  /** Without a label there is no button: the answers can only be read. */
  submitLabel?: string;
  /** Where the button stands: in a bar over the page's end, alone over it, or in the middle below the page. */
  buttonPlace?: 'bar' | 'floating' | 'below';
  /** Takes complete answers. From then on the page is not heard until it is unblocked. */
  onAnswers: (answers: SurveyAnswers) => void;
  /** Something is still missing; the page has marked it. */
  onMissing?: () => void;
}

/** A questionnaire as the service's own page shows it. The page checks the answers, the app keeps them. */
export function SurveyPageBridge({
  ref,
  dnoteData,
  personalProfile,
  answer,
  checkType,
  submitWith,
  submitLabel,
  buttonPlace = 'bar',
  onAnswers,
  onMissing,
}: Props) {
  const isButtonBelow = buttonPlace === 'below';
  const isReadOnly = submitLabel === undefined;
  const page = useRef<PageHandle>(null);
  const isBlocked = useRef(false);
  const filledBy = useRef<'request' | 'load'>(null);
  const isTyping = useKeyboardShown();
  const [isFilled, setFilled] = useState(false);

  const sendInit = () => {
    page.current?.handleMsg({
      action: 'init',
      personalProfile,
      dnoteData,
      answer,
      submitAnswer: I18n.t('bookingSurvey.submitAnswer'),
      ...(checkType !== undefined && { checkType }),
    });
    isBlocked.current = false;
    setFilled(true);
  };
  /**
   * A page asks to be filled, or has loaded, or both in any order. The second of the two belongs to the same load: to
   * fill the page again would wipe what was answered since.
   */
  const fill = (reason: 'request' | 'load') => {
    const isDone = filledBy.current !== null && filledBy.current !== reason;
    filledBy.current = isDone ? null : reason;
    if (!isDone) sendInit();
  };
  useImperativeHandle(ref, () => ({
    unblock: () => {
      isBlocked.current = false;
    },
    restart: sendInit,
  }));

  const receive = (posted: string) => {
    const message = readSurveyMessage(posted);
    if (!message) return;
    if (message.action === 'load') return fill('request');
    // Whoever still reads why the last try failed hasn't begun another one.
    if (isBlocked.current || isReadOnly || alerts.get().length > 0) return;
    if (message.error) return onMissing?.();
    isBlocked.current = true;
    onAnswers(message);
  };

  return (
    <View style={styles.frame}>
      <View style={isButtonBelow ? styles.most : styles.whole}>
        <WebPage
          ref={page}
          uri={addressOf(path`assets/booking/Survey.html`)}
          title={titleOf(dnoteData.title)}
          isSpeaking
          script={isButtonBelow ? undefined : LEAVE_ROOM}
          onLoad={() => fill('load')}
          onMessage={receive}
          onError={() => {
            console.warn('render WebView Error!!');
            filledBy.current = null;
            setFilled(false);
            showAlert({ title: I18n.t('bookingSurvey.error.fetchSurvey') });
          }}
        />
      </View>
      {!isReadOnly && !isTyping && isFilled && (
        <View style={[styles.footer, styles[buttonPlace]]}>
          <TolvyTouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.8}
            onPress={() => page.current?.handleMsg({ action: 'submit', ...submitWith })}
            style={[styles.button, isButtonBelow && styles.narrow, buttonPlace === 'floating' && lift]}
          >
            <Text style={styles.label}>{submitLabel}</Text>
          </TolvyTouchableOpacity>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  whole: { flex: 1 },
  most: { height: '88%' },
  footer: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  bar: {
    bottom: 0,
    height: FOOTER + FOOTER_EMPTY,
    paddingHorizontal: 16,
    paddingBottom: FOOTER_EMPTY,
    borderTopWidth: hairline,
    borderTopColor: color.line,
    backgroundColor: color.white,
  },
  floating: { bottom: FOOTER_MARGIN_BOTTOM + FOOTER_EMPTY, paddingHorizontal: 16 },
  below: { bottom: Math.max(10, FOOTER_EMPTY), height: FOOTER },
  button: {
    width: '100%',
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: color.primary,
  },
  narrow: { width: 180 },
  label: { ...text.sub, fontWeight: 'bold', color: color.white },
});
