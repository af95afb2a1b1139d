import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Animated, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useBarTop } from '../../../components/banners/useBarTop';
import { Spinner } from '../../../components/dialogs/Spinner';
import { NAV_BAR_H_Container } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, size, text } from '../../../components/theme';
import { DEVICE_H, DEVICE_W, FOOTER_EMPTY } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { EffectSlider } from '../components/EffectSlider';
import { ImageEffect, PLAIN } from '../components/ImageEffect';
import { ImageSlider } from '../components/ImageSlider';
import { RulerLayer, type RulerLine } from '../components/RulerLayer';
import { SeriesStrip, STRIP_HEIGHT } from '../components/SeriesStrip';
import { ToolBar } from '../components/ToolBar';
import {
  clamp,
  imageDimensionsAfterZoom,
  measure,
  MODE,
  type Mode,
  movementFromZoom,
  type Point,
  unitOf,
} from '../geometry';
import { TouchSurface } from '../surface/TouchSurface';
import { useStudy } from '../useStudy';

/** The box into which a new image is fitted, between the tools and the series. */
const DICOM_VIEW_H = Math.max(120, DEVICE_H - NAV_BAR_H_Container - STRIP_HEIGHT - 200);
const BOX = { width: DEVICE_W, height: DICOM_VIEW_H };

/** What takes less time shows no spinner. */
const PATIENCE = 100;
const SHORT = 600;
const LONG = 1000;

const STEP = 0.05;
const HIGHEST = 10;
const SMALLEST = 0.25;
const LARGEST = 8;

const newView = { look: PLAIN, zoom: 1, scale: 1 };
const noRuler = { dots: [] as readonly Point[], lines: [] as readonly RulerLine[] };

