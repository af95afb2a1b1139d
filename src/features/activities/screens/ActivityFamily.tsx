/*
 * Lists the family, lets people tick members and registers the ticked ones for the activity of the
 * route's model. Loading takes two steps: load asks for the family, and each successful answer
 * clears the ticks and then asks for the relation codes. Rows appear only once both are in the
 * store, as a registration carries the relation's name as well. Adding and editing happen on
 * screens of their own, reached from the header and the rows.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useOutdated } from '../../../components/page/useOutdated';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { getBKActivityRelationAction, getRelationshipAction } from '../activityActions';
import { Band } from '../components/Band';
import { registeredMember, setRelationName } from '../familyMembers';
import { RELATION_ANSWERS, useOutcome } from '../useOutcome';
import { useRegisterOthers } from '../useRegisterOthers';
import { isSending } from '../sentChanges';
import { useTickedRows } from '../useTickedRows';

/** Whom of the family people take along to an activity. */
export function ActivityFamily() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'ActivityFamily'>>().params;
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const familyData = useAppSelector(({ bookingActivity }) => bookingActivity.familyData);
  const relationData = useAppSelector(({ bookingActivity }) => bookingActivity.relationData);
  const isReading = useAppSelector(({ bookingActivity }) => bookingActivity.familyIsLoading);
  // The selector hook has to stand before the ||. Behind it, the hook would be skipped whenever
  // isReading is true, and React needs the same hooks in the same order on each render.
  const isLoading = useAppSelector(isSending) || isReading;
  const isEmpty = familyData.length === 0;
  // An empty familyData can mean that nothing has been read yet or that there is nobody. The
  // outcome tells these apart: the text for an empty family waits for 'done', the retry for
  // 'failed'.
  const outcome = useOutcome(['GET_RELATIONSHIP_SUCCESS', 'GET_RELATIONSHIP_FAILURE'], !isEmpty);
  // Followed separately, because the family can arrive while the codes fail.
  const namesOutcome = useOutcome(RELATION_ANSWERS, relationData !== null);
  const { ticked, toggle, clear } = useTickedRows();
  const register = useRegisterOthers('family', model);

  // The void makes load return undefined, as an effect may return nothing but a cleanup function.
  // Since load changes only with dispatch, the effect doesn't run again on ordinary renders.
  const load = useCallback(() => void dispatch(getRelationshipAction()), [dispatch]);
  useEffect(load, [load]);
  useAnswers(['SET_RELATIONSHIP_FAILURE', 'DEL_RELATIONSHIP_FAILURE'], useOutdated(load));
  // Ticks are row numbers and mean nothing for a new list. With A, B and C and row 1 ticked, B is
  // meant; once A is gone, row 1 would be C, and the wrong person would be registered.
  useAnswers(['GET_RELATIONSHIP_SUCCESS'], () => {
    clear();
    dispatch(getBKActivityRelationAction());
  });

  // The index has to count the same rows as the list below, which holds because members is
  // familyData itself whenever rows are shown. Ticks on 0 and 2 of A, B and C give A and C.
  // Sorting or filtering the shown rows would have to be done here in the same way.
  const setRegisterParams = () =>
    familyData.filter((_member, index) => ticked.has(index)).map((member) => registeredMember(member, relationData));

  // Doesn't depend on what has been loaded, so the first member can be added while the list is
  // still empty.
  useHeader({
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('activityFamilyAdd.title')}
        icon={images.btn_nv_add}
        onPress={() => navigate('ActivityFamilyAdd')}
      />
    ),
  });

  // Keeps register from being called with an empty list.
  const isDisabled = ticked.size === 0;
  /** Nobody can be registered while it isn't known what their relations are called. */
  const members = relationData ? familyData : [];
  // Without family members only their own reading counts; missing codes matter once there is
  // somebody to name. Retrying with load serves both cases, because a successful answer about the
  // family asks for the codes again.
  const hasFailed = isEmpty ? outcome === 'failed' : !relationData && namesOutcome === 'failed';
  return (
    <ScreenPage isLoading={isLoading}>
      <ScrollView contentContainerStyle={styles.page}>
        <Band text={I18n.t('activityFamily.familyMember')} />
        {members.map((data, index) => {
          // Shown in the row and also handed to ActivityFamilyEdit along with the member.
          const relation = setRelationName(relationData, data.relationship);
          return (
            <View key={data.id} style={styles.ground}>
              <View style={[styles.row, index > 0 && styles.line]}>
                <TouchableOpacity
                  accessibilityRole="button"
                  activeOpacity={0.6}
                  onPress={() => navigate('ActivityFamilyEdit', { model: { data, relation } })}
                  style={styles.person}
                >
                  <Text numberOfLines={1} style={styles.name}>
                    {data.name}
                  </Text>
                  <View style={styles.relation}>
                    <Text style={styles.detail}>{relation}</Text>
                    <Image source={images.btn_content_edit} style={styles.pencil} />
                  </View>
                </TouchableOpacity>
                <TolvyTouchableOpacity
                  accessibilityRole="checkbox"
                  accessibilityLabel={data.name}
                  aria-checked={ticked.has(index)}
                  onPress={() => toggle(index)}
                  style={styles.check}
                >
                  <Image
                    source={ticked.has(index) ? images.checkbutton_checked : images.checkbutton_default}
                    style={styles.sign}
                  />
                </TolvyTouchableOpacity>
              </View>
            </View>
          );
        })}
        {members.length > 0 && (
          <View style={styles.end}>
            <TolvyTouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.8}
              disabled={isDisabled}
              onPress={() => register(setRegisterParams())}
              style={[styles.button, isDisabled && styles.disabled]}
            >
              <Text style={[styles.label, isDisabled && styles.disabledLabel]}>
                {I18n.t('activityFamily.registration')}
              </Text>
            </TolvyTouchableOpacity>
          </View>
        )}
        {isEmpty && outcome === 'done' && <EmptyState text={I18n.t('activityFamily.noMemberData')} />}
        {hasFailed && !isLoading && <FailedLoad onRetry={load} />}
      </ScrollView>
    </ScreenPage>
  );
}

/**
 * The check sets no height, so the row stretches it: the area to press is 56 wide and about 72
 * high around a sign of only 24. With flexGrow the page fills the height of the scroll view when
 * there is little in it and still scrolls when there is more.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  ground: { backgroundColor: color.white },
  row: { minHeight: 72, flexDirection: 'row', marginLeft: 16 },
  line: { borderTopWidth: hairline, borderTopColor: color.line },
  person: { flex: 1, justifyContent: 'center' },
  name: { ...text.body, color: color.ink },
  relation: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  detail: { ...text.caption, lineHeight: 22, color: color.inkSoft },
  pencil: { width: 18, height: 18 },
  check: { width: 56, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 16 },
  sign: { width: 24, height: 24 },
  end: { padding: 16, paddingTop: 32, borderTopWidth: hairline, borderTopColor: color.line },
  button: {
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.button,
    backgroundColor: color.primary,
  },
  disabled: { backgroundColor: color.offFill },
  label: { ...text.sub, fontWeight: 'bold', color: color.white },
  disabledLabel: { color: color.ink },
});
