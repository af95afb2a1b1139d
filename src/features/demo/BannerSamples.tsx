/*
 * Offers a button for each banner and draws the banners themselves, as two components that share
 * no state of their own. The parent holds the shown name: BannerButtons hands a pressed name to
 * onShow, and Banners compares the name it gets back with one fixed name per banner, so at most
 * one is on. Network is no BannerName and goes its own way through onShowNetwork.
 */
import { StyleSheet, View } from 'react-native';
import { InProgressTip } from '../../components/dialogs/InProgressTip';
import { Loading } from '../../components/dialogs/Loading';
import { NavBarToast } from '../../components/banners/NavBarToast';
import { NotificationToast } from '../../components/banners/NotificationToast';
import { NAV_BAR_H } from '../../components/sharedStyles';
import { SuccessToast } from '../../components/banners/SuccessToast';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * The const assertion keeps the literal strings, so BannerName is a union of these names and not
 * plain string. A name added here gets its button at once, but nothing shows for it until Banners
 * compares with it too.
 */
const names = ['Error', 'Tip', 'Success', 'In progress', 'Notification', 'Loading'] as const;
export type BannerName = (typeof names)[number];

interface ButtonsProps {
  onShow: (name: BannerName) => void;
  onShowNetwork: () => void;
}

export const BannerButtons = ({ onShow, onShowNetwork }: ButtonsProps) => (
  <Sample title="Banners">
    {names.map((name) => (
      <DemoButton key={name} label={name} onPress={() => onShow(name)} />
    ))}
    <DemoButton label="Network" onPress={onShowNetwork} />
  </Sample>
);

/** Stands last in the screen, so that it lies over the rest. */
export const Banners = ({ shown, onClose }: { shown: BannerName | null; onClose: () => void }) => (
  <>
    <NavBarToast isShowToast={shown === 'Error'} errorMsg="血壓資料上傳失敗，請稍後再試。" onClose={onClose} />
    <NavBarToast isShowToast={shown === 'Tip'} isError={false} tipMsg="您可以改用指紋登入。" onClose={onClose} />
    <SuccessToast isShown={shown === 'Success'} text="已儲存" />
    <View style={styles.app}>
      <InProgressTip isShowTip={shown === 'In progress'} tipMsg="健康存摺上傳中" />
    </View>
    <NotificationToast
      show={shown === 'Notification'}
      content="您的健檢報告已經可以查看了。"
      notification={null}
      onPress={onClose}
    />
    <Loading show={shown === 'Loading'} />
  </>
);

const styles = StyleSheet.create({
  // Where the whole app begins, over the header.
  app: { position: 'absolute', top: -NAV_BAR_H, width: '100%' },
});
