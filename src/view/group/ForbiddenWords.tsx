/*
 * Draws four fixed rows, each with a mark whose press does nothing.
 */
import { FlatList } from 'react-native';
import { ImageRoots } from '@/core/config';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';
import { RowMark } from '@/widget/people/RowMark';

/**
 * One picture serves all the rows.
 */
const url = `${ImageRoots.CHAT_ICON}header.png`;
/**
 * The callback runs four times and makes equal rows. Nothing in a row tells it from the next, so
 * its position serves as the key and as the id.
 */
const rows = Array.from({ length: 4 }, () => ({ nick_name: '群成员', url }));

/** The look of a list of muted members, with made-up ones: no service tells of any yet. */
export default function ForbiddenWords() {
  useHeader({ title: '禁言名单' });
  return (
    <PageContainer>
      <FlatList
        data={rows}
        keyExtractor={(_row, at) => String(at)}
        renderItem={({ item: { nick_name, url }, index }) => (
          <PersonRow
            id={String(index)}
            name={nick_name}
            picture={url}
            right={<RowMark text="解除禁言" onPress={() => {}} />}
          />
        )}
      />
    </PageContainer>
  );
}
