import { type ComponentType, createElement, type ReactElement, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Text, View } from 'react-native';
import * as svg from 'react-native-svg';
import { type Group, groups } from '../../src/features/demo/chartGroups';

const container = document.body.appendChild(document.createElement('div'));
const root = createRoot(container);
const draw = (picture: ReactNode) => flushSync(() => root.render(picture));
const nextPaint = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
const median = (times: readonly number[]) => [...times].sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

const SHAPES = new Map<string, ComponentType<object>>([
  ['svg', svg.Svg],
  ['g', svg.G],
  ['path', svg.Path],
  ['rect', svg.Rect],
  ['circle', svg.Circle],
  ['text', svg.Text],
  ['defs', svg.Defs],
  ['clipPath', svg.ClipPath],
]);

/** A finished picture as the same elements, with properties that are known beforehand. */
function constantsOf(node: Element, key = 0): ReactElement {
  const content = node.children.length ? [...node.children].map(constantsOf) : node.textContent;
  const { color, fontSize, width, height } = getComputedStyle(node);
  const shape = SHAPES.get(node.tagName);
  if (!shape) {
    const box = { width: parseFloat(width), height: parseFloat(height) };
    return node.children.length
      ? createElement(View, { key, style: box }, content)
      : createElement(Text, { key, style: { ...box, color, fontSize: parseFloat(fontSize) } }, content);
  }
  const properties = [...node.attributes]
    .filter(({ name }) => name !== 'style' && name !== 'class')
    .map(({ name, value }) => [name.replace(/-(\w)/g, (_dash, letter: string) => letter.toUpperCase()), value]);
  return createElement(shape, Object.fromEntries([['key', key], ...properties]) as object, content);
}

const DRAWINGS = 50;

/** The time of all drawings, each of them a new one: React would leave an old one as it is. */
function drawingTime(picture: ReactNode) {
  const start = performance.now();
  for (let turn = 0; turn < DRAWINGS; turn++) draw(<div key={turn}>{picture}</div>);
  return performance.now() - start;
}

const loadNow = (group: Group, range: string) => group.load(range, group.periodOf(range, new Date()));

/** Each chart in each size: drawn from points in memory, against the same picture drawn from constants. */
async function measureDrawings() {
  const results = [];
  for (const group of groups) {
    for (const range of group.ranges) {
      for (const [index, { chart }] of (await loadNow(group, range)).entries()) {
        draw(chart);
        const picture = container.firstElementChild;
        if (!picture) throw new Error(`${group.name} draws nothing`);
        const constants = constantsOf(picture);
        // In turns, and the quickest of them: a busy machine slows down some of both.
        const turns = Array.from({ length: 9 }, () => [drawingTime(chart), drawingTime(constants)] as const);
        const drawn = Math.min(...turns.map(([time]) => time));
        const constant = Math.min(...turns.map(([, time]) => time));
        results.push({
          chart: `${group.name}, ${range}, ${index + 1}`,
          [`${DRAWINGS} drawings (ms)`]: Math.round(drawn),
          'of constants (ms)': Math.round(constant),
          ratio: Math.round((drawn / constant) * 100) / 100,
        });
      }
    }
  }
  return results;
}

/** From the press on a range to its painted chart. */
async function measureRanges() {
  const results = [];
  for (const group of groups) {
    for (const range of group.ranges) {
      const times: number[] = [];
      for (let turn = 0; turn < 5; turn++) {
        await nextPaint();
        const start = performance.now();
        const [sheet] = await loadNow(group, range);
        draw(sheet?.chart);
        await nextPaint();
        times.push(performance.now() - start);
      }
      results.push({ range: `${group.name}, ${range}`, 'painted after (ms)': Math.round(median(times)) });
    }
  }
  return results;
}

/** Shows a full month of bars, and gives the longest task since then. */
async function watchDrag() {
  const [month] = await loadNow(groups[1]!, 'month');
  draw(month?.chart);
  let longest = 0;
  new PerformanceObserver((list) => {
    longest = Math.max(longest, ...list.getEntries().map(({ duration }) => duration));
  }).observe({ type: 'longtask' });
  return () => longest;
}

export const charts = { measureDrawings, measureRanges, watchDrag };
