import { SECTIONS } from '../core/appConstants';
import { RouteNames } from './routeNames';
import { type DrawerName, drawerNames, type ScreenName, stacks } from './routes';

export interface Target {
  drawer: DrawerName;
  /** The screen to show there; without one the drawer route comes up as it was left. */
  screen?: ScreenName;
}

const sections: readonly string[] = SECTIONS.flat();
const holds = (drawer: DrawerName, name: string) => (stacks[drawer] as readonly string[]).includes(name);

/** The password change must stay within reach of everybody. */
const isOpen = (drawer: DrawerName, allowed: readonly string[]) =>
  // What the showcase holds is for itself alone.
  drawer !== 'DemoNavigator' &&
  (!sections.includes(drawer) || drawer === 'PersonalProfileNavigator' || allowed.includes(drawer));

/**
 * Where a name leads: to the stack on show if that holds it, else to the drawer route of that name, else to the first
 * drawer route that holds it and that the person may open. Null when it leads nowhere.
 */
export function findTarget(
  active: DrawerName,
  name: DrawerName | ScreenName,
  allowed: readonly string[],
): Target | null {
  if (holds(active, name)) return { drawer: active, screen: name as ScreenName };
  const drawer = drawerNames.find((candidate) => candidate === name);
  if (drawer) return { drawer };

  const isArticleOfPush = active === 'NotificationDetailNavigator' && name === 'NotificationArticle';
  if (isArticleOfPush && !allowed.includes('HomeNavigator')) {
    return { drawer: active, screen: 'NotificationArticleByUser' };
  }
  const holder = drawerNames.find((candidate) => holds(candidate, name) && isOpen(candidate, allowed));
  return holder ? { drawer: holder, screen: name as ScreenName } : null;
}

interface Allowance {
  navigatorIncluded: readonly string[];
  isGoToKeyreport?: boolean | null;
  isKeyreport?: number;
}

/** What a person sees first after the login. */
export function findStartScreen({ navigatorIncluded, isGoToKeyreport, isKeyreport }: Allowance) {
  const isAllowed = (name: string) => navigatorIncluded.includes(name);
  if (isGoToKeyreport && isKeyreport !== 1 && isAllowed('KeyReportNavigator')) return RouteNames.KeyReportNavigator;
  if (isAllowed('HomeNavigator')) return RouteNames.HomeNavigator;
  return SECTIONS.flat().find(isAllowed) ?? RouteNames.NonePage;
}
