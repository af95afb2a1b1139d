import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Tabs } from '../../../components/page/Tabs';
import { useLoaded } from '../../../components/page/useLoaded';
import { sharedStyles } from '../../../components/sharedStyles';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppStore } from '../../../core/store/hooks';
import type { AnswerOf } from '../../../core/store/requestEpic';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import {
  askRecentBulletins,
  getAllBulletinAction,
  getArticleListAction,
  getArticleMenusAction,
} from '../announcementActions';
import type * as epics from '../announcementEpics';
import { bannerOf, seasonOf } from '../bannerOf';
import { BulletinPage } from '../components/BulletinPage';
import { CategoryPage } from '../components/CategoryPage';

/** The enterprise's board: its own announcements first, then a tab for each menu of articles. */
export function Announcement() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { isFocused } = useNavigation();
  const { navigate } = useAppNavigation();
  const [season] = useState(() => seasonOf(new Date()));
  const [indicatorIndex, setIndicatorIndex] = useState(0);
  /** "More" is closed again after each press on a tab and each way to another screen. */
  const [visit, setVisit] = useState(0);
  const [openGroups, setOpenGroups] = useState<readonly number[]>([]);
  const [bulletUnRead, setBulletUnRead] = useState(false);

  // One after the other: a failure ends the row.
  const bulletins = useLoaded<typeof epics.getAllBulletinEpic>(getAllBulletinAction());
  const menus = useLoaded<typeof epics.getArticleMenusEpic>(bulletins.data ? getArticleMenusAction() : null);
  const hasMenus = menus.data !== undefined;
  useEffect(() => {
    if (hasMenus) dispatch(askRecentBulletins());
  }, [dispatch, hasMenus]);
  // The screens above ask for them, too.
  useAnswers<AnswerOf<typeof epics.getRecentBulletinEpic>>(
    ['GET_RECENT_BULLETIN_SUCCESS', 'GET_RECENT_BULLETIN_FAILURE'],
    (answer) => {
      if (!isFailure(answer)) {
        const { unreadCount } = answer.payload;
        if (unreadCount !== null && unreadCount >= 0) setBulletUnRead(unreadCount > 0);
      } else if (!answer.isTimeout && (isFocused() || store.getState().announcement.recentBulletin)) {
        // While the news have nothing to show, they say so in place.
        showAlert({ content: I18n.t('common.error_getData') });
      }
    },
  );

  const menu = menus.data?.[indicatorIndex - 1];
  const list = useLoaded<typeof epics.getArticleListEpic>(menu ? getArticleListAction(menu.id) : null);

  const leaveFor = (go: () => void) => {
    setVisit(visit + 1);
    go();
  };
  const openArticle = (id: string | number) => leaveFor(() => navigate('AnnouncementSub', { model: { id } }));
  useHeader({
    right: (
      <View style={sharedStyles.nav_multi_icons_container}>
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('common.search')}
          icon={images.btn_nv_search}
          onPress={() => leaveFor(() => navigate('AnnouncementSearch'))}
        />
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('menu.label.HealthNewsNavigator') + (bulletUnRead ? `, ${spoken('unread')}` : '')}
          icon={bulletUnRead ? images.btn_nv_unread_annoucement : images.btn_nv_annoucement}
          onPress={() => navigate('HealthNews')}
        />
      </View>
    ),
  });

  const banner = bannerOf(season, indicatorIndex);
  return (
    <ScreenPage isLoading={bulletins.isLoading || menus.isLoading || list.isLoading}>
      {bulletins.hasFailed && <FailedLoad onRetry={bulletins.reload} />}
      {bulletins.data && (
        <Tabs
          tabs={[I18n.t('announcement.bulletin'), ...(menus.data ?? []).map(({ name }) => name)]}
          index={indicatorIndex}
          onChange={(index) => {
            if (index === indicatorIndex) list.reload();
            setVisit(visit + 1);
            setIndicatorIndex(index);
          }}
          tabWidth={0}
        />
      )}
      {bulletins.data && !menu && (
        <BulletinPage
          banner={banner}
          groups={bulletins.data}
          open={openGroups}
          onOpen={setOpenGroups}
          onArticle={openArticle}
          footer={menus.hasFailed && <FailedLoad onRetry={menus.reload} />}
        />
      )}
      {menu && (
        <CategoryPage
          key={`${menu.id} ${visit}`}
          banner={banner}
          articles={list.data}
          hasFailed={list.hasFailed}
          onRetry={list.reload}
          categories={menu.list}
          onArticle={openArticle}
          onCategory={(curObj) => leaveFor(() => navigate('AnnouncementList', { model: { preObj: menu, curObj } }))}
        />
      )}
    </ScreenPage>
  );
}
