import { memo } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { I18n } from '../../../i18n/I18n';
import { BLANK } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import type { FileNameMap } from '../healthBookReducer';
import type { NhiApplyFile, XmlSingleRecord } from '../healthBookService';
import type { PassbookBody } from '../passbookBody';
import { MHB_TYPES } from '../shared/mhbTypes';
import { CARD_STEP, PassbookCard } from './PassbookCard';

/** The diagnosis of a visit with its code, or what else describes a record. */
function descriptionOf({ mhbType, diseaseCode, diseaseName, otherName }: XmlSingleRecord) {
  const source = MHB_TYPES[mhbType]?.describedBy;
  if (source === 'other') return otherName;
  return source === 'disease' ? `${diseaseCode && `(${diseaseCode}) `}${diseaseName}` : '';
}

const recordCard = (record: XmlSingleRecord) => ({
  year: showDate(record.dataTime1, 'YYYY'),
  date: showDate(record.dataTime1, 'MM/DD', ''),
  lines: [record.hospitalName || I18n.t('healthBook.noHospital'), descriptionOf(record)].filter((line) => line.trim()),
});

const fileCard = ({ dataTime, applyDate }: NhiApplyFile) => ({
  year: dataTime.slice(0, 4),
  date: dataTime.slice(4, 6) + BLANK + I18n.t('healthRecord.month'),
  lines: [I18n.t('healthBook.applyData') + BLANK + showDate(applyDate, 'YYYY-MM-DD')],
});

interface Props {
  body: Extract<PassbookBody, { rows: unknown }>;
  fileNameMap: FileNameMap;
  /** Room over the first card, for a tip. */
  topSpace: number;
  onOpen: (id: string, mhbType: string) => void;
}

/** The records of a passbook, or its whole files. It lies under each record, whose coming and going doesn't concern it. */
export const PassbookList = memo(function PassbookList({ body, fileNameMap, topSpace, onOpen }: Props) {
  return (
    <FlatList<XmlSingleRecord | NhiApplyFile>
      data={body.rows}
      keyExtractor={({ id, mhbType }) => `${id}_${mhbType}`}
      getItemLayout={(_data, index) => ({ length: CARD_STEP, offset: topSpace + PADDING + index * CARD_STEP, index })}
      initialNumToRender={20}
      renderItem={({ item, index }) => {
        const isFile = 'applyDate' in item;
        return (
          <PassbookCard
            {...(isFile ? fileCard(item) : recordCard(item))}
            id={item.id}
            mhbType={item.mhbType}
            name={fileNameMap[item.mhbType]}
            isTinted={index % 2 === 1}
            // Some records stand in the list only.
            onOpen={isFile || MHB_TYPES[item.mhbType]?.card ? onOpen : undefined}
          />
        );
      }}
      ListFooterComponent={
        <View style={styles.room}>
          <Image source={images.bg_image_bankbook} resizeMode="contain" style={styles.picture} />
        </View>
      }
      ListFooterComponentStyle={styles.footer}
      contentContainerStyle={[styles.content, { paddingTop: topSpace + PADDING }]}
    />
  );
});

const PADDING = 12;

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16 },
  // Takes the room that the cards leave, and none when they fill the screen.
  footer: { flex: 1 },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flex: 1, width: 187, maxHeight: 187 },
});
