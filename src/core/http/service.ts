import type * as v from 'valibot';
import { AppGlobal } from '../AppGlobal';
import { parse } from '../parse';
import { appService, EmptyAnswer, type Query, refusePage, TRANSFER_TIME, withQuery } from './appService';

/** A place below the service's address whose values can't leave their segments. */
export type Path = string & { readonly isEncoded: true };

type Segment = string | number;
const encode = (value: Segment | readonly Segment[]) => [value].flat().map(encodeURIComponent).join(',');

/** path`api/report/${id}`: each value becomes one segment; a list becomes its values, joined by commas. */
export const path = (texts: TemplateStringsArray, ...values: readonly (Segment | readonly Segment[])[]) =>
  String.raw({ raw: texts }, ...values.map(encode)) as Path;

/** The whole address, for pictures and files that a view loads by itself. */
export const addressOf = (place: Path) => AppGlobal.url + place;

/** The data of an answer, if they are what the call gives. An empty answer counts where the shape takes null. */
async function read<Shape extends v.GenericSchema>(
  answer: Promise<unknown>,
  shape?: Shape,
): Promise<v.InferOutput<Shape>> {
  const data = refusePage(await answer);
  if (!shape) return data;
  try {
    return parse(shape, data);
  } catch (error) {
    throw data === null ? new EmptyAnswer() : error;
  }
}

const bodyOf = (body: unknown) =>
  body instanceof FormData ? ([body, false, TRANSFER_TIME] as const) : ([body, true] as const);

// The calls of the features. Each takes a path below the company's address and the shape of the answer.
export const get = <Shape extends v.GenericSchema>(place: Path, shape?: Shape, query?: Query) =>
  read(appService.get(addressOf(place), query), shape);
export const post = <Shape extends v.GenericSchema>(place: Path, body?: unknown, shape?: Shape, query?: Query) =>
  read(appService.post(withQuery(addressOf(place), query), ...bodyOf(body)), shape);
export const put = <Shape extends v.GenericSchema>(place: Path, body?: unknown, shape?: Shape) =>
  read(appService.put(addressOf(place), ...bodyOf(body)), shape);
export const del = <Shape extends v.GenericSchema>(place: Path, shape?: Shape) =>
  read(appService.del(addressOf(place)), shape);