/** The images of one study, to be leafed through, brightened, pulled larger and measured. */
export function DicomView() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'DicomView'>>().params;
  const { goBack } = useAppNavigation();
  const barTop = useBarTop();
  const [mode, setMode] = useState<Mode>(MODE.NONE);
  const [isFunctionMode, setFunctionMode] = useState(true);
  const [needRecover, setNeedRecover] = useState(false);
  const [isRecover, setRecover] = useState(false);
  const [{ dots, lines }, setRuler] = useState(noRuler);
  const [alerterText, setAlerterText] = useState('');
  const timers = useRef<{ notice?: ReturnType<typeof setTimeout>; recover?: ReturnType<typeof setTimeout> }>({});
  useEffect(() => {
    const running = timers.current;
    return () => {
      clearTimeout(running.notice);
      clearTimeout(running.recover);
    };
  }, []);

  // What a finger changes is drawn at once and by nothing else.
  const surface = useRef<ComponentRef<typeof ImageEffect>>(null);
  const view = useRef(newView);
  const gesture = useRef({ dx: 0, center: PLAIN.center, distance: 0 });
  const [scale] = useState(() => new Animated.Value(1));
  const [factor] = useState(() => new Animated.Value(1));

  const notify = (notice: string, time: number) => {
    clearTimeout(timers.current.notice);
    setAlerterText(notice);
    timers.current.notice = setTimeout(() => setAlerterText(''), time);
  };
  const { dicomInfos, series, index, image, isLoadingDICOM, isError, ...study } = useStudy(model, (notice) =>
    notify(notice, LONG),
  );
  const isSlow = useLate(isLoadingDICOM && series !== null);
  const imagesCount = series?.imagesCount ?? 0;
  const fitted = imageDimensionsAfterZoom(BOX, image ?? BOX, 1);

  const getResetAllState = () => {
    view.current = newView;
    scale.setValue(1);
    factor.setValue(1);
    setRecover(false);
    setRuler(noRuler);
  };
  const doChangeImage = (next: number) => {
    getResetAllState();
    study.loadImage(next);
  };
  const changeMode = (next: Mode) => {
    notify(NOTICES[next]?.() ?? `${index} / ${imagesCount}`, SHORT);
    if (next === MODE.RULER) setRuler(noRuler);
    const { brightness, contrast } = view.current.look;
    factor.setValue(next === MODE.CONTRAST ? contrast : brightness);
    setRecover(false);
    setMode(next);
  };
  const doRecover = () => {
    getResetAllState();
    surface.current?.draw(PLAIN);
    setNeedRecover(false);
    setRecover(true);
    clearTimeout(timers.current.recover);
    timers.current.recover = setTimeout(() => setRecover(false), LONG);
  };

  const changeLook = (part: Partial<typeof PLAIN>) => {
    view.current = { ...view.current, look: { ...view.current.look, ...part } };
    surface.current?.draw(view.current.look);
  };
  const turn = (by: number) => {
    const name = mode === MODE.BRIGHTNESS ? 'brightness' : 'contrast';
    // Steps of 0.05 must not add up to 0.35000000000000003.
    const next = Number(clamp(view.current.look[name] + by, 0, HIGHEST).toFixed(2));
    changeLook({ [name]: next });
    factor.setValue(next);
  };
  const move = (dx: number, dy: number) =>
    changeLook({ center: movementFromZoom(dx, dy, fitted, gesture.current.center, view.current.zoom) });
  const pinch = (change: number) => {
    const { zoom, scale: before } = view.current;
    const next = clamp(change > 0 ? before * 1.05 : before / 1.05, SMALLEST, LARGEST);
    view.current = { ...view.current, zoom: clamp(zoom - change, 0, 1), scale: next };
    scale.setValue(next);
  };
  const addPoint = (point: Point) => {
    const last = dots.at(-1);
    const isSecond = last && dots.length % 2 === 1;
    const perUnit = (image?.width ?? 0) / (fitted.width * view.current.scale);
    const range = isSecond && series ? measure(last, point, series, perUnit) : 0;
    const line = last && { fromX: last.x, fromY: last.y, toX: point.x, toY: point.y, range };
    setRuler({ dots: [...dots, point], lines: isSecond && line ? [...lines, line] : lines });
  };

  const startGesture = () => {
    gesture.current = { dx: 0, center: view.current.look.center, distance: 0 };
  };
  const moveGesture = (dx: number, dy: number) => {
    gesture.current.dx = dx;
    if (mode === MODE.SCALE_AND_MOVE) move(dx, dy);
    else if (mode === MODE.BRIGHTNESS || mode === MODE.CONTRAST) turn(dy < 0 ? -STEP : STEP);
    if (mode === MODE.SCALE_AND_MOVE && !needRecover) setNeedRecover(true);
  };
  const pinchGesture = (distance: number) => {
    if (mode !== MODE.SCALE_AND_MOVE) return;
    const rounded = Math.round(distance * 10) / 10;
    const { distance: before } = gesture.current;
    gesture.current.distance = rounded;
    if (before) pinch((rounded - before) / 400);
  };
  const endGesture = (start: Point) => {
    if (mode === MODE.NONE) {
      if (gesture.current.dx === 0) setFunctionMode(!isFunctionMode);
      return;
    }
    if (mode === MODE.RULER) addPoint(start);
    else if (mode !== MODE.SCALE_AND_MOVE) {
      const { brightness, contrast } = view.current.look;
      notify(`${NOTICES[mode]?.()} + ${(mode === MODE.BRIGHTNESS ? brightness : contrast).toFixed(2)}`, SHORT);
    }
    setNeedRecover(true);
  };

  /** What keys do as fingers would. */
  const byKey = (act: () => void) => () => {
    startGesture();
    act();
    if (mode !== MODE.NONE) endGesture({ x: 0, y: 0 });
  };
  const isTurning = mode === MODE.BRIGHTNESS || mode === MODE.CONTRAST;
  const keys = {
    ...(mode === MODE.NONE && {
      ...(index > 1 && { ArrowLeft: () => doChangeImage(index - 1) }),
      ...(index < imagesCount && { ArrowRight: () => doChangeImage(index + 1) }),
      Enter: () => setFunctionMode(!isFunctionMode),
    }),
    ...(isTurning && { ArrowUp: byKey(() => turn(-STEP)), ArrowDown: byKey(() => turn(STEP)) }),
    ...(mode === MODE.SCALE_AND_MOVE && {
      ArrowLeft: byKey(() => move(-10, 0)),
      ArrowRight: byKey(() => move(10, 0)),
      ArrowUp: byKey(() => move(0, -10)),
      ArrowDown: byKey(() => move(0, 10)),
      '+': byKey(() => pinch(0.02)),
      '-': byKey(() => pinch(-0.02)),
    }),
  };

  const hasControls = mode === MODE.NONE && isFunctionMode;
  const name = [model.studyDesc, imagesCount > 0 && `${index} / ${imagesCount}`].filter(Boolean).join(' ');
  return (
    <View style={styles.page}>
      <View style={[styles.area, (isError || !image) && styles.hidden]}>
        <Animated.View style={{ transform: [{ scale }] }}>
          <ImageEffect ref={surface} source={image} {...fitted} />
        </Animated.View>
      </View>
      {mode === MODE.RULER && <RulerLayer dots={dots} lines={lines} unit={series ? unitOf(series) : ''} />}
      <TouchSurface
        name={name}
        onStart={startGesture}
        onMove={moveGesture}
        onPinch={pinchGesture}
        onEnd={endGesture}
        keys={keys}
      />
      {isSlow && !isError && (
        <View style={[styles.area, styles.untouched]}>
          <Spinner color={color.white} />
        </View>
      )}
      {isError && (
        <View style={[styles.area, styles.untouched]}>
          <Image source={images.ic_info_gray} style={styles.errorIcon} />
          <Text accessibilityRole="alert" style={styles.error}>
            {I18n.t('dicom.fileNotFound')}
          </Text>
        </View>
      )}

      {isFunctionMode && <ToolBar mode={mode} onChangeMode={changeMode} onBack={goBack} />}
      {alerterText !== '' && (
        <View style={[styles.notice, { top: barTop + 60 }]}>
          <Text aria-live="polite" style={styles.noticeText}>
            {alerterText}
          </Text>
        </View>
      )}
      {isRecover && (
        <View style={[styles.restored, { top: barTop }]}>
          <Text accessibilityRole="alert" style={styles.restoredText}>
            {I18n.t('dicom.recover')}
          </Text>
          <Image source={images.ic_check_white} style={styles.check} />
        </View>
      )}
      {isTurning && (
        <EffectSlider
          factor={factor}
          icon={mode === MODE.BRIGHTNESS ? images.ic_dicom_brightness_on : images.ic_dicom_contrast_on}
        />
      )}

      {hasControls && index > 1 && <ImageArrow side="left" onPress={() => doChangeImage(index - 1)} />}
      {hasControls && index < imagesCount && <ImageArrow side="right" onPress={() => doChangeImage(index + 1)} />}
      {hasControls && imagesCount > 1 && (
        <View style={styles.slider}>
          <ImageSlider
            name={model.studyDesc || I18n.t('dicom.title')}
            value={index}
            count={imagesCount}
            onChange={study.pointAt}
            onComplete={doChangeImage}
          />
          <Text numberOfLines={1} style={styles.description}>
            {model.studyDesc}
          </Text>
        </View>
      )}
      {hasControls && !isError && (
        <View style={styles.foot}>
          <SeriesStrip
            studyUID={model.studyUID}
            dicomInfos={dicomInfos}
            seriesUID={series?.seriesUID}
            onPressThumbnailItem={(chosen) => {
              getResetAllState();
              study.selectSeries(chosen);
            }}
          />
        </View>
      )}
      {mode !== MODE.NONE && !isError && (
        <View style={[styles.foot, styles.undoBar]}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={spoken('undo')}
            disabled={!needRecover}
            onPress={doRecover}
            style={styles.undo}
          >
            <Image
              source={needRecover ? images.btn_dicom_undo : images.btn_dicom_undo_disabled}
              style={styles.undoIcon}
            />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

const NOTICES: Partial<Record<Mode, () => string>> = {
  [MODE.BRIGHTNESS]: () => I18n.t('dicom.brightness'),
  [MODE.CONTRAST]: () => I18n.t('dicom.contrast'),
  [MODE.SCALE_AND_MOVE]: () => I18n.t('dicom.scaleAndMove'),
  [MODE.RULER]: () => I18n.t('dicom.ruler'),
};

/** Whether something has lasted for so long that people should be told. */
function useLate(isRunning: boolean) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isRunning]);
  return isLate;
}

