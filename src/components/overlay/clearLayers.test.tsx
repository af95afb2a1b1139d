import { render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewProps } from 'react-native';
import { Loading } from '../dialogs/Loading';
import { Text } from '../text/Text';
import { inApp } from './inApp';
import { Overlay } from './Overlay';

const viewsWith = (isMeant: (props: ViewProps) => boolean) =>
  screen.root.findAll(({ type, props }) => (type as unknown) === 'View' && isMeant(props));

// Phones make no native view of one that has nothing but a layout, and build it anew once it has more.
test('clear layers stop fingers on phones, and the app keeps its view while dialogs come and go', () => {
  const { rerender } = render(inApp(<Text>App</Text>));
  rerender(
    inApp(
      <>
        <Text>App</Text>
        <Loading show style={{ height: 100 }} />
        <Overlay>
          <Text>Dialog</Text>
        </Overlay>
      </>,
    ),
  );
  const layers = viewsWith(({ style }) => StyleSheet.flatten(style)?.position === 'absolute');
  const app = viewsWith((props) => props['aria-hidden'] === true);
  expect(layers).toHaveLength(3);
  expect(app).toHaveLength(1);
  for (const { props } of [...layers, ...app]) expect(props).toHaveProperty('collapsable', false);
});
