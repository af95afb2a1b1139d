import { OutlinedDate } from '../../../components/fields/OutlinedFields';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { FilterPage } from '../../../components/page/FilterPage';
import { SlidingPage } from '../../../components/page/SlidingPage';
import { I18n } from '../../../i18n/I18n';
import { categoryOptions, type Filter, statusOptions } from '../filter';
import type { Categories } from '../questionnaireService';
import { WheelField } from './WheelField';

interface Props {
  filter: Filter;
  categories: { data?: Categories; hasFailed: boolean; reload: () => void };
  onChange: (change: Partial<Filter>) => void;
  onClear: () => void;
  onClose: () => void;
  onConfirm: () => void;
}

/** The conditions of the list. What is changed stays changed, also without a confirmation. */
export function QuestionnaireFilter({ filter, categories, onChange, onClear, onClose, onConfirm }: Props) {
  const title = I18n.t('questionnaire.filter');
  return (
    <SlidingPage name={title} onClose={onClose}>
      <FilterPage title={title} onClear={onClear} onClose={onClose} onConfirm={onConfirm}>
        {categories.hasFailed ? (
          <FailedLoad isWhite onRetry={categories.reload} />
        ) : (
          <WheelField
            name={I18n.t('questionnaire.category')}
            options={categoryOptions(categories.data)}
            selectedKey={filter.categoryKey}
            onChange={(categoryKey) => onChange({ categoryKey })}
          />
        )}
        <OutlinedDate
          name={I18n.t('questionnaire.startDate')}
          date={filter.selectDate1}
          onChange={(selectDate1) => onChange({ selectDate1 })}
        />
        <OutlinedDate
          name={I18n.t('questionnaire.endDate')}
          date={filter.selectDate2}
          onChange={(selectDate2) => onChange({ selectDate2 })}
        />
        <WheelField
          name={I18n.t('questionnaire.status')}
          options={statusOptions()}
          selectedKey={filter.statusKey}
          onChange={(statusKey) => onChange({ statusKey })}
        />
      </FilterPage>
    </SlidingPage>
  );
}
