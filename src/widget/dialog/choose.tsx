import { ActionSheet } from './ActionSheet';
import { openQuestion } from './DialogHost';

/** The option that the user taps in a sheet, or nothing: `await choose(sexes, ({ title }) => title)`. */
export const choose = <Option,>(
  options: readonly Option[],
  textOf: (option: Option) => string = String,
  title?: string,
) =>
  openQuestion<Option>((answer) => (
    <ActionSheet
      isOpen
      title={title}
      close={() => answer(undefined)}
      actions={options.map((option) => ({ text: textOf(option), onPress: () => answer(option) }))}
    />
  ));
