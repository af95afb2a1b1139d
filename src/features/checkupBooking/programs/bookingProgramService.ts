import * as v from 'valibot';
import { givenList, listOf, text, value } from '../../../core/http/fields';
import { get, path } from '../../../core/http/service';
import { bookingFile } from '../../reservations/bookingFile';

/** A package of a program. */
const subProgram = v.object({ id: value, subName: text, subDesc: text, files: listOf(bookingFile) });
export type SubProgram = v.InferOutput<typeof subProgram>;

export const getProgramSubListService = (progId: string | number) =>
  get(path`client/booking/programSubList/${progId}`, givenList(subProgram));
