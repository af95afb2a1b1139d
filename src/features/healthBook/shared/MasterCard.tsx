import { Image, View } from 'react-native';
import { CardGround } from '../../../components/page/CardGround';
import { Text } from '../../../components/text/Text';
import { I18n } from '../../../i18n/I18n';
import type { FileNameMap } from '../healthBookReducer';
import type { DetailAnswer } from '../healthBookService';
import { MHB_TYPES } from './mhbTypes';
import { passbookDetailStyles as styles } from './passbookDetailStyles';
import { getFormattedDatefromStr, type Separator } from './recordRows';

interface Props {
  record: DetailAnswer;
  /** The type that was asked for, for an answer without a record. */
  askedType: string;
  /** The card of a record that has no pages looks the same for every type. */
  isPaged: boolean;
  /** Such a card grows with what it says. */
  isWhole: boolean;
  fileNameMap: FileNameMap;
  separator: Separator;
}

/** When a record was made, of what type it is, and where. */
export function MasterCard({ record, askedType, isPaged, isWhole, fileNameMap, separator }: Props) {
  const { mhbType, dataDate1, hospName } = Array.isArray(record)
    ? { mhbType: askedType, dataDate1: '', hospName: '' }
    : record;
  const kind = MHB_TYPES[mhbType];
  const card = isPaged ? kind?.card : ({ ground: 'card_detail_1', dateLabel: 'healthBook.dataDate' } as const);
  if (!card) {
    console.warn(`No defined this type: ${mhbType}`);
    return null;
  }
  const lines = isPaged ? 2 : isWhole ? undefined : 1;
  return (
    <View style={styles.card}>
      <CardGround name={card.ground} />
      <View style={styles.row_master_header_container}>
        <Fact name={I18n.t(card.dateLabel)} value={getFormattedDatefromStr(dataDate1, separator)} lines={1} />
        <Fact name={I18n.t('healthBook.bookType')} value={fileNameMap[mhbType]} lines={1} />
        <Fact name={I18n.t('healthBook.medicalInstitutions')} value={hospName} lines={lines} />
      </View>
      {kind && <Image source={kind.largeIcon} style={styles.row_master_image_container} />}
    </View>
  );
}

const Fact = ({ name, value, lines }: { name: string; value?: string; lines?: number }) => (
  <View>
    <Text style={styles.row_master_header_txt_white}>{name}</Text>
    <Text numberOfLines={lines} style={styles.row_master_value_txt_white}>
      {value || '-'}
    </Text>
  </View>
);
