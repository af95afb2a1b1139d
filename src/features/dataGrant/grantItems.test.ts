import { playService } from '../../test/service';
import { getDataGrantPersonalDefine } from './dataGrantService';
import { grantsOf, groupCodes, parseSwitchItems, turn } from './grantItems';

const items = parseSwitchItems([
  {
    resource: 'MHB',
    resourceName: '健康存摺',
    permission: true,
    details: [
      { resource: 'A', resourceName: '門診', permission: true },
      { resource: 'B', resourceName: '用藥', permission: false },
    ],
  },
  { resource: 'CheckReport', resourceName: '健檢報告', permission: true, details: [] },
]);

test('a save tells every permission, and a switch turns its parts along', () => {
  expect(Object.entries(grantsOf(items))).toEqual([
    ['MHB', true],
    ['A', true],
    ['B', false],
    ['CheckReport', true],
  ]);
  const off = turn(items, false, 'MHB');
  expect(grantsOf(off)).toEqual({ MHB: false, A: false, B: false, CheckReport: true });
  expect(grantsOf(turn(off, true, 'MHB'))).toEqual({ MHB: true, A: true, B: true, CheckReport: true });
  expect(grantsOf(turn(items, true, 'MHB', 'B'))).toEqual({ MHB: true, A: true, B: true, CheckReport: true });
});

test.each([
  ['AAB', ['A2', 'B1']],
  ['A', ['A1']],
  ['ABA', ['A1', 'B1', 'A1']],
  ['', []],
])('codes %s come in runs', (codes, groups) => {
  const rows = Array.from(codes, (groupCode) => ({ groupCode, groupName: '', icd10: '', icd10Name: '' }));
  expect(groupCodes(rows).map(({ key, details }) => `${key}${details.length}`)).toEqual(groups);
});

test('a consent is a yes in whatever form it comes', async () => {
  const permissions = [true, 'Y', 1, 'true', false, 'N', 0, null];
  const rows = permissions.map((permission, at) => ({ resource: `${at}`, permission, details: at ? null : [null] }));
  playService({ 'api/dataGrant/get/settings': [...rows, null] });
  const resources = await getDataGrantPersonalDefine();
  expect(resources.map(({ permission }) => permission)).toEqual([true, true, true, true, false, false, false, false]);
});
