import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { cutName } from '../drugName';
import type { MedicineRow } from '../medicineRow';

interface Props {
  drug: MedicineRow;
  onOpen: (drug: MedicineRow) => void;
}

/** A drug in a list: its photos at the left, the way to its page in the rest of the row. */
export const DrugRow = memo(function DrugRow({ drug, onOpen }: Props) {
  const { licenseId, cName, eName, data, count } = drug;
  return (
    <View style={styles.row}>
      {count > 0 ? (
        <AttachmentPicker
          data={data}
          name={`${I18n.t('medicineDictionaryDetail.drug_image')} ${cName}`}
          style={styles.photos}
        >
          <Image source={images.ic_list_picture_on} style={styles.sign} />
        </AttachmentPicker>
      ) : (
        <View style={styles.photos}>
          <Image source={images.ic_list_picture} style={styles.sign} />
        </View>
      )}
      <TouchableOpacity accessibilityRole="link" activeOpacity={0.6} onPress={() => onOpen(drug)} style={styles.link}>
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.cName}>
            {cutName(cName, 'cName') || licenseId}
          </Text>
          {eName !== '' && (
            <Text numberOfLines={2} style={styles.eName}>
              {cutName(eName, 'eName')}
            </Text>
          )}
        </View>
        <Image source={images.kb_arrow_next} style={styles.arrow} />
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: color.white },
  photos: { width: 61, paddingLeft: 16, justifyContent: 'center' },
  sign: { width: 33, height: 33 },
  link: {
    flex: 1,
    minHeight: 70,
    paddingVertical: 12,
    paddingRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  names: { flex: 1, gap: 2 },
  cName: { ...text.body, color: color.ink },
  eName: { ...text.caption, color: color.inkMuted },
  arrow: { width: 8, height: 13 },
});
