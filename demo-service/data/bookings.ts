import { Refusal } from '../service';
import type { Member } from './members';

export interface Booking<Status extends string = string> {
  id: number;
  /** Who booked. */
  member: Member;
  status: Status;
  /** The place that it takes: a day at a hospital, a slot in a health room, an activity. */
  spot: string;
}

/**
 * Everybody's bookings of one kind. Places belong to the service, and are counted, never kept: whoever deletes or moves a
 * booking gives its place back.
 */
export class Bookings<Row extends Booking> {
  #rows: readonly Row[];
  #lastId: number;

  constructor(
    rows: readonly Row[],
    /** What each status is called. */
    readonly states: Readonly<Record<Row['status'], string>>,
    /** With one of these a booking takes no place. */
    private readonly placeless: readonly Row['status'][] = [],
  ) {
    this.#rows = rows;
    this.#lastId = rows.reduce((last, { id }) => Math.max(last, id), 0);
  }

  /** In the order in which they were made. */
  of = (member: Member) => this.#rows.filter((row) => row.member === member);
  at = (spot: string) => this.#rows.filter((row) => row.spot === spot);
  /** How many places of a spot are gone. */
  taken = (spot: string) => this.at(spot).filter(({ status }) => !this.placeless.includes(status)).length;

  /** Whoever booked it. */
  get = (id: string | number) => this.#rows.find((row) => String(row.id) === String(id));

  /** One of the member's own, by the id in a path or body. */
  find(member: Member, id: string | number) {
    const found = this.of(member).find((row) => String(row.id) === String(id));
    if (!found) throw new Refusal(404, `Nothing was booked under ${id}`);
    return found;
  }

  add(given: Omit<Row, 'id'>) {
    const row = { ...given, id: ++this.#lastId } as Row;
    this.#rows = [...this.#rows, row];
    return row;
  }

  remove(row: Row) {
    this.#rows = this.#rows.filter((candidate) => candidate !== row);
  }

  /** What the hospital, the health room or the organiser says. False when it is no booking or status of this kind. */
  decide(id: number, status: string) {
    const row = this.get(id);
    if (!row || !Object.hasOwn(this.states, status)) return false;
    row.status = status;
    return true;
  }
}
