/*
 * Lets a user pick, view and remove the pictures of a contribution while they upload in the
 * background. The list is one array shared with the page that opened this one, and it and its
 * entries are changed in place. React does not notice such changes, so each is followed by a
 * forced redraw, and adding or removing also calls the opener back. The confirm button therefore
 * only goes back: there is nothing left to hand over.
 */
import { useEffect, useReducer, useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native';
import { UploadState } from '@/core/enumerations';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ImageDataForAddPicScreen, ParamForAddPicScreen } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { fileUri } from '@/platform/fileUri';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { ScanImageUploader } from '@/service/ScanImageUploader';
import { FormPage } from '@/widget/form/FormPage';
import { SettlingRow, SettlingRows } from '@/widget/list/SettlingRow';
import { useHeader } from '@/widget/page/useHeader';
import { DeletableImage } from '@/widget/picture/DeletableImage';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Block } from '@/widget/row/Section';
import { Colors, ScreenDimensions, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const mostPictures = 9;

/**
 * A state missing here gives neither text nor colour; renderCell allows for that with an empty
 * object.
 */
const states: Record<number, { text: string; color: string } | undefined> = {
  [UploadState.uploading]: { text: '上传中', color: Colors.muted },
  [UploadState.success]: { text: '已上传', color: Colors.success },
  [UploadState.fail]: { text: '上传失败', color: Colors.danger },
};

/** The pictures of a contribution. Each is uploaded as it is picked, also after the page has closed. */
export default function AddPicsScreen({ route }: ScreenProps<Partial<ParamForAddPicScreen>>) {
  const { commonType = 0, paramImageData, callBack } = route.params;
  // State keeps the first array for the life of the page. If the opener passed one, it is the
  // opener's own, so never replace it with a copy: later upload results would no longer reach that
  // side.
  const [imageDatas] = useState(paramImageData ?? []);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useHeader({ title: '上传图片' });

  // Serves pictures that were still uploading when the page opened. Those added later redraw by
  // themselves, as the array keeps its identity and this effect does not run again for them.
  useEffect(() => {
    for (const { upload } of imageDatas) void upload?.then(redraw);
  }, [imageDatas]);

  /** The opener hears of each change at once, so it does not matter how the page is left. */
  const changed = () => {
    redraw();
    callBack?.(imageDatas);
  };

  const add = ({ uri }: PickedPicture) => {
    // Tested before the upload begins, so a tenth picture is neither sent nor listed.
    if (imageDatas.length >= mostPictures) return toast('最多只能上传9张图片');
    const entry: ImageDataForAddPicScreen = {
      fileId: '',
      displayUri: fileUri(uri),
      uploadState: UploadState.uploading,
    };
    // The stored promise includes this last step, so whoever waits for upload finds fileId and
    // uploadState already set. An empty result makes fileId '' and counts as a failure.
    entry.upload = ScanImageUploader.uploadImage(commonType, [uri]).then(([fileId = '']) => {
      // Fills in the existing entry, because the opener holds the same object and sees the result
      // without another callback.
      Object.assign(entry, {
        fileId,
        uploadState: fileId ? UploadState.success : UploadState.fail,
      });
      redraw();
    });
    // Runs before the upload's then can, since promise callbacks wait for the current code to end;
    // the picture is first listed as uploading.
    imageDatas.push(entry);
    changed();
  };

  const remove = (entry: ImageDataForAddPicScreen) => {
    // The check matters for an entry already removed: indexOf would give -1, and splice(-1, 1)
    // would take out the last picture. Removing does not stop an upload; it just fills in an entry
    // that is no longer listed.
    if (imageDatas.includes(entry)) imageDatas.splice(imageDatas.indexOf(entry), 1);
    changed();
  };

  // Three cells and two gaps share the width: on a screen 392 wide, 392 - 30 - 24 = 338, and a
  // third rounded down is 112. Rounding up could push the third cell onto the next row.
  const side = Math.floor((ScreenDimensions().width - 30 - 2 * gap) / 3);
  const renderCell = (entry: ImageDataForAddPicScreen, at: number) => {
    const { displayUri: imagePath, uploadState } = entry;
    const { text, color } = states[uploadState] ?? {};
    return (
      <SettlingRow key={imagePath} id={imagePath} index={at} style={styles.cell}>
        <DeletableImage
          source={{ uri: imagePath }}
          style={{ width: side, height: side, borderRadius: 6 }}
          onPress={() => NavigationService.gotoShowLargeImage({ imagePath })}
          cornerPress={() => remove(entry)}
        />
        <View style={styles.state}>
          {uploadState === UploadState.uploading ? <ActivityIndicator size="small" /> : null}
          <ZText style={[TextStyles.note, { color }]}>{text}</ZText>
        </View>
      </SettlingRow>
    );
  };

  return (
    <FormPage action="确定" onSubmit={() => NavigationService.tapBack(NavigationService.goBack)}>
      <Block>
        <Pressable
          role="button"
          accessibilityLabel="添加图片"
          style={styles.add}
          onPress={() => showImagePicker(add)}
        >
          <Image source={ExploreImages.addPicCamera} resizeMode="contain" style={styles.camera} />
        </Pressable>
        <ZText style={styles.hint}>请上传相关的产品介绍图片，细节越清楚，得到的成功率越高哟</ZText>
      </Block>
      {imageDatas.length > 0 ? (
        <Block style={styles.grid}>
          <SettlingRows>{imageDatas.map(renderCell)}</SettlingRows>
        </Block>
      ) : null}
    </FormPage>
  );
}

/**
 * Used both for the cell size and for the grid, which must agree or three cells no longer fit. It
 * has to stand above styles, which reads it while the module loads; the component reads it only
 * when rendering.
 */
const gap = 12;

const styles = StyleSheet.create({
  add: { paddingVertical: 10, alignItems: 'center' },
  camera: { width: 130, height: 130 },
  hint: { ...TextStyles.detail, marginTop: 12, lineHeight: 20 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap },
  cell: { rowGap: 4 },
  state: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
});
