import { Loading } from '../../../components/dialogs/Loading';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { FilterFooter } from '../../../components/page/FilterFooter';
import { GradientPage } from '../../../components/page/GradientPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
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
  const { selectedItems, toggle, tickedOf } = useTicks(useAppStore().getState().healthBook.selectedHospitals);

  const { isLoading, hasFailed, reload } = useLoaded<typeof getHospitalListEpic>(getHospitalList());

  const doConfirm = () => {
    dispatch(doPassHospitalList(tickedOf(hospitalList)));
    goBack();
  };
  return (
    <GradientPage title={I18n.t('healthBook.medicalInstitutions')} onBack={goBack}>
      {hasFailed ? (
        <FailedLoad isWhite onRetry={reload} />
      ) : (
        <OptionList options={hospitalList} selectedItems={selectedItems} onToggle={toggle} />
      )}
      <FilterFooter onConfirm={doConfirm} />
      <Loading show={isLoading} isWhite />
    </GradientPage>
  );
}
