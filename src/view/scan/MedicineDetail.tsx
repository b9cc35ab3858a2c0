/*
 * Draws a box for each entry of leafletParts, taking its text directly from the route parameters
 * by field name.
 */
import type { ScreenProps } from '@/navigation/stack';
import type { ScanMedicineHistory } from '@/service/ServiceCommonMedicine';
import { FactBox, FactPage, FactText } from './FactPage';
import { leafletParts } from './leafletParts';

/** The leaflet of a medicine that the user has scanned earlier. */
export default function MedicineDetail({ route }: ScreenProps<Partial<ScanMedicineHistory>>) {
  return (
    <FactPage title="说明书">
      {leafletParts.map(([heading, field]) => {
        // A part with no text still gets its box, with the heading and the bar alone.
        const text = route.params[field];
        return (
          <FactBox key={field} heading={heading} hasBar>
            {text ? <FactText text={text} /> : null}
          </FactBox>
        );
      })}
    </FactPage>
  );
}
