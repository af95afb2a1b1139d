import { StyleSheet } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { sharedStyles } from '../../../components/sharedStyles';
import { color, hairline } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

/** What both tables of the analysis have in common. */
export const tableStyles = StyleSheet.create({
  // The tabs above end in a line of their own.
  titles: { borderTopWidth: 0, flexDirection: 'row', alignItems: 'center', backgroundColor: color.ground },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
});

export const AnalysisEmpty = () => (
  <EmptyState
    picture={images.bg_image_gene}
    pictureStyle={sharedStyles.empty_square}
    text={I18n.t('geneReport.noData')}
  />
);
