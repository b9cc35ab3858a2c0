/*
 * Shows one claim with its switch, its proof pictures and the dialog that asks for a code. The
 * claim comes from the caller and isn't loaded here; only its stored pictures are, and Pictures is
 * mounted once they have come. From then on two records run side by side: tiles is what the user
 * sees, and fileIds is what gets confirmed. Uploads add to both, and nothing counts for the claim
 * until 上传 sends the whole list of names.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Util } from '@/core/Util';
import { showAlert } from '@/platform/alert';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { ClaimApi } from '@/service/ClaimApi';
import type { ClaimPictures, ClaimRow } from '@/service/records/claimRows';
import { Button } from '@/widget/Button';
import { CertificationDraftStore } from '@/widget/claim/CertificationDraftStore';
import type { ClaimKind } from '@/widget/claim/claimKinds';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { ListNotice } from '@/widget/list/ListNotice';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { dataOf } from '@/widget/record/answers';
import { NotLoaded } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { SavedSwitchRow } from '@/widget/row/SavedSwitchRow';
import { Block, Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { LabelsHead, type LabelsHeadProps } from './LabelsHead';
import { QRCodeApplyModal } from './QRCodeApplyModal';

interface LabelsPageProps {
  kind: ClaimKind;
  claim: ClaimRow | undefined;
  head: LabelsHeadProps;
  /**
   * Gets the claim's id; the file_name list in its answer is what the picture section starts from.
   */
  loadPictures: (id: string) => Promise<ClaimPictures>;
}

/** One claim by the earlier services: its code, its switch, and the pictures that prove it. */
export function LabelsPage({ kind, claim, head, loadPictures }: LabelsPageProps) {
  const [showPop, setShowPop] = useState(false);

  // Nothing is sent until the user chooses 删除 in the alert; the other button has no handler and
  // just leaves the claim as it is.
  const askToDelete = (id: string) =>
    showAlert('提示', '删除后数据将无法恢复,请确认是否继续删除', [
      {
        text: '删除',
        onPress: () =>
          submitOnce(() => succeeding(new ClaimApi().callDeleteClaimItem(id)), {
            // The local draft goes only after the server has dropped the claim, so a failed
            // deletion loses nothing.
            onSuccess: () => CertificationDraftStore.remove(id),
            back: 1,
          }),
      },
      { text: '再考虑一下' },
    ]);
  // Called even without a claim, to keep the order of hooks; the delete button is then left out,
  // as there is no id to delete.
  useHeader({
    title: '认领信息',
    right: claim && <HeaderButton text="删除" onPress={() => askToDelete(claim.id)} />,
  });

  if (!claim) return <ListNotice>没有找到认领信息</ListNotice>;
  const { id } = claim;
  // Tells the switch row whether the new state was stored: whatever submitOnce resolves to becomes
  // true or false.
  const turn = async (deactivate: boolean) =>
    !!(await submitOnce(() =>
      succeeding(new ClaimApi().callDeactivateClaimItem({ id, deactivate })),
    ));

  return (
    <PageContainer isGrey>
      <ScrollView>
        <LabelsHead {...head} />
        <Section>
          <Row title="我要申请二维码" onPress={() => setShowPop(!showPop)} />
          <SavedSwitchRow title="停用" value={!!claim.deactivate} save={turn} />
        </Section>
        <Block title="添加认证信息">
          <StoredPictures id={id} load={loadPictures} />
        </Block>
      </ScrollView>
      <QRCodeApplyModal
        data={{ id, type: kind.type, title: `认领${kind.title}` }}
        show={showPop}
        closeModal={setShowPop}
      />
    </PageContainer>
  );
}

/** Confirming replaces all pictures, so it waits for those that the server has. */
function StoredPictures({ id, load }: { id: string; load: LabelsPageProps['loadPictures'] }) {
  // Pictures copies its stored prop into a ref and state on its first render alone, so it must not
  // be mounted before the answer is there.
  const stored = useLoaded(() => load(id));
  return stored.data ? (
    <Pictures id={id} stored={stored.data.file_name} />
  ) : (
    <NotLoaded of={stored} />
  );
}

interface Tile {
  /**
   * The stored name or, for a new picture, its local path.
   */
  key: string;
  uri: string;
  /**
   * Left out for pictures that the server already had.
   */
  tag?: '上传中' | '上传成功' | '上传失败';
}

function Pictures({ id, stored }: { id: string; stored: string[] }) {
  const api = new ClaimApi();
  // A ref, because a new name changes nothing on the screen, and a copy, so that pushing leaves
  // the loaded answer untouched. With a and b stored and c uploaded, 上传 sends a, b and c; sending
  // c alone would drop the other two.
  const fileIds = useRef([...stored]);
  const [tiles, setTiles] = useState(() =>
    stored.map((name): Tile => ({ key: name, uri: api.urlForAuthImage(name) })),
  );

  async function authImgUpload({ path, data }: PickedPicture) {
    // Shows the picked data at once from memory, before the server has a file to point to.
    const tile: Tile = { key: path, uri: Util.ImageBase64Data(data), tag: '上传中' };
    setTiles((held) => [...held, tile]);
    const uploaded = await dataOf(() => api.callUploadImg(id, path));
    // The name is recorded only after a successful upload. A picture that failed keeps its tile
    // but isn't among the names confirmed, and neither is one still under way when 上传 is pressed.
    if (uploaded) fileIds.current.push(uploaded.file_name);
    const ended: Tile = { ...tile, tag: uploaded ? '上传成功' : '上传失败' };
    // Finds the tile by identity, which holds because the other updates pass the same objects on.
    // Several uploads can thus end in any order, each changing its own tag.
    setTiles((held) => held.map((other) => (other === tile ? ended : other)));
  }

  return (
    <>
      <View style={styles.tiles}>
        {tiles.map(({ key, uri, tag }) => (
          <View key={key}>
            <Image source={{ uri }} accessibilityLabel="认证图片" style={styles.picture} />
            {tag ? <ZText style={styles.tag}>{tag}</ZText> : null}
          </View>
        ))}
        <Button
          kind="plain"
          name="添加图片"
          style={styles.add}
          onPress={() => showImagePicker(authImgUpload)}
        >
          <ZText style={styles.plus}>+</ZText>
        </Button>
      </View>
      <Button
        size="wide"
        name="上传"
        onPress={() => submitOnce(() => succeeding(api.callEnsureUploadImg(id, fileIds.current)))}
      />
    </>
  );
}

/**
 * The tag is positioned absolutely, so it lies over the picture and a tile keeps its 70 by 40 size
 * with or without it.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  picture: { width: 70, height: 40, borderRadius: 4 },
  tag: {
    position: 'absolute',
    paddingHorizontal: 3,
    fontSize: 10,
    color: Colors.surface,
    backgroundColor: Colors.veil,
  },
  add: { width: 40, minWidth: 40, paddingHorizontal: 0, alignItems: 'center' },
  plus: { fontSize: 22, color: Colors.muted },
});
