/*
 * Makes up the checkup reports of a member from the table of check items, and follows one item
 * through them. For each yearly report resultOf finds a value between the old and the latest
 * result, and rowOf judges it against the reference value. The demo account gets more years,
 * files, studies and other kinds of report. historyOf relies on the reports being sorted with the
 * latest first.
 */
import { perMember } from '../service';
import { chance } from '../vitalSigns/random';
import { type CheckItem, checkItems, isNormal } from './checkItems';
import { daysAgo } from './daysAgo';
import type { Member } from './members';
import { STUDIES, type Study } from './studies';

export interface CheckupRow {
  /** The check item, the same in every report. */
  itemId: string;
  name: string;
  /**
   * Always text, for numbers too.
   */
  result: string;
  unit: string;
  standard: string;
  isAbnormal: boolean;
  advice: string | null;
  /**
   * Told from the latest result in the table, not from this one.
   */
  isNumber: boolean;
  organs: readonly string[];
  groupCode: string;
  groupName: string;
}

export interface Checkup {
  id: number;
  /** "YYYY-MM-DD" */
  date: string;
  formName: string;
  hospitalName: string;
  rows: readonly CheckupRow[];
  hasGenes: boolean;
  /** Names of files and, after "||", their keys. */
  files: string | null;
  /** Files that people should look at. */
  markedFiles: string | null;
  studies: readonly Study[];
  /** How the risk engine fares with it. */
  risk: 'assessed' | 'new' | 'endless';
}

/**
 * Both the number of yearly reports of the demo account and the span between the two results of
 * the table. The oldest report is nine years back, so it stops a tenth short of the earlier
 * result.
 */
const YEARS = 10;
const CENTRE = '示範健檢中心';
const HOSPITAL = '示範醫院';

/** A person who is taller, shorter or heavier than the table has results of their own. */
function bodyOf({ height, weight }: Member, id: string) {
  const [centimetres, kilograms] = [Number(height), Number(weight)];
  // Missing, zero or unreadable measures leave the results of the table in place.
  if (!centimetres || !kilograms) return undefined;
  const index = kilograms / (centimetres / 100) ** 2;
  // 55 kg at 162.5 cm gives "20.8". Any other id gives undefined, and resultOf turns to the table.
  return { HEIGHT: centimetres, WEIGHT: kilograms, BMI: index }[id]?.toFixed(1);
}

function resultOf(item: CheckItem, member: Member, yearsAgo: number) {
  const now = bodyOf(member, item.id) ?? item.now;
  if (yearsAgo === 0) return now;
  // There is nothing halfway between two phrases, so every earlier year repeats the old one.
  if (!item.isNumber) return item.then;
  const { about } = chance(member.accountUID, item.id, yearsAgo);
  const [first, last] = [Number(item.then), Number(now)];
  const digits = now.split('.')[1]?.length ?? 0;
  // Two units of the last decimal are added, so that a value that is the same then and now still
  // has a swing: 0.2 for a height of 162.5.
  const swing = Math.abs(last - first) * 0.4 + 2 / 10 ** digits;
  // A straight line between both results: glucose went from 86 to 108, so five years ago it stands
  // at 97 before the swing comes in.
  const value = last + ((first - last) * yearsAgo) / YEARS + about(swing);
  return value.toFixed(digits);
}

const rowOf = (item: CheckItem, result: string): CheckupRow => {
  const { id: itemId, name, unit, standard, advice, isNumber, organs, groupCode, groupName } = item;
  const isAbnormal = !isNormal(result, standard);
  return { itemId, name, result, unit, standard, isAbnormal, advice, isNumber, organs, groupCode, groupName };
};

const yearly = (member: Member, yearsAgo: number) =>
  checkItems
    .filter(({ isForWomen }) => !isForWomen || member.gender === 'F')
    // What has no earlier result was measured for the first time now.
    .filter(({ then }) => then !== '' || yearsAgo === 0)
    .map((item) => rowOf(item, resultOf(item, member, yearsAgo)));

/**
 * The means by day and by night, and how far about may stray from them. The standards keep to the
 * forms that isNormal reads.
 */
const MEASURES = [
  { code: 'SBP', name: '收縮壓', unit: 'mmHg', standard: '90 - 135', day: 122, night: 108, swing: 24 },
  { code: 'DBP', name: '舒張壓', unit: 'mmHg', standard: '55 - 85', day: 74, night: 65, swing: 12 },
  { code: 'MAP', name: '平均動脈壓', unit: 'mmHg', standard: '65 - 105', day: 90, night: 79, swing: 12 },
  { code: 'HR', name: '心率', unit: '次/分', standard: '50 - 110', day: 78, night: 60, swing: 16 },
  { code: 'SPO2', name: '血氧濃度', unit: '%', standard: '> 93', day: 98, night: 96, swing: 1.4 },
];
const two = (number: number) => String(number).padStart(2, '0');

