import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, lift, space, text } from '../../../components/theme';
import { images } from '../../../images/images';
import type { HraResult } from '../keyReportRecords';
import { getOrganIcon, getSeverityIcon } from '../organs';
import { isLongDescription } from '../reportRules';

const HEIGHT = 88;
const LONG_NAME = 24;

interface Props {
  title?: Pick<HraResult, 'keyCode' | 'ruleName' | 'severity' | 'description'>;
  /** Parts the title from what follows. */
  hasLine?: boolean;
  children: ReactNode;
}

/** A report below its organ's name and a line on the finding. A long line opens over the report. */
export const TitledPage = ({ title, hasLine = false, children }: Props) => (
  // Without a view of its own the title would lie over all of the app that isn't raised itself, such as banners.
  <View collapsable={false} style={styles.page}>
    <View style={[styles.room, hasLine && styles.line]}>
      {title && <Title key={title.description} {...title} hasLine={hasLine} />}
    </View>
    {children}
  </View>
);

type TitleProps = NonNullable<Props['title']> & Pick<Props, 'hasLine'>;

function Title({ keyCode, ruleName, severity, description, hasLine }: TitleProps) {
  const [isExpanded, setExpanded] = useState(false);
  const isShowExpandedBtn = isLongDescription(description);
  const organ = getOrganIcon(keyCode);
  const sign = getSeverityIcon(severity);
  return (
    <TouchableOpacity
      accessibilityRole={isShowExpandedBtn ? 'button' : undefined}
      aria-expanded={isShowExpandedBtn ? isExpanded : undefined}
      activeOpacity={1}
      disabled={!isShowExpandedBtn}
      onPress={() => setExpanded(!isExpanded)}
      style={[styles.panel, hasLine && styles.line, isExpanded ? lift : styles.collapsed]}
    >
      {organ && <Image source={organ} style={styles.organ} />}
      <View style={styles.texts}>
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          style={[styles.name, ruleName.length > LONG_NAME && styles.longName]}
        >
          {ruleName}
        </Text>
        <View style={styles.finding}>
          {sign && <Image source={sign} style={styles.sign} />}
          <Text numberOfLines={isExpanded ? 10 : 1} style={styles.description}>
            {description}
          </Text>
          {isShowExpandedBtn && (
            <Image
              source={isExpanded ? images.ic_tablecell_arrow_blue_close : images.ic_tablecell_arrow_blue_open}
              style={styles.arrow}
            />
          )}
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // An open title lies over what follows.
  room: { height: HEIGHT, zIndex: 1 },
  line: { borderBottomWidth: hairline, borderBottomColor: color.bandLine },
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    minHeight: HEIGHT,
    padding: space.l,
    flexDirection: 'row',
    backgroundColor: color.white,
  },
  collapsed: { maxHeight: HEIGHT, overflow: 'hidden' },
  organ: { width: 56, height: 56 },
  texts: { flex: 1, marginLeft: space.l, paddingTop: 4 },
  name: { ...text.title, color: color.ink },
  longName: { fontSize: 10 },
  finding: { marginTop: 4, flexDirection: 'row', alignItems: 'flex-start', gap: 7 },
  sign: { width: 20, height: 20, marginTop: 1 },
  description: { ...text.sub, flex: 1, color: color.inkSoft },
  arrow: { width: 13, height: 9, marginTop: 7, marginLeft: -4 },
});
