import { useState } from 'react';
import { OutlinedSelect } from '../../../components/fields/OutlinedFields';
import { FilterPage } from '../../../components/page/FilterPage';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getPregnancyQuestionnaireList } from '../pregnancyActions';
import { findReport, type InformDate, informTypesOf } from '../reports';

/** Chooses another report: first its day, then one of that day. */
export function PregnancySearch() {
  const store = useAppStore();
  const { goBack } = useAppNavigation();
  const isLoading = useAppSelector(({ pregnancy }) => pregnancy.isLoadingDetail);
  const [{ pregnancyList, informDateList, selectData }] = useState(() => store.getState().pregnancy);
  const [informDate, setInformDate] = useState(selectData.seqNo === undefined ? null : selectData.informDate);
  const [seqNo, setSeqNo] = useState(selectData.seqNo ?? null);
  const informTypeList = informTypesOf(pregnancyList, informDate);
  const report = findReport(pregnancyList, seqNo);

  const onChangeInformDate = ({ key }: InformDate) => {
    setInformDate(key);
    setSeqNo(informTypesOf(pregnancyList, key)[0]?.key ?? null);
  };
  const doSearch = () => {
    if (!report) return;
    store.dispatch(getPregnancyQuestionnaireList(report.seqNo, informDate, report, informTypeList));
    goBack();
  };

  return (
    <FilterPage
      title={I18n.t('diarySearch.title')}
      isConfirmDisabled={!report}
      isLoading={isLoading}
      onClose={goBack}
      onConfirm={doSearch}
    >
      <OutlinedSelect
        name={I18n.t('pregnancy.informDate')}
        options={informDateList}
        selectedKey={informDate}
        onChange={onChangeInformDate}
      />
      <OutlinedSelect
        name={I18n.t('pregnancy.informType')}
        options={informTypeList}
        selectedKey={seqNo}
        onChange={({ key }) => setSeqNo(key)}
      />
    </FilterPage>
  );
}
