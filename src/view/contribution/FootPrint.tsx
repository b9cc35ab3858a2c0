/*
 * Shows the footprint tabs with a tab width of 85.
 */
import { FootprintTabs } from './footprint/FootprintTabs';

export default function FootPrint() {
  return <FootprintTabs tabWidth={85} />;
}
