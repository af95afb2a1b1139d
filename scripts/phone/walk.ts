import { CommonActions, DrawerActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createElement } from 'react';
import { DeviceEventEmitter, Linking, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { Provider } from 'react-redux';
import type { ReactTestInstance, ReactTestRendererNode } from 'react-test-renderer';
import { APP } from '../../src/app/APP';
import type { configureStore } from '../../src/app/store/configureStore';
import { overlays } from '../../src/components/overlay/Overlay';
import { AppGlobal } from '../../src/core/AppGlobal';
import { doForceLogin } from '../../src/features/login/authActions';
import { loginInfoOf } from '../../src/features/login/authState';
import { I18n } from '../../src/i18n/I18n';
import { spoken } from '../../src/i18n/spokenNames';
import { navigationService } from '../../src/navigation/navigationService';
import { type DrawerName, drawerNames, type ScreenName, stacks } from '../../src/navigation/routes';
// Brings a year of health data.
import '../../src/core/sync/demoSyncWorker';
import { type Drawn, phones, readTask, type State } from './phones';

const { os, part, parts, folder } = readTask();
const { width, height, bar, keyboard } = phones[os];

// ---- What is drawn

type Props = Record<string, unknown>;

const isShown = ({ style, activityState }: Props) =>
  StyleSheet.flatten(style as ViewStyle | undefined)?.display !== 'none' && activityState !== 0;
const canPress = ({ onClick, accessible }: Props) => typeof onClick === 'function' && accessible !== false;

/** All that the layout needs. */
function plain(node: ReactTestRendererNode): Drawn | string {
  if (typeof node === 'string') return node;
  const { type, props, children } = node;
  const flat = (style: unknown) => (StyleSheet.flatten(style as ViewStyle) ?? {}) as Drawn['style'];
  return {
    type,
    style: flat(props.style),
    contentStyle: flat(props.contentContainerStyle),
    label: props.accessibilityLabel as string | undefined,
    canPress: canPress(props),
    isField: type === 'TextInput' && props.editable !== false,
    isHorizontal: props.horizontal === true,
    isMultiline: props.multiline === true,
    lines: props.numberOfLines as number | undefined,
    growsForKeyboard: props.automaticallyAdjustKeyboardInsets === true,
    isUntouched: props.pointerEvents === 'none',
    children:
      type === 'TextInput'
        ? [String(props.value || props.placeholder || ' ')]
        : (children ?? []).filter((child) => typeof child === 'string' || isShown(child.props)).map(plain),
  };
}

const drawn = () => [screen.toJSON() ?? []].flat().map(plain) as Drawn[];
const wordsOf = (nodes: Drawn['children']): string =>
  nodes.map((node) => (typeof node === 'string' ? node : wordsOf(node.children))).join('|');
const hasField = (nodes: Drawn['children']): boolean =>
  nodes.some((node) => typeof node !== 'string' && !node.isUntouched && (node.isField || hasField(node.children)));

// ---- Time

let openCalls = 0;
const { fetch } = globalThis;
globalThis.fetch = (...call) => {
  openCalls += 1;
  return fetch(...call).finally(() => {
    openCalls -= 1;
  });
};

type Json = ReturnType<typeof screen.toJSON> | ReactTestRendererNode;
const textOf = (node: Json): string => {
  if (node === null || typeof node === 'string') return node ?? '';
  return Array.isArray(node) ? node.map(textOf).join('|') : (node.children ?? []).map(textOf).join('|');
};

/** Waits until nothing is asked for and nothing changes any more, and gives what is drawn then. */
async function settle() {
  let last = '';
  for (let at = 0; at < 40; at += 1) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 60)));
    const now = textOf(screen.toJSON());
    if (now === last && openCalls === 0) break;
    last = now;
  }
  return drawn();
}

// ---- The walk

const nameOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? node : String(node.props.accessibilityLabel ?? '') || node.children.map(nameOf).join('');
const shapeOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? '' : `${String(node.type)}(${node.children.map(shapeOf).join('')})`;
const isReachable = (node: ReactTestInstance | null): boolean =>
  !node || (isShown(node.props) && (node.props as ViewProps).pointerEvents !== 'none' && isReachable(node.parent));

/** What leads out of the app, or back to where the walk has been. */
const LEAVES = [I18n.t('common.back'), I18n.t('logout'), spoken('logout'), spoken('menu')];

