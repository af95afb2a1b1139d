/** The organ systems by which a report can be narrowed, by the letters that the items name them with. */
const ORGANS = {
  CV: '心血管系統',
  RS: '呼吸系統',
  DG: '消化系統',
  HB: '肝膽系統',
  UR: '泌尿系統',
  EN: '內分泌系統',
  BL: '血液系統',
  NS: '神經系統',
  MS: '骨骼肌肉系統',
  IM: '免疫系統',
  RP: '生殖系統',
  EE: '眼耳鼻喉',
};

/**
 * Ids count from 1 in the order of ORGANS, so CV is 1 and EE is 12. The check items below keep
 * these ids as text, and the day-long monitoring in checkups.ts writes '1' outright, so a new
 * organ belongs at the end: put first, it would renumber the rest.
 */
export const organs = Object.entries(ORGANS).map(([organ_code, organ_name], index) => ({
  id: index + 1,
  organ_name,
  organ_code,
  seq: index + 1,
  sex: null,
}));

/**
 * Found by the id of an item, not by organ: HB here is haemoglobin, which belongs to the organ BL,
 * while HB among the organs is liver and bile. An item carries its advice whatever the result, as
 * BMI does with a normal 20.8.
 */
const ADVICE: Record<string, string> = {
  BMI: '請均衡飲食並規律運動，讓身體質量指數回到標準值。',
  GLU: '飯前血糖略高於標準值。請減少含糖飲料與精緻澱粉，每週運動 150 分鐘，三個月後再次檢查。',
  CHOL: '總膽固醇偏高。請少吃油炸與高脂肪食物，多吃蔬菜與全穀類，六個月後複檢。',
  LDL: '低密度膽固醇偏高，會增加血管硬化的機會。請調整飲食並規律運動，六個月後複檢。',
  HB: '血色素略低，可能是輕微貧血。請多吃含鐵的食物，三個月後複檢。',
  ABDO: '輕度脂肪肝：請規律運動，避免飲酒，每年追蹤腹部超音波。',
};

/** Id, name, result ten years ago, latest result, unit, reference value, organ systems. */
type Row = [id: string, name: string, then: string, now: string, unit?: string, standard?: string, organs?: string];

/**
 * The order of the groups sets their codes, from G1 on. historyOf in checkups.ts treats G1
 * differently, so the first group has to stay first. An empty earlier result means that the item
 * is new in the latest report. The decimals of the latest result also set how the results of the
 * years between are rounded: "0.68" gives two, "108" none.
 */
