import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { Form } from '../../../components/form/Form';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';

/** One question, and the reply once there is one. */
export function ContactUsDetail() {
  const row = useRoute<RouteProp<ScreenParamList, 'ContactUsDetail'>>().params;
  const { goBack } = useAppNavigation();
  useHeader({
    left: <NoButton />,
    right: <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={goBack} />,
  });
  return (
    <ScreenPage>
      {row.responseDateTime !== '' && (
        <View style={styles.answered}>
          <Text style={styles.answeredText}>{I18n.t('contactUs.detail.haveResponseText')}</Text>
          <Image source={images.ic_check_white} style={styles.tick} />
        </View>
      )}
      <Form
        rows={[
          { kind: 'value', label: I18n.t('contactUs.questionType'), value: row.type },
          { kind: 'value', label: I18n.t('contactUs.contactEmail'), value: row.email },
          { kind: 'value', label: I18n.t('contactUs.contactPhone'), value: row.phone },
        ]}
      >
        <Letter title={I18n.t('contactUs.questionContent')} time={row.dateTime} content={row.content} />
        <Letter title={I18n.t('contactUs.detail.replyContent')} time={row.responseDateTime} content={row.response} />
      </Form>
    </ScreenPage>
  );
}

const Letter = ({ title, time, content }: { title: string; time: string; content: string }) =>
  time === '' ? null : (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {title} <Text style={styles.time}>{`(${time})`}</Text>
      </Text>
      <View style={styles.letter}>
        <Text style={styles.content}>{content}</Text>
      </View>
    </>
  );

const styles = StyleSheet.create({
  answered: {
    minHeight: 44,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.accentText,
  },
  answeredText: { ...text.sub, color: color.white },
  tick: { width: 27, height: 27 },
  title: { ...text.title, marginTop: 20, marginBottom: 8, marginHorizontal: 16, color: color.ink },
  time: { ...text.caption, fontWeight: '400', color: color.inkMuted },
  letter: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: hairline,
    borderBottomWidth: hairline,
    borderColor: color.line,
    backgroundColor: color.white,
  },
  content: { ...text.reading, color: color.ink },
});
