import { randomUUID } from 'node:crypto';
import { ScanCodeType } from '@/core/enumerations';
import { ClaimAddressType, RequestUpdateAddressInfo_V1 } from '@/service/ServiceClaimAddress';
import { CertifyState } from '@/service/ServiceClaimCertFile';
import { RequestClaimAddPetOtherContact } from '@/service/ServiceClaimPet';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { nextTime } from './paging';
import { people } from './people';
import { reviews } from './reviews';

/** Something that a person has called their own, and how far they have proved it. */
export class Claim<Details = unknown> {
  readonly id: string = randomUUID();
  readonly createTime = nextTime();
  /** Switched off by its owner: strangers no longer find it. */
  isStopped = false;
  /** `CertifyState` */
  status: number = CertifyState.UnSubmit;
  /** What was handed in last. */
  proof?: { time: number; documents: object };

  constructor(
    /** `ScanCodeType` */
    readonly kind: number,
    readonly ownerId: string,
    /** What it is called in a line. */
    readonly title: string,
    readonly details: Details,
  ) {}

  get isCertified() {
    return this.status === CertifyState.Success;
  }
}

const all = new Map<string, Claim>();

/** The claims of one kind, or of all. */
export class Claims<Kept extends Claim> {
  constructor(private readonly kind?: number) {}

  private fits = (claim?: Claim): claim is Kept =>
    !!claim && claim.kind === (this.kind ?? claim.kind);

  /** The oldest first. */
  all = () => [...all.values()].filter(this.fits);
  find = (id: string) => [all.get(id)].find(this.fits);
  of = (ownerId: string) => this.all().filter((claim) => claim.ownerId === ownerId);

  /** Somebody else's claim is refused like one that does not exist. */
  own(ownerId: string, id: string): Kept {
    const claim = this.find(id);
    if (claim?.ownerId !== ownerId) throw new Refusal('认领信息不存在');
    return claim;
  }

  remove(ownerId: string, id: string): void {
    all.delete(this.own(ownerId, id).id);
    reviews.withdraw('claim', id);
  }

  protected keep(claim: Kept): Kept {
    all.set(claim.id, claim);
    return claim;
  }
}

export const claims = new Claims();

type Address = RequestUpdateAddressInfo_V1;

class Addresses extends Claims<Claim<Address>> {
  add(ownerId: string, given: Partial<Address>) {
    const address = { ...new RequestUpdateAddressInfo_V1(), ...given };
    const isCompany = address.address_type === ClaimAddressType.company;
    const title = (isCompany ? address.company_name : address.address).trim();
    if (!title) throw new Refusal(isCompany ? '请输入公司名称' : '请输入正确地址');
    return this.keep(new Claim(ScanCodeType.ScanCode_Type_Address, ownerId, title, address));
  }
}

export const claimedAddresses = new Addresses(ScanCodeType.ScanCode_Type_Address);

type Pet = RequestClaimAddPetOtherContact & { pet_head: string };

class Pets extends Claims<Claim<Pet & { pet_age: number }>> {
  add(ownerId: string, given: Partial<Pet>) {
    const pet = { ...new RequestClaimAddPetOtherContact(), pet_head: '', ...given };
    if (!pet.pet_name.trim()) throw new Refusal('请输入宠物姓名');
    if (!/^\d{0,3}$/.test(String(pet.pet_age))) throw new Refusal('请输入宠物年龄');
    const details = { ...pet, pet_age: Number(pet.pet_age) };
    return this.keep(new Claim(ScanCodeType.ScanCode_Type_Pet, ownerId, pet.pet_name, details));
  }
}

export const claimedPets = new Pets(ScanCodeType.ScanCode_Type_Pet);

type Of<Details> = Partial<Details> & { owner: string };

addControls({
  /** A person, named by id or phone number, has claimed a home or a company. Answers the id. */
  claimAddress({ owner, isCertified, ...given }: Of<Address> & { isCertified?: boolean }) {
    const home = { province: '上海', city: '上海', county: '徐汇区', address: '幸福路8号2号楼' };
    const claim = claimedAddresses.add(people.named(owner).id, { ...home, ...given });
    if (isCertified) claim.status = CertifyState.Success;
    return claim.id;
  },
  claimPet: ({ owner, ...pet }: Of<Pet>) =>
    claimedPets.add(people.named(owner).id, { pet_name: '黑子', ...pet }).id,
  /** All that a person has claimed, with what was handed in for it. */
  claims: ({ of }: { of: string }) => claims.of(people.named(of).id),
});
