import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { sharedStyles } from '../../../components/sharedStyles';
import { color } from '../../../components/theme';
import { WebPage } from '../../../components/web/WebPage';
import { DEVICE_H } from '../../../core/deviceConstants';
import { useSystemBack } from '../../../core/ports/systemBack';
import { useIsUnderWay } from '../../../core/store/underWay';
import { useForeground } from '../../../core/useForeground';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { BackButton } from '../../../navigation/headerButtons';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { FilesButton } from '../components/FilesButton';
import { Heading } from '../components/Heading';
import { MessageFooter } from '../components/MessageFooter';
import { Questionnaires } from '../components/Questionnaires';
import { emailFiles } from '../emailFiles';
import { deletePushMessage, getPushMessageByPushId } from '../notificationActions';
import type { getPushMessageByPushIdEpic } from '../notificationEpics';
import type { PushMessage } from '../notificationService';
import { openList } from '../openList';
import { useFailureLog } from '../useFailureLog';
import { useMessageChange } from '../useMessageChange';

/** A push message that was opened in the list. */
export function NotificationDetail() {
  const { detailInfo } = useRoute<RouteProp<ScreenParamList, 'NotificationDetail'>>().params;
  return <MessagePage key={detailInfo.pushId} pushId={detailInfo.pushId} row={detailInfo} />;
}

/** The same, opened from its banner. */
export function NotificationDetailByUser() {
  const { pushId } = useRoute<RouteProp<ScreenParamList, 'NotificationDetailByUser'>>().params;
  return <MessagePage key={pushId} pushId={pushId} row={null} />;
}

interface Props {
  pushId: string | number;
  /** What the list shows of it. From a banner there is neither that nor a screen below. */
  row: PushMessage | null;
}

function MessagePage({ pushId, row }: Props) {
  const { navigate, goBack } = useAppNavigation();
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getPushMessageByPushIdEpic>(
    getPushMessageByPushId(pushId),
    // Nobody has asked for the message to be read again.
    { onFailure: () => undefined },
  );
  // People come back from the page of a questionnaire.
  useForeground(() => {
    if (data?.questionnaireRecordPair.some(([, , state]) => state === false)) reload();
  });
  const isOpening = isLoading && !data;
  const { isFocused } = useNavigation();
  const isDeleting = useIsUnderWay('DELETE_PUSH_MESSAGES_REQUEST');
  const [deletion, setDeletion] = useState<'running' | 'done' | null>(null);
  const [hasBody, setBody] = useState(false);
  const message = data ?? row;
  const leave = row ? goBack : openList;
  useSystemBack(openList, useIsFocused() && !row);
  useFailureLog('NotificationDetail', ['GET_PUSH_MESSAGE_FROM_PUSH_ID_FAILURE']);

  const change = useMessageChange((isDone) => {
    setDeletion(isDone ? 'done' : null);
    if (!isDone) return;
    // It mustn't lie there any more for whoever looks at something else by now.
    if (!isFocused()) return row && goBack();
    showAlert({
      content: I18n.t('common.success_delete'),
      buttons: [{ text: I18n.t('common.confirm'), onPress: leave }],
    });
  });
  const doDelete = ({ detailId }: PushMessage) => {
    const confirm = () => {
      setDeletion('running');
      change(deletePushMessage([detailId]));
    };
    showAlert({
      content: I18n.t('glucose.notification.warn.confirmDelete'),
      buttons: [{ text: I18n.t('common.cancel') }, { text: I18n.t('common.confirm'), onPress: confirm }],
    });
  };
  /** Not everybody may open what a message leads to. */
  const tellIfClosed = (isOpen: boolean) => {
    if (!isOpen) showAlert({ content: I18n.t('bookingIndex.error.forbidden') });
  };

  useHeader({
    left: row ? <BackButton /> : <ListButton />,
    right: (
      <View style={sharedStyles.nav_multi_icons_container}>
        <FilesButton files={emailFiles(message?.eMailApendFile ?? '')} />
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('common.remove')}
          icon={images.btn_nv_del}
          isDisabled={!message || isDeleting || deletion !== null}
          onPress={() => message && doDelete(message)}
        />
      </View>
    ),
  });

  return (
    <ScreenPage isLoading={isOpening || deletion === 'running'} style={styles.page}>
      {message && !isOpening && !deletion && (
        <>
          <Heading title={message.pushTitle} time={message.pushTime} />
          <ScrollView>
            <View style={[styles.body, !hasBody && styles.coming]}>
              <WebPage html={MARGIN + message.pushContent} title={message.pushTitle} onLoad={() => setBody(true)} />
            </View>
            <Questionnaires records={message.questionnaireRecordPair} />
          </ScrollView>
          <MessageFooter
            message={message}
            onArticle={() => tellIfClosed(navigate('NotificationArticle', { detailInfo: message }))}
            onActivity={() =>
              tellIfClosed(
                navigate('BookingActivityDetail', {
                  model: { id: message.pushActivityId, fromNotificationDetail: true },
                }),
              )
            }
          />
        </>
      )}
      {hasFailed && !row && <FailedLoad onRetry={reload} />}
    </ScreenPage>
  );
}

/** The view has a margin of its own, for which the service words its messages. */
const MARGIN = '<style>body{margin:6px}</style>';

const ListButton = () => (
  <HeaderButton side="left" icon={images.btn_nv_back} text={I18n.t('glucose.notification.list')} onPress={openList} />
);

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  body: { padding: 10 },
  // What follows the text would else jump as soon as that is measured.
  coming: { minHeight: DEVICE_H },
});
