import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AttachmentFile } from '../../../components/files/attachmentFile';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius, text } from '../../../components/theme';
import { appConfig } from '../../../core/appConfig';
import { addressOf, path } from '../../../core/http/service';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import { OldPhoneDialog } from './OldPhoneDialog';
import { isPhoneTooOld } from './useMhbPage';

type NoDataText = TextKey extends infer Key ? (Key extends `healthBook.noData.${infer Name}` ? Name : never) : never;
const t = (name: NoDataText) => I18n.t(`healthBook.noData.${name}`);

const guide = (key: string, label: string, file = label): readonly AttachmentFile[] => [
  { key, label, type: 'PDF', uri: addressOf(path`pdf/${file}`) },
];

/** How to bring in a passbook: with the insurance's kit on the phone, or over the websites. */
export const HealthBookIntro = () => (appConfig.HEALTBOOK_SDK_ENABLED ? <SdkGuide /> : <WebGuide />);

function SdkGuide() {
  const [isWarned, setWarned] = useState(false);
  return (
    <View style={styles.guide}>
      <Stop title={t('prepareTitle')}>
        <Text style={styles.text}>{t('prepareContent_1')}</Text>
        <Text style={styles.text}>{t('prepareContent_2')}</Text>
      </Stop>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('stepTitle')}
      </Text>
      <Stop title={t('step1SubTitle')}>
        <AttachmentPicker data={guide('0', '健康存摺_認證.pdf', 'tolvy_app_healthbook_auth.pdf')} style={styles.face}>
          <Text style={styles.text}>
            {t('step1Text1')}
            <Text style={styles.link}>{t('step1Reference')}</Text>
            {t('step1Text3')}
          </Text>
        </AttachmentPicker>
      </Stop>
      <Stop title={t('step2SubTitle')}>
        <AttachmentPicker
          data={guide('1', '健康存摺_下載.pdf', 'tolvy_app_healthbook_download.pdf')}
          style={styles.face}
        >
          <Text style={styles.text}>
            {t('step2Text1')}
            <Text style={styles.link}>{t('step2Reference')}</Text>
          </Text>
        </AttachmentPicker>
      </Stop>
      <Stop title={t('step3SubTitle')}>
        <Text style={styles.text}>{t('step3Text1')}</Text>
      </Stop>
      <Stop title={t('step4SubTitle')} isLast>
        <Text style={styles.text}>{t('step4Text1')}</Text>
      </Stop>
      <OldPhoneDialog show={!isWarned && isPhoneTooOld()} onClose={() => setWarned(true)} />
    </View>
  );
}

const WebGuide = () => (
  <View style={styles.guide}>
    <Stop title={t('disabled_prepareTitle')}>
      <Text style={styles.text}>{t('disabled_prepareContent_1')}</Text>
      <Text style={styles.text}>{t('disabled_prepareContent_2')}</Text>
      <Text style={[styles.text, styles.separated]}>{t('disabled_prepareContent_3')}</Text>
    </Stop>
    <Stop title={t('disabled_stepTitle')} isLast>
      <Text style={styles.text}>{t('disabled_stepSub')}</Text>
      <WebStep
        reference={t('disabled_stepContentReference')}
        button={t('disabled_internetServiceRegistered')}
        data={guide('0', '健康存摺_註冊.pdf')}
      />
      <WebStep
        reference={t('disabled_healthBookDownloadReference')}
        button={t('disabled_healthBookDownload')}
        data={guide('1', '健康存摺_下載.pdf')}
      />
      <WebStep
        reference={t('disabled_healthBookUploadReference')}
        button={t('disabled_healthBookUpload')}
        data={guide('2', '健康存摺_上傳.pdf')}
      />
    </Stop>
  </View>
);

interface WebStepProps {
  reference: string;
  button: string;
  data: readonly AttachmentFile[];
}

const WebStep = ({ reference, button, data }: WebStepProps) => (
  <View style={styles.separated}>
    <Text style={styles.text}>{reference}</Text>
    <AttachmentPicker data={data} style={styles.button}>
      <Text style={styles.buttonText}>{button}</Text>
    </AttachmentPicker>
  </View>
);

interface StopProps {
  title: string;
  isLast?: boolean;
  children: ReactNode;
}

/** A part of the way, beside its mark on the line that runs down the left side. */
const Stop = ({ title, isLast = false, children }: StopProps) => (
  <View style={styles.stop}>
    {!isLast && <View style={styles.line} />}
    <View style={styles.mark} />
    <View style={[styles.content, !isLast && styles.divided]}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  </View>
);

const MARK = 14;
const styles = StyleSheet.create({
  guide: { paddingHorizontal: 16 },
  heading: { ...text.title, marginLeft: MARK + 12, marginBottom: 16, color: color.ink },

  stop: { flexDirection: 'row', gap: 12 },
  mark: {
    width: MARK,
    height: MARK,
    marginTop: 4,
    borderWidth: 4,
    borderRadius: MARK / 2,
    borderColor: color.primary,
    backgroundColor: color.white,
  },
  line: {
    position: 'absolute',
    top: MARK + 8,
    bottom: 0,
    left: MARK / 2 - 1,
    width: 2,
    borderRadius: 1,
    backgroundColor: color.tint,
  },
  content: { flex: 1, marginBottom: 16, gap: 4 },
  divided: { paddingBottom: 16, borderBottomWidth: hairline, borderBottomColor: color.line },
  title: { ...text.title, color: color.ink },
  text: { ...text.sub, color: color.inkSoft },

  face: { minHeight: 44, justifyContent: 'center' },
  link: { color: color.primary },
  separated: { marginTop: 12 },
  button: {
    minHeight: 44,
    marginTop: 4,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.primary,
    borderRadius: radius.button,
  },
  buttonText: { ...text.sub, color: color.primary },
});
