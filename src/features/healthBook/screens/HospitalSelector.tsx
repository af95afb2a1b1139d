import { useEffect } from 'react';
import { Loading } from '../../../components/dialogs/Loading';
import { showAlert } from '../../../components/dialogs/showAlert';
import { FilterFooter } from '../../../components/page/FilterFooter';
import { GradientPage } from '../../../components/page/GradientPage';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { OptionList, useTicks } from '../components/OptionList';
import { doPassHospitalList, getHospitalList } from '../healthBookActions';
import type { getHospitalListEpic } from '../healthBookEpics';

/** Chooses the institutions whose records are queried. */
export function HospitalSelector() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const hospitalList = useAppSelector(({ healthBook }) => healthBook.hospitalList);
  const isLoading = useAppSelector(({ healthBook }) => healthBook.isLoadingHospital);
  const { selectedItems, toggle, tickedOf } = useTicks(useAppStore().getState().healthBook.selectedHospitals);

  const load = useRequest<typeof getHospitalListEpic>((answer) => {
    if (isFailure(answer) && !answer.isTimeout) showAlert({ content: I18n.t('common.error_getData') });
  });
  useEffect(() => load(getHospitalList()), [load]);

  const doConfirm = () => {
    dispatch(doPassHospitalList(tickedOf(hospitalList)));
    goBack();
  };
  return (
    <GradientPage title={I18n.t('healthBook.medicalInstitutions')} onBack={goBack}>
      <OptionList options={hospitalList} selectedItems={selectedItems} onToggle={toggle} />
      <FilterFooter onConfirm={doConfirm} />
      <Loading show={isLoading} />
    </GradientPage>
  );
}