const buttons = () =>
  screen.root.findAll(
    (node) =>
      typeof node.type === 'string' &&
      canPress(node.props) &&
      !(node.props as ViewProps).accessibilityState?.disabled &&
      !LEAVES.includes(nameOf(node)) &&
      isReachable(node),
  );

/** Screens that take something can only be reached by a press, but for vital signs. */
const features = join(process.cwd(), 'src/features');
const taking = readdirSync(features, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('Screens.ts'))
  .map((file) => readFileSync(join(features, file), 'utf8').split('interface RouteParams')[1] ?? '')
  .flatMap((text) => text.match(/(?<=^ {4})\w+(?=: (?!CardParams;|.*undefined;$))/gm) ?? []);

async function drawWithKeyboard() {
  // Android leaves out what its navigation bar takes.
  const endCoordinates = {
    screenX: 0,
    screenY: height - keyboard,
    width,
    height: os === 'android' ? keyboard - bar : keyboard,
  };
  const tell = (name: string) => act(() => void DeviceEventEmitter.emit(name, { duration: 0, endCoordinates }));
  tell('keyboardDidShow');
  const tree = await settle();
  tell('keyboardDidHide');
  return tree;
}

/** Nothing below a dialog can be pressed. */
async function closeOverlays() {
  for (let at = 0; at < 5 && overlays.get().length > 0; at += 1) {
    const onClose = overlays.get().at(-1)?.onClose;
    // Some want an answer.
    const answer = buttons().at(-1);
    await act(async () => void (onClose ? onClose() : answer && fireEvent.press(answer)));
    await settle();
  }
}

async function logIn() {
  const { store } = screen.UNSAFE_getByType(Provider).props as { store: ReturnType<typeof configureStore> };
  const form = { companyId: 'demo', accountId: 'demo', password: 'Health2026', isSubmitLogin: true };
  act(() => void store.dispatch(doForceLogin({ ...loginInfoOf(store.getState().auth), ...form })));
  await waitFor(() => expect(AppGlobal.token).toBeTruthy(), { timeout: 60_000 });
  await settle();
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: spoken('menu') })));
  await keep([spoken('menu')], await settle());
  act(() => navigationService.dispatch(DrawerActions.closeDrawer()));
}

const seen = new Set<string>();
async function keep(way: string[], tree: Drawn[]) {
  const words = wordsOf(tree).replace(/\d+/g, '#');
  if (seen.has(words)) return false;
  seen.add(words);
  if (words.includes('Oops! Something Error.')) throw new Error(`The app ends at ${way.join(' > ')}`);
  const state: State = {
    name: way.join(' > '),
    tree,
    withKeyboard: hasField(tree) ? await drawWithKeyboard() : undefined,
  };
  writeFileSync(join(folder, `${os}-${part}-${seen.size}.json`), JSON.stringify(state));
  return true;
}

const screensOf = (section: DrawerName): readonly ScreenName[] => stacks[section];
/** Several sections may share a screen: one is enough. */
const isFirstWith = (section: DrawerName, name: ScreenName) =>
  drawerNames.find((other) => screensOf(other).includes(name)) === section;

async function walkThrough(section: DrawerName) {
  const shapes = new Set<string>();
  const open = async (name: ScreenName) => {
    await closeOverlays();
    act(() => {
      navigationService.prepareStack(section, name, { summary: '{}' });
      navigationService.dispatch(CommonActions.navigate(section));
    });
    return settle();
  };
  for (const name of screensOf(section)) {
    if (taking.includes(name) || !isFirstWith(section, name)) continue;
    if (!(await keep([section, name], await open(name)))) continue;
    // Of what looks the same, one is enough.
    const fresh = buttons().flatMap((node, at) => {
      const shape = shapeOf(node);
      return shapes.has(shape) ? [] : (shapes.add(shape), [at]);
    });
    for (const at of fresh) {
      await open(name);
      const button = buttons()[at];
      if (!button) continue;
      const label = nameOf(button);
      await act(async () => void fireEvent.press(button));
      await keep([section, name, label], await settle());
      if (!AppGlobal.isLoggedIn && section !== 'OutsideNavigator') await logIn();
    }
  }
}

test('the screens', async () => {
  Linking.openURL = () => Promise.resolve(true);
  render(createElement(APP));
  await settle();
  for (const section of drawerNames.filter((_name, at) => at % parts === part)) {
    if (section !== 'OutsideNavigator' && !AppGlobal.isLoggedIn) await logIn();
    await walkThrough(section);
  }
});
