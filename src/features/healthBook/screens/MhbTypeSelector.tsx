import { useState } from 'react';
import { FilterFooter } from '../../../components/page/FilterFooter';
import { GradientPage } from '../../../components/page/GradientPage';
import { useAppDispatch, useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { OptionList, useTicks } from '../components/OptionList';
import { doPassSearchTypes } from '../healthBookActions';

/** Chooses the types of records to query. */
export function MhbTypeSelector() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const [{ searchTypes, selectedSearchTypes }] = useState(useAppStore().getState().healthBook);
  const { selectedItems, toggle, tickedOf } = useTicks(selectedSearchTypes);

  const doConfirm = () => {
    dispatch(doPassSearchTypes(tickedOf(searchTypes)));
    goBack();
  };
  return (
    <GradientPage title={I18n.t('healthBook.bookType')} onBack={goBack}>
      <OptionList options={searchTypes} selectedItems={selectedItems} onToggle={toggle} />
      <FilterFooter onConfirm={doConfirm} />
    </GradientPage>
  );
}
