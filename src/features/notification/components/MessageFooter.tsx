import { PageFooter, WideButton } from '../../../components/page/PageFooter';
import { DEVICE_W } from '../../../core/deviceConstants';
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
  const isPair = hasArticle(message) && hasActivity(message);
  const width = isPair ? undefined : DEVICE_W - 40;
  return (
    (hasArticle(message) || hasActivity(message)) && (
      <PageFooter>
        {hasArticle(message) && (
          <WideButton
            isSecond={isPair}
            width={width}
            label={I18n.t('glucose.notification.button.article')}
            onPress={onArticle}
          />
        )}
        {hasActivity(message) && (
          <WideButton width={width} label={I18n.t('glucose.notification.button.activity')} onPress={onActivity} />
        )}
      </PageFooter>
    )
  );
}
