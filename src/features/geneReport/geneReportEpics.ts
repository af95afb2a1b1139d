import { requestEpic } from '../../core/store/requestEpic';
import { getGeneAnalysis, getSymptomAnalysis } from './geneReportService';

export const getGeneAnalysisEpic = requestEpic('GET_GENE_ANALYSIS', getGeneAnalysis);
export const getSymptomAnalysisEpic = requestEpic('GET_SYMPTOM_ANALYSIS', getSymptomAnalysis);
