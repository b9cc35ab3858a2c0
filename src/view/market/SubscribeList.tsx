/*
 * Shows the subscriptions page: a header with a label button that opens an alert, above a list.
 * The page supplies just the look of a row; `UnfilledList` holds the data, which is an empty
 * array, so no row is drawn.
 */
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { UnfilledList } from './UnfilledList';

interface SubscribeListItem {
  id: string;
  image: string;
  title: string;
  content: string;
}

/**
 * Each row brings its own split line, so the last one has a line below it too.
 */
const rowOf = ({ image, title, content }: SubscribeListItem) => (
  <>
    <Row icon={image} iconSize={50} title={title} detail={content} />
    <ZSplitLine />
  </>
);

/** What the user has subscribed to at the equity nanny. */
export default function SubscribeList() {
  useHeader({
    title: '订阅',
    right: (
      <HeaderPicture
        source={{ uri: `${ImageRoots.CHAT_ICON}labelIcon.png` }}
        label="标签"
        tintColor={Colors.surface}
        onPress={() => showAlert('', '1')}
      />
    ),
  });
  return <UnfilledList rowOf={rowOf} />;
}
