import dayjs, { type Dayjs } from 'dayjs';
import type { Member } from './members';

/** The year that can be booked: next January is near enough to belong to it. */
export const CHECKUP_YEAR = dayjs().add(1, 'month').year();

export interface CheckupFile {
  id: number;
  name: string;
}
const FILES: CheckupFile[] = [
  { id: 1, name: '檢查前注意事項.pdf' },
  { id: 2, name: '交通路線圖.png' },
];

export interface CheckupPackage {
  id: number;
  subSeq: number;
  subName: string;
  subDesc: string | null;
  files?: CheckupFile[];
}
export interface CheckupProgram {
  id: number;
  type: 'YEAR' | 'TOUR';
  hospitalId: string;
  hospitalName: string;
  crLevel: string;
  crLevelDesc: string;
  progName: string;
  progDesc: string;
  progYear: number;
  contactDesc: string | null;
  contactDesc2: string | null;
  files?: CheckupFile[];
  packages: CheckupPackage[];
}

const PACKAGES: [name: string, text: string | null][] = [
  [
    '基本方案',
    '一般理學檢查、血液常規、肝腎功能、血糖、血脂、尿液檢查、胸部 X 光、腹部超音波、骨質密度與視力聽力檢查。全程約兩個半小時，檢查後附輕食。',
  ],
  [
    '心血管進階',
    '基本方案全部項目，加做頸動脈超音波、運動心電圖、同半胱胺酸及高敏感度 C 反應蛋白。運動心電圖請自備運動鞋。',
  ],
  ['腸胃鏡', null],
];

/** Further ones vary the first three. */
const packagesOf = (program: number, count: number): CheckupPackage[] =>
  Array.from({ length: count }, (_value, index) => {
    const [name, text] = PACKAGES[index % PACKAGES.length] ?? ['', null];
    const round = Math.floor(index / PACKAGES.length);
    return {
      id: program * 100 + index + 1,
      subSeq: index + 1,
      subName: round ? `${name} ${round + 1}` : name,
      subDesc: text,
      files: index === 2 ? undefined : FILES.slice(0, 1 + (index % 2)),
    };
  });

const HOSPITALS = [
  '示範健檢中心',
  '示範醫院',
  '青田醫院附設健康管理中心',
  '河岸診所',
  '松濤綜合醫院',
  '晨星健康管理中心',
];

const yearly = (index: number, packages = 3): CheckupProgram => ({
  id: 501 + index,
  type: 'YEAR',
  hospitalId: `H${(index % HOSPITALS.length) + 1}`,
  hospitalName: HOSPITALS[index % HOSPITALS.length] ?? '',
  crLevel: 'A',
  crLevelDesc: 'A級',
  progName: '年度員工健檢',
  progDesc: `${index % 2 ? '一日' : '半日'}完成的全身健檢，含抽血、超音波及醫師解說。檢查前請禁食 8 小時。`,
  progYear: CHECKUP_YEAR,
  contactDesc: index % 3 ? null : '健檢中心預約專線 02-2345-6789 分機 301',
  contactDesc2: '員工健康管理室 分機 2119',
  files: index % 4 === 1 ? undefined : FILES.slice(0, 1 + (index % 2)),
  packages: packagesOf(501 + index, packages),
});

const tour: CheckupProgram = {
  ...yearly(1),
  id: 601,
  type: 'TOUR',
  crLevel: 'T',
  crLevelDesc: 'T級',
  progName: '巡迴健檢',
  progDesc: '健檢車開到廠區，約一小時完成。請於預約時間前 10 分鐘報到。',
  packages: packagesOf(601, 1),
};

/** Many hospitals, one of which has very many packages. */
const MANY = Array.from({ length: 40 }, (_value, index) => yearly(index, index ? 3 : 60));
const PROGRAMS = [...MANY, tour];

/** What a member may choose from. */
export function programsOf({ accountId }: Member): CheckupProgram[] {
  if (accountId === 'refused8') return [];
  if (accountId.startsWith('tour')) return [tour];
  return accountId === 'rejected'
    ? MANY
    : MANY.slice(0, 12).map((program) => ({ ...program, packages: program.packages.slice(0, 3) }));
}

export const programOf = (packageId: number) =>
  PROGRAMS.find(({ packages }) => packages.some(({ id }) => id === packageId));

/** Where the checkup on tour stops. */
const LOCATIONS = [
  { code: 'NKG', name: '南港園區', isOpen: true },
  { code: 'TPE', name: '臺北總公司', isOpen: true },
  { code: 'HSC', name: '新竹廠', isOpen: false },
];
export const isLocationOpen = (code: string) => LOCATIONS.some((place) => place.code === code && place.isOpen);
const HOURS = [
  ['08:00', '10:00'],
  ['13:30', '15:30'],
] as const;

/** A day, or on tour a slot, that can be booked. */
export interface CheckupSpot {
  /** Also its id. */
  spot: string;
  packageId: number;
  /** "YYYY/MM/DD" */
  date: string;
  places: number;
  /** Places that went to people of other companies. */
  taken: number;
  isOpen: boolean;
  specialDesc: string;
  slot?: { locationName: string; startTime: string; endTime: string; chkLocation: string };
}

export const PRE_DAYS = 10;
/** So many days ahead nothing is planned yet. */
const HORIZON = 150;
const SPECIAL = '加做噪音作業特殊體檢';

/** Every third month has no days, which begins with the one after next. */
const isFreeMonth = (day: Dayjs) => (day.year() * 12 + day.month() - (dayjs().year() * 12 + dayjs().month())) % 3 === 2;

/**
 * The days of a package, each of them working days: of every month the first has a single place left, the second isn't open
 * yet and the third is full.
 */
export function spotsOf({ type, packages }: CheckupProgram, packageId: number): CheckupSpot[] {
  if (!packages.some(({ id }) => id === packageId)) return [];
  const days = Array.from({ length: HORIZON - PRE_DAYS }, (_value, index) =>
    dayjs().add(PRE_DAYS + index, 'day'),
  ).filter((day) => day.day() % 6 !== 0 && !isFreeMonth(day));
  return days.flatMap((day): CheckupSpot[] => {
    const at = days.filter((other) => other.isSame(day, 'month') && other.isBefore(day)).length;
    const date = day.format('YYYY/MM/DD');
    const common = { packageId, date, places: 20, taken: [19, 3, 20][at] ?? 20 - ((at * 7) % 17) - 2 };
    if (type === 'YEAR') return [{ ...common, spot: `${packageId}-${date}`, isOpen: at !== 1, specialDesc: '' }];
    return LOCATIONS.flatMap(({ code, name, isOpen }) =>
      HOURS.map(([startTime, endTime], hour) => ({
        ...common,
        taken: hour ? common.taken : Math.min(common.taken, 12),
        spot: `${packageId}-${date}-${code}-${startTime}`,
        isOpen,
        specialDesc: day.day() === 3 || (code === 'TPE' && hour === 1) ? SPECIAL : '',
        slot: { locationName: name, startTime, endTime, chkLocation: code },
      })),
    );
  });
}

export const findSpot = (spot: string) => {
  const packageId = Number(spot.split('-')[0]);
  const program = programOf(packageId);
  return program && spotsOf(program, packageId).find((candidate) => candidate.spot === spot);
};
