import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, Image, StatusBar, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Spinner } from '../../../components/dialogs/Spinner';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { NAV_BAR_H_Container } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { DEVICE_H, DEVICE_W, FOOTER_EMPTY } from '../../../core/deviceConstants';
import { useSystemBack } from '../../../core/ports/systemBack';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { EffectSlider } from '../components/EffectSlider';
import { ImageEffect, type ImageEffectHandle } from '../components/ImageEffect';
import { ImageSlider } from '../components/ImageSlider';
import { RulerLayer } from '../components/RulerLayer';
import { SeriesStrip, STRIP_HEIGHT } from '../components/SeriesStrip';
import { CONTROL_GROUND, ToolBar } from '../components/ToolBar';
import { ImageError, RestoredBanner, ShortNotice } from '../components/ViewerNotices';
import { imageDimensionsAfterZoom, MODE, type Mode, unitOf } from '../geometry';
import { TouchSurface } from '../surface/TouchSurface';
import { useImageTools } from '../useImageTools';
import { useStudy } from '../useStudy';

/** The box into which a new image is fitted, between the tools and the series. */
const DICOM_VIEW_H = Math.max(120, DEVICE_H - NAV_BAR_H_Container - STRIP_HEIGHT - 200);
const BOX = { width: DEVICE_W, height: DICOM_VIEW_H };

/** What takes less time shows no spinner. */
const PATIENCE = 100;
const SHORT = 600;
const LONG = 1000;

const toolName = (mode: Mode) => {
  if (mode === MODE.BRIGHTNESS) return I18n.t('dicom.brightness');
  if (mode === MODE.CONTRAST) return I18n.t('dicom.contrast');
  return I18n.t(mode === MODE.RULER ? 'dicom.ruler' : 'dicom.scaleAndMove');
};

