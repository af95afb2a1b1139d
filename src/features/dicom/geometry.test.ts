import { cropWindow, follow, imageDimensionsAfterZoom, measure, movementFromZoom, noLead } from './geometry';

const size = (width: number, height: number) => ({ width, height });

test.each([
  [size(512, 512), size(360, 415), 1, size(360, 360)],
  [size(512, 512), size(360, 415), 0.5, size(720, 720)],
  [size(200, 100), size(360, 415), 1, size(830, 415)],
  [size(300, 300), size(360, 415), 1, size(415, 415)],
  [size(600, 500), size(400, 300), 1, size(360, 300)],
])('an image of %j is fitted into %j at zoom %d', (image, box, zoom, fitted) => {
  expect(imageDimensionsAfterZoom(box, image, zoom)).toEqual(fitted);
});

test('the picture goes along with the finger', () => {
  const middle = { x: 0.5, y: 0.5 };
  expect(movementFromZoom(36, 0, size(360, 360), middle, 1)).toEqual({ x: 0.4, y: 0.5 });
  const [left, top, width, height] = cropWindow(size(360, 180), size(512, 256), { x: 0.6, y: 0.5 }, 1);
  expect([left, top, width, height].map((share) => Number(share.toFixed(6)))).toEqual([0.1, 0, 1, 1]);
  expect(cropWindow(size(100, 100), size(200, 100), middle, 1)).toEqual([0.25, 0, 0.5, 1]);
});

test('the finger that stays after a pinch goes on from where it is', () => {
  const before = follow(follow(noLead, 1, { x: 100, y: 100 }), 1, { x: 110, y: 105 });
  expect(before.way).toEqual({ x: 10, y: 5 });
  const after = follow({ ...before, finger: null }, 2, { x: 300, y: 400 });
  expect([after.way, follow(after, 2, { x: 301, y: 398 }).way]).toEqual([
    { x: 10, y: 5 },
    { x: 11, y: 3 },
  ]);
});

test.each([
  [{ rowSpacing: 0.5, columnSpacing: 0.5 }, [0, 0, 100, 0], 512 / 360, 71.11],
  [{ rowSpacing: null, columnSpacing: null }, [0, 0, 30, 40], 1, 50],
  [{ rowSpacing: 2, columnSpacing: 1 }, [10, 10, 0, 10], 1, 20],
  [{ rowSpacing: null, columnSpacing: 0.5 }, [0, 0, 30, 40], 1, 50],
])('a length with %j', (spacing, [x1 = 0, y1 = 0, x2 = 0, y2 = 0], scale, length) => {
  expect(measure({ x: x1, y: y1 }, { x: x2, y: y2 }, spacing, scale)).toBe(length);
});