const TABLE: Record<string, Row[]> = {
  一般檢查: [
    ['HEIGHT', '身高', '162.5', '162.5', '公分'],
    ['WEIGHT', '體重', '52.0', '55.0', '公斤'],
    ['BMI', '身體質量指數', '19.7', '20.8', 'kg/m²', '18.5 - 24.0', 'EN'],
    ['WAIST', '腰圍', '68', '74', '公分', '< 80', 'EN'],
    ['FAT', '體脂肪率', '24.5', '28.4', '%', '20.0 - 30.0', 'EN'],
    ['SBP', '收縮壓', '108', '118', 'mmHg', '90 - 130', 'CV'],
    ['DBP', '舒張壓', '68', '76', 'mmHg', '60 - 85', 'CV'],
    ['PULSE', '脈搏', '66', '70', '次/分', '60 - 100', 'CV'],
  ],
  血糖: [
    ['GLU', '飯前血糖', '86', '108', 'mg/dL', '70 - 100', 'EN'],
    ['HBA1C', '糖化血色素', '5.1', '5.6', '%', '4.0 - 5.6', 'EN BL'],
    ['INSULIN', '空腹胰島素', '', '11.2', 'μIU/mL', '2.0 - 20.0', 'EN'],
  ],
  血脂: [
    ['CHOL', '總膽固醇', '168', '212', 'mg/dL', '< 200', 'CV'],
    ['TG', '三酸甘油脂', '72', '96', 'mg/dL', '< 150', 'CV'],
    ['HDL', '高密度膽固醇', '64', '58', 'mg/dL', '> 50', 'CV'],
    ['LDL', '低密度膽固醇', '96', '138', 'mg/dL', '< 130', 'CV'],
    ['RATIO', '總膽固醇與高密度膽固醇比值', '2.6', '3.7', '', '< 5.0', 'CV'],
  ],
  肝功能: [
    ['ALT', '肝指數 ALT', '18', '22', 'U/L', '< 36', 'HB'],
    ['AST', '肝指數 AST', '19', '24', 'U/L', '< 34', 'HB'],
    ['GGT', '丙麩胺轉移酶', '14', '19', 'U/L', '< 38', 'HB'],
    ['ALP', '鹼性磷酸酶', '58', '62', 'U/L', '35 - 104', 'HB MS'],
    ['TBIL', '總膽紅素', '0.7', '0.8', 'mg/dL', '0.3 - 1.2', 'HB'],
    ['DBIL', '直接膽紅素', '0.2', '0.2', 'mg/dL', '< 0.4', 'HB'],
    ['ALB', '白蛋白', '4.6', '4.5', 'g/dL', '3.5 - 5.2', 'HB'],
    ['TP', '總蛋白', '7.3', '7.2', 'g/dL', '6.4 - 8.3', 'HB'],
  ],
  腎功能: [
    ['BUN', '尿素氮', '11', '13', 'mg/dL', '7 - 20', 'UR'],
    ['CREA', '肌酸酐', '0.62', '0.68', 'mg/dL', '0.50 - 0.90', 'UR'],
    ['EGFR', '腎絲球過濾率', '112', '101', 'mL/min/1.73m²', '> 90', 'UR'],
    ['UA', '尿酸', '4.2', '4.9', 'mg/dL', '2.4 - 5.7', 'UR MS'],
  ],
  血液檢查: [
    ['WBC', '白血球', '6.1', '5.8', '10³/μL', '4.0 - 10.0', 'BL IM'],
    ['RBC', '紅血球', '4.5', '4.4', '10⁶/μL', '3.8 - 5.2', 'BL'],
    ['HB', '血色素', '13.4', '11.7', 'g/dL', '12.0 - 16.0', 'BL'],
    ['HCT', '血球容積比', '40', '36', '%', '35 - 47', 'BL'],
    ['MCV', '平均紅血球體積', '89', '83', 'fL', '80 - 100', 'BL'],
    ['MCH', '平均紅血球血色素量', '30', '27', 'pg', '26 - 34', 'BL'],
    ['PLT', '血小板', '248', '262', '10³/μL', '150 - 400', 'BL'],
  ],
  甲狀腺功能: [
    ['TSH', '甲狀腺刺激素', '1.60', '2.05', 'μIU/mL', '0.27 - 4.20', 'EN'],
    ['FT4', '游離甲狀腺素', '1.25', '1.22', 'ng/dL', '0.93 - 1.70', 'EN'],
  ],
  免疫與腫瘤標記: [
    ['CRP', '高敏感度反應蛋白', '0.6', '0.9', 'mg/L', '< 3.0', 'IM CV'],
    ['HBSAG', 'B 型肝炎表面抗原', 'Negative', 'Negative (< 0.5 U)', '', 'Negative', 'HB IM'],
    ['HBSAB', 'B 型肝炎表面抗體', 'Positive', 'Positive (> 10.5 U)', '', 'Positive', 'HB IM'],
    ['AFP', '甲型胎兒蛋白', '2.4', '2.6', 'ng/mL', '< 9.0', 'HB'],
    ['CEA', '癌胚抗原', '1.1', '1.4', 'ng/mL', '< 5.0', 'DG'],
    ['CA125', '卵巢腫瘤標記 CA-125', '12.0', '14.2', 'U/mL', '< 35.0', 'RP'],
    ['VITD', '維生素 D', '', '21.4', 'ng/mL', '> 30.0', 'MS IM'],
  ],
  尿液檢查: [
    ['UPH', '酸鹼值', '6.5', '6.0', '', '5.0 - 8.0', 'UR'],
    ['USG', '比重', '1.015', '1.018', '', '1.005 - 1.030', 'UR'],
    ['UPRO', '尿蛋白', '-', '-', '', '-', 'UR'],
    ['UGLU', '尿糖', '-', '-', '', '-', 'UR EN'],
    ['UOB', '尿潛血', '-', '+/-', '', '-', 'UR'],
  ],
  視力與聽力: [
    ['VAR', '右眼矯正視力', '1.2', '1.0', '', '> 0.8', 'EE'],
    ['VAL', '左眼矯正視力', '1.2', '1.0', '', '> 0.8', 'EE'],
    ['IOPR', '右眼眼壓', '14', '15', 'mmHg', '10 - 21', 'EE'],
    ['IOPL', '左眼眼壓', '14', '16', 'mmHg', '10 - 21', 'EE'],
    ['HEAR', '聽力', '雙耳正常', '雙耳正常', '', '', 'EE'],
  ],
  影像檢查: [
    ['XRAY', '胸部 X 光', '雙側肺野清晰無異常', '雙側肺野清晰無異常', '', '', 'RS CV'],
    ['ABDO', '腹部超音波', '未見明顯異常', '輕度脂肪肝，建議半年後追蹤檢查', '', '未見明顯異常', 'HB DG'],
    ['BREAST', '乳房超音波', '未見明顯異常', '兩側乳房未見明顯腫塊', '', '', 'RP'],
    ['EKG', '靜態心電圖', '正常竇性心律', '正常竇性心律', '', '', 'CV'],
    ['BMD', '骨質密度 T 值', '0.4', '-0.3', '', '> -1.0', 'MS'],
  ],
  醫師總評: [
    [
      'SUMMARY',
      '總評',
      '各項檢查大致正常，請維持良好的生活習慣。',
      '血糖與血脂略高於標準值，請調整飲食與運動，並依建議時間複檢。其餘項目大致正常。',
    ],
  ],
};

