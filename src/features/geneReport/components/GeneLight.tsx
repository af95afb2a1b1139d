import { Image, View } from 'react-native';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';

const LIGHTS = {
  green: { icon: images.ic_gene_greenlight, name: 'green' },
  yellow: { icon: images.ic_gene_orglight, name: 'orange' },
  red: { icon: images.ic_gene_redlight, name: 'red' },
} as const;

const find = (light: string) => (Object.hasOwn(LIGHTS, light) ? LIGHTS[light as keyof typeof LIGHTS] : null);

/** What a screen reader says of a light. */
export function lightName(light: string) {
  const found = find(light);
  return found && spoken(found.name);
}

const SIZE = 14;

/** The light of a result. Without one its place stays free. */
export function GeneLight({ light }: { light: string }) {
  const found = find(light);
  const place = { width: SIZE, height: SIZE };
  return found ? (
    <Image source={found.icon} accessible accessibilityLabel={spoken(found.name)} style={place} />
  ) : (
    <View style={place} />
  );
}
