import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { Form } from '../../../components/form/Form';
import { useForm } from '../../../components/form/useForm';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { contactRows } from '../contactRows';
import { editProfile, getEmrRelationship } from '../profileActions';
import type { editProfileEpic } from '../profileEpics';
import { CONTACT_FIELDS, type ContactForm } from '../profileService';

/** Changes how the person can be reached. */
export function EditProfile() {
  const { userData, emrRelationships } = useRoute<RouteProp<ScreenParamList, 'EditProfile'>>().params;
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const isLoading = useAppSelector((state) => state.editProfile.isLoading);
  const rows = useMemo(() => contactRows(emrRelationships, userData.emrRelationshipName), [emrRelationships, userData]);
  const form = useForm(
    Object.fromEntries(CONTACT_FIELDS.map((field) => [field, userData[field]])) as Omit<ContactForm, 'active_flag'>,
  );

  const leave = () => {
    dispatch(getEmrRelationship());
    goBack();
  };
  const save = useRequest<typeof editProfileEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) {
      showAlert({
        content: I18n.t('personalFile.editSuccess'),
        buttons: [{ text: I18n.t('common.confirm'), onPress: leave }],
      });
    } else tellFailure(answer, I18n.t('common.error_save'), hasLeft);
  });
  const submit = () => {
    if (form.check()) save(editProfile({ ...form.values, active_flag: userData.active_flag }));
    else showAlert({ content: I18n.t('personalFile.confirmSave') });
  };
  useHeader({
    title: I18n.t('personalFile.title'),
    right: <HeaderButton side="right" text={I18n.t('common.save')} isDisabled={isLoading} onPress={submit} />,
  });
  return (
    <ScreenPage isLoading={isLoading}>
      <Form form={form} rows={rows} />
    </ScreenPage>
  );
}
