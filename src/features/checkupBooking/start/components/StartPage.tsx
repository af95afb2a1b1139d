import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '../../../../components/dialogs/showAlert';
import { PdfViewer } from '../../../../components/files/PdfViewer';
import { FailedLoad } from '../../../../components/page/FailedLoad';
import { PageFooter, WideButton } from '../../../../components/page/PageFooter';
import { Text } from '../../../../components/text/Text';
import { color, text } from '../../../../components/theme';
import { addressOf, path } from '../../../../core/http/service';
import { I18n } from '../../../../i18n/I18n';
import type { ResvRule } from '../bookingHealthService';

interface Props {
  resvRule: ResvRule;
  isTour: boolean;
  onStart: () => void;
}

/** How many special checks and questionnaires a checkup on tour takes. */
function tourNotice({ specialChk, specialDNotes, companyDnoteId }: ResvRule) {
  const checks = specialChk
    ? [I18n.t('bookingIndex.bookingDesc1'), specialChk, I18n.t('bookingIndex.bookingDesc2')]
    : [I18n.t('bookingIndex.bookingDesc4')];
  const questionnaires = specialDNotes.length + (companyDnoteId ? 1 : 0);
  return [...checks, questionnaires, I18n.t('bookingIndex.bookingDesc3')].join('');
}

/** The rule of the company, to be read before anything is booked. */
export function StartPage({ resvRule, isTour, onStart }: Props) {
  const [hasFailed, setFailed] = useState(false);
  const unreadable = I18n.t('bookingIndex.error.readPDFFile');
  return (
    <>
      {isTour && <Text style={styles.notice}>{tourNotice(resvRule)}</Text>}
      <View style={styles.document}>
        {hasFailed ? (
          <FailedLoad text={unreadable} onRetry={() => setFailed(false)} />
        ) : (
          resvRule.rule?.fileName !== '' && (
            <PdfViewer
              source={{ uri: addressOf(path`client/booking/file?booking.pdf`) }}
              title={I18n.t('bookingIndex.title')}
              onError={() => {
                console.warn('BookingHealth render PDF Error!!');
                setFailed(true);
                showAlert({ title: unreadable });
              }}
            />
          )
        )}
      </View>
      <PageFooter>
        <WideButton label={I18n.t('common.startBooking')} onPress={onStart} />
      </PageFooter>
    </>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...text.sub,
    paddingVertical: 11,
    paddingHorizontal: 16,
    color: color.white,
    backgroundColor: color.accent,
  },
  document: { flex: 1, marginHorizontal: 13 },
});
