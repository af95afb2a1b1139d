import { ScrollView } from 'react-native';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { GLUCOSE_SHOW_TYPES } from '../../../core/glucoseConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { TypeRow } from '../components/TypeRow';

/** Says what the icons of the values stand for. */
export function GlucoseIconList() {
  const { goBack } = useAppNavigation();
  useHeader({
    left: <NoButton />,
    right: <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={goBack} />,
  });
  return (
    <ScreenPage>
      <ScrollView>
        {GLUCOSE_SHOW_TYPES.map((type) => (
          <TypeRow key={type} type={type} />
        ))}
      </ScrollView>
    </ScreenPage>
  );
}
