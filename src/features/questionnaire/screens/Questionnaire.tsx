import { useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { useForeground } from '../../../core/useForeground';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useHeader } from '../../../navigation/useHeader';
import { QuestionnaireCards } from '../components/QuestionnaireCards';
import { QuestionnaireFilter } from '../components/QuestionnaireFilter';
import { getParams, newFilter } from '../filter';
import { getQuestionnaireCategoryAction, getQuestionnaireDataAction } from '../questionnaireActions';
import type { getQuestionnaireCategoryDataEpic, getQuestionnaireDataEpic } from '../questionnaireEpics';

/** The questionnaires that wait for the person. They are answered in the browser. */
export function Questionnaire() {
  const [defaults] = useState(newFilter);
  const [filter, setFilter] = useState(defaults);
  const [params, setParams] = useState(() => getParams(defaults));
  const [isFiltering, setFiltering] = useState(false);
  const list = useLoaded<typeof getQuestionnaireDataEpic>(getQuestionnaireDataAction(params), {
    outlivesQuestion: true,
  });
  const categories = useLoaded<typeof getQuestionnaireCategoryDataEpic>(
    list.data ? getQuestionnaireCategoryAction() : null,
  );

  const load = () => {
    const next = getParams(filter);
    // The same question asks itself no second time.
    if (JSON.stringify(next) === JSON.stringify(params)) list.reload();
    else setParams(next);
  };
  // People come back from the page of a questionnaire.
  useForeground(load);

  const resetCondition = () => setFilter(defaults);
  const dateFinalCheck = () => {
    if (filter.selectDate1 > filter.selectDate2) return showAlert({ content: I18n.t('questionnaire.dateError') });
    load();
    setFiltering(false);
  };
  useHeader({
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('questionnaire.filter')}
        icon={images.btn_nv_filter}
        isGuarded={false}
        onPress={() => setFiltering(true)}
      />
    ),
  });

  return (
    <ScreenPage isLoading={list.isLoading}>
      {list.hasFailed ? (
        <FailedLoad onRetry={list.reload} />
      ) : list.data?.length ? (
        <QuestionnaireCards records={list.data} />
      ) : (
        <EmptyState
          picture={images.bg_image_questionnaire_nodata}
          text={list.data ? I18n.t('questionnaire.noData') : ''}
        />
      )}
      {isFiltering && (
        <QuestionnaireFilter
          filter={filter}
          categories={categories}
          onChange={(change) => setFilter({ ...filter, ...change })}
          onClear={resetCondition}
          onClose={() => setFiltering(false)}
          onConfirm={dateFinalCheck}
        />
      )}
    </ScreenPage>
  );
}
