import { color } from '../../components/theme';
import { I18n } from '../../i18n/I18n';
import type { SymptomGeneRow } from './geneReportService';

/** What a test has found; the service has two words of its own for it. */
export function setResultText(result: string) {
  if (result === 'Normal') return I18n.t('healthReportGene.normal');
  return result === 'Mutation' ? I18n.t('healthReportGene.mutation') : result;
}

const LIGHT_COLORS: Record<string, string> = {
  red: 'rgb(255,49,33)',
  yellow: 'rgb(255,149,0)',
  green: 'rgb(106,211,33)',
};

/** The colour of a gene beside its symptom. One that was never tested is faint. */
export const setSubDataColor = ({ light, lastCheckDate }: SymptomGeneRow) =>
  LIGHT_COLORS[light] ?? (lastCheckDate ? color.inkSoft : 'rgba(74,74,74,0.2)');
