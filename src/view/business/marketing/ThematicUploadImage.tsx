/*
 * Draws a picture upload page as a form page whose submit runs stepBack and nothing else. The
 * upload area and the grid are static: no picture is picked, held or sent, and every grid place
 * shows the same sample picture. Each picture is a fifth of the window width, so the grid follows
 * a rotation or a resize.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormPage } from '@/widget/form/FormPage';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { samplePicture } from '../samplePicture';
import { stepBack, UploadArea } from './steps';

/**
 * Serves as React keys only. The length must agree with the limit of eight that the text above the
 * grid states.
 */
const places = [1, 2, 3, 4, 5, 6, 7, 8];

export default function ThematicUploadImage() {
  useHeader({ title: '上传图片' });
  const { width } = useWindowDimensions();
  return (
    <FormPage action="提交" onSubmit={stepBack}>
      <Block style={styles.block}>
        <UploadArea text="上传图片" />
        <ZText style={TextStyles.note}>
          请上传相关的产品介绍图片，细节越清楚，越可以吸引用户，提高成单率，赶快添加吧
        </ZText>
        <ZSplitLine />
        <ZText style={styles.limit}>限8张图片</ZText>
        <View style={styles.grid}>
          {places.map((place) => (
            <Picture key={place} uri={samplePicture} size={width / 5} />
          ))}
        </View>
      </Block>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: 12 },
  limit: { ...TextStyles.note, textAlign: 'right' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 15 },
});
