import { useIsFocused } from '@react-navigation/native';
import { createContext, type ReactNode, useContext } from 'react';
import { useFocusReturn } from './useFocusReturn';

/** Whether the section around a screen is the one on show. */
export const SectionActive = createContext(true);

/** Screens of a section that was left are gone until it comes back; its routes and params stay. */
export function WhileActive({ children }: { children: ReactNode }) {
  const isActive = useContext(SectionActive);
  useFocusReturn(useIsFocused() && isActive);
  return isActive ? children : null;
}
