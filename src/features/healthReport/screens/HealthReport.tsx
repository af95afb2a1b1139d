import { useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useStored } from '../../../components/page/useStored';
import { sharedStyles } from '../../../components/sharedStyles';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/RootState';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { attachmentsOf } from '../attachments';
import { ReportCards } from '../components/ReportCards';
import { ReportMenu } from '../components/ReportMenu';
import { getHealthReport, getHealthReportContent } from '../healthReportActions';
import { CheckItemList } from '../shared/CheckItemList';

const ENDS = [
  'GET_REPORT_EMPTY',
  'GET_REPORT_FAILURE',
  'GET_REPORT_ALL_CONTENT_SUCCESS',
  'GET_REPORT_ALL_CONTENT_FAILURE',
  'GET_REPORT_FILTER_CONTENT_FAILURE',
] as const;
/** What a filter has found drops the list that is read anew, but says nothing of the reports as long as none are known. */
const WITH_FILTER = [...ENDS, 'GET_REPORT_FILTER_CONTENT_SUCCESS'] as const;

const select = ({ healthReport }: RootState) => ({
  isLoading: healthReport.isLoading,
  reports: healthReport.reports,
  selectedReport: healthReport.selectedReport,
  items: healthReport.reportContentItems,
  isEmptyContent: healthReport.isEmptyContent,
  isFilterReport: healthReport.isFilterReport,
  checkOrgans: healthReport.checkOrgans,
  abnormalOnly: healthReport.abnormalOnly,
  dicomList: healthReport.dicomList,
});

/** The checkups of the person: a card for each, and under them what the chosen one has found. */
export function HealthReport() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { reports, selectedReport, items, isEmptyContent, ...loaded } = useAppSelector(select, shallowEqual);
  const { isLoading, isFilterReport, checkOrgans, abnormalOnly, dicomList } = loaded;
  const [isShowMore, setShowMore] = useState(false);
  const ends = reports.length > 0 ? WITH_FILTER : ENDS;
  const { isShown, hasFailed, reload } = useStored(() => dispatch(getHealthReport()), ends);
  // The calendar may have left one that isn't in the list.
  const report = isShown && reports.length > 0 ? selectedReport : null;

  const attachments = useMemo(() => (report ? attachmentsOf(report) : []), [report]);
  const hasContent = report !== null && (!isEmptyContent || isFilterReport);
  const hasMore = hasContent || attachments.length > 0 || (report !== null && (report.gene || dicomList.length > 0));
  useHeader({
    right: hasMore ? (
      <HeaderButton
        side="right"
        name={spoken('more')}
        icon={images.btn_nv_more}
        isGuarded={false}
        onPress={() => setShowMore(true)}
      />
    ) : (
      <NoButton />
    ),
  });

  // A report of genes or images alone has them in the menu. A filter that leaves nothing is told all the same.
  const isInMenu = !isFilterReport && (report?.gene || dicomList.length > 0);
  return (
    <ScreenPage isLoading={isLoading}>
      {reports.length > 0 && (isShown || hasFailed) ? (
        <>
          <ReportCards
            reports={reports}
            selectedId={report?.id}
            onSelect={(next) =>
              // While no report is on show, nothing says that there is a filter of an earlier visit.
              dispatch(getHealthReportContent(next, report !== null && isFilterReport, checkOrgans, abnormalOnly))
            }
          />
          {!report ? (
            <FailedLoad onRetry={reload} />
          ) : !isEmptyContent ? (
            <CheckItemList
              key={`${report.id} ${checkOrgans} ${abnormalOnly}`}
              items={items}
              checkDate={report.checkDate}
            />
          ) : (
            <EmptyState
              picture={images.background_image_report}
              pictureStyle={sharedStyles.empty_square}
              text={
                isInMenu ? '' : I18n.t(isFilterReport ? 'healthReport.noFilteredData' : 'healthReport.noDetailData')
              }
            />
          )}
        </>
      ) : hasFailed ? (
        <FailedLoad onRetry={reload} />
      ) : (
        isShown && (
          <EmptyState
            picture={images.background_image_report}
            pictureStyle={sharedStyles.empty_square}
            text={I18n.t('healthReport.noData')}
          />
        )
      )}
      {isShowMore && report && (
        <ReportMenu
          hasContent={hasContent}
          attachments={attachments}
          hasGenes={report.gene}
          studies={dicomList}
          onFilter={() => navigate('OrganSelector', { report })}
          onAssess={() => navigate('Hra', { report })}
          onGenes={() => navigate('HealthReportGene', { model: { id: report.id } })}
          onStudy={(model) => navigate('DicomView', { model })}
          onClose={() => setShowMore(false)}
        />
      )}
    </ScreenPage>
  );
}
