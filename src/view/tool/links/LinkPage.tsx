import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

/** Buttons that all do the same. */
export const LinkPage = ({ names, onPress }: { names: string[]; onPress: () => void }) => (
  <PlaceholderPage
    buttons={names.map((name) => ({ name, onPress }))}
    style={{ backgroundColor: '#F5FCFF' }}
  />
);
