import { type ComponentRef, type ReactNode, useEffect, useMemo, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLatest } from '../../core/useLatest';
import type { FieldValue } from './faultOf';
import { focusRow } from './focusRow';
import { FormLine } from './FormLine';
import { fixed, type FormRow, isField } from './formRows';
import { linesOf } from './linesOf';
import type { FormPage } from './rowParts';
import { type FormState, useForm } from './useForm';

interface Props<Values extends { readonly [Id in keyof Values]: FieldValue }> {
  rows: readonly FormRow<Extract<keyof Values, string>>[];
  /** Holds what is typed and chosen, and checks it; from `useForm`. */
  form?: FormState<Values>;
  /** In place of `form`: shows the same rows with these values, fixed. */
  values?: Values;
  /** Hears what people type or choose, one value at a time. */
  onChange?: (id: Extract<keyof Values, string>, value: string) => void;
  /** What stands above the rows, and what follows them. */
  top?: ReactNode;
  children?: ReactNode;
  /** Red by default, since it asks for something. */
  starColor?: string;
}

/** Room above a row that is scrolled to, for the banner of the network. */
const MARGIN = 56;

/** A page of labelled rows from a table, which scrolls as a whole. */
export function Form<Values extends { readonly [Id in keyof Values]: FieldValue }>({
  rows,
  form,
  values,
  starColor,
  onChange,
  top,
  children,
}: Props<Values>) {
  const none = useForm({});
  const held = form ?? none;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const content = useRef<View>(null);
  const views = useRef(new Map<string, View>());
  const latest = useLatest({ rows, onChange });

  useEffect(
    () =>
      held.attach({
        rows: () => latest.current.rows,
        reveal: (id) => {
          const row = views.current.get(id);
          if (!row || !content.current) return;
          row.measureLayout(content.current, (_left, y) => scroll.current?.scrollTo({ y: y - MARGIN, animated: true }));
          focusRow(row);
        },
      }),
    [held, latest],
  );

  const page = useMemo<FormPage>(
    () => ({
      form: held,
      starColor,
      onChange: (id, value) => {
        held.edit(id, value);
        latest.current.onChange?.(id as Extract<keyof Values, string>, value);
      },
      hold: (id, view) => void (view ? views.current.set(id, view) : views.current.delete(id)),
    }),
    [held, latest, starColor],
  );

  const shown = rows.map((row) => (values && isField(row) ? fixed(row, values[row.id]) : row));
  return (
    <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      <View ref={content} style={styles.content}>
        {top}
        {shown.map((row, at) => (
          <FormLine key={isField(row) ? row.id : at} {...row} {...linesOf(shown, at)} page={page} />
        ))}
        {children}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 24 } });
