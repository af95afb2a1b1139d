import * as v from 'valibot';
import { givenList, listOf, text, value } from '../../../core/http/fields';
import { get, path } from '../../../core/http/service';
import { bookingFile } from '../../reservations/bookingFile';

/** What a hospital offers to the members of a company. */
export const checkupProgram = v.object({
  id: value,
  hospitalId: value,
  hospitalName: text,
  crLevelDesc: text,
  progDesc: text,
  /** The year that the checkup counts for. */
  progYear: value,
  contactDesc: text,
  /** Stands in where the first is empty. */
  contactDesc2: text,
  files: listOf(bookingFile),
});
export type CheckupProgram = v.InferOutput<typeof checkupProgram>;

/** On tour the checkup comes to the company. */
export type ProgramType = 'TOUR' | 'YEAR';
export const programTypeOf = (isTour: boolean): ProgramType => (isTour ? 'TOUR' : 'YEAR');

export const getProgramListService = (ruleId: string | number, progType: ProgramType) =>
  get(path`client/booking/programList/${ruleId}/${progType}`, givenList(checkupProgram));
