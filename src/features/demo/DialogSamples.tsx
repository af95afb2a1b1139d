/*
 * Opens the dialogs, the tips and the full pages that cover the app, each from a button of its
 * own. One state value names what is shown, and each element compares it with its own name, so
 * opening one closes another. Confirm, cancel and close all lead to the same reset to null. The
 * alerts are the exception: they are called as functions and leave this state alone.
 */
import { useState } from 'react';
import { Dialog } from '../../components/dialogs/Dialog';
import { DialogFunc } from '../../components/dialogs/DialogFunc';
import { FullPage } from '../../components/page/FullPage';
import { GradientPage } from '../../components/page/GradientPage';
import { LoadingWithTip } from '../../components/dialogs/LoadingWithTip';
import { Overlay } from '../../components/overlay/Overlay';
import { showAlert } from '../../components/dialogs/showAlert';
import { VersionDialog } from '../../components/dialogs/VersionDialog';
import { WebPage } from '../../components/web/WebPage';
import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * Null means that nothing is shown. One value instead of a flag for each makes two at once
 * impossible.
 */
type Shown = 'message' | 'question' | 'answer' | 'version' | 'waiting' | 'done' | 'page' | 'gradient' | null;

const SECOND = 1000;

/** What lies over the whole app. One of them shows at a time. */
export function DialogSamples() {
  const [shown, setShown] = useState<Shown>(null);
  const close = () => setShown(null);
  // Returns the press handler rather than running at once, so it can be called while rendering. It
  // takes just the two tips: they get no callback for closing, and the timer is what takes them
  // down.
  const showForASecond = (tip: 'waiting' | 'done') => () => {
    setShown(tip);
    setTimeout(close, SECOND);
  };
  // Shared by the question, the DialogFunc sample and the second alert, so that the same text can
  // be compared in all three.
  const content = '您的資料尚未儲存，確定要離開嗎？';
  // Most of these stay mounted and get their visibility as a prop. GradientPage gets no such prop,
  // so it is mounted only while shown and is wrapped in an Overlay, where both the overlay and the
  // back button close it.
  return (
    <>
      <Sample title="Dialog">
        <DemoButton label="Message" onPress={() => setShown('message')} />
        <DemoButton label="Question" onPress={() => setShown('question')} />
        <DemoButton label="DialogFunc" onPress={() => setShown('answer')} />
        <DemoButton label="VersionDialog" onPress={() => setShown('version')} />
        <DemoButton
          label="Two alerts"
          onPress={() => {
            // Both alerts are requested within one press, so the second call comes before the
            // first can be answered. This one has a title and leaves the buttons to showAlert.
            showAlert({ title: '儲存失敗', content: '請稍後再試。' });
            // The reverse case: no title, but two buttons of its own. They carry only a text, so a
            // press on either has nothing further to run here.
            showAlert({ content, buttons: [{ text: I18n.t('common.cancel') }, { text: I18n.t('common.confirm') }] });
          }}
        />
      </Sample>
      <Sample title="LoadingWithTip">
        <DemoButton label="Mask(Container State)" onPress={showForASecond('waiting')} />
        <DemoButton label="Mask(Store State)" onPress={showForASecond('waiting')} />
        <DemoButton label="Done" onPress={showForASecond('done')} />
      </Sample>
      <Sample title="Pages">
        <DemoButton label="FullPage" onPress={() => setShown('page')} />
        <DemoButton label="GradientPage" onPress={() => setShown('gradient')} />
      </Sample>

      <Dialog show={shown === 'message'} title="儲存成功" confirmFun={close} cancelFun={close} />
      <Dialog
        show={shown === 'question'}
        title="離開"
        content={content}
        showCancel
        confirmFun={close}
        cancelFun={close}
      />
      <DialogFunc show={shown === 'answer'} content={content} showCancel confirmFun={close} cancelFun={close} />
      <VersionDialog
        show={shown === 'version'}
        content={I18n.t('versionCheck.message')}
        confirmFun={close}
        cancelFun={close}
      />
      <LoadingWithTip show={shown === 'waiting'} displayText={I18n.t('keyReport.loading')} />
      <LoadingWithTip
        show={shown === 'done'}
        displayText={I18n.t('pregnancy.submit')}
        iconSource={images.img_alert_done}
      />
      <FullPage isVisible={shown === 'page'} title="FullPage" onClose={close}>
        <WebPage uri={`${AppGlobal.url}privacyPolicy.html`} title="WebPage" />
      </FullPage>
      {shown === 'gradient' && (
        <Overlay onClose={close}>
          <GradientPage title="GradientPage" onBack={close}>
            {null}
          </GradientPage>
        </Overlay>
      )}
    </>
  );
}
