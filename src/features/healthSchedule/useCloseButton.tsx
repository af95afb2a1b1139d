import { HeaderButton, NoButton } from '../../components/page/HeaderButton';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import { useHeader } from '../../navigation/useHeader';

/** A record lies over the timeline like a page that is put away: a cross at the right, nothing at the left. */
export function useCloseButton() {
  const { goBack } = useAppNavigation();
  useHeader({
    left: <NoButton />,
    right: <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={goBack} />,
  });
}
