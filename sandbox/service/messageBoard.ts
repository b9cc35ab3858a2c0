/*
 * Takes messages for car walls and complaints with their pictures, and lists a user's own wall
 * talks and bottles. Pictures go in two steps: an upload returns a file id, which the complaint
 * then names.
 */
import { ServiceMessageBoard } from '@/service/ServiceMessageBoard';
import { Refusal } from '../refusal';
import { boardDetail, boardEntries } from '../replies/boardRecords';
import { serve } from '../serve';
import { bottles, carWalls } from '../world/boards';
import { files } from '../world/files';
import { pageOf } from '../world/paging';
import { checkWords } from '../world/questions';
import { reports } from '../world/reports';
import { ownPictures } from '../world/uploads';

export default serve(ServiceMessageBoard, {
  AddCarbrandPrivateWord: ({ user, request }) =>
    void carWalls.leave(user.id, request.id, request.message),

  GetCarbrandPrivateWord({ user, request }) {
    // The talks are flattened into one list before paging, so that page_time cuts across all of
    // them and not within a single talk.
    const words = carWalls.find(request.id).talksFor(user.id).flat();
    const page = pageOf(words, ({ time }) => time, request.page_time);
    return page.map(({ text, time }) => ({ message: text, create_time: time }));
  },

  UploadComplainAndAdviceImg({ files: [picture] }) {
    if (!picture) throw new Refusal('请选择图片');
    return { file_id: files.addPrivate(picture) };
  },

  AddComplainAndAdvice({ user, request: { id, type, content, file_id } }) {
    // Words and pictures are checked before the report is added, so a refusal at either step
    // leaves no report behind.
    checkWords(content);
    const upload_image_ids = ownPictures(user.id, file_id);
    reports.add({ user_id: user.id, code: id, type, content, upload_image_ids });
  },

  GetMineMessage: ({ user, request }) => boardEntries(bottles.of(user.id), user.id, request),
  GetMineMessageDetail: ({ user, request }) =>
    boardDetail(bottles.find(user.id, request.id), user.id, request),
});
