/** What a gene test has found. Rows with the same block are judged together. */
interface GeneRow {
  /**
   * Serves as the key by which the symptoms further down refer to a row, so the spelling must
   * match exactly, including the variant, as in "CYP2C19 *2".
   */
  gene: string;
  /**
   * The finding for this one row. It doesn't fix the light: MTHFR A1298C is Normal and yet yellow.
   */
  result: 'Normal' | 'Mutation';
  light: 'green' | 'yellow' | 'red';
  /**
   * Where given, the same text as a symptomName in the list of symptoms. A mutation may lack it,
   * as CYP2C19 *2 does.
   */
  symptom?: string;
  /**
   * Within a block the first row carries the text for all of its rows.
   */
  desc?: string;
  /**
   * Rows of one block stand next to each other and share one light.
   */
  block?: string;
}

/**
 * A gene is listed in one group, but several symptoms may name it, as two do with FTO.
 */
export const GENE_GROUPS: { id: string; name: string; rows: GeneRow[] }[] = [
  {
    id: 'heart',
    name: '心血管',
    rows: [
      { gene: 'APOE', result: 'Normal', light: 'green', desc: 'APOE 與血液中膽固醇的運送有關。' },
      {
        gene: 'MTHFR C677T',
        result: 'Mutation',
        light: 'yellow',
        symptom: '葉酸代謝較慢',
        desc: 'MTHFR 協助身體使用葉酸。帶有變異的人宜多吃深綠色蔬菜，懷孕前請諮詢醫師。',
        block: 'MTHFR',
      },
      { gene: 'MTHFR A1298C', result: 'Normal', light: 'yellow', block: 'MTHFR' },
      { gene: 'LPA', result: 'Mutation', light: 'red', symptom: '動脈硬化' },
    ],
  },
  {
    id: 'metabolism',
    name: '代謝',
    rows: [
      {
        gene: 'TCF7L2',
        result: 'Mutation',
        light: 'yellow',
        symptom: '第二型糖尿病',
        desc: 'TCF7L2 影響胰島素的分泌。規律運動與控制體重可以明顯降低風險。',
      },
      { gene: 'FTO', result: 'Normal', light: 'green' },
      { gene: 'PPARG', result: 'Normal', light: 'green' },
    ],
  },
  {
    id: 'medicine',
    name: '藥物反應',
    rows: [
      {
        gene: 'CYP2C19 *2',
        result: 'Mutation',
        light: 'yellow',
        desc: 'CYP2C19 影響部分抗血小板藥物的效果。用藥前請告知醫師這項結果。',
        block: 'CYP2C19',
      },
      { gene: 'CYP2C19 *3', result: 'Normal', light: 'yellow', block: 'CYP2C19' },
      { gene: 'CYP2C19 *17', result: 'Normal', light: 'yellow', block: 'CYP2C19' },
      { gene: 'SLCO1B1', result: 'Normal', light: 'green' },
    ],
  },
];

/** Symptoms and the genes that go with them. Some of the genes were never tested. */
export const SYMPTOMS = [
  { symptomName: '動脈硬化', warning: true, genes: ['LPA', 'APOE', 'PCSK9'] },
  { symptomName: '第二型糖尿病', warning: true, genes: ['TCF7L2', 'PPARG', 'FTO', 'KCNJ11'] },
  { symptomName: '葉酸代謝較慢', warning: false, genes: ['MTHFR C677T', 'MTHFR A1298C'] },
  { symptomName: '體重容易增加', warning: false, genes: ['FTO', 'MC4R'] },
  { symptomName: '抗血小板藥物效果不佳', warning: false, genes: ['CYP2C19 *2', 'CYP2C19 *3', 'CYP2C19 *17'] },
  { symptomName: '乳糖不耐', warning: false, genes: ['LCT'] },
];
