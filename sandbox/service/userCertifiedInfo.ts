/*
 * Takes a person's applications for real-name and role certification, checks them and reads the
 * resulting records back. Inserting and saving share one function per kind, and a save differs
 * only in handing the record's id on. The checks throw a Refusal before certifications is called,
 * so a refused form changes no record.
 */
import { validators } from '@/core/validators';
import {
  CertifiedInfoType,
  type RequestInsertCertifiedAuthInfo,
  type RequestInsertCertifiedInfo,
  RescuerRole,
  ServiceUserCertifiedInfo,
} from '@/service/ServiceUserCertifiedInfo';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { certifications } from '../world/certifications';
import type { Person } from '../world/people';
import { checkOwnPictures, keepPrivately } from '../world/uploads';

const { police, medicalStaff } = RescuerRole;

function applyWithName(user: Person, fields: RequestInsertCertifiedInfo, id?: string): void {
  if (!fields.name.trim() || !fields.address.trim()) throw new Refusal('请完善信息填写！');
  if (!validators.isCorretCardNum(fields.identity_number)) {
    throw new Refusal('请输入正确的身份证号');
  }
  checkOwnPictures(user, fields.identity_photos);
  certifications.handIn(user, 'realName', fields, id);
}

function applyForRole(user: Person, fields: RequestInsertCertifiedAuthInfo, id?: string): void {
  const role = fields.small_program_user_identity_type;
  // The role is checked first because the next rule depends on it: police must give a number,
  // while medical staff may leave it blank.
  if (role !== police && role !== medicalStaff) throw new Refusal('请选择身份');
  if (role === police && !fields.identity_number.trim()) throw new Refusal('请输入警号');
  // Blank ids do not count as pictures: [''] is refused, while ['', 'a'] gets past this line.
  if (!fields.identity_photos.some(Boolean)) throw new Refusal('请上传证件照片');
  checkOwnPictures(user, fields.identity_photos);
  certifications.handIn(user, 'role', fields, id);
}

/**
 * A record without an _id stands for no application and is dropped, so the list holds at most two
 * entries, real name first.
 */
const recordsOf = (user: Person) =>
  [certifications.of(user, 'realName'), certifications.of(user, 'role')].filter(({ _id }) => _id);

export default serve(ServiceUserCertifiedInfo, {
  InsertCertifiedInfo: ({ user, request }) => applyWithName(user, request),
  SaveCertifiedInfo: ({ user, request: { id_, ...fields } }) => applyWithName(user, fields, id_),
  InsertCertifiedAuthInfo: ({ user, request }) => applyForRole(user, request),
  SaveCertifiedAuthInfo: ({ user, request: { id_, ...fields } }) => applyForRole(user, fields, id_),

  GetCertifiedInfo: ({ user, request: { certified_info_type: type } }) =>
    certifications.of(user, type === CertifiedInfoType.role ? 'role' : 'realName'),

  GetCertifiedInfoList: ({ user, request }) => recordsOf(user).slice(request.skip_count),

  CreateCertifiedImage({ user, request: { certified_info_id: id }, files }) {
    // The id is optional, but one that is given must belong to a record of the caller.
    if (id && !recordsOf(user).some(({ _id }) => _id === id)) throw new Refusal('认证记录不存在');
    return keepPrivately(files);
  },
});
