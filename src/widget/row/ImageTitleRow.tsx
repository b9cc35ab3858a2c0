import { Row, type RowProps } from './Row';

interface ImageTitleRowProps extends Pick<RowProps, 'title' | 'onPress' | 'children'> {
  msg?: string;
  /** The address of the picture at the start of the row. */
  image?: string;
}

/** A row that lines up with the rows of people. */
export const ImageTitleRow = ({ msg, image, ...row }: ImageTitleRowProps) => (
  <Row {...row} detail={msg} icon={image} iconSize={42} arrow={false} style={{ minHeight: 62 }} />
);
