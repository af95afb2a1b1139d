import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { color, hairline, text } from '../theme';
import { EditableRow } from './EditableRow';
import { FixedRow } from './FixedRow';
import { type FormRow, isField } from './formRows';
import type { RowLines } from './linesOf';
import type { FormPage } from './rowParts';

type Props = FormRow & RowLines & { page: FormPage };

/** One row of a form. It is drawn again only when something in it changes. */
export const FormLine = memo(function FormLine({ page, isTop, isBottom, hasLine, isJoined, ...row }: Props) {
  const lines = { isTop, isBottom, hasLine, isJoined };
  if (isField(row)) {
    return (
      <View ref={(view) => page.hold(row.id, view)}>
        <EditableRow row={row} lines={lines} page={page} />
      </View>
    );
  }
  if (row.kind === 'value') return <FixedRow row={row} lines={lines} star={page} />;
  if (row.kind === 'gap') return <View style={{ height: row.height ?? 24 }} />;
  if (row.kind === 'notice') return <Text style={styles.notice}>{row.text}</Text>;
  return (
    <View style={[styles.section, isTop && styles.top]}>
      <Text accessibilityRole="header" style={styles.title}>
        {row.label}
      </Text>
      {row.fault && (
        <Text accessibilityRole="alert" style={styles.fault}>
          {row.fault}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderColor: color.line,
    backgroundColor: color.band,
  },
  top: { borderTopWidth: hairline },
  title: { ...text.sub, flexShrink: 1, color: color.inkMuted },
  fault: { ...text.caption, color: color.redText },
  notice: { ...text.caption, paddingVertical: 9, paddingHorizontal: 16, color: color.inkMuted },
});
