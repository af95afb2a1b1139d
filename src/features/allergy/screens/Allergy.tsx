import { useRef, useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { openLink } from '../../../components/web/openLink';
import type { PageHandle } from '../../../components/web/PageViewProps';
import { readMessage } from '../../../components/web/readMessage';
import { WebPage } from '../../../components/web/WebPage';
import { appConfig } from '../../../core/appConfig';
import { useSystemBack } from '../../../core/ports/systemBack';
import { I18n } from '../../../i18n/I18n';
import { BackButton, MenuHeaderButton } from '../../../navigation/headerButtons';
import { useHeader } from '../../../navigation/useHeader';
import { patchPostMessageFunction } from '../patchPostMessageFunction';

/** The service's pages on allergies. A page may give the header a title and a way back. */
export function Allergy() {
  const page = useRef<PageHandle>(null);
  const [headerTitle, setHeaderTitle] = useState<string | null>(null);
  const title = I18n.t('menu.label.AllergyNavigator');

  const goBack = () => {
    page.current?.goBack();
    setHeaderTitle(null);
  };
  const isDeep = headerTitle !== null;
  useSystemBack(goBack, isDeep);
  useHeader({ title: headerTitle || title, left: isDeep ? <BackButton onPress={goBack} /> : <MenuHeaderButton /> });

  const onMessage = (posted: string) => {
    const { action, href, title: announced } = readMessage(posted) ?? {};
    if (action === 'link' && typeof href === 'string') openLink(href);
    if (action === 'change') setHeaderTitle(typeof announced === 'string' ? announced : '');
  };
  const onError = () => {
    console.warn('render WebView Error!!');
    setHeaderTitle(null);
    showAlert({ title: I18n.t('Network.notConnectedMsg') });
  };

  return (
    <ScreenPage>
      <WebPage
        ref={page}
        uri={`${appConfig.allergyUrl}eventWeb/tolvyallergieweb/`}
        title={title}
        script={patchPostMessageFunction}
        onMessage={onMessage}
        onBack={() => setHeaderTitle(null)}
        onError={onError}
      />
    </ScreenPage>
  );
}
