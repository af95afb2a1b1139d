import type { ImageSource } from 'expo-image';
import { useRef, useState } from 'react';
import { Animated, StatusBar, StyleSheet, View } from 'react-native';
import { useBarTop } from '../../../components/banners/useBarTop';
import { Overlay } from '../../../components/overlay/Overlay';
import { useReaderFocus } from '../../../components/overlay/readerFocus';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { color, radius } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { clamp } from '../geometry';
import { TouchSurface } from '../surface/TouchSurface';
import { OwnImage } from './OwnImage';
import { CONTROL_GROUND } from './ToolBar';

interface Props {
  name: string;
  source: ImageSource;
  onClose: () => void;
}

/** Shows one picture over the whole app. Two fingers pull it larger, one moves it. */
export const PictureViewer = (props: Props) => (
  <Overlay onClose={props.onClose}>
    <Page {...props} />
  </Overlay>
);

const LARGEST = 6;

function Page({ name, source, onClose }: Props) {
  const top = useBarTop();
  const view = useRef({ scale: 1, x: 0, y: 0, distance: 0 });
  const start = useRef({ x: 0, y: 0 });
  const page = useRef(null);
  useReaderFocus(page);
  const [scale] = useState(() => new Animated.Value(1));
  const [place] = useState(() => new Animated.ValueXY());

  const move = (x: number, y: number) => {
    view.current = { ...view.current, x, y };
    place.setValue({ x, y });
  };
  const zoom = (by: number) => {
    const next = clamp(view.current.scale * by, 1, LARGEST);
    view.current.scale = next;
    scale.setValue(next);
    if (next === 1) move(0, 0);
  };
  const pinch = (distance: number) => {
    const { distance: before } = view.current;
    view.current.distance = distance;
    if (before) zoom(distance / before);
  };
  return (
    <View ref={page} role="dialog" aria-modal aria-label={name} style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [...place.getTranslateTransform(), { scale }] }]}>
        <OwnImage source={source} contentFit="contain" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <TouchSurface
        name={name}
        onStart={() => {
          view.current.distance = 0;
          start.current = { x: view.current.x, y: view.current.y };
        }}
        onMove={(dx, dy) => {
          if (view.current.scale > 1) move(start.current.x + dx, start.current.y + dy);
        }}
        onPinch={pinch}
        onEnd={() => undefined}
        keys={{ '+': () => zoom(1.25), '-': () => zoom(0.8) }}
      />
      <View style={[styles.bar, { top }]}>
        <HeaderButton
          side="right"
          name={I18n.t('common.close')}
          icon={images.btn_nv_close_white}
          isGuarded={false}
          onPress={onClose}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.ink },
  bar: { position: 'absolute', right: 0, borderBottomLeftRadius: radius.card, backgroundColor: CONTROL_GROUND },
});
