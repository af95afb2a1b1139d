import { readPhoto } from './companies';
import { ALL_NAVIGATORS } from './navigators';

/** The steps of the first setup, each by the name under which the service keeps where to go on. */
export const SETUP_STEPS = [
  'InitSetup',
  'BasicInfo',
  'BasicCustomInfo',
  'BodyMeasurement',
  'StandardValue',
  'DailyAchieve',
  'Finish',
] as const;
export type SetupStep = (typeof SETUP_STEPS)[number];

export interface Member {
  // The account
  accountUID: string;
  companyId: string;
  accountId: string;
  password: string;
  /** Mailed to whoever forgot the password; it must be changed after the login. */
  temporaryPassword: string | null;
  mustChangePassword: boolean;
  navigators: string[];
  /** The push token of the phone on which the account was last used. */
  deviceToken: string | null;
  /** The sensor by which the second factor can be passed, and what proves it. */
  biometrics: { type: string; key: string; signatureData: string } | null;
  hasAcceptedPolicy: boolean;
  initSetting: SetupStep | '';
  isPersonalModify: boolean;
  hasReadKeyReport: boolean;
  /** Agrees to the sync of health data. */
  isIot: boolean;
  language: string;

  // The person
  accountName: string;
  gender: 'F' | 'M';
  /** "YYYY/MM/DD" */
  birthday: string;
  govId: string;
  /** Centimetres and kilograms, as they were last sent. */
  height: number | string;
  weight: number | string;
  /** Base64 of a JPEG. */
  photo: string | null;
}

type Given = Pick<Member, 'accountId' | 'accountName' | 'gender' | 'birthday' | 'govId' | 'height' | 'weight'> &
  Partial<Member>;

const PASSWORD = 'Health2026';

