import { Image, ScrollView, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListEnd } from '../../components/page/ListEnd';
import { Text } from '../../components/text/Text';
import { TolvyText } from '../../components/text/TolvyText';
import { appConfig } from '../../core/appConfig';
import type { SectionName } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { useAppSelector } from '../../core/store/hooks';
import { I18n } from '../../i18n/I18n';
import { IS_EN } from '../../i18n/localeUtils';
import { cellSize, isUsable, menuGroups, sectionIcons } from './menuSections';
import { menuStyles as styles, PHOTO_ROOM } from './menuStyles';
import { navigationService } from '../../navigation/navigationService';

interface ButtonProps {
  name: SectionName;
  isActive: boolean;
  isEnable: boolean;
  onPress: () => void;
}

/** Opens one section. A faded one still opens: what it needs of the service may be there again. */
const MenuButton = ({ name, isActive, isEnable, onPress }: ButtonProps) => {
  const { normal, pressed } = sectionIcons[name];
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityState={{ selected: isActive }}
      aria-current={isActive ? 'page' : undefined}
      onPress={onPress}
      style={[styles.cell, styles.button, cellSize(name, IS_EN)]}
    >
      <Image source={isActive ? pressed : normal} style={[styles.icon, !isEnable && styles.faded]} />
      <Text style={[styles.label, !isEnable && styles.faded]}>{I18n.t(`menu.label.${name}`)}</Text>
    </TouchableOpacity>
  );
};

const UserCard = () => (
  <View style={[styles.card, { minHeight: useSafeAreaInsets().top + PHOTO_ROOM }]}>
    <View style={styles.photoColumn}>
      <Image source={AppGlobal.avatarSource} style={styles.photo} />
    </View>
    <View style={styles.person}>
      <TolvyText maskType="name" numberOfLines={1} style={styles.name}>
        {AppGlobal.name}
      </TolvyText>
      <TolvyText maskType="email" numberOfLines={1} style={styles.mail}>
        {AppGlobal.mail}
      </TolvyText>
    </View>
  </View>
);

interface Props {
  /** The drawer route on show. */
  activeItemKey: string;
  closeDrawer: () => void;
}

/** The panel of the drawer: who is logged in, and every section they may open. */
export function Menu({ activeItemKey, closeDrawer }: Props) {
  // The photos come last, and a swipe shows the menu as it was last drawn.
  useAppSelector(({ global }) => global.isLoggedIn);
  const { navigatorIncluded, isOfflineLogin, glucose, user } = AppGlobal;
  const excluded = [...appConfig.navigatorExcluded, ...(glucose ? [] : ['GlucoseNavigator'])];
  const open = (name: SectionName) => (name === activeItemKey ? closeDrawer() : navigationService.navigate(name));

  return (
    <View style={styles.panel}>
      <ScrollView>
        <UserCard />
        {menuGroups(navigatorIncluded, excluded).map((group) => (
          <View key={group[0]}>
            <View style={styles.separator} />
            <View style={styles.cells}>
              {group.map((name) => (
                <MenuButton
                  key={name}
                  name={name}
                  isActive={name === activeItemKey}
                  isEnable={isUsable(name, isOfflineLogin)}
                  onPress={() => open(name)}
                />
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      {user.companyPhoto && (
        <View style={styles.logoBar}>
          <Image source={user.companyPhoto} resizeMode="contain" style={styles.logo} />
        </View>
      )}
      <ListEnd />
    </View>
  );
}
