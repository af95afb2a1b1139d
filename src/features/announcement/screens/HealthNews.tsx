import { FlatList } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { useAppSelector } from '../../../core/store/hooks';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { askRecentBulletins } from '../announcementActions';
import type { getRecentBulletinEpic } from '../announcementEpics';
import { AnnouncementRow } from '../components/AnnouncementRow';
import { useAskOnLeaving } from '../useAskOnLeaving';

/** The bulletins of the last three months, and which of them were read. */
export function HealthNews() {
  const { navigate, goBack } = useAppNavigation();
  const { isLoading, hasFailed, reload } = useLoaded<typeof getRecentBulletinEpic>(askRecentBulletins());
  // The board has read them before, and an article that closes has them read again.
  const recentBulletin = useAppSelector(({ announcement }) => announcement.recentBulletin);
  const isSlow = useIsSlow(isLoading);
  useAskOnLeaving();
  useHeader({
    left: <NoButton />,
    right: <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={goBack} />,
  });

  return (
    <ScreenPage isLoading={isSlow}>
      {hasFailed && !recentBulletin ? (
        <FailedLoad onRetry={reload} />
      ) : recentBulletin?.articles.length === 0 ? (
        <EmptyState text={I18n.t('common.error.noData')} />
      ) : (
        <FlatList
          ListFooterComponent={ListEnd}
          data={recentBulletin?.articles}
          keyExtractor={({ articleId }, at) => `${articleId} ${at}`}
          renderItem={({ item: { articleId, title, isRead } }) => (
            <AnnouncementRow
              id={articleId}
              title={title}
              sign={isRead === false ? 'unread' : 'read'}
              onOpen={(id) => navigate('AnnouncementSub', { model: { id } })}
            />
          )}
        />
      )}
    </ScreenPage>
  );
}
