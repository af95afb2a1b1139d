import { useState } from 'react';
import { faultOf, type Field, type FieldValue } from './faultOf';
import { type FieldRow, type FormRow, isField } from './formRows';

type FormValues<Values> = { readonly [Id in keyof Values]: FieldValue };

/** The rows on the screen, which the form needs to judge its values. */
interface Page {
  rows: () => readonly FormRow[];
  reveal: (id: string) => void;
}

const UNKNOWN: Field = { value: undefined, isJudged: false };

/** What a form holds. It lives beside the screen, so that a keystroke redraws one row. */
export class FormState<Values extends FormValues<Values>> {
  #fields = new Map<string, Field>();
  #listeners = new Set<() => void>();
  #page?: Page;

  constructor(values: Values) {
    this.set(values);
  }

  /** All values as they are now. */
  get values(): Values {
    return Object.fromEntries([...this.#fields].map(([id, { value }]) => [id, value])) as Values;
  }

  /** Takes values that nobody has typed: what was loaded or saved, or follows from another field. */
  set(values: Partial<Values>) {
    for (const [id, value] of Object.entries<FieldValue>(values)) this.#fields.set(id, { value, isJudged: false });
    this.#tell();
  }

  /**
   * Whether all is filled in and right. If not, the fields at fault are marked and the first comes into view: missing ones
   * before wrong ones.
   */
  check() {
    const rows = this.#page?.rows().filter(isField) ?? [];
    const atFault = (fault: string) => rows.filter((row) => faultOf(row, this.field(row.id)) === fault);
    const faulty: FieldRow[] = [...atFault('missing'), ...atFault('wrong')];
    for (const { id } of faulty) this.#fields.set(id, { value: this.field(id).value ?? '', isJudged: true });
    this.#tell();
    const [first] = faulty;
    if (first) this.#page?.reveal(first.id);
    return !first;
  }

  // For the form on the screen

  field = (id: string) => this.#fields.get(id) ?? UNKNOWN;

  edit(id: string, value: string) {
    this.#fields.set(id, { value, isJudged: true });
    this.#tell();
  }

  subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  attach(page: Page) {
    this.#page = page;
    return () => {
      this.#page = undefined;
    };
  }

  #tell() {
    this.#listeners.forEach((listener) => listener());
  }
}

/** Holds the values of a `Form`, beginning with those given. */
export const useForm = <Values extends FormValues<Values>>(values: Values) => useState(() => new FormState(values))[0];