/** One member for each way through the login. Anything that a row leaves out is the same for all. */
const ROWS: Given[] = [
  // Straight in
  {
    accountId: 'demo',
    accountName: '林家慧',
    gender: 'F',
    birthday: '1988/05/16',
    govId: 'A200000012',
    height: 162,
    weight: 55,
    photo: readPhoto('photos/demo.jpg'),
  },
  // The policy to accept, then the whole first setup
  {
    accountId: 'policy',
    accountName: '陳威廷',
    gender: 'M',
    birthday: '1995/11/02',
    govId: 'F100000024',
    height: '',
    weight: '',
    hasAcceptedPolicy: false,
    initSetting: '',
    isPersonalModify: true,
  },
  // The first setup left at each of its steps
  {
    accountId: 'setup1',
    accountName: '張雅婷',
    gender: 'F',
    birthday: '1992/02/28',
    govId: 'B200000031',
    height: '',
    weight: '',
    initSetting: 'InitSetup',
  },
  {
    accountId: 'setup2',
    accountName: '黃俊傑',
    gender: 'M',
    birthday: '1985/07/09',
    govId: 'H100000044',
    height: '',
    weight: '',
    initSetting: 'BasicInfo',
  },
  {
    accountId: 'setup3',
    accountName: '吳佩珊',
    gender: 'F',
    birthday: '',
    govId: '',
    height: '',
    weight: '',
    initSetting: 'BasicCustomInfo',
    isPersonalModify: true,
  },
  {
    accountId: 'setup4',
    accountName: '劉冠宇',
    gender: 'M',
    birthday: '1979/12/24',
    govId: 'A100000065',
    height: '',
    weight: '',
    initSetting: 'BodyMeasurement',
  },
  {
    accountId: 'setup5',
    accountName: '蔡宜君',
    gender: 'F',
    birthday: '1990/09/13',
    govId: 'E200000070',
    height: 158,
    weight: 51,
    initSetting: 'StandardValue',
  },
  {
    accountId: 'setup6',
    accountName: '楊淑芬',
    gender: 'F',
    birthday: '1971/04/05',
    govId: 'F200000080',
    height: 156,
    weight: 58,
    initSetting: 'DailyAchieve',
  },
  // The password to be changed
  {
    accountId: 'password',
    accountName: '許志豪',
    gender: 'M',
    birthday: '1982/08/30',
    govId: 'H100000099',
    height: 175,
    weight: 78,
    mustChangePassword: true,
  },
  // Known on another phone
  {
    accountId: 'otherphone',
    accountName: '鄭心怡',
    gender: 'F',
    birthday: '1997/01/19',
    govId: 'A200000101',
    height: 165,
    weight: 57,
    deviceToken: 'the-phone-she-had-before',
  },
  // Few sections, and none
  {
    accountId: 'few',
    accountName: '謝宗翰',
    gender: 'M',
    birthday: '1987/06/11',
    govId: 'B100000119',
    height: 171,
    weight: 70,
    navigators: ['HealthRecordNavigator', 'MedicineNavigator', 'PersonalProfileNavigator'],
  },
  {
    accountId: 'none',
    accountName: '洪國華',
    gender: 'M',
    birthday: '1968/03/27',
    govId: 'D100000120',
    height: 168,
    weight: 72,
    navigators: [],
  },
  // A second factor: a code by SMS, the same with the number still to be typed, and the phone's sensor
  {
    companyId: 'secure',
    accountId: 'sms',
    accountName: '郭美玲',
    gender: 'F',
    birthday: '1984/10/08',
    govId: 'A200000138',
    height: 160,
    weight: 54,
    navigators: ALL_NAVIGATORS.filter((name) => name !== 'BiometricsScreen'),
  },
  {
    companyId: 'secure',
    accountId: 'number',
    accountName: '邱建宏',
    gender: 'M',
    birthday: '1991/05/21',
    govId: 'F100000140',
    height: 178,
    weight: 74,
  },
  {
    companyId: 'secure',
    accountId: 'biometrics',
    accountName: '曾詩涵',
    gender: 'F',
    birthday: '1993/12/03',
    govId: 'E200000150',
    height: 163,
    weight: 52,
  },
  // Much of everything, and a passbook of whole files alone
  {
    accountId: 'large',
    accountName: '賴麗華',
    gender: 'F',
    birthday: '1958/02/14',
    govId: 'A200000165',
    height: 155,
    weight: 60,
  },
  {
    accountId: 'files',
    accountName: '方文彬',
    gender: 'M',
    birthday: '1976/07/30',
    govId: 'B100000173',
    height: 173,
    weight: 76,
  },
  // A key report to read first
  {
    accountId: 'report',
    accountName: '周信宏',
    gender: 'M',
    birthday: '1976/08/22',
    govId: 'A100000165',
    height: 174,
    weight: 83,
    hasReadKeyReport: false,
  },
  // The same, and a password to be changed
  {
    accountId: 'password2',
    accountName: '葉淑貞',
    gender: 'F',
    birthday: '1980/04/17',
    govId: 'A200000183',
    height: 161,
    weight: 58,
    mustChangePassword: true,
    hasReadKeyReport: false,
  },
  // To invite, and to be invited by
  {
    accountId: 'colleague',
    accountName: '王志豪',
    gender: 'M',
    birthday: '1989/09/09',
    govId: 'A100000192',
    height: 176,
    weight: 72,
  },
  {
    accountId: 'colleague2',
    accountName: '周雅雯',
    gender: 'F',
    birthday: '1985/01/27',
    govId: 'A200000209',
    height: 164,
    weight: 56,
  },
  // May book a checkup: of the year, on tour, and once more after a refusal
  {
    accountId: 'yearly',
    accountName: '王柏翰',
    gender: 'M',
    birthday: '1986/03/12',
    govId: 'A100000191',
    height: 176,
    weight: 72,
  },
  {
    accountId: 'yearly2',
    accountName: '李佩蓉',
    gender: 'F',
    birthday: '1990/10/25',
    govId: 'F200000204',
    height: 160,
    weight: 54,
  },
  {
    accountId: 'tour',
    accountName: '蘇怡君',
    gender: 'F',
    birthday: '1983/06/07',
    govId: 'B200000218',
    height: 163,
    weight: 58,
  },
  {
    accountId: 'tour1',
    accountName: '高志明',
    gender: 'M',
    birthday: '1978/01/30',
    govId: 'H100000222',
    height: 170,
    weight: 75,
  },
  {
    accountId: 'rejected',
    accountName: '羅雅文',
    gender: 'F',
    birthday: '1994/08/16',
    govId: 'E200000236',
    height: 158,
    weight: 50,
  },
  // May book none, each for another reason
  ...['江承恩', '梁家瑜', '宋明哲', '鄧雅琪', '馮俊宏', '韓佩君', '彭建志', '蕭婉如', '曹文傑'].map(
    (accountName, index): Given => ({
      accountId: `refused${index + 1}`,
      accountName,
      gender: index % 2 ? 'F' : 'M',
      birthday: '1989/09/09',
      govId: `A${2 - ((index + 1) % 2)}000003${index}0`,
      height: 168,
      weight: 64,
    }),
  ),
  // Visits to the company's health rooms: none yet; a site without any room
  {
    accountId: 'visitor',
    accountName: '許哲瑋',
    gender: 'M',
    birthday: '1991/03/18',
    govId: 'A100000405',
    height: 173,
    weight: 70,
  },
  {
    accountId: 'noroom',
    accountName: '吳冠廷',
    gender: 'M',
    birthday: '1986/12/02',
    govId: 'H100000419',
    height: 176,
    weight: 74,
  },
];

const complete = (given: Given, index: number): Member => {
  const number = String(index + 1).padStart(2, '0');
  return {
    accountUID: `${number}c5e1a7-4b62-4d0f-9a31-6f2d80b4e7${number}`,
    companyId: 'demo',
    password: PASSWORD,
    temporaryPassword: null,
    mustChangePassword: false,
    navigators: ALL_NAVIGATORS,
    deviceToken: null,
    biometrics: null,
    hasAcceptedPolicy: true,
    initSetting: 'Finish',
    isPersonalModify: false,
    hasReadKeyReport: true,
    isIot: true,
    language: 'zh_TW',
    photo: null,
    ...given,
  };
};

/** A fresh set, so that what one service remembers is not seen by another. */
export const createMembers = () => structuredClone(ROWS.map(complete));
