/*
 * Answers queries on a member's health passbook and on the files they applied for. Conditions
 * arrive as path segments, where placeholders stand for "no condition"; the schemas turn these
 * into empty values that the filters let pass. Lists give short rows with an id, and the detail
 * routes look up the full record by it. Uploads are checked for being JSON and then dropped.
 */
import { join } from 'node:path';
import express from 'express';
import * as v from 'valibot';
import { FILES } from '../data/companies';
import { applicationFilesOf, PASSBOOK_TYPES, type PassbookRecord, passbookOf } from '../data/passbook';
import { expectShape, memberOf, readForm, Refusal, type Feature, sayOK } from '../service';

/**
 * A path segment can't be empty, so 'd' stands for an open end and becomes ''. Other values must
 * be ISO dates, which the text comparison in `isWithin` relies on.
 */
const day = v.union([
  v.pipe(
    v.literal('d'),
    v.transform(() => ''),
  ),
  v.pipe(v.string(), v.isoDate()),
]);
/**
 * 'NA' becomes an empty list, meaning no restriction, and 'a,b' becomes ['a', 'b'].
 */
const codes = v.pipe(
  v.string(),
  v.transform((text) => (text === 'NA' ? [] : text.split(','))),
);
const conditions = v.object({ start: day, end: day, types: codes, hospitals: codes, diseases: codes });
const fileQuery = v.object({ uid: v.string(), start: day, end: day });
const detail = v.strictObject({
  mainId: v.string(),
  orderCodes: v.literal(''),
  refFlag: v.literal('Y'),
  fromRef: v.boolean(),
});

/**
 * ISO dates sort as text, so no parsing is needed. Both ends are included: from 2024-01-01 to
 * 2024-01-31 takes in the 31st. An empty bound is open.
 */
const isWithin = (date: string, start: string, end: string) => (!start || date >= start) && (!end || date <= end);
/**
 * An empty choice accepts everything. Otherwise a record without a value is compared as '' and
 * drops out unless '' was chosen.
 */
const isChosen = (chosen: string[], value: string | null | undefined) =>
  chosen.length === 0 || chosen.includes(value ?? '');

/** One of each, by the text that `keyOf` gives. */
const distinct = (records: PassbookRecord[], keyOf: (record: PassbookRecord) => string | null | undefined) => [
  ...new Map(records.filter(keyOf).map((record) => [keyOf(record), record])).values(),
];

/**
 * Fields that a record lacks are filled in with '' or null, so the keys are present in the JSON of
 * every row.
 */
const listRow = (record: PassbookRecord) => ({
  id: record.mainId,
  mhbType: record.mhbType,
  hospitalName: record.hospName,
  dataTime1: record.dataDate1,
  diseaseCode: record.diseaseCode ?? '',
  diseaseName: record.diseaseName ?? null,
  otherName: record.otherName ?? null,
});

/**
 * Replaces the three signs by numeric references, '<' by '&#60;' for one. Quotes stay as they are,
 * so the result suits text between tags and not attribute values. Null and undefined give an empty
 * text, but 0 is kept.
 */
const escaped = (text?: string | number | null) =>
  String(text ?? '').replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
/**
 * Builds the whole page as text. Rows come in several shapes, so label and value are taken from
 * the first field that is neither null nor undefined. Closing tags of cells and rows are left out,
 * which HTML allows. A record without a list gives an empty table.
 */
const filePage = ({
  mhbType,
  dataDate1,
  hospName,
  diseaseName,
  otherName,
  list = [],
}: PassbookRecord) => `<!doctype html>
<html lang="zh-Hant"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>健康存摺</title>
<style>body{margin:16px;font:15px/1.5 sans-serif;color:#222}h1{font-size:20px}table{width:100%;border-collapse:collapse}
td{padding:8px 4px;border-bottom:1px solid #c8c7cc}td+td{text-align:right;white-space:nowrap}</style>
<h1>${PASSBOOK_TYPES[mhbType]}</h1>
<p>${dataDate1}　${escaped(hospName)}<br>${escaped(diseaseName ?? otherName)}</p>
<table>${list
  .map(
    (row) =>
      `<tr><td>${escaped(row.itemName ?? row.fname ?? row.orderName)}<td>${escaped(row.itemValue ?? row.valueTxt ?? row.totalCount)}`,
  )
  .join('')}</table>`;

