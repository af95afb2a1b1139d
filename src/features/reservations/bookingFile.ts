import * as v from 'valibot';
import { text, value } from '../../core/http/fields';

/** A file that goes with a program, a package or a reservation of a checkup. */
export const bookingFile = v.object({ id: value, name: text });
export type BookingFile = v.InferOutput<typeof bookingFile>;
