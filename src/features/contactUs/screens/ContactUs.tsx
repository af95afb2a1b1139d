import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useSuccess } from '../../../components/banners/useSuccess';
import { showAlert } from '../../../components/dialogs/showAlert';
import { FieldMessage } from '../../../components/fields/FieldMessage';
import { RequiredStar } from '../../../components/fields/RequiredStar';
import { RowChoice, SettingRow } from '../../../components/fields/SettingRow';
import { TextBox } from '../../../components/fields/TextBox';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { WideButton } from '../../../components/page/PageFooter';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { SelectSheet } from '../../../components/pickers/SelectSheet';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { resetReduxState } from '../../../core/store/resetState';
import { useRequest } from '../../../core/store/useRequest';
import { useIsUnderWay } from '../../../core/store/underWay';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { BackButton } from '../../../navigation/headerButtons';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { ContactUsTextInput } from '../components/ContactUsTextInput';
import { addQuestionAction, questionTypeListAction } from '../contactUsActions';
import type { addQuestionEpic, questionTypeListEpic } from '../contactUsEpics';
import { type QuestionForm, questionFaults } from '../questionFaults';

const empty: QuestionForm = { questionTypeKey: '', questionType: '', contactEmail: '', contactPhone: '', content: '' };

/** Sends a question to those who look after the service. */
export function ContactUs() {
  const { fromKeyReportSurvey } = useRoute<RouteProp<ScreenParamList, 'ContactUs'>>().params ?? {};
  const { navigate, goBack } = useAppNavigation();
  const isSending = useIsUnderWay('POST_QUESTION_ADD__CONTACT_US_REQUEST');
  const types = useLoaded<typeof questionTypeListEpic>(questionTypeListAction());
  const [form, setForm] = useState<QuestionForm>({
    ...empty,
    contactEmail: AppGlobal.mail ?? '',
    contactPhone: AppGlobal.mobile ?? '',
  });
  /** What the last press on "Send" has found; typing leaves it. */
  const [faults, setFaults] = useState<Partial<ReturnType<typeof questionFaults>>>({});
  const [isChoosing, setChoosing] = useState(false);
  const [isTyping, setTyping] = useState(false);
  const success = useSuccess(I18n.t('contactUs.sendSuccessTitle'));
  useEffect(() => () => resetReduxState(['contactUs']), []);

  const send = useRequest<typeof addQuestionEpic>((answer) => {
    if (isFailure(answer)) {
      // Also beside the banner of the network: people have to know that nobody will read it.
      return showAlert({
        title: I18n.t('contactUs.sendFailureTitle'),
        content: I18n.t('contactUs.sendFailureMsg'),
        buttons: [{ text: I18n.t('common.confirm2') }],
      });
    }
    setForm(empty);
    setFaults({});
    success.show();
  });
  const submit = () => {
    setTyping(false);
    const found = questionFaults(form);
    setFaults(found);
    if (Object.values(found).some(Boolean)) return;
    const { questionTypeKey: questionType, contactEmail, contactPhone, content: question } = form;
    send(addQuestionAction({ questionType, contactEmail, contactPhone, question }));
  };
  const choose = () => {
    setChoosing(true);
    if (types.hasFailed) types.reload();
  };

  useHeader({
    left: <BackButton onPress={fromKeyReportSurvey ? () => navigate('KeyReport') : goBack} />,
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('contactUs.history.label')}
        icon={images.btn_nv_history}
        onPress={() => {
          Keyboard.dismiss();
          navigate('ContactUsHistory');
        }}
      />
    ),
  });

  const typing = {
    placeholder: I18n.t('contactUs.pleaseInput'),
    onFocus: () => setTyping(true),
    onBlur: () => setTyping(false),
  };
  return (
    <ScreenPage isLoading={isSending || types.isLoading}>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <View style={styles.head}>
          {!isTyping && <Image source={images.bg_image_contactus} resizeMode="contain" style={styles.picture} />}
        </View>
        <SettingRow
          isTop
          name={I18n.t('contactUs.questionType')}
          star={<RequiredStar />}
          message={types.hasFailed ? I18n.t('common.error_getData') : faults.type}
        >
          <RowChoice
            name={I18n.t('contactUs.questionType')}
            value={form.questionType}
            placeholder={I18n.t('contactUs.pleaseSelect')}
            onPress={choose}
          />
        </SettingRow>
        <SettingRow name={I18n.t('contactUs.contactEmail')} star={<RequiredStar />} message={faults.email}>
          <ContactUsTextInput
            {...typing}
            accessibilityLabel={I18n.t('contactUs.contactEmail')}
            keyboardType="email-address"
            maxLength={60}
            value={form.contactEmail}
            onChangeText={(contactEmail) => setForm({ ...form, contactEmail })}
          />
        </SettingRow>
        <SettingRow name={I18n.t('contactUs.contactPhone')} star={<RequiredStar />} message={faults.phone}>
          <ContactUsTextInput
            {...typing}
            accessibilityLabel={I18n.t('contactUs.contactPhone')}
            keyboardType="phone-pad"
            maxLength={20}
            value={form.contactPhone}
            onChangeText={(contactPhone) => setForm({ ...form, contactPhone })}
          />
        </SettingRow>
        <View style={styles.content}>
          <Text style={styles.label}>
            {I18n.t('contactUs.questionContent')}
            <RequiredStar />
          </Text>
          <TextBox
            {...typing}
            accessibilityLabel={I18n.t('contactUs.questionContent')}
            lines={5}
            hasBreaks
            maxLength={255}
            isFaulty={faults.content !== undefined}
            value={form.content}
            onChangeText={(content) => setForm({ ...form, content })}
          />
          {faults.content && (
            <FieldMessage of={I18n.t('contactUs.questionContent')} text={faults.content} style={styles.fault} />
          )}
        </View>
        <View style={styles.send}>
          <WideButton label={I18n.t('contactUs.submit')} onPress={submit} />
        </View>
      </ScrollView>
      {success.toast}
      {isChoosing && types.data && (
        <SelectSheet
          name={I18n.t('contactUs.questionType')}
          data={types.data.map(({ groupCode, groupName }) => ({ key: groupCode, label: groupName }))}
          selectedKey={form.questionTypeKey}
          onSelect={({ key, label }) => {
            const chosen = { ...form, questionTypeKey: key, questionType: label };
            setForm(chosen);
            setFaults({ ...faults, type: questionFaults(chosen).type });
            setChoosing(false);
          }}
          onCancel={() => setChoosing(false)}
        />
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  // The space stays while somebody types, so that no field moves under the finger.
  head: { height: 138, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 160, height: 110 },
  content: {
    padding: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  label: { ...text.body, marginBottom: 8, color: color.ink },
  fault: { marginTop: 6 },
  send: { flexDirection: 'row', marginVertical: 24, marginHorizontal: 16 },
});
