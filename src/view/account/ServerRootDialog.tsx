import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Endpoints, LQUrl } from '@/core/config';
import { toast } from '@/core/events';
import { ModalBase, type ModalHandle } from '@/widget/dialog/ModalBase';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** Lets a tester choose the server. Every later call and upload goes to the chosen one. */
export function ServerRootDialog({ ref }: { ref: Ref<ModalHandle> }) {
  const [userUrl, setUserUrl] = useState(Endpoints.privateHostPrefix);

  return (
    <ModalBase
      ref={ref}
      renderContent={({ dismiss }) => {
        const apply = (root: string) => {
          LQUrl.urlHost = root;
          toast(`当前调试URL=${root}`);
          dismiss();
        };
        return (
          <View style={styles.box}>
            <ZTextInput
              value={userUrl}
              placeholder="调试地址"
              autoCapitalize="none"
              autoCorrect={false}
              keyboardType="url"
              onChangeText={setUserUrl}
              onBlur={() => apply(userUrl)}
              style={styles.input}
            />
            <ZSplitLine />
            <PressRow style={styles.row} onPress={() => apply(LQUrl.defHost)}>
              <ZText>{`外网URl : ${LQUrl.defHost} `}</ZText>
            </PressRow>
            <ZSplitLine />
            <PressRow style={styles.row} onPress={() => apply(Endpoints.innerHost)}>
              <ZText>{`内网URl : ${Endpoints.innerHost} `}</ZText>
            </PressRow>
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 307, borderRadius: 6, backgroundColor: Colors.surface, overflow: 'hidden' },
  input: { height: 50, paddingHorizontal: 15, fontSize: 15 },
  row: { minHeight: 50, paddingHorizontal: 15 },
});
