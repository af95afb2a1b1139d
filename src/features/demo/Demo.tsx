/*
 * Puts all the samples on one screen in three parts, which the header button goes through in a
 * circle. Only the chosen part is mounted, so the state inside the samples is lost on leaving it.
 * The shown banner is held here, since its buttons scroll with the list while the banners stand
 * outside the scroll view; a timer takes the banner down again.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HeaderButton } from '../../components/page/HeaderButton';
import { ScreenPage } from '../../components/page/ScreenPage';
import { color, space } from '../../components/theme';
import { showNetInfo } from '../../core/store/netInfoActions';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import { useHeader } from '../../navigation/useHeader';
import { BannerButtons, type BannerName, Banners } from './BannerSamples';
import { CalendarSamples } from './CalendarSamples';
import { ChartSamples } from './ChartSamples';
import { DemoButton } from './DemoButton';
import { DialogSamples } from './DialogSamples';
import { DiarySamples } from './DiarySamples';
import { FieldSamples } from './FieldSamples';
import { FileSamples } from './FileSamples';
import { FilterSamples } from './FilterSamples';
import { FormSamples } from './FormSamples';
import { ListSamples } from './ListSamples';
import { PageSamples } from './PageSamples';
import { PickerSamples } from './PickerSamples';
import { PictureSamples } from './PictureSamples';
import { ReservationSamples } from './ReservationSamples';
import { ScreenSamples } from './ScreenSamples';
import { ButtonSamples, TextSamples } from './TextSamples';
import { WebSamples } from './WebSamples';
import { useAppDispatch } from '../../core/store/hooks';

/**
 * In milliseconds, as setTimeout expects.
 */
const SHOWN_FOR = 3000;

/**
 * The order here is the order in which the header button leads through the parts.
 */
const PARTS = ['Widgets', 'Charts', 'Pictures'] as const;
type Part = (typeof PARTS)[number];

/** Shows every shared widget in its states, with data of its own; the button in the header leads to the next part. */
export function Demo() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const [banner, setBanner] = useState<BannerName | null>(null);
  const [part, setPart] = useState<Part>('Widgets');
  // The remainder leads from the last part back to the first: 'Pictures' is at 2, and (2 + 1) % 3
  // gives 0, 'Widgets'. The index stays within the list, so the fallback only settles the type.
  const next = PARTS[(PARTS.indexOf(part) + 1) % PARTS.length] ?? part;
  useHeader({ title: 'Demo', right: <HeaderButton side="right" text={next} onPress={() => setPart(next)} /> });

  // Some banners get no onClose, so this timer is what ends them. Choosing another banner first
  // clears the running timer, which gives the new one its full time; closing by hand clears it
  // too.
  useEffect(() => {
    if (!banner) return undefined;
    const timer = setTimeout(() => setBanner(null), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [banner]);

  // The early returns have to stay below all the hooks, because React needs the same hooks in the
  // same order on each render, whichever part is shown.
  if (part === 'Charts') return <ChartSamples />;
  if (part === 'Pictures') return <PictureSamples />;
  // With taps handled this way, a button reacts to the first press while the keyboard is open,
  // instead of that press only closing the keyboard.
  return (
    <ScreenPage style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <DemoButton label="HealthBook" onPress={() => navigate('HealthBook')} />
        <PickerSamples />
        <CalendarSamples />
        <FieldSamples />
        <FormSamples />
        <DialogSamples />
        <BannerButtons onShow={setBanner} onShowNetwork={() => dispatch(showNetInfo())} />
        <ButtonSamples />
        <TextSamples />
        <PageSamples />
        <ListSamples />
        <ReservationSamples />
        <DiarySamples />
        <FilterSamples />
        <WebSamples />
        <FileSamples />
        <ScreenSamples />
      </ScrollView>
      <Banners shown={banner} onClose={() => setBanner(null)} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.accent },
  content: { gap: space.m, padding: space.m },
});
