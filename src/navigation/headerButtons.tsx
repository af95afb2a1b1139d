import { HeaderButton } from '../components/page/HeaderButton';
import { I18n } from '../i18n/I18n';
import { spoken } from '../i18n/spokenNames';
import { images } from '../images/images';
import { useAppNavigation } from './useAppNavigation';

interface BackProps {
  /** For a screen with another way back than its stack. */
  onPress?: () => void;
}

export const BackButton = ({ onPress }: BackProps) => {
  const { goBack } = useAppNavigation();
  return (
    <HeaderButton side="left" name={I18n.t('common.back')} icon={images.btn_nv_back} onPress={onPress ?? goBack} />
  );
};

export const MenuHeaderButton = () => {
  const { openDrawer } = useAppNavigation();
  return (
    <HeaderButton
      side="left"
      name={spoken('menu')}
      icon={images.btn_nv_menu}
      isGuarded={false}
      onPress={() => openDrawer()}
    />
  );
};
