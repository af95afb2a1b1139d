import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, SectionList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { images } from '../../../images/images';
import type { BulletinGroup, BulletinItem } from '../announcementService';
import { AnnouncementRow } from './AnnouncementRow';
import { Banner } from './Banner';

const ICONS: Readonly<Record<string, ImageSourcePropType>> = {
  'Corvane-AnnounceType001': images.ic_tablecell_hotnews,
  'Corvane-AnnounceType002': images.ic_tablecell_activityinfo,
  'Corvane-AnnounceType003': images.ic_tabelcell_knowledge,
};

interface Props {
  banner?: ImageSourcePropType;
  groups: readonly BulletinGroup[];
  onArticle: (id: string | number) => void;
  footer?: ReactNode;
}

interface Section {
  key: string;
  group?: BulletinGroup;
  data: readonly (BulletinItem & { isNew?: boolean })[];
}

/** The system's own announcements: what is new, then all of them by their kind. */
export function BulletinPage({ banner, groups, onArticle, footer }: Props) {
  const [open, setOpen] = useState<readonly number[]>([]);
  const toggle = (at: number) => setOpen(open.includes(at) ? open.filter((other) => other !== at) : [...open, at]);
  const news = groups.flatMap(({ list }) => list.filter(({ newFlag }) => newFlag));
  const sections: Section[] = [
    { key: 'new', data: news.map((bulletin) => ({ ...bulletin, isNew: true })) },
    ...groups.map((group, at) => ({ key: String(at), group, data: open.includes(at) ? group.list : [] })),
  ];
  return (
    <SectionList
      sections={groups.length > 0 ? sections : []}
      keyExtractor={({ id }, at) => `${id} ${at}`}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={groups.length > 0 ? <Banner source={banner} /> : null}
      renderSectionHeader={({ section: { key, group } }) => {
        if (!group) return null;
        const isOpen = open.includes(Number(key));
        const icon = ICONS[group.typeId];
        return (
          <>
            {key === '0' && news.length > 0 && <View style={styles.band} />}
            <TouchableOpacity
              accessibilityRole="button"
              aria-expanded={isOpen}
              activeOpacity={0.6}
              onPress={() => toggle(Number(key))}
              style={[styles.head, !isOpen && styles.closed]}
            >
              {icon !== undefined && <Image source={icon} style={styles.icon} />}
              <Text numberOfLines={1} style={styles.name}>
                {group.typeDesc}
              </Text>
              <Image source={isOpen ? images.ic_arrow_up_gray : images.ic_arrow_down_gray} style={styles.arrow} />
            </TouchableOpacity>
          </>
        );
      }}
      renderItem={({ item: { id, title, onlineDate, isNew } }) => (
        <AnnouncementRow id={id} title={title} sign="dot" isNew={isNew} date={onlineDate} onOpen={onArticle} />
      )}
      ListFooterComponent={<>{footer}</>}
      initialNumToRender={14}
      windowSize={7}
    />
  );
}

const styles = StyleSheet.create({
  band: {
    height: 12,
    borderBottomWidth: hairline,
    borderColor: color.line,
    backgroundColor: color.band,
  },
  head: {
    height: 60,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: color.white,
  },
  closed: { borderBottomWidth: hairline, borderBottomColor: color.line },
  icon: { width: 24, height: 24 },
  name: { ...text.title, flex: 1, color: color.ink },
  arrow: { width: 13, height: 9 },
});
