import { type RefObject, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { DEVICE_H, DEVICE_W } from '../../core/deviceConstants';
import { type ImageEffectHandle, PLAIN } from './components/ImageEffect';
import type { Ruler } from './components/RulerLayer';
import type { DicomSeries } from './dicomReducer';
import { clamp, measure, MODE, type Mode, movementFromZoom, type Point, type Size } from './geometry';

const STEP = 0.05;
const HIGHEST = 10;
const SMALLEST = 0.25;
const LARGEST = 8;

const newView = { look: PLAIN, zoom: 1, scale: 1 };
const noRuler: Ruler = { dots: [], lines: [], cursor: null };
const MIDDLE = { x: DEVICE_W / 2, y: DEVICE_H / 2 };
const KEY_STEP = 10;

interface Options {
  mode: Mode;
  surface: RefObject<ImageEffectHandle | null>;
  /** Null while there is no image to measure. */
  series: DicomSeries | null;
  /** How many pixels wide the image is, and how large it is drawn before anybody pulls it. */
  pixels: number;
  fitted: Size;
  /** Runs at a touch on the image while no tool is chosen. */
  onTap: () => void;
  /** Tells brightness or contrast once the finger lifts. */
  onTurned: (factor: number) => void;
}

/** What fingers and keys do to an image: brighten, pull, move and measure it. Each move is drawn at once, and alone. */
export function useImageTools({ mode, surface, series, pixels, fitted, onTap, onTurned }: Options) {
  const view = useRef(newView);
  const gesture = useRef({ dx: 0, center: PLAIN.center, distance: 0 });
  const [scale] = useState(() => new Animated.Value(1));
  const [factor] = useState(() => new Animated.Value(1));
  const [ruler, setRuler] = useState(noRuler);
  const [needRecover, setNeedRecover] = useState(false);
  const isTurning = mode === MODE.BRIGHTNESS || mode === MODE.CONTRAST;
  const turned = (of: Mode) => (of === MODE.CONTRAST ? 'contrast' : 'brightness');

  const getResetAllState = () => {
    view.current = newView;
    scale.setValue(1);
    factor.setValue(1);
    setRuler(noRuler);
  };
  const doRecover = () => {
    getResetAllState();
    surface.current?.draw(PLAIN);
    setNeedRecover(false);
  };
  const prepare = (next: Mode) => {
    if (next === MODE.RULER) setRuler(noRuler);
    factor.setValue(view.current.look[turned(next)]);
  };

  const changeLook = (part: Partial<typeof PLAIN>) => {
    view.current = { ...view.current, look: { ...view.current.look, ...part } };
    surface.current?.draw(view.current.look);
  };
  const turn = (by: number) => {
    const name = turned(mode);
    // Steps of 0.05 must not add up to 0.35000000000000003.
    const next = Number(clamp(view.current.look[name] + by, 0, HIGHEST).toFixed(2));
    changeLook({ [name]: next });
    factor.setValue(next);
  };
  const move = (dx: number, dy: number) =>
    changeLook({ center: movementFromZoom(dx, dy, fitted, gesture.current.center, view.current.zoom) });
  const pull = (change: number) => {
    const { zoom, scale: before } = view.current;
    const next = clamp(change > 0 ? before * 1.05 : before / 1.05, SMALLEST, LARGEST);
    view.current = { ...view.current, zoom: clamp(zoom - change, 0, 1), scale: next };
    scale.setValue(next);
  };
  /** Two points make a line, the third one begins the next. */
  const addPoint = (point: Point) => {
    if (!series) return;
    const { dots, lines } = ruler;
    const last = dots.at(-1);
    if (!last || dots.length % 2 === 0) return setRuler({ ...ruler, dots: [...dots, point] });
    const range = measure(last, point, series, pixels / (fitted.width * view.current.scale));
    const line = { fromX: last.x, fromY: last.y, toX: point.x, toY: point.y, range };
    setRuler({ ...ruler, dots: [...dots, point], lines: [...lines, line] });
  };

  const onStart = () => {
    gesture.current = { dx: 0, center: view.current.look.center, distance: 0 };
  };
  const onMove = (dx: number, dy: number) => {
    gesture.current.dx = dx;
    if (isTurning) turn(dy < 0 ? -STEP : STEP);
    else if (mode === MODE.SCALE_AND_MOVE) {
      move(dx, dy);
      if (!needRecover) setNeedRecover(true);
    }
  };
  const onPinch = (exact: number) => {
    if (mode !== MODE.SCALE_AND_MOVE) return;
    const distance = Math.round(exact * 10) / 10;
    const { distance: before } = gesture.current;
    gesture.current.distance = distance;
    if (before) pull((distance - before) / 400);
  };
  const onEnd = (start: Point) => {
    if (mode === MODE.NONE) {
      if (gesture.current.dx === 0) onTap();
      return;
    }
    if (mode === MODE.RULER) addPoint(start);
    if (isTurning) onTurned(view.current.look[turned(mode)]);
    setNeedRecover(true);
  };

  const byKey = (act: () => void) => () => {
    onStart();
    act();
    if (isTurning) onTurned(view.current.look[turned(mode)]);
    setNeedRecover(true);
  };
  const cursor = ruler.cursor ?? MIDDLE;
  const lead = (x: number, y: number) => () =>
    setRuler({ ...ruler, cursor: { x: cursor.x + x * KEY_STEP, y: cursor.y + y * KEY_STEP } });
  const keys = {
    // Like the mark of the slider beside the image.
    ...(isTurning && { ArrowUp: byKey(() => turn(-STEP)), ArrowDown: byKey(() => turn(STEP)) }),
    ...(mode === MODE.RULER && {
      ArrowLeft: lead(-1, 0),
      ArrowRight: lead(1, 0),
      ArrowUp: lead(0, -1),
      ArrowDown: lead(0, 1),
      Enter: byKey(() => addPoint(cursor)),
    }),
    ...(mode === MODE.SCALE_AND_MOVE && {
      ArrowLeft: byKey(() => move(-KEY_STEP, 0)),
      ArrowRight: byKey(() => move(KEY_STEP, 0)),
      ArrowUp: byKey(() => move(0, -KEY_STEP)),
      ArrowDown: byKey(() => move(0, KEY_STEP)),
      '+': byKey(() => pull(0.02)),
      '-': byKey(() => pull(-0.02)),
    }),
  };
  const touches = { onStart, onMove, onPinch, onEnd };
  return { scale, factor, ruler, needRecover, isTurning, getResetAllState, doRecover, prepare, touches, keys };
}
