import { useState } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Dialog } from '../../../components/dialogs/Dialog';
import { DialogFrame } from '../../../components/dialogs/DialogBox';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';

const rows = () => [
  { icon: images.ic_gene_note_greenlight, name: spoken('green'), meaning: I18n.t('geneReport.alertGreen') },
  { icon: images.ic_gene_note_orglight, name: spoken('orange'), meaning: I18n.t('geneReport.alertYellow') },
  { icon: images.ic_gene_note_redlight, name: spoken('red'), meaning: I18n.t('geneReport.alertRed') },
];

/** A header button that says what the lights mean. */
export function GeneLegend() {
  const [isOpen, setOpen] = useState(false);
  const openAlertModal = () => setOpen(true);
  const closeAlertModal = () => setOpen(false);
  return (
    <>
      <HeaderButton
        side="right"
        name={I18n.t('healthReportGene.instructions')}
        icon={images.btn_nv_tutorial}
        isGuarded={false}
        onPress={openAlertModal}
      />
      <Dialog
        show={isOpen}
        cancelFun={closeAlertModal}
        customDesign={
          <DialogFrame name={I18n.t('healthReportGene.instructions')}>
            <ScrollView tabIndex={0} style={styles.texts}>
              {rows().map(({ icon, name, meaning }) => (
                <View key={meaning} style={styles.row}>
                  <Image source={icon} accessible accessibilityLabel={name} style={styles.light} />
                  <Text style={styles.meaning}>{meaning}</Text>
                </View>
              ))}
              <Text style={styles.note}>{I18n.t('geneReport.alert')}</Text>
            </ScrollView>
            <TouchableOpacity accessibilityRole="button" onPress={closeAlertModal} style={styles.button}>
              <Text style={styles.buttonText}>{I18n.t('geneReport.alertButton')}</Text>
            </TouchableOpacity>
          </DialogFrame>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 16 },
  row: { flexDirection: 'row', marginTop: 16 },
  light: { width: 20, height: 20, marginTop: 1, marginRight: 12 },
  meaning: { ...text.sub, flex: 1, color: color.ink },
  note: {
    ...text.caption,
    marginVertical: 16,
    paddingTop: 16,
    borderTopWidth: hairline,
    borderTopColor: color.bandLine,
    color: color.inkSoft,
  },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: color.bandLine,
  },
  buttonText: { color: color.sheetBlue, fontSize: 17, lineHeight: 22, fontWeight: 'bold' },
});
