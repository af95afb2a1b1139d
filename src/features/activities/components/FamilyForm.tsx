import { useCallback, useEffect, useMemo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { askFirst, showAlert } from '../../../components/dialogs/showAlert';
import { validateEmail } from '../../../components/fields/validators';
import { Form } from '../../../components/form/Form';
import type { FormRow } from '../../../components/form/formRows';
import { useForm } from '../../../components/form/useForm';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { NoteStrip } from '../../../components/page/NoteStrip';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { color, radius, size } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W } from '../../../core/deviceConstants';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import {
  delRelationshipAction,
  getBKActivityRelationAction,
  getRelationshipAction,
  setRelationshipAction,
} from '../activityActions';
import type { delRelationshipEpic, setRelationshipEpic } from '../activityEpics';
import type { FamilyMember, RelationshipCodes } from '../activityService';
import { type FamilyValues, presetGender, setFamilyData } from '../familyMembers';
import { RELATION_ANSWERS, useOutcome } from '../useOutcome';
import { isSending } from '../sentChanges';
import { useSending } from '../useSending';

const GOV_ID = /^[A-Z]\d{9}$/i;
const LONG_ENOUGH = 8;

function rowsOf(codes: RelationshipCodes | null, relation: string | undefined): FormRow<keyof FamilyValues>[] {
  const hint = I18n.t('activityFamilyAdd.input');
  /** What the service knows passes as it came. */
  const input = {
    kind: 'input',
    isRequired: true,
    untouched: relation === undefined ? undefined : 'trusted',
    placeholder: hint,
  } as const;
  const options = codes?.relationship.map(({ key, name }) => ({ key, label: name })) ?? [];
  const rows: FormRow<keyof FamilyValues>[] = [
    {
      kind: 'picker',
      id: 'relationship',
      label: I18n.t('activityFamilyAdd.relationship'),
      isRequired: true,
      options,
      text: relation,
      placeholder: hint,
    },
    {
      kind: 'picker',
      id: 'gender',
      label: I18n.t('activityFamilyAdd.gender'),
      isRequired: true,
      options: [
        { key: 'M', label: I18n.t('activityFamilyAdd.male.M') },
        { key: 'F', label: I18n.t('activityFamilyAdd.male.F') },
      ],
      placeholder: hint,
    },
    { ...input, id: 'name', label: I18n.t('activityFamilyAdd.name'), maxLength: 50 },
    {
      ...input,
      id: 'govId',
      label: I18n.t('activityFamilyAdd.idnumber'),
      maxLength: 10,
      isValid: (text) => GOV_ID.test(text),
    },
    {
      kind: 'date',
      id: 'birthday',
      label: I18n.t('activityFamilyAdd.borndate'),
      isRequired: true,
      isBirthday: true,
      format: 'YYYY/MM/DD',
      placeholder: I18n.t('activityFamilyAdd.choose'),
    },
    {
      ...input,
      id: 'phone',
      label: I18n.t('activityFamilyAdd.mobile'),
      maxLength: 50,
      keyboardType: 'phone-pad',
      isValid: (text) => text.length >= LONG_ENOUGH,
    },
    {
      ...input,
      id: 'email',
      label: I18n.t('activityFamilyAdd.email'),
      maxLength: 100,
      keyboardType: 'email-address',
      isValid: validateEmail,
    },
  ];
  return rows.filter((row) => !(AppGlobal.isUSCU && 'id' in row && row.id === 'govId'));
}

interface Props {
  /** Whom the service knows already, and what the list calls the relation. */
  stored?: FamilyMember;
  relation?: string;
}

/** Somebody of the family, new or known. */
export function FamilyForm({ stored, relation }: Props) {
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const codes = useAppSelector(({ bookingActivity }) => bookingActivity.relationData);
  const isReading = useAppSelector(({ bookingActivity }) => bookingActivity.familyIsLoading);
  const isLoading = useAppSelector(isSending) || isReading;
  const form = useForm<FamilyValues>({ ...stored });
  const rows = useMemo(() => rowsOf(codes, relation), [codes, relation]);

  const outcome = useOutcome(RELATION_ANSWERS, codes !== null);
  const hasFailed = codes === null && outcome === 'failed' && !isReading;
  const loadCodes = useCallback(() => void dispatch(getBKActivityRelationAction()), [dispatch]);
  useEffect(loadCodes, [loadCodes]);
  // The list below begins anew however people leave.
  useEffect(
    () => () => {
      if (AppGlobal.isLoggedIn) dispatch(getRelationshipAction());
    },
    [dispatch],
  );
  const send = useSending<typeof setRelationshipEpic | typeof delRelationshipEpic>({
    onDone: (_answer, hasLeft) => {
      goBack();
      if (hasLeft) dispatch(getRelationshipAction());
    },
  });

  const save = () => {
    if (form.check()) send(setRelationshipAction(setFamilyData(form.values, stored, codes)));
    else showAlert({ content: I18n.t('activityFamilyAdd.alert') });
  };
  useHeader({
    left: <HeaderButton side="left" isBlack text={I18n.t('common.cancel')} onPress={goBack} />,
    right: <HeaderButton side="right" text={I18n.t('common.save')} isDisabled={hasFailed} onPress={save} />,
  });

  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed ? (
        <FailedLoad onRetry={loadCodes} />
      ) : (
        <Form
          form={form}
          rows={rows}
          top={<NoteStrip text={I18n.t('activityFamilyAdd.notice')} />}
          onChange={(id, value) => {
            const gender = id === 'relationship' ? presetGender(codes, value) : undefined;
            if (gender) form.set({ gender });
          }}
        >
          {stored && (
            <TolvyTouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={I18n.t('common.remove')}
              onPress={() =>
                askFirst(I18n.t('activityFamilyEdit.checkMessage'), () => send(delRelationshipAction(stored.id)))
              }
              style={styles.remove}
            >
              <Image source={images.btn_nv_del} tintColor={DELETE_RED} style={styles.bin} />
            </TolvyTouchableOpacity>
          )}
        </Form>
      )}
    </ScreenPage>
  );
}

const DELETE_RED = '#FF2D55';

const styles = StyleSheet.create({
  remove: {
    width: DEVICE_W / 2,
    height: size.button,
    marginTop: 32,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: DELETE_RED,
    borderRadius: radius.button,
    backgroundColor: color.white,
  },
  bin: { width: 24, height: 24 },
});
