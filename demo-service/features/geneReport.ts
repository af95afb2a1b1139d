/*
 * Reports gene results in three views: the content of one checkup, a list by gene and a list by
 * symptom. The first view takes the checkup from the path, while the other two use the first
 * checkup with genes. Results come from the shared gene groups, so the checkup contributes dates
 * and names but no results of its own. Without a gene test the answer is an empty array.
 */
import { checkupsOf } from '../data/checkups';
import { GENE_GROUPS, SYMPTOMS } from '../data/genes';
import type { Member } from '../data/members';
import { type Feature, memberOf } from '../service';
import { checkupOf } from './healthReport';

/**
 * Flattened once for the lookups by gene; if a gene occurs twice, `find` uses the row of the
 * earlier group.
 */
const rows = GENE_GROUPS.flatMap((group) => group.rows);

/**
 * Takes the first match, so it is the latest test as long as `checkupsOf` lists the newest checkup
 * first.
 */
const latestTest = (member: Member) => checkupsOf(member).find(({ hasGenes }) => hasGenes);

export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/api/healthReport/geneReportContent/:id', (request, response) => {
    const { date, formName, hospitalName, hasGenes } = checkupOf(memberOf(response), request.params.id);
    if (!hasGenes) return void response.json([]);
    response.json({
      info: [{ check_Date: date.replaceAll('-', '/'), form_name: formName, hospital_name: hospitalName }],
      list: GENE_GROUPS.map(({ id, name, rows: results }) => ({
        id,
        name,
        array: results.map(({ block, ...row }, index) => {
          // Rows of a group that share a block are shown merged. With blocks A, A, B the second
          // row gets mergeCount 2 and mergeIndex 2, as the index counts from 1. A row without a
          // block gets an empty list, hence merge false and zeros.
          const together = results.filter((other) => block && other.block === block);
          return {
            ...row,
            result_id: `${id}-${index}`,
            merge: Boolean(block),
            mergeCount: together.length,
            mergeIndex: results.slice(0, index + 1).filter((other) => together.includes(other)).length,
          };
        }),
      })),
    });
  });

  signedIn.get('/api/geneReport/geneAnalysis', (_request, response) => {
    const test = latestTest(memberOf(response));
    if (!test) return void response.json([]);
    // The set drops repeated genes and keeps the first place of each, so tested genes precede
    // those known from symptoms alone.
    const names = [...new Set([...rows.map(({ gene }) => gene), ...SYMPTOMS.flatMap(({ genes }) => genes)])];
    response.json(
      names.map((gene) => {
        // A gene without a row stays undefined, and spreading that adds nothing: the entry then
        // has just `gene` and `symptom`.
        const tested = rows.find((row) => row.gene === gene);
        const related = SYMPTOMS.filter(({ genes }) => genes.includes(gene)).map(({ symptomName }) => symptomName);
        return {
          gene,
          symptom: related.join('、'),
          ...(tested && {
            result: tested.result,
            light: tested.light,
            lastCheckDate: test.date.replaceAll('-', '/'),
            hospital_name: test.hospitalName,
            name: test.formName,
          }),
        };
      }),
    );
  });

  signedIn.get('/api/geneReport/symptomAnalysis', (_request, response) => {
    const test = latestTest(memberOf(response));
    if (!test) return void response.json([]);
    response.json(
      SYMPTOMS.map(({ symptomName, warning, genes }) => ({
        symptomName,
        warning,
        array: genes.map((gene) => {
          // Untested genes stay in the array with null for light and date. The date keeps its
          // hyphens here, unlike the slashes in the list by gene.
          const tested = rows.find((row) => row.gene === gene);
          return { gene, light: tested?.light ?? null, lastCheckDate: tested ? test.date : null };
        }),
      })),
    );
  });
};
