/*
 * Sends each row of a form to what draws its kind: fields to `EditableRow`, values to `FixedRow`,
 * while gaps, notices and bands are drawn on the spot. `Form` spreads the row and its lines into
 * single props, so `memo` can compare them one by one.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { SectionBand } from '../fields/SectionBand';
import { EditableRow } from './EditableRow';
import { FixedRow } from './FixedRow';
import { type FormRow, isField } from './formRows';
import type { RowLines } from './linesOf';
import type { FormPage } from './rowParts';

type Props = FormRow & RowLines & { page: FormPage };

/** One row of a form. It is drawn again only when something in it changes. */
export const FormLine = memo(function FormLine({ page, isTop, isBottom, hasLine, isJoined, ...row }: Props) {
  // Joined only here: as a prop, an object made anew at each drawing would defeat `memo`.
  const lines = { isTop, isBottom, hasLine, isJoined };
  if (isField(row)) {
    // Registers the view by id, so that `Form` can scroll to it. React passes null when the view
    // goes, and `hold` then forgets it.
    return (
      <View ref={(view) => page.hold(row.id, view)}>
        <EditableRow row={row} lines={lines} page={page} />
      </View>
    );
  }
  if (row.kind === 'value') return <FixedRow row={row} lines={lines} starColor={page.starColor} />;
  // A height of 0 stays 0, and only an absent one becomes 24.
  if (row.kind === 'gap') return <View style={{ height: row.height ?? 24 }} />;
  if (row.kind === 'notice') return <Text style={styles.notice}>{row.text}</Text>;
  return <SectionBand title={row.label} fault={row.fault} isTop={isTop} />;
});

const styles = StyleSheet.create({
  notice: { ...text.caption, paddingVertical: 9, paddingHorizontal: 16, color: color.inkMuted },
});