/** Whether a result is what the reference value ("70 - 100", "< 200", "> 50" or words) allows. */
export function isNormal(result: string, standard: string) {
  // One sign, one space and a number that may be negative, as in "> -1.0". When the standard has
  // another form, the empty list leaves sign undefined and the next form is tried.
  const [, sign, bound] = /^([<>]) (-?[\d.]+)$/.exec(standard) ?? [];
  // The bound itself is outside: 200 fails "< 200", as 212 does, while -0.3 passes "> -1.0".
  if (sign) return sign === '<' ? Number(result) < Number(bound) : Number(result) > Number(bound);
  // A range takes no negative numbers, and needs the spaces around its hyphen.
  const [, low, high] = /^([\d.]+) - ([\d.]+)$/.exec(standard) ?? [];
  // Both ends belong to the range: 5.6 passes "4.0 - 5.6", but 108 fails "70 - 100". As low is
  // still text, a range that began with "0" would be recognised too.
  if (low) return Number(result) >= Number(low) && Number(result) <= Number(high);
  // Words need only begin alike, so "Negative (< 0.5 U)" passes "Negative", while "+/-" fails "-".
  // Any text begins with an empty one, so an item without a reference value is never abnormal.
  return result.startsWith(standard);
}

/**
 * By item id. The yearly reports leave these out unless the member's gender is 'F'.
 */
const WOMEN_ONLY = ['CA125', 'BREAST'];

/** What a yearly checkup looks at, in the order of its report. */
export const checkItems = Object.entries(TABLE).flatMap(([groupName, rows], index) =>
  rows.map(([id, name, then, now, unit = '', standard = '', organNames = '']) => ({
    id,
    name,
    then,
    now,
    unit,
    standard,
    advice: ADVICE[id] ?? null,
    isNumber: !Number.isNaN(Number(now)),
    isForWomen: WOMEN_ONLY.includes(id),
    organs: organs
      .filter(({ organ_code }) => organNames.split(' ').includes(organ_code))
      .map((organ) => String(organ.id)),
    groupCode: `G${index + 1}`,
    groupName,
  })),
);
/**
 * Derived from the list, so a field added to the mapping above shows up here by itself.
 */
export type CheckItem = (typeof checkItems)[number];
