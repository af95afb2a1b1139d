import { useMemo } from 'react';
import { Form } from '../../../components/form/Form';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { useOutdated } from '../../../components/page/useOutdated';
import { useAppSelector } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { contactRows } from '../contactRows';
import { getEmrRelationship } from '../profileActions';
import type { getEmrRelationshipEpic } from '../profileEpics';
import type { ContactField } from '../profileService';

/** How the person can be reached, with a part of each value hidden. */
export function ContactData() {
  const { navigate } = useAppNavigation();
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getEmrRelationshipEpic>(getEmrRelationship());
  useAnswers(['EDIT_PERSONALPROFILE_FAILURE'], useOutdated(reload));
  const person = useAppSelector(({ personProfile }) => personProfile.personalInfo);
  const emrRelationships = useAppSelector(({ personProfile }) => personProfile.emrRelationships);
  // Who changes them again begins with what was saved last.
  const isSaving = useAppSelector(({ editProfile }) => editProfile.isLoading);
  const rows = useMemo(() => contactRows(emrRelationships, person?.emrRelationshipName), [emrRelationships, person]);
  useHeader({
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('common.edit')}
        icon={images.btn_nv_edit}
        // Nobody may save an empty form over data that have never come.
        isDisabled={!data || isLoading || isSaving}
        onPress={() => person && navigate('EditProfile', { userData: person, emrRelationships })}
      />
    ),
  });
  const values: Record<ContactField, string | null> | null = person && {
    ...person,
    Emp_PostalNo: `${I18n.t('personalFile.postalNo')} ${person.Emp_PostalNo ?? ''}`,
  };
  return (
    <ScreenPage isLoading={isLoading || isSaving}>
      {values && <Form rows={rows} values={values} />}
      {hasFailed && <FailedLoad onRetry={reload} />}
    </ScreenPage>
  );
}
