import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { Form } from '../../../components/form/Form';
import type { FormRow } from '../../../components/form/formRows';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { SelectSheet } from '../../../components/pickers/SelectSheet';
import { color } from '../../../components/theme';
import { CellButton } from '../../../components/touch/CellButton';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { AppGlobal } from '../../../core/AppGlobal';
import { useAppSelector } from '../../../core/store/hooks';
import { useIsUnderWay } from '../../../core/store/underWay';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { getPersonalInfo } from '../profileActions';
import type { getProfileDataEpic } from '../profileEpics';
import type { PersonalInfo } from '../profileService';
import { usePhoto } from '../usePhoto';

const rowsOf = ({ accountId, accountName, govId, birthday }: Partial<PersonalInfo>): FormRow<never>[] => [
  { kind: 'value', label: I18n.t('common.accountId'), value: accountId },
  { kind: 'value', label: I18n.t('personalFile.name'), value: accountName, mask: 'name' },
  { kind: 'value', label: I18n.t('personalFile.govId'), value: govId, mask: 'ID' },
  {
    kind: 'value',
    label: I18n.t('personalFile.birthday'),
    value: showDate(birthday, AppGlobal.formatDate, ''),
    mask: 'birth',
  },
];

/** Who is logged in, with a photo that people can change, and the ways to their other data. */
export function PersonalProfile() {
  const { navigate } = useAppNavigation();
  const { isLoading, hasFailed, reload } = useLoaded<typeof getProfileDataEpic>(getPersonalInfo());
  const person = useAppSelector(({ personProfile }) => personProfile.personalInfo);
  const isSaving = useIsUnderWay('EDIT_PERSONALPHOTO_REQUEST', 'DELETE_PERSONALPHOTO_REQUEST');
  const photo = usePhoto();
  const [isChoosing, setChoosing] = useState(false);
  useHeader({ title: I18n.t('personalFile.title') });

  const choices = [
    { key: 'camera', label: I18n.t('personalFile.takePhoto'), act: () => photo.selectPhoto('camera') },
    { key: 'library', label: I18n.t('personalFile.choosePhoto'), act: () => photo.selectPhoto('library') },
    { key: 'delete', label: I18n.t('personalFile.deletePhoto'), act: photo.remove },
  ];
  const links = (
    <View style={styles.links}>
      <CellButton isTop name={I18n.t('personalFile.contactData')} onPress={() => navigate('ContactData')} />
      {person && (
        <CellButton
          name={I18n.t('personalFile.enterpriseInfo')}
          onPress={() => navigate('EnterpriseInfo', { userData: person })}
        />
      )}
      <CellButton isBottom name={I18n.t('personalFile.editPassword')} onPress={() => navigate('EditPassword')} />
    </View>
  );
  return (
    <ScreenPage isLoading={isLoading || isSaving}>
      {hasFailed && !person && (
        <>
          <FailedLoad onRetry={reload} />
          {links}
        </>
      )}
      {person && (
        <Form
          rows={rowsOf(person)}
          top={
            <View style={styles.head}>
              <Image source={images.bg_image_profile} resizeMode="cover" style={styles.ground} />
              <TolvyTouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={I18n.t('personalFile.changePhotoMsg')}
                onPress={() => setChoosing(true)}
              >
                <Image source={photo.source} style={styles.photo} />
                <Image source={images.ic_camera} style={styles.camera} />
              </TolvyTouchableOpacity>
            </View>
          }
        >
          {links}
        </Form>
      )}
      {isChoosing && (
        <SelectSheet
          name={I18n.t('personalFile.changePhotoMsg')}
          data={choices}
          onSelect={({ act }) => {
            setChoosing(false);
            void act();
          }}
          onCancel={() => setChoosing(false)}
        />
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  head: { height: 194, alignItems: 'center', justifyContent: 'center' },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  photo: {
    width: 120,
    height: 120,
    borderWidth: 4,
    borderColor: color.white,
    borderRadius: 60,
    backgroundColor: color.tint,
  },
  // Its middle lies on the rim, at half past four.
  camera: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 31,
    height: 31,
    borderWidth: 2,
    borderColor: color.white,
    borderRadius: 16,
  },
  links: { marginTop: 32 },
});
