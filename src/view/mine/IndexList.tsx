import { LetterList } from './LetterList';
import { randomNames } from './randomNames';

const names = randomNames.man.slice(0, 100);

/** Shows what a list with letters looks like. */
export default function IndexList() {
  return <LetterList names={names} />;
}
