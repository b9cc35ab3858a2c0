import { randomBytes } from 'node:crypto';
import { day } from '@/core/durations';
import { addControls } from '../control';

/** Where the app's public pages are; nobody has to be able to open them here. */
export const publicAddress = 'https://lumo.example';

/** How long a code can be scanned. */
const lifetime = 7 * day;

interface IssuedCode {
  /** The end of what the code says. */
  readonly label: string;
  /** What the code says. */
  readonly url: string;
  /** `ScanCodeType` */
  readonly kind: number;
  /** The person, group or shop. */
  readonly target: string;
  readonly until: number;
}

const issued = new Map<string, IssuedCode>();

/** The codes that stand for people, groups and shops. */
export const codes = {
  issue(kind: number, target: string): IssuedCode {
    const label = randomBytes(10).toString('hex');
    const url = `${publicAddress}/code/${label}`;
    const code = { label, url, kind, target, until: Date.now() + lifetime };
    issued.set(label, code);
    return code;
  },

  /** The `ScanCodeType` of a code that was issued here, also when its time is over. */
  kindOf: (text: string) => issued.get(text.replace(`${publicAddress}/code/`, ''))?.kind,

  /** By the whole text of a scanned code or by its end. */
  find(text: string): IssuedCode | undefined {
    const code = issued.get(text.slice(text.lastIndexOf('/') + 1));
    return code && code.until > Date.now() ? code : undefined;
  },
};

addControls({
  /** What the code of a person, a group or a shop says: `{ kind: ScanCodeType, target: id }`. */
  issueCode: ({ kind, target }: { kind: number; target: string }) => codes.issue(kind, target).url,
});
