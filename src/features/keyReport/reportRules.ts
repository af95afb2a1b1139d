import { showDate } from '../../components/dateFormat';
import { calStringLength } from '../../components/fields/heightUtils';
import { AppGlobal } from '../../core/AppGlobal';
import { DEVICE_W, IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { BLANK } from '../../i18n/localeUtils';
import type { Fragment } from './htmlText';
import {
  type CheckValue,
  type HraResult,
  type LatestKeyReport,
  type PreHraReport,
  resultsOf,
} from './keyReportRecords';

const IS_WIDE_SCREEN = DEVICE_W - 131 > 280;
const SHORT_DESCRIPTION = IS_SMALLER_DEVICE ? 17 : IS_WIDE_SCREEN ? 27 : 23;

/** Whether the line below an organ's name has more to say than it can show. */
export const isLongDescription = (description: string) => calStringLength(description) > SHORT_DESCRIPTION;

/** Whether the service has nothing to show on an organ. */
export function checkNoData({ severity, definition, effect }: LatestKeyReport, report: PreHraReport) {
  if (severity === 'DEBUG') return true;
  return !definition && !effect && resultsOf(report).length === 0;
}

/** The lines of the suggestions: the advice of each result, then departments and examinations. */
export const suggestionsOf = (results: readonly HraResult[]): Fragment[] =>
  results.flatMap(({ sugMsg, sugDept, sugExam }) => [
    sugMsg,
    {
      plain: [
        sugDept && `${I18n.t('keyReport.sugDept')}:${BLANK}${sugDept}`,
        sugExam && `${I18n.t('keyReport.sugExam')}:${BLANK}${sugExam}`,
      ]
        .filter(Boolean)
        .join(BLANK),
    },
  ]);

/** Where and when the values were measured, each source once. */
export function sourcesOf(values: readonly CheckValue[]) {
  const lines = values.map(({ checkDate, hospitalName }) => `${checkDate}  ${hospitalName}`.trim());
  return [...new Set(lines)].filter(Boolean).join('\n');
}

export const standardOf = ({ stdValueDesc, unit }: CheckValue) => `${stdValueDesc} ${unit}`.trim();

/** When the engine last ran; empty if the service gives no date. */
export const lastRunOf = ({ hra }: PreHraReport) => showDate(hra?.runEnd, AppGlobal.formatDateTime, '');
