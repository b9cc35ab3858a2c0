import { Format, timePattern } from '@/core/dateFormat';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { serve } from '../serve';
import { people } from '../world/people';
import { questions } from '../world/questions';

export default serve(ServicePoseQuestion, {
  GetQuestionCount: ({ request }) =>
    questions.on(request.common_object_id, request.question_type).length,

  GetPoseQuestion: ({ user, request }) =>
    questions
      .on(request.common_object_id, request.question_type)
      .slice(request.skip_number, request.skip_number + request.page_size)
      .map(({ id, authorId, text, time }) => {
        const { nick_name, header_image_id } = people.find(authorId).profile;
        return {
          id,
          user_head: header_image_id,
          question: text,
          question_owner: nick_name,
          put_time: Format(new Date(time), timePattern),
          is_self: authorId === user.id,
        };
      }),
});
