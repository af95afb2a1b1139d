// Lays a screen out with the engine of the phones.
import * as Engine from 'yoga-layout/load';
import type { Drawn } from './phones';
import { textSize } from './textSize';

type Node = ReturnType<Engine.Yoga['Node']['create']>;
type Style = Drawn['style'];

/** A thing on the screen. */
export interface Box extends Drawn {
  x: number;
  y: number;
  width: number;
  height: number;
  /** How far the pages around it can be scrolled up. */
  reach: number;
}

const SIZES = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'];
const FACTORS = ['flex', 'flexGrow', 'flexShrink', 'aspectRatio'];
const WORDS = {
  flexDirection: Engine.FlexDirection,
  flexWrap: Engine.Wrap,
  justifyContent: Engine.Justify,
  alignContent: Engine.Align,
  alignItems: Engine.Align,
  alignSelf: Engine.Align,
  overflow: Engine.Overflow,
  position: Engine.PositionType,
};
const EDGES = ['', 'Horizontal', 'Vertical', 'Top', 'Bottom', 'Left', 'Right', 'Start', 'End'];
const GAPS = { gap: Engine.Gutter.All, rowGap: Engine.Gutter.Row, columnGap: Engine.Gutter.Column };
/** What the system draws, and how large. */
const OWN_SIZES: Record<string, Style> = {
  ActivityIndicator: { width: 20, height: 20 },
  RCTSwitch: { width: 51, height: 31 },
  AndroidSwitch: { width: 51, height: 31 },
};

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);
/** "flex-start" is `FlexStart` to the engine. */
const constant = (word: string) => word.split('-').map(capital).join('');

function applyStyle(node: Node, style: Style) {
  const setters = node as unknown as Record<string, (...values: unknown[]) => void>;
  const set = (name: string, ...values: unknown[]) => {
    if (values.at(-1) !== undefined && values.at(-1) !== null) setters[`set${name}`]?.(...values);
  };
  for (const name of [...SIZES, ...FACTORS]) set(capital(name), style[name]);
  for (const [name, constants] of Object.entries(WORDS)) {
    const word = style[name];
    const value = typeof word === 'string' ? (constants as unknown as Style)[constant(word)] : undefined;
    set(name === 'position' ? 'PositionType' : capital(name), value);
  }
  for (const edge of EDGES) {
    const id = Engine.Edge[(edge || 'All') as keyof typeof Engine.Edge];
    set('Margin', id, style[`margin${edge}`]);
    set('Padding', id, style[`padding${edge}`]);
    set('Border', id, style[`border${edge}Width`]);
    set('Position', id, style[edge ? edge.toLowerCase() : 'inset']);
  }
  for (const [name, gutter] of Object.entries(GAPS)) set('Gap', gutter, style[name]);
}

const isScroll = ({ type }: Drawn) => type === 'RCTScrollView';
const partsOf = ({ children }: Drawn) => children.filter((child) => typeof child !== 'string');

/** How far the transforms of a style move a thing. */
function shiftOf({ transform }: Record<string, unknown>) {
  const moves = Array.isArray(transform) ? (transform as Record<string, unknown>[]) : [];
  const along = (name: string) =>
    moves.reduce((sum, move) => sum + (typeof move[name] === 'number' ? move[name] : 0), 0);
  return { x: along('translateX'), y: along('translateY') };
}

export async function createLayout() {
  const yoga = await Engine.loadYoga();
  const config = yoga.Config.create();
  config.setUseWebDefaults(false);
  config.setErrata(Engine.Errata.All);

  function build(tree: Drawn, nodes: Map<Drawn, Node>): Node {
    const node = yoga.Node.createWithConfig(config);
    nodes.set(tree, node);
    if (tree.type === 'Text' || tree.type === 'TextInput') {
      applyStyle(node, tree.style);
      node.setMeasureFunc((room, mode) => {
        const size = textSize(tree, mode === Engine.MeasureMode.Undefined ? Infinity : room);
        return mode === Engine.MeasureMode.Exactly ? { ...size, width: room } : size;
      });
      return node;
    }
    const direction = tree.isHorizontal ? 'row' : 'column';
    const scroll = { flexGrow: 1, flexShrink: 1, flexDirection: direction, overflow: 'scroll' };
    applyStyle(node, { ...(isScroll(tree) ? scroll : OWN_SIZES[tree.type]), ...tree.style });
    const parts = partsOf(tree);
    // The last one holds the content; before it comes what reloads the page.
    const content = isScroll(tree) ? parts.at(-1) : undefined;
    parts.forEach((part, at) => {
      const style = { flexDirection: direction, ...tree.contentStyle };
      const child = build(part, nodes);
      if (part === content) applyStyle(child, style);
      node.insertChild(child, at);
    });
    return node;
  }

  /** Everything on a screen. `keyboardTop` is for iPhones, whose pages know the keyboard by themselves. */
  return (trees: Drawn[], { width, height }: { width: number; height: number }, keyboardTop = Infinity): Box[] => {
    const nodes = new Map<Drawn, Node>();
    const root = build({ type: 'View', style: { width, height }, children: trees }, nodes);
    root.calculateLayout(width, height, Engine.Direction.LTR);

    const boxes: Box[] = [];
    const place = (tree: Drawn, around: Pick<Box, 'x' | 'y' | 'reach'>) => {
      const layout = nodes.get(tree)?.getComputedLayout();
      if (!layout || tree.isUntouched || tree.style.opacity === 0) return;
      const shift = shiftOf(tree.style);
      const [x, y] = [around.x + layout.left + shift.x, around.y + layout.top + shift.y];
      boxes.push({ ...tree, x, y, width: layout.width, height: layout.height, reach: around.reach });
      if (tree.type === 'Text' || tree.type === 'TextInput') return;
      const parts = partsOf(tree);
      const content = parts.at(-1);
      let { reach } = around;
      if (isScroll(tree) && !tree.isHorizontal && content) {
        const covered = tree.growsForKeyboard ? Math.max(0, y + layout.height - keyboardTop) : 0;
        reach += Math.max(0, (nodes.get(content)?.getComputedLayout().height ?? 0) + covered - layout.height);
      }
      parts.forEach((part) => place(part, { x, y, reach }));
    };
    trees.forEach((tree) => place(tree, { x: 0, y: 0, reach: 0 }));
    root.freeRecursive();
    return boxes;
  };
}