interface ArrowProps {
  side: 'left' | 'right';
  onPress: () => void;
}

const ImageArrow = ({ side, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={spoken(side === 'left' ? 'previous' : 'next')}
    onPress={onPress}
    style={[styles.arrow, side === 'left' ? styles.left : styles.right]}
  >
    <Image source={side === 'left' ? images.btn_dicom_pre : images.btn_dicom_next} style={styles.arrowIcon} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.ink },
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
  untouched: { pointerEvents: 'none' },
  errorIcon: { width: 46, height: 46, marginBottom: 16 },
  error: { ...text.sub, marginHorizontal: 48, color: color.off, textAlign: 'center' },
  notice: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
  noticeText: {
    ...text.sub,
    height: 30,
    paddingHorizontal: 16,
    overflow: 'hidden',
    borderRadius: 15,
    backgroundColor: 'rgba(255,255,255,0.2)',
    color: color.white,
    lineHeight: 30,
    fontVariant: ['tabular-nums'],
  },
  restored: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: size.header,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.accentText,
    pointerEvents: 'none',
  },
  restoredText: { ...text.sub, color: color.white },
  check: { width: 24, height: 24, marginLeft: 8 },
  arrow: { position: 'absolute', top: '50%', width: 44, height: 56, marginTop: -28, justifyContent: 'center' },
  left: { left: 0, paddingLeft: 8 },
  right: { right: 0, paddingRight: 8, alignItems: 'flex-end' },
  arrowIcon: { width: 27, height: 27 },
  slider: { position: 'absolute', left: 28, right: 28, bottom: FOOTER_EMPTY + 108 },
  description: { ...text.caption, height: 18, color: color.off, textAlign: 'center' },
  foot: { position: 'absolute', left: 0, right: 0, bottom: FOOTER_EMPTY },
  undoBar: { alignItems: 'center', height: STRIP_HEIGHT },
  undo: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  undoIcon: { width: 27, height: 27 },
});
