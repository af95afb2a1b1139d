import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { RowLine } from '../../../components/page/RowLine';
import { Text } from '../../../components/text/Text';
import { color, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { hasActivity, hasArticle } from '../messageLinks';
import { timeLine } from '../messageTimes';
import type { MessageRow as Message } from '../notificationReducer';
import type { MessageWays } from '../useMessageWays';

export const ROW_HEIGHT = 72;

interface Props extends MessageWays {
  message: Message;
  /** Only while people choose rows. */
  isTicked?: boolean;
  onTick: (detailId: string) => void;
}

/** A message in the list. Its signs lead on also while people choose rows. */
export const MessageRow = memo(function MessageRow({
  message,
  isTicked,
  onTick,
  goToDetailPage,
  goToArticlePage,
  goToActivityPage,
}: Props) {
  const { pushTitle, isViewed } = message;
  const isEditing = isTicked !== undefined;
  const name = isViewed ? pushTitle : `${spoken('notRead')} ${pushTitle}`;
  const time = timeLine(message);
  const content = (
    <>
      <Text numberOfLines={1} style={[styles.title, isViewed ? styles.read : styles.unread]}>
        {pushTitle}
      </Text>
      <Text numberOfLines={1} style={styles.time}>
        {time}
      </Text>
    </>
  );
  return (
    <View style={styles.row}>
      <View style={[styles.mark, !isViewed && styles.unreadMark]} />
      {isEditing ? (
        <>
          <TouchableOpacity
            accessibilityRole="checkbox"
            accessibilityLabel={name}
            aria-checked={isTicked}
            onPress={() => onTick(String(message.detailId))}
            style={styles.tick}
          >
            <Image source={isTicked ? images.checkbutton_checked : images.checkbutton_default} style={styles.sign} />
          </TouchableOpacity>
          <View style={styles.content}>{content}</View>
        </>
      ) : (
        <TolvyTouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={`${name} ${time}`}
          activeOpacity={0.6}
          onPress={() => goToDetailPage(message)}
          style={[styles.content, styles.link]}
        >
          {content}
        </TolvyTouchableOpacity>
      )}
      {hasActivity(message) && (
        <Sign
          name={`${I18n.t('glucose.notification.button.activity')} ${pushTitle}`}
          icon={images.btn_appointment}
          onPress={() => goToActivityPage(message)}
        />
      )}
      {hasArticle(message) && (
        <Sign
          name={`${I18n.t('glucose.notification.button.article')} ${pushTitle}`}
          icon={images.btn_article}
          onPress={() => goToArticlePage(message)}
        />
      )}
      <RowLine />
    </View>
  );
});

interface SignProps {
  name: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

const Sign = ({ name, icon, onPress }: SignProps) => (
  <TolvyTouchableOpacity accessibilityRole="link" accessibilityLabel={name} onPress={onPress} style={styles.target}>
    <Image source={icon} style={styles.sign} />
  </TolvyTouchableOpacity>
);

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, paddingRight: 6, flexDirection: 'row', backgroundColor: color.white },
  mark: {
    position: 'absolute',
    top: 14,
    width: 4,
    height: 44,
    borderTopRightRadius: 2,
    borderBottomRightRadius: 2,
    backgroundColor: color.line,
  },
  unreadMark: { backgroundColor: color.accent },
  tick: { width: 52, paddingLeft: 16, justifyContent: 'center' },
  content: { flex: 1, justifyContent: 'center', gap: 3 },
  link: { paddingLeft: 16 },
  title: { ...text.body, color: color.ink },
  read: { opacity: 0.5 },
  unread: { fontWeight: 'bold' },
  time: { ...text.caption, color: color.inkMuted, fontVariant: ['tabular-nums'] },
  target: { width: 44, alignItems: 'center', justifyContent: 'center' },
  sign: { width: size.icon, height: size.icon },
});
