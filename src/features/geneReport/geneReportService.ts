import * as v from 'valibot';
import { dayAsWritten, flag, givenList, listOf, text } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

const geneAnalysisRow = v.looseObject({
  gene: text,
  result: text,
  light: text,
  symptom: text,
  /** Of the latest test; empty for a gene that was never tested. */
  lastCheckDate: dayAsWritten,
  hospital_name: text,
  name: text,
});
/** What is known of one gene, over all reports. */
export type GeneAnalysisRow = v.InferOutput<typeof geneAnalysisRow>;

const symptomGeneRow = v.looseObject({ gene: text, light: text, lastCheckDate: dayAsWritten });
export type SymptomGeneRow = v.InferOutput<typeof symptomGeneRow>;
const symptomAnalysisRow = v.looseObject({ symptomName: text, warning: flag, array: listOf(symptomGeneRow) });
/** A symptom and the genes that go with it. */
export type SymptomAnalysisRow = v.InferOutput<typeof symptomAnalysisRow>;

export const getGeneAnalysis = () => get(path`api/geneReport/geneAnalysis`, givenList(geneAnalysisRow));
export const getSymptomAnalysis = () => get(path`api/geneReport/symptomAnalysis`, givenList(symptomAnalysisRow));
