/*
 * One set of handlers serves the labels of claimed addresses and of claimed companies alike. A
 * handler fetches the caller's labels by the claim's id and then reads or changes that object
 * directly. A proof takes longer: prove marks the labels as under review and submits callbacks,
 * which set the final state once a reviewer has decided.
 */
import { ClaimAddressLabelApi, ClaimCompanyLabelApi } from '@/service/ClaimLabelApis';
import { Refusal } from '../refusal';
import { type Call, serve } from '../serve';
import { labelsOf } from '../world/claimLabels';
import { claims } from '../world/claims';
import { reviews } from '../world/reviews';

type Operations = typeof ClaimAddressLabelApi.operations;
/**
 * Derived from the address API, though the company API uses the same handlers, so the requests of
 * both must keep the same fields.
 */
type CallOf<Name extends keyof Operations> = Call<ReturnType<Operations[Name]['request']>>;
type ById = Call<{ id: string }>;

/**
 * Handlers write straight to what this returns and save nothing afterwards, so labelsOf must hand
 * out the kept object and not a copy.
 */
const of = ({ user, request }: ById) => labelsOf(user.id, request.id);
/**
 * These numbers go out to clients as is_authentication, through read.
 */
const [notCertified, underReview, certified] = [0, 1, 2];

function setHours(call: CallOf<'callAddressAddInfoLabelTime'>) {
  const { start_time, end_time } = call.request;
  of(call).quietHours = { start_time, end_time };
}

/** Whatever state the request names: only a reviewer certifies. */
function prove(call: CallOf<'callAddressAddInfoLabelAuthentication'>) {
  const [labels, { id, authentication_img }] = [of(call), call.request];
  if (!authentication_img) throw new Refusal('请选择图片');
  labels.authentication = { authentication_img, authentication_ong_img: authentication_img };
  const move = (state: number) => {
    labels.is_authentication = state;
  };
  // Set before the submission, so that the reviewer's decision has the last word whenever it
  // comes.
  move(underReview);
  reviews.submit({
    kind: 'claimLabel',
    id,
    ownerId: call.user.id,
    title: `${claims.own(call.user.id, id).title}的证明`,
    approve: () => move(certified),
    // Back to the state of someone who has handed in nothing, although the pictures stay in
    // authentication.
    reject: () => move(notCertified),
  });
}

function associate(call: CallOf<'callAddressAddInfoLabelAssociates'>) {
  const { id, ...associates } = call.request;
  if (!associates.associates_name.trim()) throw new Refusal('请输入关联人名称');
  of(call).associates = associates;
}

function publish(call: CallOf<'callAddressAddInfoLabelActive'>) {
  const { id, active_img, ...post } = call.request;
  if (!post.active_title.trim()) throw new Refusal('请输入标题');
  // A post keeps one picture: of ['a', 'b'] it keeps 'a', and an empty list gives an empty string.
  of(call).active_info = { ...post, active_img: active_img[0] ?? '' };
}

function read(call: ById) {
  const { associates, active_info, authentication, is_authentication } = of(call);
  return { associates, active_info, authentication, is_authentication };
}

/**
 * Sets the label to null instead of deleting the key, so read still replies with the field.
 */
const removing = (label: 'associates' | 'active_info') => (call: ById) => {
  of(call)[label] = null;
};

/** What is being edited stays until another takes its place. */
const edit = (call: ById) => void of(call);

export default [
  serve(ClaimAddressLabelApi, {
    PoseAddClaimAddressInfoLabelTime: setHours,
    PoseAddClaimAddressInfoLabelAuthentication: prove,
    PoseAddClaimAddressInfoLabelAssociates: associate,
    PoseAddClaimAddressInfoLabelActive: publish,
    GetAddClaimAddressInfoLabel: read,
    DeleteClaimAddressAssociatesLabel: removing('associates'),
    DeleteClaimAddressInfoLabel: removing('active_info'),
    EditClaimAddressAssociatesLabel: edit,
    EditClaimAddressInfoLabel: edit,
  }),
  serve(ClaimCompanyLabelApi, {
    PoseAddClaimCompanyInfoLabelTime: setHours,
    PoseAddClaimCompanyInfoLabelAuthentication: prove,
    PoseAddClaimCompanyInfoLabelAssociates: associate,
    PoseAddClaimCompanyInfoLabelActive: publish,
    GetAddClaimCompanyInfoLabel: read,
    DeleteClaimCompanyAssociatesLabel: removing('associates'),
    DeleteClaimCompanyInfoLabel: removing('active_info'),
    EditClaimCompanyAssociatesLabel: edit,
    EditClaimCompanyInfoLabel: edit,
  }),
];
