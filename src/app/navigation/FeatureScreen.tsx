import { type ComponentType, useCallback, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../../components/dialogs/Spinner';
import { FailedLoad } from '../../components/page/FailedLoad';
import { color } from '../../components/theme';
import { useAppSelector } from '../../core/store/hooks';
import { useIsSlow } from '../../core/useIsSlow';
import { I18n } from '../../i18n/I18n';
import type { ScreenName } from '../../navigation/routes';

export type Screens = Partial<Record<ScreenName, ComponentType>>;
export type Load = () => Promise<Screens>;

const loaded = new Map<Load, Screens>();

/** Fetches the screens of a feature, unless they are there, and says whether they are now. */
export async function fetchScreens(load: Load) {
  try {
    if (!loaded.has(load)) loaded.set(load, await load());
    return true;
  } catch (error) {
    console.warn('A part of the app was not loaded:', error);
    return false;
  }
}

interface Props {
  name: ScreenName;
  load: Load;
}

/** A screen whose feature is loaded when it's first needed. Phones have it at hand; browsers may fail to fetch it. */
export function FeatureScreen({ name, load }: Props) {
  const [stage, setStage] = useState<'begun' | 'failed' | 'done'>(loaded.has(load) ? 'done' : 'begun');
  const isSlow = useIsSlow(stage === 'begun');

  const open = useCallback(() => {
    if (loaded.has(load)) return;
    setStage('begun');
    void fetchScreens(load).then((areThere) => setStage(areThere ? 'done' : 'failed'));
  }, [load]);
  // A change of the network is another chance.
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  useLayoutEffect(open, [open, isConnected]);

  const Screen = loaded.get(load)?.[name];
  if (Screen) return <Screen />;
  return (
    <View style={styles.page}>
      {isSlow && <Spinner />}
      {stage === 'failed' && (
        <FailedLoad text={isConnected ? undefined : I18n.t('Network.notConnectedMsg')} onRetry={open} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.ground },
});
