/*
 * Searches the drugs by name, describes a single one, serves its pictures and documents, and keeps
 * what each member looked up. Only a successful look-up of one drug adds to the history, which the
 * history route then serves page by page. The file ids in the answers are those by which a client
 * asks for a picture.
 */
import dayjs from 'dayjs';
import { join } from 'node:path';
import * as v from 'valibot';
import { FILES } from '../data/companies';
import { drawDrug } from '../data/drugPhoto';
import { type Drug, DRUGS } from '../data/drugs';
import { expectShape, memberOf, perMember, Refusal, type Feature } from '../service';

const search = v.strictObject({ cName: v.string(), eName: v.string() });
/**
 * Exactly one of the two keys may be given: both strict shapes refuse a body that has the two
 * together or neither.
 */
const lookUp = v.union([v.strictObject({ licenseId: v.string() }), v.strictObject({ orderCode: v.string() })]);
/**
 * Values in a query arrive as text, so "2" is turned into 2 before the check; "1.5" and "abc" are
 * refused.
 */
const whole = v.pipe(v.unknown(), v.toNumber(), v.integer());
/**
 * Pages count from 0. The limits on size keep a page from being empty by request or longer than
 * 100 items.
 */
const page = v.object({ page: v.pipe(whole, v.minValue(0)), size: v.pipe(whole, v.minValue(1), v.maxValue(100)) });

/**
 * An empty part is held by every name, so a search can fill in one of the two names and leave the
 * other blank.
 */
const holds = (name: string, part: string) => name.toLowerCase().includes(part.trim().toLowerCase());
const joined = (items: readonly string[]) => (items.length > 0 ? items.join(',') : null);

/**
 * Entries 0 to 2 fall on yesterday at 20, 19 and 18 hours, entries 3 to 5 on the day four days
 * earlier, so the list starts with the latest. Steps of 7 modulo 40 give drugs 0, 7, 14 and so on,
 * without a repeat in the first 40 entries. DRUGS must hold at least 40 items.
 */
const pastLookUps = (count: number) =>
  Array.from({ length: count }, (_item, index) => ({
    // Three on one day, then a few days without any.
    at: dayjs()
      .subtract(1 + Math.floor(index / 3) * 4, 'day')
      .hour(20 - (index % 3)),
    drug: DRUGS[(index * 7) % 40]!,
  }));

export const feature: Feature = ({ signedIn }) => {
  /** What each member looked up, the latest first. */
  const historyOf = perMember(({ accountId }) => pastLookUps({ demo: 22, large: 600 }[accountId] ?? 0));

  signedIn.post('/api/medicineDictionary/queryMedicine', (request, response) => {
    const { cName, eName } = expectShape(request.body, search);
    const found = DRUGS.filter((drug) => holds(drug.cName, cName) && holds(drug.eName, eName));
    response.json({
      list: found.map((drug) => ({
        licenseId: drug.licenseId,
        drug_appearanceId: drug.appearanceId,
        cName: drug.cName,
        eName: drug.eName,
        fileId: joined(drug.fileIds),
        typeList: joined(drug.fileTypes),
      })),
    });
  });

  signedIn.get('/api/drug/history', (request, response) => {
    const { page: number, size } = expectShape(request.query, page);
    const history = historyOf(memberOf(response));
    // With 22 entries and a size of 20, page 1 ends at 40: the slice gives the remaining 2, and
    // last is true because 40 reaches past the total.
    const end = (number + 1) * size;
    response.json({
      content: history.slice(number * size, end).map(({ drug, at }) => ({
        id: drug.licenseId,
        cname: drug.cName,
        ename: drug.eName,
        datetime: at.toISOString(),
        file: joined(drug.fileIds),
        type: joined(drug.fileTypes),
      })),
      last: end >= history.length,
      totalElements: history.length,
    });
  });

  // A drug without outward data gets a section that says only allBlank. Missing files give an
  // empty text here, where the lists give null.
  const describe = ({ outward, ...drug }: Drug) => ({
    info: {
      allBlank: false,
      name: drug.cName,
      name_en: drug.eName,
      license_id: drug.licenseId,
      effective_date: '2029/08/31',
      dosage_forms: drug.dosage_forms,
      drug_type: drug.drug_type,
      manufacturer: { count: 2, name1: '示範製藥股份有限公司', name2: '示範製藥股份有限公司新竹廠' },
    },
    outward: { allBlank: !outward, ...outward },
    usage: {
      allBlank: false,
      usage: drug.usage,
      indications: drug.indications,
      main_ingredient_resume: drug.main_ingredient_resume,
    },
    fileId: drug.fileIds.join(','),
    typeList: drug.fileTypes.join(','),
    imgCount: drug.fileIds.length,
    drugAppearanceId: drug.appearanceId,
  });
  signedIn.post('/api/medicineDictionary/queryMedicineItem', (request, response) => {
    // The body holds a single pair of key and value, and the key is also the name of the field to
    // compare in the drug.
    const asked = Object.entries(expectShape(request.body, lookUp));
    const drug = DRUGS.find((candidate) => asked.every(([name, value]) => candidate[name as keyof Drug] === value));
    if (drug) {
      // Goes to the front because the history is paged from the latest on. Looking up the same
      // drug again adds another entry.
      historyOf(memberOf(response)).unshift({ drug, at: dayjs() });
      response.json(describe(drug));
    } else {
      // An unknown drug is answered in the shape of a known one, with every section marked blank,
      // rather than with an error.
      const blank = { allBlank: true };
      response.json({ info: blank, outward: blank, usage: blank, fileId: '', typeList: '', imgCount: 0 });
    }
  });

  signedIn.get('/drug/getAppearance/:fileId', (request, response) => {
    const drug = DRUGS.find(({ fileIds }) => fileIds.includes(request.params.fileId));
    if (!drug) throw new Refusal(404, 'There is no such photo');
    // The ids and types of a drug's files run in parallel, so the place of the id also finds its
    // type. The first file is drawn differently from the later ones.
    const index = drug.fileIds.indexOf(request.params.fileId);
    if (drug.fileTypes[index] === 'pdf') response.sendFile(join(FILES, 'drugs/safety.pdf'));
    else response.type('png').send(drawDrug(drug, index === 0));
  });
};
