/*
 * Shows the footprint tabs with a tab width of 90.
 */
import { FootprintTabs } from './footprint/FootprintTabs';

export default function FootPrintForIOS() {
  return <FootprintTabs tabWidth={90} />;
}
