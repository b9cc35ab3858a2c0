import { HeaderTitle } from './HeaderTitle';

/** How every screen's header looks, unless the screen says otherwise. */
export const DefaultNavigationOptions = {
  /** Until the screen names itself: the route's own name is not for people. */
  title: '',
  headerStyle: { backgroundColor: '#5FB3FF' },
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  headerTitle: HeaderTitle,
  headerTintColor: '#fff',
  headerPressColor: 'blue',
} as const;

/** The header of pages that are white from top to bottom. */
export const WhiteNavigationOptions = {
  headerStyle: { backgroundColor: '#fff' },
  headerTintColor: '#333',
} as const;
