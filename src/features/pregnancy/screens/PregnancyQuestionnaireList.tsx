import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { useSystemBack } from '../../../core/ports/systemBack';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { FormCard } from '../components/FormCard';

/** Offers the forms that may be due once a report was filed. */
export function PregnancyQuestionnaireList() {
  const { seqNo, drawerLockMode } = useRoute<RouteProp<ScreenParamList, 'PregnancyQuestionnaireList'>>().params;
  const { replaceStack } = useAppNavigation();
  const forms = useAppSelector(({ pregnancy }) => pregnancy.questionnaireList);
  const [questionnaireId, setQuestionnaireId] = useState('');

  const onChecked = (key: string) => setQuestionnaireId(key === questionnaireId ? '' : key);
  const leave = () => replaceStack('PregnancyDetail');
  useSystemBack(leave);
  useHeader({
    left: <HeaderButton side="left" text={I18n.t('common.cancel')} isBlack onPress={leave} />,
    right: questionnaireId ? (
      <HeaderButton
        side="right"
        text={I18n.t('common.confirm2')}
        onPress={() => replaceStack('PregnancySurvey', { seqNo, questionnaireId, isBackReset: true, drawerLockMode })}
      />
    ) : (
      <NoButton />
    ),
  });

  return (
    <ScreenPage>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.notice}>{I18n.t('pregnancy.questionnaire.notice')}</Text>
        {forms.map(({ key, label }, index) => (
          <FormCard
            key={key}
            name={label}
            isGreen={index % 2 === 1}
            isChosen={key === questionnaireId}
            onPress={() => onChecked(key)}
          />
        ))}
      </ScrollView>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24, gap: 12 },
  notice: { ...text.sub, color: color.inkSoft },
});
