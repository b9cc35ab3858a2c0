/*
 * Draws one box with emergency actions and a car's plate in two kinds of dialog, which differ in
 * where the plate comes from and who opens them. The first reads it from storage when it mounts
 * and is opened through its ref. The second takes it from an event and is shown by a prop, asking
 * to be closed through another event.
 */
import { type Ref, useEffect, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppEvents, EventNames } from '@/core/events';
import { GuardianStorage } from '@/core/featureStorage';
import { ImageButton } from '../ImageButton';
import { WidgetIcons } from '../picture/WidgetIcons';
import { Colors } from '../theme';
import { useAppEvent } from '../useAppEvent';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';
import { CenterPopDialog } from './BottomPopDialog';
import { ModalBase, type ModalHandle } from './ModalBase';

/** The guardian at a glance: help, police, the guarded car and who belongs to it. */
function GuardianBox({ carBrand }: { carBrand: string }) {
  // Sized by the window: on 400 by 800 the box is 320 wide and at least 400 high, and it grows
  // with its content.
  const { width, height } = useWindowDimensions();
  return (
    <View style={[styles.box, { width: width * 0.8, minHeight: height * 0.5 }]}>
      <ZText style={styles.action}>一键急救</ZText>
      <ZText style={styles.action}>一键报警</ZText>
      <View style={styles.band} />
      <ZText style={styles.plate}>{carBrand}</ZText>
      <ZSplitLine />
      <ZText style={styles.title}>其他关联</ZText>
      <View style={styles.tile}>
        <Image source={WidgetIcons.addWhite} accessible={false} style={styles.add} />
      </View>
    </View>
  );
}

/** Shows the car that was scanned last. */
export function SafetyGuardianModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const [carBrand, setCarBrand] = useState('');
  // Read once for each mount, so a car stored later appears after the next mount; until the read
  // ends the plate is empty. The void keeps the promise from being returned, because React takes
  // an effect's result for its cleanup function.
  useEffect(() => void GuardianStorage.getCarbrand().then(setCarBrand), []);
  return <ModalBase ref={ref} renderContent={() => <GuardianBox carBrand={carBrand} />} />;
}

/** The same, opened by its owner, with the car that it was told of last. */
export function SafetyGuardianDialog({ showModal }: { showModal: boolean }) {
  // Stays empty until the first event brings a car.
  const [carBrand, setCarBrand] = useState('');
  // Listens whether or not the dialog is shown, so a car announced before the opening is already
  // in place.
  useAppEvent(EventNames.carBrandText, setCarBrand);
  // Changes nothing here: whoever passes showModal has to hear this event and turn the prop to
  // false. The dark area and the cross both end here.
  const close = () => AppEvents.emit(EventNames.showGuardian, false);
  return (
    <CenterPopDialog
      showModal={showModal}
      pressDarkArea={close}
      renderItem={
        <View>
          <GuardianBox carBrand={carBrand} />
          <View style={styles.badge}>
            <ImageButton
              source={WidgetIcons.redDelete}
              label="关闭"
              style={styles.cross}
              onPress={close}
            />
          </View>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: 8, backgroundColor: Colors.surface },
  action: {
    marginTop: 15,
    marginHorizontal: 15,
    borderRadius: 6,
    lineHeight: 56,
    fontSize: 20,
    textAlign: 'center',
    color: Colors.surface,
    backgroundColor: Colors.red,
  },
  band: { height: 10, marginTop: 15, backgroundColor: Colors.ground },
  plate: {
    minHeight: 50,
    lineHeight: 50,
    textAlign: 'center',
    fontSize: 18,
    fontWeight: 'bold',
    color: Colors.brand,
  },
  title: { margin: 15, fontSize: 16 },
  tile: {
    width: 50,
    height: 50,
    marginLeft: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.disabled,
  },
  add: { width: 25, height: 25 },
  badge: { position: 'absolute', top: -12, right: -12 },
  cross: { width: 24, height: 24 },
});
