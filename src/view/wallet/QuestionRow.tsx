/*
 * Draws one help question as a row titled with its number and message. Pressing it opens the
 * feedback page or an alert, depending on the id alone.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { Row } from '@/widget/row/Row';

interface Question {
  id: number;
  number: string;
  message: string;
}

/** The one question that leads to the feedback page. */
const otherQuestion = 4;

export function QuestionRow({ data: { id, number, message } }: { data: Question }) {
  const open = () =>
    id === otherQuestion ? NavigationService.gotoOtherProblem() : showAlert('id !=4');
  return <Row title={`${number} ${message}`} onPress={open} />;
}
