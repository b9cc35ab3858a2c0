import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GroupDetailParam } from '../../navigation/params';
import type { ScreenProps } from '../../navigation/stack';
import { ServiceGenQRCode } from '../../service/ServiceGenQRCode';
import { Avatar } from '../../widget/Avatar';
import { PageContainer } from '../../widget/PageContainer';
import { QRCode } from '../../widget/QRCode';
import { useHeader } from '../../widget/useHeader';
import { ZText } from '../../widget/ZText';
import { groupPicture } from './members';

const title = '群二维码名片';

/** The code with which others join a group. */
export default function GroupQRCode({ route }: ScreenProps<GroupDetailParam>) {
  const { group_id, name, face_url } = route.params.groupDetailInfo;
  const [qrcodeUrl, setQrcodeUrl] = useState('');
  useHeader({ title });

  useEffect(() => {
    const request = { title, group_id };
    void new ServiceGenQRCode().callGetGroupChatQRCode(request).then(({ success, data }) => {
      if (success) setQrcodeUrl(data.url);
    });
  }, [group_id]);

  return (
    <PageContainer style={styles.page}>
      <View style={styles.card}>
        <View style={styles.group}>
          <Avatar picture={face_url} fallback={groupPicture} />
          <ZText style={styles.name} numberOfLines={2}>
            {name}
          </ZText>
        </View>
        <QRCode value={qrcodeUrl} label={`${name}的二维码`} />
      </View>
      <ZText style={styles.hint}>扫一扫上面的二维码图片，加入本群</ZText>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', backgroundColor: '#f5f5f7' },
  card: {
    width: 290,
    marginTop: 50,
    padding: 20,
    rowGap: 25,
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: '#fff',
  },
  group: { width: '100%', flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  name: { flex: 1, fontSize: 18, fontWeight: '500' },
  hint: { position: 'absolute', bottom: 100, fontSize: 14, color: '#888' },
});