/** The images of one study, to be leafed through, brightened, pulled larger and measured. */
export function DicomView() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'DicomView'>>().params;
  const { goBack } = useAppNavigation();
  // Keeps an iPhone's swipe back away from the fingers on image and slider.
  useSystemBack(goBack, useIsFocused());
  const surface = useRef<ImageEffectHandle>(null);
  const [mode, setMode] = useState<Mode>(MODE.NONE);
  const [isFunctionMode, setFunctionMode] = useState(true);
  const [alerterText, notify] = useMoment('');
  const [isRecover, setRecover] = useMoment(false);

  const study = useStudy(model, (notice) => {
    // What was measured, turned and moved belongs to the image before.
    tools.getResetAllState();
    notify(notice, LONG);
  });
  const { dicomInfos, series, index, image, imagesCount, isLoadingDICOM } = study;
  const [isDrawing, setDrawing] = useState(true);
  const isError = study.isError || !isDrawing;
  const isSlow = useIsSlow(isLoadingDICOM, PATIENCE);
  const fitted = imageDimensionsAfterZoom(BOX, image ?? BOX, 1);

  const toggleControls = () => setFunctionMode(!isFunctionMode);
  const tools = useImageTools({
    mode,
    surface,
    series: isLoadingDICOM || isError ? null : series,
    pixels: image?.width ?? 0,
    fitted,
    onTap: toggleControls,
    onTurned: (factor) => notify(`${toolName(mode)} + ${factor.toFixed(2)}`, SHORT),
  });

  const changeMode = (next: Mode) => {
    notify(next === MODE.NONE ? `${index} / ${imagesCount}` : toolName(next), SHORT);
    tools.prepare(next);
    setRecover(false);
    setMode(next);
  };
  const doRecover = () => {
    tools.doRecover();
    setRecover(true, LONG);
  };

  const previous = index > 1 ? () => study.turnTo(index - 1) : undefined;
  const next = index < imagesCount ? () => study.turnTo(index + 1) : undefined;
  const isBrowsing = mode === MODE.NONE;
  const hasControls = isBrowsing && isFunctionMode;
  const name = [model.studyDesc, imagesCount > 0 && `${index} / ${imagesCount}`].filter(Boolean).join(' ');
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <View
        // Android would build its native view anew whenever it fades, and take the graphics context away.
        collapsable={false}
        style={[styles.area, isSlow && styles.outdated, (isError || !image) && styles.hidden]}
      >
        <Animated.View style={{ transform: [{ scale: tools.scale }] }}>
          <ImageEffect ref={surface} source={image} onContext={setDrawing} {...fitted} />
        </Animated.View>
      </View>
      {mode === MODE.RULER && <RulerLayer {...tools.ruler} unit={series ? unitOf(series) : ''} />}
      <TouchSurface
        {...tools.touches}
        name={name}
        keys={isBrowsing ? { ArrowLeft: previous, ArrowRight: next, Enter: toggleControls } : tools.keys}
      />
      {isSlow && !isError && (
        <View style={[styles.area, styles.untouched]}>
          <Spinner color={color.white} />
        </View>
      )}
      {isError && (study.retry ? <FailedLoad isWhite onRetry={study.retry} /> : <ImageError />)}

      {isFunctionMode && <ToolBar mode={mode} onChangeMode={changeMode} onBack={goBack} />}
      {alerterText !== '' && <ShortNotice>{alerterText}</ShortNotice>}
      {isRecover && <RestoredBanner />}
      {tools.isTurning && (
        <EffectSlider
          factor={tools.factor}
          icon={mode === MODE.BRIGHTNESS ? images.ic_dicom_brightness_on : images.ic_dicom_contrast_on}
        />
      )}

      {hasControls && previous && <ImageArrow side="left" onPress={previous} />}
      {hasControls && next && <ImageArrow side="right" onPress={next} />}
      {hasControls && imagesCount > 1 && (
        <View style={styles.slider}>
          <ImageSlider
            name={model.studyDesc || I18n.t('dicom.title')}
            value={index}
            count={imagesCount}
            onChange={study.pointAt}
            onComplete={study.turnTo}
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
            onPressThumbnailItem={study.selectSeries}
          />
        </View>
      )}
      {!isBrowsing && !isError && (
        <View style={[styles.foot, styles.undoBar]}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={spoken('undo')}
            disabled={!tools.needRecover}
            onPress={doRecover}
            style={styles.undo}
          >
            <Image
              source={tools.needRecover ? images.btn_dicom_undo : images.btn_dicom_undo_disabled}
              style={styles.icon}
            />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

/** A value that goes back to what it was after a while. */
function useMoment<Value>(rest: Value) {
  const [value, setValue] = useState(rest);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const show = (next: Value, time?: number) => {
    clearTimeout(timer.current);
    setValue(next);
    if (time !== undefined) timer.current = setTimeout(() => setValue(rest), time);
  };
  return [value, show] as const;
}

interface ArrowProps {
  side: 'left' | 'right';
  onPress: () => void;
}

const ImageArrow = ({ side, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={spoken(side === 'left' ? 'previousImage' : 'nextImage')}
    onPress={onPress}
    style={[styles.arrow, side === 'left' ? styles.left : styles.right]}
  >
    <Image source={side === 'left' ? images.btn_dicom_pre : images.btn_dicom_next} style={styles.icon} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.ink },
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
  // Still the image before, under the number of the next.
  outdated: { opacity: 0.25 },
  untouched: { pointerEvents: 'none' },
  arrow: {
    position: 'absolute',
    top: '50%',
    width: 44,
    height: 56,
    marginTop: -28,
    justifyContent: 'center',
    backgroundColor: CONTROL_GROUND,
  },
  left: { left: 0, paddingLeft: 8, borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  right: { right: 0, paddingRight: 8, alignItems: 'flex-end', borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  icon: { width: 27, height: 27 },
  slider: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: FOOTER_EMPTY + STRIP_HEIGHT,
    paddingHorizontal: 28,
    paddingTop: 8,
    paddingBottom: 23,
    backgroundColor: CONTROL_GROUND,
  },
  description: { ...text.caption, height: 18, color: color.off, textAlign: 'center' },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingBottom: FOOTER_EMPTY,
    backgroundColor: CONTROL_GROUND,
  },
  undoBar: { alignItems: 'center', height: STRIP_HEIGHT + FOOTER_EMPTY },
  undo: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
});
