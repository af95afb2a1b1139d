import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { NetInfoToast } from '../banners/NetInfoToast';
import { Loading } from '../dialogs/Loading';
import { FilterFooter } from './FilterFooter';
import { GradientPage } from './GradientPage';
import { HeaderButton } from './HeaderButton';

interface Props {
  title: string;
  /** Takes back every choice, and stays. */
  onClear?: () => void;
  /** The answer to the choices is under way, and the list will go by them. */
  isClearDisabled?: boolean;
  /** Leaves without the changes. */
  onClose: () => void;
  onConfirm: () => void;
  /** There is nothing yet to confirm. */
  isConfirmDisabled?: boolean;
  isLoading?: boolean;
  children: ReactNode;
}

/** The conditions of a list, white on the gradient. */
export const FilterPage = ({
  title,
  onClear,
  isClearDisabled,
  onClose,
  onConfirm,
  isConfirmDisabled,
  isLoading,
  children,
}: Props) => (
  <GradientPage
    title={title}
    left={
      onClear && (
        <HeaderButton
          side="left"
          isWhite
          isGuarded={false}
          isDisabled={isClearDisabled}
          text={I18n.t('healthReport.clearFilter')}
          onPress={onClear}
        />
      )
    }
    right={
      <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close_white} onPress={onClose} />
    }
  >
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <FilterFooter isDisabled={isConfirmDisabled} onConfirm={onConfirm} />
    <NetInfoToast />
    <Loading show={isLoading} isWhite />
  </GradientPage>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 32 } });
