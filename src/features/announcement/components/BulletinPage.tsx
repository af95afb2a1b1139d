import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, SectionList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { Gap } from '../../../components/page/Gap';
import { ListEnd } from '../../../components/page/ListEnd';
import { RowLine } from '../../../components/page/RowLine';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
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
  /** The places of the groups that show their announcements. */
  open: readonly number[];
  onOpen: (open: readonly number[]) => void;
  onArticle: (id: string | number) => void;
  footer?: ReactNode;
}

interface Section {
  key: string;
  group?: BulletinGroup;
  data: readonly (BulletinItem & { isNew?: boolean })[];
}

/** The system's own announcements: what is new, then all of them by their kind. */
export function BulletinPage({ banner, groups, open, onOpen, onArticle, footer }: Props) {
  const toggle = (at: number) => onOpen(open.includes(at) ? open.filter((other) => other !== at) : [...open, at]);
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
      ListEmptyComponent={<EmptyState text={I18n.t('common.error.noData')} />}
      ListHeaderComponent={groups.length > 0 ? <Banner source={banner} /> : null}
      renderSectionHeader={({ section: { key, group } }) => {
        if (!group) return null;
        const isOpen = open.includes(Number(key));
        const icon = ICONS[group.typeId];
        return (
          <>
            {key === '0' && news.length > 0 && <Gap />}
            <TouchableOpacity
              accessibilityRole="button"
              aria-expanded={isOpen}
              activeOpacity={0.6}
              onPress={() => toggle(Number(key))}
              style={styles.head}
            >
              {icon !== undefined && <Image source={icon} style={styles.icon} />}
              <Text numberOfLines={1} style={styles.name}>
                {group.typeDesc}
              </Text>
              <Image source={isOpen ? images.ic_arrow_up_gray : images.ic_arrow_down_gray} style={styles.arrow} />
              {!isOpen && <RowLine />}
            </TouchableOpacity>
            {isOpen && group.list.length === 0 && (
              <View style={styles.none}>
                <Text style={styles.noneText}>{I18n.t('common.error.noData')}</Text>
                <RowLine />
              </View>
            )}
          </>
        );
      }}
      renderItem={({ item: { id, title, onlineDate, isNew }, index }) => (
        <AnnouncementRow
          id={id}
          title={title}
          sign="dot"
          isNew={isNew}
          date={onlineDate}
          isLast={isNew && index === news.length - 1}
          onOpen={onArticle}
        />
      )}
      ListFooterComponent={
        <>
          {footer}
          <ListEnd />
        </>
      }
      initialNumToRender={14}
      windowSize={7}
    />
  );
}

const styles = StyleSheet.create({
  head: {
    height: 60,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: color.white,
  },
  icon: { width: 24, height: 24 },
  name: { ...text.title, flex: 1, color: color.ink },
  arrow: { width: 13, height: 9 },
  none: { height: 48, paddingHorizontal: 16, justifyContent: 'center', backgroundColor: color.white },
  noneText: { ...text.sub, color: color.inkSoft },
});
