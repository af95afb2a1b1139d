import { type ComponentType, useCallback, useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Spinner } from '../components/dialogs/Spinner';
import { Text } from '../components/text/Text';
import { color, radius, size, text } from '../components/theme';
import { useIsSlow } from '../core/useIsSlow';
import { I18n } from '../i18n/I18n';
import type { ScreenName } from './routes';

export type Screens = Partial<Record<ScreenName, ComponentType>>;
export type Load = () => Promise<Screens>;

const loaded = new Map<Load, Screens>();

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
    load()
      .then((screens) => {
        loaded.set(load, screens);
        setStage('done');
      })
      .catch((error: unknown) => {
        console.warn('A part of the app was not loaded:', error);
        setStage('failed');
      });
  }, [load]);
  useLayoutEffect(open, [open]);

  const Screen = loaded.get(load)?.[name];
  if (Screen) return <Screen />;
  return (
    <View style={styles.page}>
      {isSlow && <Spinner />}
      {stage === 'failed' && (
        <>
          <Text accessibilityRole="alert" style={styles.text}>
            {I18n.t('Network.notConnectedMsg')}
          </Text>
          <TouchableOpacity accessibilityRole="button" onPress={open} style={styles.button}>
            <Text style={styles.buttonText}>{I18n.t('keyReportSurvey.tryAgain')}</Text>
          </TouchableOpacity>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: color.ground,
  },
  text: { ...text.body, color: color.inkSoft, textAlign: 'center' },
  button: {
    minWidth: 200,
    minHeight: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: radius.button,
    backgroundColor: color.primary,
  },
  buttonText: { ...text.sub, color: color.white },
});
