import { randomBytes } from 'node:crypto';
import { ScanCodeType } from '@/core/enumerations';
import { validators } from '@/core/validators';
import { addControls } from '../control';
import { codes, publicAddress } from './codes';
import { normalCode, things } from './things';

type Rule = [kind: number, matches: (text: string) => boolean];

const featureRules: Rule[] = [];

/** Lets the scanner know a feature's codes as this `ScanCodeType`. */
export function addCodeKind(kind: number, matches: (text: string) => boolean): void {
  featureRules.push([kind, matches]);
}

/** The end of what a code says, by which it is bound to a car or a person. */
export const labelOf = (text: string) => text.slice(text.lastIndexOf('/') + 1);

const printedLabels = new Map<string, number>();

/** Whether a code of this `ScanCodeType` has been made with this label. */
export const isPrinted = (kind: number, label: string) => printedLabels.get(label) === kind;

/** A kind of code that the app's makers print. Answers what makes one; its end is its label. */
function printed(kind: number, path: string) {
  const start = `${publicAddress}/${path}/`;
  addCodeKind(kind, (text) => text.startsWith(start));
  // Short enough for the name of 20 characters that is suggested for a code.
  return (label = randomBytes(8).toString('hex')) => {
    printedLabels.set(label, kind);
    return start + label;
  };
}

export const newCode = {
  moveCar: printed(ScanCodeType.ScanCode_Type_MoveCar, 'car'),
  band: printed(ScanCodeType.CommonType_LQFamily, 'band'),
  managementLogin: printed(ScanCodeType.ScanCode_Type_LQManagementLogin, 'login/management'),
  businessLogin: printed(ScanCodeType.ScanCode_Type_LQBusinessLogin, 'login/business'),
};

const like = (pattern: RegExp) => (text: string) => pattern.test(text);
const atHost = (name: string) => like(new RegExp(`^https?://${name}\\.example/`));

export const isPlate = (text: string) =>
  normalCode(text).length <= 8 && validators.IsCarCode(normalCode(text));

/** Other people's codes are told by their looks. The first rule that fits holds. */
const looks: Rule[] = [
  [ScanCodeType.ScanCode_Type_Car_Brand, isPlate],
  [ScanCodeType.ScanCode_Type_Books, like(/^97[89]\d{10}$/)],
  // The number under which the authorities follow a package.
  [ScanCodeType.ScanCode_Type_Medicine, like(/^8\d{19}$/)],
  [ScanCodeType.ScanCode_Type_Goods, like(/^\d{8,14}$/)],
  [ScanCodeType.ScanCode_Type_Shared_Bicycles, atHost('bike')],
  [ScanCodeType.ScanCode_Type_Shared__AD, atHost('ad')],
  [ScanCodeType.ScanCode_Type_Train, atHost('train')],
  [ScanCodeType.ScanCode_Type_OrderFood, atHost('meal')],
  [ScanCodeType.ScanCode_Type_Wechat_Public, atHost('official')],
  [ScanCodeType.ScanCode_Type_Website, like(/^https?:\/\/\S+$/i)],
];

const firstOf = (rules: Rule[], text: string) => rules.find(([, matches]) => matches(text))?.[0];

/** The `ScanCodeType` of a code that belongs to a person, a group or a feature of the app. */
export const ownKindOf = (text: string) => codes.kindOf(text) ?? firstOf(featureRules, text);

/** The `ScanCodeType` of any text. What people have told the library counts more than its looks. */
export const kindOf = (text: string) =>
  ownKindOf(text) ??
  things.byCode(text)?.kind ??
  firstOf(looks, text) ??
  ScanCodeType.ScanCode_Type_Unknown;

/** The thing behind a code, which comes into the world when it is first asked for. */
export const thingOf = (code: string) => things.obtain(code, kindOf(code));

addControls({
  /** A new code of one of the kinds that the app's makers print. */
  newCode: ({ kind }: { kind: keyof typeof newCode }) => newCode[kind](),
  /** The ids of the thing behind a code. */
  thing: ({ code }: { code: string }) => thingOf(code),
});
