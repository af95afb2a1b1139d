export const getGeneAnalysisAction = () => ({ type: 'GET_GENE_ANALYSIS_REQUEST' }) as const;
export const getSymptomAnalysisAction = () => ({ type: 'GET_SYMPTOM_ANALYSIS_REQUEST' }) as const;