/** Pressure, pulse and oxygen every twelve minutes of a day: 600 results. */
const dayLong = ({ accountUID }: Member) =>
  Array.from({ length: 120 }, (_value, turn) => {
    // Five turns make an hour: turn 37 is 07:24, and its first row gets the id SBP0724. With the
    // time in it, the id never mixes with the yearly SBP in historyOf.
    const [hour, minute] = [Math.floor(turn / 5), (turn % 5) * 12];
    const { about } = chance(accountUID, 'monitor', turn);
    return MEASURES.map(({ code, name, unit, standard, day, night, swing }): CheckupRow => {
      // Day runs from 07:00 up to 22:59.
      const result = String(Math.round((hour >= 7 && hour < 23 ? day : night) + about(swing)));
      return {
        itemId: `${code}${two(hour)}${two(minute)}`,
        name: `${two(hour)}:${two(minute)} ${name}`,
        result,
        unit,
        standard,
        isAbnormal: !isNormal(result, standard),
        advice: null,
        isNumber: true,
        organs: ['1'],
        groupCode: `H${two(hour)}`,
        groupName: `${two(hour)}:00 - ${two(hour)}:59`,
      };
    });
  }).flat();

/**
 * Every report spreads these defaults and so shares the same empty arrays. Replace them, as
 * createCheckups does, and never push to them.
 */
const plain = {
  hospitalName: CENTRE,
  rows: [],
  hasGenes: false,
  files: null,
  markedFiles: null,
  studies: [],
  risk: 'new',
} satisfies Partial<Checkup>;

function createCheckups(member: Member): Checkup[] {
  if (member.accountId === 'otherphone') return [];
  const isDemo = member.accountId === 'demo';
  // Ids go down by 10 a year, from 9000 to 8910 for the demo account, which leaves room for 8995
  // and 8992 below. They are unique within one member only.
  const everyYear = Array.from({ length: isDemo ? YEARS : 2 }, (_value, yearsAgo): Checkup => ({
    ...plain,
    id: 9000 - yearsAgo * 10,
    date: daysAgo(40 + yearsAgo * 364),
    formName: '年度健康檢查',
    hospitalName: yearsAgo % 2 ? HOSPITAL : CENTRE,
    rows: yearly(member, yearsAgo),
    risk: yearsAgo === 2 ? 'endless' : yearsAgo % 2 ? 'new' : 'assessed',
  }));
  if (!isDemo) return everyYear;

  const [latest, lastYear] = everyYear;
  if (latest) {
    latest.hasGenes = true;
    latest.files = '健檢報告書.pdf||report.pdf, 健走處方.jpg || walk.jpg';
    latest.markedFiles = '異常項目說明.pdf||notice.pdf';
    latest.studies = [STUDIES.head];
  }
  if (lastYear) {
    lastYear.files = '健檢報告書.pdf||report.pdf';
    lastYear.studies = [STUDIES.chest, STUDIES.scout];
  }
  const others: Checkup[] = [
    {
      ...plain,
      id: 8995,
      date: daysAgo(130),
      formName: '24小時動態血壓監測',
      hospitalName: HOSPITAL,
      rows: dayLong(member),
    },
    { ...plain, id: 8992, date: daysAgo(215), formName: '基因檢測', hasGenes: true },
    { ...plain, id: 8900, date: daysAgo(4000), formName: '新進員工體格檢查（紙本）', hospitalName: HOSPITAL },
  ];
  // Dates written year first sort as text. The others lie 130, 215 and 4000 days back, among and
  // behind the yearly ones, so the joined list has to be sorted.
  return [...everyYear, ...others].sort((one, other) => other.date.localeCompare(one.date));
}

/** The checkups of a person, the latest first. */
export const checkupsOf = perMember(createCheckups);

/** Of most items the service tells the latest results, of those in the first group all. */
const KEPT = 5;

/** The results of one item, the oldest first. */
export const historyOf = (member: Member, itemId: string) => {
  const results = checkupsOf(member).flatMap(({ date, rows }) =>
    rows.filter((row) => row.itemId === itemId).map((row) => ({ date, row })),
  );
  // Cut before turning round, as the latest come first: glucose keeps five of the demo account's
  // ten results, height all ten. An unknown item gives an empty list.
  return results.slice(0, results[0]?.row.groupCode === 'G1' ? undefined : KEPT).reverse();
};
