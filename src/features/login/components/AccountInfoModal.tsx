import { useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Dialog } from '../../../components/dialogs/Dialog';
import { CardGround } from '../../../components/page/CardGround';
import { FullPage } from '../../../components/page/FullPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { SavedAccount } from '../loginRecords';

interface Props {
  isVisible: boolean;
  accounts: readonly SavedAccount[];
  onClose: () => void;
  doChangeAccount: (account: SavedAccount) => void;
  doCreateAccount: () => void;
  doDeleteAccount: (account: SavedAccount) => void;
}

/** The remembered accounts: choose one, start a new one, or forget some. */
export function AccountInfoModal({
  isVisible,
  accounts,
  onClose,
  doChangeAccount,
  doCreateAccount,
  doDeleteAccount,
}: Props) {
  const [isEditing, setEditing] = useState(false);
  const [doomed, setDoomed] = useState<SavedAccount | null>(null);

  const close = () => {
    setEditing(false);
    onClose();
  };
  const remove = (account: SavedAccount) => {
    setDoomed(null);
    if (accounts.length === 1) close();
    doDeleteAccount(account);
  };

  return (
    <FullPage
      isVisible={isVisible}
      title={I18n.t('common.accountId')}
      onClose={close}
      right={
        <HeaderButton
          side="right"
          isGuarded={false}
          text={I18n.t(isEditing ? 'common.complete' : 'common.edit')}
          onPress={() => setEditing(!isEditing)}
        />
      }
    >
      <FlatList
        data={accounts}
        keyExtractor={({ accountId, companyId }) => `${accountId}_${companyId}`}
        contentContainerStyle={styles.list}
        renderItem={({ item, index }) => (
          <View style={styles.card}>
            <CardGround name={index % 2 ? 'card_account_green' : 'card_account_blue'} />
            <TouchableOpacity
              accessibilityRole="button"
              disabled={isEditing}
              onPress={() => {
                close();
                doChangeAccount(item);
              }}
              style={styles.account}
            >
              <Text numberOfLines={1} style={styles.name}>
                {item.accountId}
              </Text>
              <Text numberOfLines={1} style={styles.company}>
                {item.companyShortName}
              </Text>
            </TouchableOpacity>
            {isEditing && (
              <TouchableOpacity accessibilityRole="button" onPress={() => setDoomed(item)} style={styles.remove}>
                <Text style={styles.company}>{I18n.t('common.remove2')}</Text>
              </TouchableOpacity>
            )}
          </View>
        )}
        ListFooterComponent={
          isEditing ? null : (
            <TouchableOpacity
              accessibilityRole="button"
              onPress={() => {
                close();
                doCreateAccount();
              }}
              style={styles.create}
            >
              <Text style={styles.createText}>{I18n.t('login.createAccount')}</Text>
            </TouchableOpacity>
          )
        }
      />
      <Dialog
        show={doomed !== null}
        content={I18n.t('login.deleteCompanyLoginAccount')}
        buttonTxt={I18n.t('common.remove2')}
        showCancel
        cancelFun={() => setDoomed(null)}
        confirmFun={() => doomed && remove(doomed)}
      />
    </FullPage>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, gap: 12 },
  card: { minHeight: 98, flexDirection: 'row', alignItems: 'center' },
  account: { flex: 1, minHeight: 98, paddingHorizontal: 20, justifyContent: 'center', gap: 4 },
  name: { ...text.title, color: color.white },
  company: { ...text.sub, color: color.white },
  remove: { minWidth: 64, height: 98, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  create: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  createText: { ...text.sub, color: color.primary },
});
