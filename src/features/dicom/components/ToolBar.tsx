import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useBarTop } from '../../../components/banners/useBarTop';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { size } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { MODE, type Mode } from '../geometry';

/** Keeps white signs readable where an image that was pulled larger lies below them. */
export const CONTROL_GROUND = 'rgba(0,0,0,0.72)';

interface Props {
  mode: Mode;
  onChangeMode: (mode: Mode) => void;
  onBack: () => void;
}

/** The tools of the viewer, and the way out: of a tool first, then of the study. */
export function ToolBar({ mode, onChangeMode, onBack }: Props) {
  const top = useBarTop();
  const isBrowsing = mode === MODE.NONE;
  const tool = (name: string, of: Mode, icon: ImageSourcePropType, chosen: ImageSourcePropType) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      accessibilityState={{ selected: mode === of }}
      aria-pressed={mode === of}
      onPress={() => onChangeMode(of)}
      style={styles.tool}
    >
      <Image source={mode === of ? chosen : icon} style={styles.icon} />
    </TouchableOpacity>
  );
  return (
    <View style={[styles.bar, { top }]}>
      <HeaderButton
        side="left"
        name={I18n.t(isBrowsing ? 'common.back' : 'common.close')}
        icon={isBrowsing ? images.btn_nv_backwhite : images.btn_nv_close_white}
        isGuarded={isBrowsing}
        onPress={() => (isBrowsing ? onBack() : onChangeMode(MODE.NONE))}
      />
      <View style={styles.tools}>
        {tool(I18n.t('dicom.brightness'), MODE.BRIGHTNESS, images.ic_dicom_brightness, images.ic_dicom_brightness_on)}
        {tool(I18n.t('dicom.contrast'), MODE.CONTRAST, images.ic_dicom_contrast, images.ic_dicom_contrast_on)}
        {tool(I18n.t('dicom.ruler'), MODE.RULER, images.ic_dicom_ruler, images.ic_dicom_ruler_on)}
        {tool(I18n.t('dicom.scaleAndMove'), MODE.SCALE_AND_MOVE, images.ic_dicom_zoom, images.ic_dicom_zoom_on)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: size.header,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: CONTROL_GROUND,
  },
  tools: { flexDirection: 'row', marginRight: 8 },
  tool: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 27, height: 27 },
});
