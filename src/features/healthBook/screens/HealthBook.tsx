import { useCallback, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useStored } from '../../../components/page/useStored';
import { NAV_BAR_H, sharedStyles } from '../../../components/sharedStyles';
import { appConfig } from '../../../core/appConfig';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { ApplicationGuide } from '../components/ApplicationGuide';
import { NavBarTip } from '../components/NavBarTip';
import { PassbookList } from '../components/PassbookList';
import { useMhbFailures } from '../components/useMhbPage';
import { doCleanMhbTip, doNavigateMhbIntroPage, getHealthBookInitPage } from '../healthBookActions';
import { passbookBody } from '../passbookBody';
import { lastQuery } from '../passbookQuery';

/** However many steps a query takes, it ends with one of these. */
const ENDS = [
  'QUERY_XML_SINGLE_DATA_SUCCESS',
  'QUERY_NHI_APPLY_FILE_SUCCESS',
  'GET_HEALTH_BOOK_INIT_PAGE_FAILURE',
  'QUERY_XML_SINGLE_DATA_FAILURE',
  'QUERY_NHI_APPLY_FILE_FAILURE',
] as const;

/** The health passbook: records by date, or how to bring them in. */
export function HealthBook() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { xmlReports, reports, searchRange, startDate, endDate, fileNameMap, isLoadingHomePage, isShowTip } =
    useAppSelector(({ healthBook }) => healthBook);
  const hasSdk = appConfig.HEALTBOOK_SDK_ENABLED;
  const hasTip = hasSdk && isShowTip;
  const body = useMemo(
    () => passbookBody({ xmlReports, reports, searchRange, startDate, endDate }),
    [xmlReports, reports, searchRange, startDate, endDate],
  );
  const { isShown, hasFailed, reload } = useStored(
    () => dispatch(getHealthBookInitPage(lastQuery(store.getState().healthBook))),
    ENDS,
    // The filter tells its own.
    () => undefined,
  );
  const hasRows = isShown && 'rows' in body;
  useMhbFailures();

  const open = useCallback(
    (selectedMainId: string, mhbType: string) => {
      const dataType = searchRange === 'M' ? 'HTML' : 'XML';
      navigate('HealthBookDetail', { selectedMainId, orderCodes: '', dataType, mhbType });
    },
    [navigate, searchRange],
  );

  useHeader({
    right:
      body.isFiltered || hasRows || isLoadingHomePage ? (
        <View style={sharedStyles.nav_multi_icons_container}>
          <HeaderButton
            side="right"
            isPaired
            name={I18n.t('healthBook.filter')}
            icon={images.btn_nv_filter}
            onPress={() => navigate('HealthBookSelector', { searchRange })}
          />
          {!body.isFiltered && (
            <HeaderButton
              side="right"
              isPaired
              name={I18n.t('healthBook.noData.stepInfoTitle')}
              icon={hasSdk ? images.btn_nv_download : images.btn_nv_tutorial}
              onPress={() => navigate('HealthBookApplication')}
            />
          )}
        </View>
      ) : (
        <NoButton />
      ),
  });

  return (
    <ScreenPage isLoading={hasSdk && isLoadingHomePage}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {isShown && 'rows' in body && (
        <PassbookList body={body} fileNameMap={fileNameMap} topSpace={hasTip ? NAV_BAR_H : 0} onOpen={open} />
      )}
      {isShown && body.kind === 'filteredOut' && (
        <EmptyState picture={images.bg_image_bankbook} text={I18n.t('healthBook.filterNoData')} />
      )}
      {isShown && body.kind === 'guide' && (
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <ApplicationGuide />
        </ScrollView>
      )}
      <NavBarTip
        isShowTip={hasTip}
        tipMsgPrefix={I18n.t('healthBook.mhbfile.introTipPrefix')}
        tipMsgPostfix={I18n.t('healthBook.mhbfile.introTipPostfix')}
        onPressText={() => dispatch(doNavigateMhbIntroPage())}
        onClose={() => dispatch(doCleanMhbTip())}
      />
    </ScreenPage>
  );
}
