/** What the photo of a drug shows. */
type Look = 'tablet' | 'caplet' | 'patch' | 'bottle';

/**
 * A product before it has a brand. The names here are the part that follows the brand name.
 */
interface Kind {
  cName: string;
  eName: string;
  dosage_forms: string;
  drug_type: string;
  /**
   * Also selects the outline in the drawn photo, so a new look needs a shape there too.
   */
  look: Look;
  /** Nothing of the sort is known for what comes in bottles. */
  outward?: { outward: string; color: string; shape: string; carve?: string; odor?: string; remark1?: string };
  usage: string;
  indications: string;
  main_ingredient_resume: string;
  /**
   * The number of files, not just of pictures: 1 is a single PNG, 3 is two PNGs and a PDF leaflet,
   * 0 leaves the lists of files empty.
   */
  photos: 0 | 1 | 3;
}

/**
 * This and the next constant are the two values that drug_type takes in the list below.
 */
const GUIDED = '醫師藥師藥劑生指示藥品';
const PRESCRIBED = '須由醫師處方使用';

/**
 * The order matters: a drug's number follows from its place in this list, so inserting a kind in
 * the middle changes the licence numbers, order codes and file ids of the drugs after it.
 */
const KINDS: Kind[] = [
  {
    cName: '止痛錠 500 毫克',
    eName: 'TABLETS 500MG',
    dosage_forms: '錠劑',
    drug_type: GUIDED,
    look: 'tablet',
    outward: { outward: '12 毫米', color: '白色', shape: '圓形', carve: '直線', remark1: 'Q 500' },
    usage: '成人每次 1 錠，需要時每 4 至 6 小時服用一次，24 小時內不可超過 8 錠。',
    indications: '退燒、止痛（緩解頭痛、牙痛、咽喉痛、關節痛、神經痛、肌肉酸痛、月經痛）。',
    main_ingredient_resume: 'ACETAMINOPHEN 500MG',
    photos: 3,
  },
  {
    cName: '持續性藥效膜衣錠 650 毫克',
    eName: 'EXTENDED-RELEASE FILM-COATED TABLETS 650MG',
    dosage_forms: '持續性藥效膜衣錠',
    drug_type: GUIDED,
    look: 'caplet',
    outward: { outward: '18 毫米', color: '白色', shape: '長橢圓形', remark1: 'Q 650' },
    usage: '成人每 8 小時服用 1 至 2 錠，整粒吞服，不可咬碎。',
    indications: '緩解關節及肌肉的持續疼痛。',
    main_ingredient_resume: 'ACETAMINOPHEN 650MG',
    photos: 1,
  },
  {
    cName: '兒童感冒糖漿',
    eName: 'PEDIATRIC COLD SYRUP',
    dosage_forms: '糖漿劑',
    drug_type: GUIDED,
    look: 'bottle',
    usage: '依體重服用，請遵照醫師或藥師指示。',
    indications: '緩解兒童感冒的各種症狀（鼻塞、流鼻水、咳嗽、發燒）。',
    main_ingredient_resume: 'ACETAMINOPHEN 24MG/ML；CHLORPHENIRAMINE MALEATE 0.2MG/ML',
    photos: 0,
  },
  {
    cName: '綜合感冒膠囊',
    eName: 'COLD RELIEF COMPOUND CAPSULES WITH ACETAMINOPHEN AND CAFFEINE',
    dosage_forms: '膠囊劑',
    drug_type: GUIDED,
    look: 'caplet',
    outward: { outward: '20 毫米', color: '粉紅色', shape: '膠囊形' },
    usage: '成人每次 1 粒，一天 3 次，飯後服用。服用後請勿開車。',
    indications: '緩解感冒的各種症狀（鼻塞、流鼻水、打噴嚏、頭痛、發燒）。',
    main_ingredient_resume: 'ACETAMINOPHEN 300MG；CAFFEINE 30MG；CHLORPHENIRAMINE MALEATE 2.5MG',
    photos: 1,
  },
  {
    cName: '痠痛貼布',
    eName: 'PAIN RELIEF PATCH',
    dosage_forms: '貼片劑',
    drug_type: GUIDED,
    look: 'patch',
    outward: { outward: '100 × 70 毫米', color: '淡黃色', shape: '長方形', odor: '薄荷味' },
    usage: '撕去膠膜後貼於患部，一天 1 至 2 次。傷口及黏膜不可使用。',
    indications: '緩解肌肉痠痛、關節痛、肩膀痠痛。',
    main_ingredient_resume: 'METHYL SALICYLATE；MENTHOL',
    photos: 1,
  },
  {
    cName: '人工淚液點眼液',
    eName: 'ARTIFICIAL TEARS OPHTHALMIC SOLUTION',
    dosage_forms: '點眼液劑',
    drug_type: GUIDED,
    look: 'bottle',
    usage: '每次 1 至 2 滴，一天 3 至 4 次。開封後一個月內使用。',
    indications: '緩解眼睛乾澀。',
    main_ingredient_resume: 'HYPROMELLOSE 3MG/ML',
    photos: 0,
  },
  {
    cName: '胃錠',
    eName: 'ANTACID TABLETS',
    dosage_forms: '咀嚼錠',
    drug_type: GUIDED,
    look: 'tablet',
    outward: { outward: '14 毫米', color: '白色', shape: '圓形', odor: '薄荷味' },
    usage: '每次 1 錠，一天 3 次，飯後嚼碎服用。',
    indications: '緩解胃部不適、灼熱感及胃酸過多。',
    main_ingredient_resume: 'ALUMINUM HYDROXIDE 200MG；MAGNESIUM HYDROXIDE 200MG',
    photos: 0,
  },
  {
    cName: '鼻用噴液劑',
    eName: 'NASAL SPRAY 50MCG/DOSE',
    dosage_forms: '鼻用噴液劑',
    drug_type: PRESCRIBED,
    look: 'bottle',
    usage: '每個鼻孔噴 1 次，一天 2 次。使用前請搖勻。',
    indications: '緩解過敏性鼻炎的症狀。',
    main_ingredient_resume: 'BUDESONIDE 50MCG',
    photos: 1,
  },
  {
    cName: '喉片',
    eName: 'THROAT LOZENGES',
    dosage_forms: '口含錠',
    drug_type: GUIDED,
    look: 'tablet',
    outward: { outward: '16 毫米', color: '淡黃色', shape: '圓形', odor: '檸檬味' },
    usage: '每次 1 片，於口中慢慢溶解，每 2 至 3 小時一次。',
    indications: '緩解喉嚨痛及口腔發炎。',
    main_ingredient_resume: 'CETYLPYRIDINIUM CHLORIDE 1.5MG',
    photos: 0,
  },
  {
    cName: '抗敏錠 10 毫克',
    eName: 'ANTIHISTAMINE TABLETS 10MG',
    dosage_forms: '膜衣錠',
    drug_type: PRESCRIBED,
    look: 'caplet',
    outward: { outward: '8 毫米', color: '白色', shape: '橢圓形', carve: '直線' },
    usage: '成人每次 1 錠，一天 1 次，睡前服用。',
    indications: '緩解過敏性鼻炎、蕁麻疹及皮膚搔癢。',
    main_ingredient_resume: 'CETIRIZINE DIHYDROCHLORIDE 10MG',
    photos: 0,
  },
  {
    cName: '止咳液 120 毫升',
    eName: 'COUGH SYRUP 120ML',
    dosage_forms: '內服液劑',
    drug_type: PRESCRIBED,
    look: 'bottle',
    usage: '成人每次 10 毫升，一天 3 次。',
    indications: '緩解咳嗽及咳痰。',
    main_ingredient_resume: 'DEXTROMETHORPHAN HYDROBROMIDE 1.5MG/ML',
    photos: 0,
  },
];

