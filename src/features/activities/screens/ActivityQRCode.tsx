import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { color, lift, radius } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';

const SIZE = 227;
const LOGO = 45;

/** The dark fields of a code, as one shape. The strongest correction lets it be read behind the logo. */
function draw(text: string) {
  const { data, size } = encode(text, { ecc: 'H', border: 0 });
  const fields = data.flatMap((row, y) => row.flatMap((isDark, x) => (isDark ? [`M${x} ${y}h1v1h-1z`] : [])));
  return { shape: fields.join(''), size };
}

/** What people hold up at the entrance of an activity. */
export function ActivityQRCode() {
  const { activityId } = useRoute<RouteProp<ScreenParamList, 'ActivityQRCode'>>().params;
  const { goBack } = useAppNavigation();
  useHeader({
    left: <NoButton />,
    right: <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={goBack} />,
  });
  const activityCheckinCode = JSON.stringify({ checkinNo: AppGlobal.user.loginId, activityId });
  const { shape, size } = useMemo(() => draw(activityCheckinCode), [activityCheckinCode]);
  return (
    <ScreenPage style={styles.page}>
      <View accessible accessibilityRole="image" accessibilityLabel={I18n.t('menu.label.QRCode')} style={styles.card}>
        <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${size} ${size}`}>
          <Path d={shape} fill={color.ink} />
        </Svg>
        <Image source={images.ic_app} style={styles.logo} />
      </View>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  card: { ...lift, padding: 24, borderRadius: radius.card, backgroundColor: color.white },
  logo: { position: 'absolute', left: 24 + (SIZE - LOGO) / 2, top: 24 + (SIZE - LOGO) / 2, width: LOGO, height: LOGO },
});
