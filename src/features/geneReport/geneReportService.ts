import { z } from 'zod';
import { flag, listOf, text } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

const geneAnalysisRow = z.looseObject({
  gene: text,
  result: text,
  light: text,
  symptom: text,
  /** Of the latest test; empty for a gene that was never tested. */
  lastCheckDate: text,
  hospital_name: text,
  name: text,
});
/** What is known of one gene, over all reports. */
export type GeneAnalysisRow = z.infer<typeof geneAnalysisRow>;

const symptomGeneRow = z.looseObject({ gene: text, light: text, lastCheckDate: text });
export type SymptomGeneRow = z.infer<typeof symptomGeneRow>;
const symptomAnalysisRow = z.looseObject({ symptomName: text, warning: flag, array: listOf(symptomGeneRow) });
/** A symptom and the genes that go with it. */
export type SymptomAnalysisRow = z.infer<typeof symptomAnalysisRow>;

export const getGeneAnalysis = () => get(path`api/geneReport/geneAnalysis`, z.array(geneAnalysisRow));
export const getSymptomAnalysis = () => get(path`api/geneReport/symptomAnalysis`, z.array(symptomAnalysisRow));
