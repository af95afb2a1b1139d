import { PageFooter, WideButton } from '../../../components/page/PageFooter';
import { I18n } from '../../../i18n/I18n';
import { hasActivity, hasArticle } from '../messageLinks';
import type { PushMessage } from '../notificationService';

interface Props {
  message: PushMessage;
  onArticle: () => void;
  onActivity: () => void;
}

/** Where a message leads: to its article, its activity, or both. */
export const MessageFooter = ({ message, onArticle, onActivity }: Props) =>
  (hasArticle(message) || hasActivity(message)) && (
    <PageFooter>
      {hasArticle(message) && (
        <WideButton
          isSecond={hasActivity(message)}
          label={I18n.t('glucose.notification.button.article')}
          onPress={onArticle}
        />
      )}
      {hasActivity(message) && (
        <WideButton label={I18n.t('glucose.notification.button.activity')} onPress={onActivity} />
      )}
    </PageFooter>
  );
