/*
 * Shows the document camera and hands what it reads to the screen that asked for it. The route
 * decides what is to be read (`recogType`) and how the result leaves (`from`): as an event after
 * going back, or as params of the checking screen. A read without a message raises an alert and
 * leaves the camera open for another try.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DevelopmentReturn } from '@/core/config';
import { type DocumentRead, RecogEvents, RecogFrom, RecogType } from '@/core/documents';
import { AppEvents } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { UserCertificateRecogParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import {
  type CertificateCameraHandle,
  CertificateCameraView,
} from '@/widget/camera/CertificateCameraView';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';

/** Reads a document for the screen that has opened it. */
export default function UserCertificateRecog({
  route,
}: ScreenProps<Partial<UserCertificateRecogParam>>) {
  // A missing type stays 0 in what is sent on, while the camera itself then reads the front of an
  // identity card.
  const { recogType = 0, from } = route.params;
  const navigation = useNavigation();
  const camera = useRef<CertificateCameraHandle>(null);
  useHeader({
    title: '证件识别',
    right: DevelopmentReturn() ? (
      <HeaderButton text="相册" onPress={() => camera.current?.selectFromAlbum()} />
    ) : null,
  });

  const onRead = ({ data }: { data: DocumentRead }) => {
    // A camera may read on while it closes, or under the next screen.
    if (!navigation.isFocused()) return;
    if (!data.message) return showAlert('识别错误');
    if (from === RecogFrom.NavigationGoBack) {
      // The screen is left before the event goes out, so a listener that navigates does so from
      // the opener and not from the camera.
      NavigationService.goBack();
      AppEvents.emit(RecogEvents.CertificateRecogSucc, { ...data, certficateType: recogType });
    } else if (from === RecogFrom.NavigationGotoCheck) {
      NavigationService.gotoUserCertificateRecogResultCheck({ ...data, recogType });
    }
  };

  return (
    <CertificateCameraView
      ref={camera}
      recogType={recogType || RecogType.RecogTypeIDCardFront}
      onIDCardMessageRead={onRead}
      style={styles.camera}
    />
  );
}

const styles = StyleSheet.create({ camera: { flex: 1 } });
