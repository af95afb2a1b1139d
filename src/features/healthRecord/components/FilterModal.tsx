import { StyleSheet, View } from 'react-native';
import { FullPage } from '../../../components/page/FullPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { prepareOrder } from '../cardOrder';

interface Props {
  isVisible: boolean;
  doCloseModal: () => void;
  /** Takes the cards' names in their order, with the hidden ones below "unShow". */
  doComplete: (order: readonly string[]) => void;
}

/** Will let people order and hide the cards. The list to drag them in is still to come. */
export function FilterModal({ isVisible, doCloseModal, doComplete }: Props) {
  const prepare = () => prepareOrder(AppGlobal.healthRecordSeqSetting, Boolean(AppGlobal.glucose));
  return (
    <FullPage
      isVisible={isVisible}
      title={I18n.t('common.edit')}
      onClose={doCloseModal}
      right={<HeaderButton side="right" text={I18n.t('common.complete')} onPress={() => doComplete(prepare())} />}
    >
      <View style={styles.body}>
        <Text style={styles.text}>Sortable View</Text>
      </View>
    </FullPage>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { ...text.sub, color: color.inkSoft },
});