// Every brand is made of one of each, which makes a dictionary as long as a real one's answers.
const BRAND_STARTS = {
  晴: 'QING',
  朗: 'LANG',
  沐: 'MU',
  澄: 'CHENG',
  霽: 'JI',
  禾: 'HE',
  嵐: 'LAN',
  松: 'SONG',
  暖: 'NUAN',
  青: 'CHING',
  初: 'CHU',
  望: 'WANG',
  予: 'YU',
  沛: 'PEI',
};
/**
 * Each second part is joined to each first part, so one more entry here adds 14 brands, and with
 * them 14 times as many drugs as there are kinds.
 */
const BRAND_ENDS = {
  安: 'AN',
  悅: 'YUE',
  川: 'CHUAN',
  和: 'HO',
  靜: 'JING',
  光: 'GUANG',
  心: 'XIN',
  衡: 'HENG',
  原: 'YUAN',
  行: 'XING',
  采: 'CAI',
  語: 'YU',
  晨: 'CHEN',
};

/**
 * 14 starts times 13 ends make 182 brands, from 晴安 (QINGAN) on; the ends change fastest. Since
 * each part is a single character, no two brands share a Chinese name.
 */
const BRANDS = Object.entries(BRAND_STARTS).flatMap(([start, startSound]) =>
  Object.entries(BRAND_ENDS).map(([end, endSound]) => ({ cName: start + end, eName: startSound + endSound })),
);

/**
 * Turns a kind and a brand into one drug. The spread of the kind comes first so that the branded
 * names replace the bare ones, while usage, look and the other fields are carried over.
 */
const describe = (kind: Kind, brand: (typeof BRANDS)[number], index: number) => {
  // Padding keeps six digits on both sides of 100000: the first drug is 099012 and the last, index
  // 2001, is 101013. The order code relies on this for its fixed length.
  const number = String(99012 + index).padStart(6, '0');
  // File ids count from 1. The first drug has three files, 099012-1 to 099012-3, and the last of
  // them gets the type pdf.
  const fileIds = Array.from({ length: kind.photos }, (_photo, photo) => `${number}-${photo + 1}`);
  return {
    ...kind,
    cName: brand.cName + kind.cName,
    eName: `${brand.eName} ${kind.eName}`,
    licenseId: `衛部藥製字第 ${number} 號`,
    /** By which the passbook knows the drug: 10 characters. */
    orderCode: `AC${number}00`,
    appearanceId: 1000 + index,
    fileIds,
    // The third file is the leaflet.
    fileTypes: fileIds.map((_id, photo) => (photo === 2 ? 'pdf' : 'png')),
  };
};
/**
 * Derived from what describe() returns, so a field added there is part of the type at once.
 */
export type Drug = ReturnType<typeof describe>;

/** A made-up dictionary of 2,002 drugs. */
export const DRUGS: Drug[] = BRANDS.flatMap((brand, row) =>
  KINDS.map((kind, column) => describe(kind, brand, row * KINDS.length + column)),
);

/** The order of a drug as a record of the passbook lists it. */
export function drugOrder(cName: string, totalCount: number, medDays: number) {
  // The name must be the full one, brand and kind together. 晴安胃錠 is the seventh drug, index 6,
  // number 099018, so its order code is AC09901800. Full names are unique, so the first match is
  // the right one.
  const drug = DRUGS.find((candidate) => candidate.cName === cName);
  // A misspelt name in the sample records stops here with the name in the message, instead of
  // yielding an order without a code.
  if (!drug) throw new Error(`The dictionary has no ${cName}`);
  // The amounts are passed on as given; nothing checks that the count fits the days.
  return { orderCode: drug.orderCode, orderName: drug.cName, totalCount, medDays };
}
