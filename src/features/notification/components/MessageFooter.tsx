import { StyleSheet, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { hasActivity, hasArticle } from '../messageLinks';
import type { PushMessage } from '../notificationService';

interface Props {
  message: PushMessage;
  onArticle: () => void;
  onActivity: () => void;
}

/** Where a message leads: to its article, its activity, or both. */
export function MessageFooter({ message, onArticle, onActivity }: Props) {
  const buttons = [
    hasArticle(message) && { label: I18n.t('glucose.notification.button.article'), onPress: onArticle },
    hasActivity(message) && { label: I18n.t('glucose.notification.button.activity'), onPress: onActivity },
  ].filter((button) => button !== false);
  const isAlone = buttons.length === 1;
  if (buttons.length === 0) return null;
  return (
    <View style={sharedStyles.footerContainer}>
      <View style={[sharedStyles.footerButtonContainer, isAlone ? styles.alone : styles.pair]}>
        {buttons.map(({ label, onPress }, index) => {
          const isMain = index === buttons.length - 1;
          return (
            <TolvyTouchableOpacity
              key={label}
              accessibilityRole="button"
              activeOpacity={0.8}
              onPress={onPress}
              style={[sharedStyles.footerBtn, !isMain && styles.second]}
            >
              <Text style={[sharedStyles.footerTxt, styles.label, !isMain && styles.secondLabel]}>{label}</Text>
            </TolvyTouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  alone: { paddingHorizontal: 20 },
  pair: { gap: 12 },
  label: { fontWeight: 'bold', textAlign: 'center' },
  second: { borderWidth: 1, borderColor: color.primary, backgroundColor: color.white },
  secondLabel: { color: color.primary },
});
