/*
 * Shows a page for leaving a footprint with a picture and a text: an orange box built from the
 * shared parts, the default bar of kinds and an upload button that does nothing.
 */
import { View } from 'react-native';

import { Button } from '@/widget/Button';
import { noAction } from '../standIns';
import { Box, boxColors, FootprintInput, FootprintPage, Heading, PictureHint } from './parts';

export default function Footprint() {
  return (
    <FootprintPage>
      <View style={{ width: '90%', alignSelf: 'center', paddingVertical: 20 }}>
        <Box style={{ height: 480, backgroundColor: boxColors.orange }}>
          <Heading />
          <PictureHint />
          <FootprintInput />
        </Box>
        <Button size="wide" name="上传" onPress={noAction} />
      </View>
    </FootprintPage>
  );
}
