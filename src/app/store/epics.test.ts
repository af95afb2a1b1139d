import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

test('no module of epics is forgotten, since its screens would wait for ever', () => {
  const features = join(__dirname, '../../features');
  const modules = readdirSync(features, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /Epics\.ts$/.test(file),
  );
  const taken = ['featureEpics.ts', 'rootEpic.ts'].map((file) => readFileSync(join(__dirname, file), 'utf8')).join('');
  expect(modules.length).toBeGreaterThan(10);
  expect(modules.filter((file) => !taken.includes(`features/${file.replace(/\.ts$/, '')}'`))).toEqual([]);
});
