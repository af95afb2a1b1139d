import { CommonActions, type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { useSystemBack } from '../../../core/ports/systemBack';
import { I18n } from '../../../i18n/I18n';
import { BackButton } from '../../../navigation/headerButtons';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { getArticleListOtherAction } from '../announcementActions';
import type { getArticleListOtherEpic } from '../announcementEpics';
import { bannerOf, seasonOf } from '../bannerOf';
import { CategoryPage } from '../components/CategoryPage';

/** A category of a menu, from which people go down to those below it and up again. */
export function AnnouncementList() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'AnnouncementList'>>().params;
  const { preObj: menu, curObj, way = [] } = model;
  const { dispatch } = useNavigation();
  const { navigate, goBack } = useAppNavigation();
  const isFocused = useIsFocused();
  const [season] = useState(() => seasonOf(new Date()));
  const current = way.at(-1) ?? curObj;
  const isDeeper = way.length > 0;
  const list = useLoaded<typeof getArticleListOtherEpic>(getArticleListOtherAction(current.id));

  const setWay = (next: typeof way) => dispatch(CommonActions.setParams({ model: { ...model, way: next } }));
  const goUp = () => (isDeeper ? setWay(way.slice(0, -1)) : goBack());
  useSystemBack(goUp, isDeeper && isFocused);
  useHeader({
    title: current.name,
    left: <BackButton onPress={goUp} />,
    right: <HeaderButton side="right" isTeal text={I18n.t('announcementList.returnAnnounce')} onPress={goBack} />,
  });

  return (
    <ScreenPage isLoading={list.isLoading}>
      <CategoryPage
        key={current.id}
        banner={menu.seq === null || menu.seq < 1 ? undefined : bannerOf(season, menu.seq, isDeeper ? 3 : 2)}
        articles={list.data}
        hasFailed={list.hasFailed}
        onRetry={list.reload}
        categories={current.list}
        onArticle={(id) => navigate('AnnouncementSub', { model: { id } })}
        onCategory={(category) => setWay([...way, category])}
      />
    </ScreenPage>
  );
}
