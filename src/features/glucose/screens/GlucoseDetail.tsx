import { type RouteProp, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { RowDate, RowInput, SettingRow } from '../../../components/fields/SettingRow';
import { AfterChanges } from '../../../components/page/AfterChanges';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { SelectPicker } from '../../../components/pickers/SelectPicker';
import type { PickerOption } from '../../../components/pickers/SelectSheet';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { DeleteButton } from '../../../components/touch/DeleteButton';
import { appConfig } from '../../../core/appConfig';
import { AppGlobal } from '../../../core/AppGlobal';
import { fetchGlucoseById, type GlucoseRecord } from '../../../core/database/healthDataQueries';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { deleteGlucoseRecord, updateGlucoseRecord } from '../glucoseActions';
import { ITEMS, MEMOS } from '../glucoseDetailItems';
import type { deleteRecordEpic, saveRecordEpic } from '../glucoseEpics';
import type { GlucoseDetail as Detail } from '../glucoseTypes';
import { changeItem, changeTime, isMealItem, openForm, recordOf } from '../recordForm';

/** Adds a glucose value, or changes or deletes one. */
export function GlucoseDetail() {
  const { detail } = useRoute<RouteProp<ScreenParamList, 'GlucoseDetail'>>().params;
  const { id } = detail;
  const isAdded = id === null;
  const { goBack } = useAppNavigation();
  const leave = () => {
    Keyboard.dismiss();
    goBack();
  };
  useHeader({
    title: I18n.t(isAdded ? 'glucose.detail.create' : 'glucose.detail.edit'),
    left: <HeaderButton side="left" text={I18n.t('common.cancel')} isBlack onPress={leave} />,
  });
  if (isAdded) return <Editor detail={detail} leave={leave} />;
  return (
    <AfterChanges of={['UPDATE_GLUCOSE_RECORD_REQUEST', 'DELETE_GLUCOSE_RECORD_REQUEST']}>
      <StoredValue key={id} id={id} leave={leave} />
    </AfterChanges>
  );
}

/** The value may have been changed or deleted since people pressed it, or saw this editor last. */
function StoredValue({ id, leave }: { id: string; leave: () => void }) {
  const [found, setFound] = useState<readonly GlucoseRecord[] | 'failed'>();
  const isSlow = useIsSlow(!found);
  const read = useCallback(() => {
    setFound(undefined);
    fetchGlucoseById(id).then(setFound, () => setFound('failed'));
  }, [id]);
  useEffect(read, [read]);
  if (found === 'failed') {
    return (
      <ScreenPage>
        <FailedLoad onRetry={read} />
      </ScreenPage>
    );
  }
  const [detail] = found ?? [];
  if (detail) return <Editor detail={detail} leave={leave} />;
  return <ScreenPage isLoading={isSlow}>{found && <EmptyState text={I18n.t('common.error.noData')} />}</ScreenPage>;
}

interface EditorProps {
  detail: Detail;
  leave: () => void;
}

function Editor({ detail, leave }: EditorProps) {
  const { id } = detail;
  const isAdded = id === null;
  const store = useAppStore();
  const hasBanner = useAppSelector(({ network }) => network.isShowNetInfo);
  const [settingRules] = useState(() => store.getState().glucose.settingRules);
  const [form, setForm] = useState(() => openForm(detail, isAdded ? 'add' : 'edit', settingRules));
  // The diary below may load on its own: a sync that ends has it read anew.
  const [isSending, setSending] = useState(false);
  const { checkTime, item, valueMemo, valueNum } = form;

  const request = useRequest<typeof saveRecordEpic | typeof deleteRecordEpic>((answer, hasLeft) => {
    setSending(false);
    const isDeletion = answer.request.type === 'DELETE_GLUCOSE_RECORD_REQUEST';
    if (isFailure(answer)) {
      return tellFailure(answer, I18n.t(isDeletion ? 'common.error_delete' : 'common.error_save'), hasLeft);
    }
    const saved = isAdded ? 'common.success_create' : 'common.success_edit';
    showAlert({
      content: I18n.t(isDeletion ? 'common.success_delete' : saved),
      // The only way on: a new value doesn't learn its id, so that a second save would add it again.
      buttons: [{ text: I18n.t('common.confirm'), onPress: leave }],
    });
  });

  const send: typeof request = (change) => {
    setSending(true);
    request(change);
  };

  const doSaveRecord = () => {
    Keyboard.dismiss();
    if (isSending) return;
    const record = recordOf(form, detail);
    if (record) send(updateGlucoseRecord(record.params, record.view));
    else showAlert({ content: I18n.t('common.error.numFormat') });
  };
  const doDeleteRecord = (recordId: string) => {
    const isOwn = detail.ifromAPID === appConfig.APP_CODE;
    showAlert({
      content: I18n.t(isOwn ? 'glucose.detail.delete' : 'glucose.detail.iotDelete'),
      buttons: [
        { text: I18n.t('common.cancel') },
        { text: I18n.t('common.confirm2'), onPress: () => send(deleteGlucoseRecord(recordId)) },
      ],
    });
  };

  useHeader({
    right: (
      <HeaderButton side="right" text={I18n.t(isAdded ? 'common.create' : 'common.save')} onPress={doSaveRecord} />
    ),
  });

  return (
    <ScreenPage isLoading={isSending}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[styles.content, hasBanner && styles.belowBanner]}
      >
        <SettingRow name={I18n.t('glucose.detail.valueTxt')} unit={I18n.t('glucose.detail.unit')} isTop>
          <RowInput
            accessibilityLabel={I18n.t('glucose.detail.valueTxt')}
            autoFocus={isAdded}
            keyboardType="numeric"
            returnKeyType="done"
            maxLength={3}
            value={valueNum}
            onChangeText={(value) => setForm({ ...form, valueNum: value })}
          />
        </SettingRow>
        <SettingRow name={I18n.t('glucose.detail.checkTime')}>
          <RowDate
            name={I18n.t('glucose.detail.checkTime')}
            mode={AppGlobal.isUSCU ? 'datetimeUSCU' : 'datetime'}
            format={AppGlobal.formatDateTime}
            date={new Date(checkTime)}
            confirmBtnText={I18n.t('common.confirm')}
            cancelBtnText={I18n.t('common.cancel')}
            onDateChange={(_text, date) =>
              setForm(changeTime(form, dayjs(date).startOf('minute').valueOf(), settingRules))
            }
          />
        </SettingRow>
        <SettingRow name={I18n.t('glucose.detail.valueMemo')} isBottom={!isMealItem(item)}>
          <Choice
            name={I18n.t('glucose.detail.valueMemo')}
            data={ITEMS}
            chosen={item}
            onChange={(chosen) => setForm(changeItem(form, chosen))}
          />
        </SettingRow>
        {isMealItem(item) && (
          <SettingRow name={I18n.t('glucose.detail.memo')} isBottom>
            <Choice
              name={I18n.t('glucose.detail.memo')}
              data={MEMOS}
              chosen={valueMemo}
              onChange={(chosen) => setForm({ ...form, valueMemo: chosen })}
            />
          </SettingRow>
        )}
        {id && <DeleteButton onPress={() => doDeleteRecord(id)} textColor={color.barRed} style={styles.remove} />}
      </ScrollView>
    </ScreenPage>
  );
}

interface ChoiceProps<Option> {
  name: string;
  data: readonly Option[];
  chosen: Option;
  onChange: (option: Option) => void;
}

const Choice = <Option extends PickerOption & { label: string }>({
  name,
  data,
  chosen,
  onChange,
}: ChoiceProps<Option>) => (
  <SelectPicker
    name={`${name} ${chosen.label}`}
    data={data}
    initValue={chosen.key}
    cancelText={I18n.t('common.cancel')}
    onChange={onChange}
    containerStyle={styles.choice}
    style={styles.face}
  >
    <Text style={styles.chosen}>{chosen.label}</Text>
  </SelectPicker>
);

const styles = StyleSheet.create({
  content: { paddingVertical: 16 },
  // People write down values without a network, too.
  belowBanner: { paddingTop: 60 },
  choice: { flex: 1 },
  face: { minHeight: 44, justifyContent: 'center' },
  chosen: { ...text.body, color: color.primary, textAlign: 'right' },
  remove: { width: 336, maxWidth: '92%', marginTop: 35, alignSelf: 'center' },
});