export const feature: Feature = ({ signedIn }) => {
  signedIn.use('/pdf', express.static(join(FILES, 'pdf'), { redirect: false }));

  signedIn.get('/api/getFileNameBasicByType/MHB_TYPE', (_request, response) => {
    response.json(Object.entries(PASSBOOK_TYPES).map(([key, name]) => ({ key, name })));
  });

  signedIn.get('/api/queryXmlSingleDataCount', (_request, response) => {
    response.json(passbookOf(memberOf(response)).length);
  });

  signedIn.get('/api/queryXmlSingleDataWithHTMLByApp/:start/:end/:types/:hospitals/:diseases', (request, response) => {
    const { start, end, types, hospitals, diseases } = expectShape(request.params, conditions);
    // Empty texts and empty lists don't count, so d/d/NA/NA/NA is no filter, while one date or
    // code makes it one.
    const isFilter = [start, end, ...types, ...hospitals, ...diseases].some(Boolean);
    const records = passbookOf(memberOf(response));
    const found = records.filter(
      (record) =>
        isWithin(record.dataDate1, start, end) &&
        isChosen(types, record.mhbType) &&
        isChosen(hospitals, record.hospName) &&
        isChosen(diseases, record.diseaseCode),
    );
    // Tells two kinds of nothing apart: an empty passbook asked without a filter gives a bare [],
    // and a search without hits gives an object whose dataList is null.
    if (records.length === 0 && !isFilter) response.json([]);
    else response.json({ isFilter, dataList: found.length > 0 ? found.map(listRow) : null });
  });

  signedIn.get('/api/queryNHIApplyFile/:uid/:start/:end/1/M', (request, response) => {
    const { uid, start, end } = expectShape(request.params, fileQuery);
    const member = memberOf(response);
    // The uid in the path has to be that of the signed-in member; the files are then read by the
    // member and not by this uid.
    if (uid !== member.accountUID) throw new Refusal(403, 'These are the files of somebody else');
    const files = applicationFilesOf(member).filter(({ dataDate1 }) => isWithin(dataDate1, start, end));
    response.json({
      list: files.map(({ mainId, mhbType, dataDate1, applyDate }) => ({
        id: mainId,
        mhbType,
        dataTime: dataDate1.replaceAll('-', ''),
        applyDate,
      })),
    });
  });

  signedIn.get('/api/queryNHIApplyFileById/:id', (request, response) => {
    const file = applicationFilesOf(memberOf(response)).find(({ mainId }) => mainId === request.params.id);
    if (!file) throw new Refusal(404, 'There is no such file');
    response.type('html').send(filePage(file));
  });

  // An unknown id gives an empty array in place of a record, so both detail routes answer it with
  // [] and not with a 404.
  const find = (records: PassbookRecord[], id: string) => records.find(({ mainId }) => mainId === id) ?? [];
  signedIn.post('/api/queryXmlDetaildata2', (request, response) => {
    response.json(find(passbookOf(memberOf(response)), expectShape(request.body, detail).mainId));
  });
  signedIn.get('/api/queryXmlDetaildata/:mainId/M011', (request, response) => {
    response.json(find(passbookOf(memberOf(response)), request.params.mainId));
  });

  // Hospitals go by their names here, which are unique.
  signedIn.get('/api/getHospitalListByApp', (_request, response) => {
    // `distinct` skips records without a hospital name. Its map keeps the place of the first
    // record with a name but the contents of the last.
    const hospitals = distinct(passbookOf(memberOf(response)), ({ hospName }) => hospName);
    response.json({ dataList: hospitals.map(({ hospName }) => ({ hospitalId: hospName, hospitalName: hospName })) });
  });

  signedIn.get('/api/getDiseaseCodeListByApp/:name', (request, response) => {
    // The word 'null' in the path asks for the full list, as an empty text is included in every
    // name.
    const part = request.params.name === 'null' ? '' : request.params.name;
    // Code and name are joined before the search, so a part of either finds the disease: both 'J0'
    // and 'cold' would match 'J00 cold'.
    const diseases = distinct(passbookOf(memberOf(response)), ({ diseaseCode }) => diseaseCode).map(
      ({ diseaseCode, diseaseName }) => ({ diseaseCode, displayName: `${diseaseCode} ${diseaseName}` }),
    );
    response.json({ dataList: diseases.filter(({ displayName }) => displayName.includes(part)) });
  });

  signedIn.post('/api/uploadJsonByApp', async (request, response) => {
    const { file } = await readForm(request);
    // A form field can also be plain text or absent, and neither has the `text()` that is called
    // next.
    if (!(file instanceof Blob)) throw new Refusal(400, 'file: a file is expected');
    // Parsed for the sake of the error alone: malformed JSON throws before the OK is sent, and the
    // result isn't kept.
    JSON.parse(await file.text());
    sayOK(response);
  });
};
