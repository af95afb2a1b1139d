import { Readable } from 'node:stream';
import type { Request, Response, Router } from 'express';
import * as v from 'valibot';
import type { Member } from './data/members';
import type { Session, Sessions } from './sessions';

/** What the features of one running service share. */
export interface DemoService {
  members: Member[];
  sessions: Sessions;
  /** Tells what the service would send by SMS or mail. */
  log: (line: string) => void;
}

/** Every file in `features/` exports one as `feature`; the service finds it there. */
export type Feature = (routes: { open: Router; signedIn: Router }, service: DemoService) => void;

/** An answer other than 200, with a text for whoever reads the log of the app. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export const sessionOf = (response: Response) => response.locals.session as Session;

/** Who asks. Changes of the record are what the service remembers. */
export const memberOf = (response: Response) => sessionOf(response).member;

/** What many changes are answered with. It goes out as HTML, as plain texts of servers do. */
export const sayOK = (response: Response) => void response.send('OK');

/** The service's own address, for links to its pages. */
export const serviceOf = (request: Request) => `${request.protocol}://${request.get('host')}${request.baseUrl}`;

function keepFor<Owner extends object, Data>(create: (owner: Owner) => Data) {
  const kept = new WeakMap<Owner, Data>();
  return (owner: Owner): Data => {
    const data = kept.get(owner) ?? create(owner);
    kept.set(owner, data);
    return data;
  };
}

/** Something a feature keeps for each member, made when it is first asked for. */
export const perMember = <Data>(create: (member: Member) => Data) => keepFor(create);
/** The same for what all members share. */
export const perService = <Data>(create: (service: DemoService) => Data) => keepFor(create);

/** The body or query of a request, if it is what the call takes. */
export function expectShape<Shape extends v.GenericSchema>(given: unknown, shape: Shape): v.InferOutput<Shape> {
  const { success, output, issues } = v.safeParse(shape, given);
  if (success) return output;
  throw new Refusal(400, issues.map((issue) => `${v.getDotPath(issue) ?? ''}: ${issue.message}`).join('\n'));
}

/** The fields and files of a multipart form. */
export async function readForm(request: Request): Promise<Record<string, string | Blob>> {
  const type = request.get('content-type') ?? '';
  if (!type.startsWith('multipart/form-data')) throw new Refusal(400, 'This call takes a multipart form');
  const body = Readable.toWeb(request) as ReadableStream<Uint8Array>;
  const form = await new globalThis.Response(body, { headers: { 'content-type': type } }).formData();
  // The types know the phones' form alone, which can't be read.
  return Object.fromEntries(form as unknown as Iterable<[string, string | Blob]>);
}
