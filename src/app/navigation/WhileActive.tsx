import { createContext, type ReactNode, useContext } from 'react';

/** Whether the section around a screen is the one on show. */
export const SectionActive = createContext(true);

/** Screens of a section that was left are gone until it comes back; its routes and params stay. */
export const WhileActive = ({ children }: { children: ReactNode }) => (useContext(SectionActive) ? children : null);
