import { useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { OutlinedDate, OutlinedInput } from '../../../components/fields/OutlinedFields';
import { FilterPage } from '../../../components/page/FilterPage';
import { SlidingPage } from '../../../components/page/SlidingPage';
import { useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { type FilterTexts, isReversed } from '../filterTexts';

interface Props {
  onClose: () => void;
  onConfirm: (filter: FilterTexts) => void;
}

/** Lets the sheet of the dates go first. */
const PAUSE = 200;

/** The conditions of the list. It opens with those in force, and changes nothing until it is confirmed. */
export function MessageFilter({ onClose, onConfirm }: Props) {
  const store = useAppStore();
  const [filter, setFilter] = useState<FilterTexts>(() => {
    const { pushTitle, startDate, endDate } = store.getState().notification;
    return { pushTitle, startDate, endDate };
  });
  const pickDay = (day: Partial<FilterTexts>) => {
    const changed = { ...filter, ...day };
    if (!isReversed(changed)) return setFilter(changed);
    setTimeout(() => showAlert({ content: I18n.t('glucose.manager.error.datesCompare') }), PAUSE);
  };
  const doClearFilter = () => setFilter({ pushTitle: '', startDate: '', endDate: '' });
  const title = I18n.t('glucose.notification.search.title');
  return (
    <SlidingPage name={title} onClose={onClose}>
      <FilterPage title={title} onClear={doClearFilter} onClose={onClose} onConfirm={() => onConfirm(filter)}>
        <OutlinedInput
          name={I18n.t('glucose.notification.search.pushTitle')}
          value={filter.pushTitle}
          maxLength={20}
          onChangeText={(pushTitle) => setFilter({ ...filter, pushTitle })}
        />
        <OutlinedDate
          name={I18n.t('glucose.notification.search.startDate')}
          date={filter.startDate}
          onChange={(startDate) => pickDay({ startDate })}
        />
        <OutlinedDate
          name={I18n.t('glucose.notification.search.endDate')}
          date={filter.endDate}
          onChange={(endDate) => pickDay({ endDate })}
        />
      </FilterPage>
    </SlidingPage>
  );
}
