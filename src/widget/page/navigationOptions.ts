import { Colors } from '../theme';
import { HeaderTitle } from './HeaderTitle';

/** How every screen's header looks, unless the screen says otherwise. */
export const DefaultNavigationOptions = {
  /** Until the screen names itself: the route's own name is not for people. */
  title: '',
  headerStyle: { backgroundColor: Colors.brand },
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  headerTitle: HeaderTitle,
  headerTintColor: Colors.surface,
  headerPressColor: 'blue',
} as const;

/** The header of pages that are white from top to bottom. */
export const WhiteNavigationOptions = {
  headerStyle: { backgroundColor: Colors.surface },
  headerTintColor: Colors.text,
} as const;
