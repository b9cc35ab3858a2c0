/*
 * Fills the sandbox with talk about one code and one plate, then returns an object of ready
 * values, one under each name. The `control` calls are awaited one by one because later ones take
 * ids that earlier ones gave back. Some returned entries carry those ids, while others are plain
 * literals that lean on no seeded record.
 */
import { QuestionType, ScanCodeType } from '@/core/enumerations';
import { newGoods, newPlate } from '../steps/scan';
import { newUnknownCode } from '../steps/talk';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const other = await control('person', { nickname: '安琪' });
  const [code, plate] = [await newGoods('慢火挂耳咖啡'), newPlate()];
  // Goods are looked up by their code here and the car by its plate further down, through the same
  // `thing` call.
  const thing = { objectId: (await control('thing', { code })).id, objectType: 1 };

  const comment = await control('comment', { author: me.id, code, text: '出差带着很方便。' });
  for (const text of ['我也回购了。', '水温 90 度左右最合适。']) {
    // Both answers hang on one comment, and awaiting each call keeps them in this order.
    await control('answer', { author: other.id, to: comment, text });
  }
  const asked = { author: me.id, code, type: QuestionType.question, text: '这款偏酸还是偏苦？' };
  const questionId = await control('comment', asked);
  const answer_content = '中深烘，几乎不酸。';
  // This answer's id is kept for two uses: the next call replies to it, and `ThirdCommentDetails`
  // returns it with the same `answer_content`, so record and sample cannot drift apart.
  const id = await control('answer', { author: other.id, to: questionId, text: answer_content });
  await control('answer', { author: me.id, to: id, text: '谢谢，明早就试试。' });

  const activity = {
    title: '周末手冲分享会',
    content: '带上你最喜欢的豆子，一起比一比。',
    activity_address: '慢火咖啡人民广场店',
    person_num_limit: 12,
    start_time: '2030-05-01',
    end_time: '2030-05-02',
  };
  // Author and code are added here alone, so the sample made from `activity` has neither.
  await control('activity', { author: other.id, code, ...activity });

  const bottle = {
    author: me.id,
    text: '明天面试，有点紧张。',
    finder: other.id,
    answer: '加油！',
  };
  await control('car', { owner: me.id, plate });
  await control('carWord', { author: other.id, plate, text: '您的车窗没有关好。' });
  await control('carWord', { author: me.id, plate, text: '临时停靠，十分钟就走。' });
  const carId = (await control('thing', { code: plate })).id;

  return {
    ActivityDetails: { activityDetails: activity },
    ActivityPage: thing,
    AddActivityPage: thing,
    Advertisement: { code: newUnknownCode(), type: ScanCodeType.ScanCode_Type_Unknown },
    ChildCommentDetails: { questionId, requestType: QuestionType.question },
    CommentDetails: { ...thing, questionType: QuestionType.comment },
    DriftBottleDetail: { id: await control('bottle', bottle) },
    FineTicket: 'https://bike.example/1',
    Impression: { carInfo: { claimant_labels: [{ label: '停车规矩', comments: 3 }] } },
    MessageBoardForCarBrandDetail: { id: carId },
    MessageForAdvertisement: { messageData: { main_comment: { content: '今天的晚霞很好看。' } } },
    MessageForCarOwner: { carId },
    Report: { commentId: comment, reportContent: '安琪 : 我也回购了。' },
    ReportAd: 'https://bike.example/1',
    ThirdCommentDetails: {
      id,
      answer_content,
      user_nick_name: '安琪',
      time: '2024-05-01 08:30:00',
    },
  };
};
export default samples;
