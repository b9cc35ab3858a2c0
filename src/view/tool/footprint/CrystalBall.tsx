/*
 * Shows the crystal ball page, whose upload button sends nothing: it goes through tapBack to a
 * flash of the loading overlay, during which goBack is called.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { useHeader } from '@/widget/page/useHeader';
import { flashLoading } from '../standIns';
import { CrystalBox, FootprintPage } from './parts';

const getCrystalBall = () =>
  NavigationService.tapBack(() => flashLoading(() => NavigationService.goBack()));

export default function CrystalBall() {
  useHeader({ title: '水晶球' });
  return (
    <FootprintPage>
      <CrystalBox height={480} hasHeading onUpload={getCrystalBall} />
    </FootprintPage>
  );
}
