import { Button } from '../Button';
import { TextStyles } from '../theme';
import { ZText } from '../ZText';

interface RowMarkProps {
  text: string;
  /** Left out where the mark only tells how things stand. */
  onPress?: () => void;
  isFilled?: boolean;
}

/** How the user stands to the person of a row, or what can be done about it. */
export function RowMark({ text, onPress, isFilled }: RowMarkProps) {
  if (!onPress && !isFilled) return <ZText style={TextStyles.detail}>{text}</ZText>;
  return (
    <Button
      name={text}
      size="small"
      kind={isFilled ? 'main' : 'outline'}
      disabled={!onPress}
      onPress={() => onPress?.()}
    />
  );
}
