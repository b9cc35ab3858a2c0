/*
 * Announces a new version in a titled dialog; the left button just closes it, the right runs
 * updateAPP.
 */
import type { ModalProps } from './ModalBase';
import { TitledDialog } from './TitledDialog';

export const UpdatePromptDialog = ({
  updateAPP,
  ...modal
}: ModalProps & { updateAPP: () => void }) => (
  <TitledDialog
    {...modal}
    title="更新提示"
    lines={['新版本发布，需要更新']}
    buttons={[{ text: '暂不更新' }, { text: '立即更新', onPress: updateAPP }]}
  />
);
