import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { LoadingWithTip } from '../../../components/dialogs/LoadingWithTip';
import { showAlert } from '../../../components/dialogs/showAlert';
import { TolvyTextInputField } from '../../../components/fields/TolvyTextInputField';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { color } from '../../../components/theme';
import { appConfig } from '../../../core/appConfig';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { addMaternalPregnancy } from '../pregnancyActions';
import type { addMaternalPregnancyEpic } from '../pregnancyEpics';
import { changeReport, fieldsOf, isComplete, newReport, noticeOf } from '../reportForm';

const TIP_TIME = 600;

/** Reports a pregnancy or a birth to the company. */
export function PregnancyAdd() {
  const { goBack, replaceStack } = useAppNavigation();
  const types = useAppSelector(({ pregnancy }) => pregnancy.matInfTypeList);
  const isSending = useAppSelector(({ pregnancy }) => pregnancy.isLoadingAddDetail);
  const [form, setForm] = useState(() => newReport(types));
  const [isFiled, setFiled] = useState(false);

  const send = useRequest<typeof addMaternalPregnancyEpic>((answer) => {
    if (isFailure(answer)) return showAlert({ content: I18n.t('pregnancy.error.submit') });
    const seqNo = answer.payload;
    // Without a number there was such a report already.
    if (!seqNo) return showAlert({ content: I18n.t('pregnancy.error.exist') });
    setFiled(true);
    // Whoever looks at another section finds the forms here later, and not this one, which would file the report again.
    const goOn = () => replaceStack('PregnancyQuestionnaireList', { seqNo, drawerLockMode: 'locked-closed' });
    setTimeout(goOn, TIP_TIME);
  });

  const doCompleted = () => {
    Keyboard.dismiss();
    send(addMaternalPregnancy(...noticeOf(form)));
  };
  useHeader({
    left: <HeaderButton side="left" text={I18n.t('common.cancel')} isBlack onPress={goBack} />,
    right: (
      <HeaderButton
        side="right"
        text={I18n.t('common.complete')}
        isDisabled={!isComplete(form) || isSending || isFiled}
        onPress={doCompleted}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isSending} style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.fields}
      >
        {fieldsOf(form.informType).map(({ id, type, isOptional = false, maxLength }) => (
          <TolvyTextInputField
            key={id}
            id={id}
            name={I18n.t(`pregnancy.${id}`)}
            value={form[id]}
            type={type}
            readOnly={type === undefined}
            isRequired={type !== undefined && !isOptional}
            maxLength={maxLength}
            options={types}
            format={appConfig.FORMAT_DATE}
            mode={AppGlobal.isUSCU ? 'dateUSCU' : 'date'}
            showIcon
            updateFromProps
            onSubmitEditing={({ input }) => setForm((former) => changeReport(former, id, input))}
          />
        ))}
      </ScrollView>
      <LoadingWithTip show={isFiled} iconSource={images.img_alert_done} displayText={I18n.t('pregnancy.submit')} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: color.white }, fields: { paddingBottom: 57 } });
