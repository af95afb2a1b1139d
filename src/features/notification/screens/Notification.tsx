import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FlatList, type ImageSourcePropType, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { useSystemBack } from '../../../core/ports/systemBack';
import { useAppSelector } from '../../../core/store/hooks';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useHeader } from '../../../navigation/useHeader';
import { MessageFilter } from '../components/MessageFilter';
import { MessageRow, ROW_HEIGHT } from '../components/MessageRow';
import { ORIGINS } from '../messageOrigins';
import { deletePushMessage, readPushMessage } from '../notificationActions';
import { useMessages } from '../useMessages';
import { useMessageWays } from '../useMessageWays';

const NONE: ReadonlySet<string> = new Set();

/** All push messages of the person, or those about glucose. */
export function Notification() {
  const { params } = useRoute<RouteProp<ScreenParamList, 'Notification'>>();
  const [origin] = useState(ORIGINS[params?.isFromHome ? 'home' : params?.isFromGlucose ? 'glucose' : 'menu']);
  const [modifyMode, setModifyMode] = useState(false);
  /** The `detailId` of each ticked row. */
  const [ticked, setTicked] = useState(NONE);
  const [isShowSearchModal, setSearchModal] = useState(false);

  const doCancel = () => {
    setModifyMode(false);
    setTicked(NONE);
  };
  useSystemBack(doCancel, useIsFocused() && modifyMode);
  const { messages, isEmpty, hasFailed, isChanging, reload, filterBy, change } = useMessages(origin, doCancel);
  const isSlow = useIsSlow(useAppSelector(({ notification }) => notification.isLoading));
  const ways = useMessageWays(origin);

  const onTick = useCallback(
    (detailId: string) =>
      setTicked((before) => {
        const after = new Set(before);
        if (!after.delete(detailId)) after.add(detailId);
        return after;
      }),
    [],
  );
  /** Asks first. With nothing ticked it means all rows. */
  const confirm = (request: typeof readPushMessage | typeof deletePushMessage, question: string, ofAll: string) => {
    const all = messages.map(({ detailId }) => String(detailId));
    const chosen = all.filter((detailId) => ticked.has(detailId));
    showAlert({
      content: chosen.length > 0 ? question : ofAll,
      buttons: [
        { text: I18n.t('common.cancel') },
        { text: I18n.t('common.confirm'), onPress: () => change(request(chosen.length > 0 ? chosen : all)) },
      ],
    });
  };
  const doRead = () =>
    confirm(
      readPushMessage,
      I18n.t('glucose.notification.warn.confirmRead'),
      I18n.t('glucose.notification.warn.confirmReadAll'),
    );
  const doDelete = () =>
    confirm(
      deletePushMessage,
      I18n.t('glucose.notification.warn.confirmDelete'),
      I18n.t('glucose.notification.warn.confirmDeleteAll'),
    );
  const doOpenSearchModal = () => setSearchModal(true);
  const doCloseSearchModal = () => setSearchModal(false);

  // By its name each is a button of its own, so that a press on one never counts as the second on another.
  const headerButton = (name: string, icon: ImageSourcePropType, onPress: () => void, isDisabled = false) => (
    <HeaderButton key={name} side="right" isPaired name={name} icon={icon} isDisabled={isDisabled} onPress={onPress} />
  );
  const { LeftButton } = origin;
  useHeader({
    title: I18n.t(modifyMode ? 'glucose.notification.edit' : 'glucose.notification.title'),
    left: modifyMode ? (
      <HeaderButton side="left" name={I18n.t('common.cancel')} icon={images.btn_nv_close} onPress={doCancel} />
    ) : (
      <LeftButton />
    ),
    right: (
      <View style={sharedStyles.nav_multi_icons_container}>
        {modifyMode
          ? [
              headerButton(spoken('markRead'), images.btn_nv_read, doRead, isChanging),
              headerButton(I18n.t('common.remove'), images.btn_nv_del, doDelete, isChanging),
            ]
          : [
              messages.length > 0 &&
                headerButton(I18n.t('glucose.notification.edit'), images.btn_nv_edit, () => setModifyMode(true)),
              headerButton(I18n.t('glucose.notification.search.title'), images.btn_nv_filter, doOpenSearchModal),
            ]}
      </View>
    ),
  });

  return (
    <ScreenPage isLoading={isSlow}>
      {messages.length > 0 ? (
        <FlatList
          ListFooterComponent={ListEnd}
          data={messages}
          keyExtractor={({ detailId }) => String(detailId)}
          getItemLayout={(_rows, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
          renderItem={({ item }) => (
            <MessageRow
              {...ways}
              message={item}
              isTicked={modifyMode ? ticked.has(String(item.detailId)) : undefined}
              onTick={onTick}
            />
          )}
          initialNumToRender={15}
          windowSize={7}
        />
      ) : hasFailed ? (
        <FailedLoad onRetry={reload} />
      ) : (
        isEmpty && <EmptyState picture={images.bg_image_nomessage} text={I18n.t('glucose.notification.noData')} />
      )}
      {isShowSearchModal && (
        <MessageFilter
          onClose={doCloseSearchModal}
          onConfirm={(filter) => {
            doCloseSearchModal();
            filterBy(filter);
          }}
        />
      )}
    </ScreenPage>
  );
}
