import { createContext } from 'react';

/** What the content of a tab knows of its place. Outside all tabs both hold. */
export const TabContext = createContext({ isShown: true, setsHeader: true });
