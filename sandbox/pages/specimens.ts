/*
 * Offers pictures to scan for those who need codes, plates or papers. The picture's whole content
 * travels in its address as a look and a text, so `/specimens/picture` needs no stored state. The
 * list builds such addresses for the logged-in person, and the two front page sections build them
 * for the shared specimens. `draw` is where a look is matched to the function that makes its
 * picture.
 */
import { messageOf, pairsOf, RecogType } from '@/core/documents';
import type { Specimen } from '@/core/specimens';
import { addPages } from '../pages';
import { barCode, documentSpecimen, plateSpecimen, qrCode } from '../pictures/codes';
import type { Picture } from '../pictures/draw';
import { encode } from '../pictures/render';
import { claimedCars } from '../world/cars';
import { logins, type Person } from '../world/people';
import { documentKinds, type Holder, sampleHolder, specimens } from '../world/specimens';
import { addSection } from './shared/frontPage';
import { escapeHtml } from './shared/html';

/**
 * `URLSearchParams` encodes the text, so commas, colons and Chinese characters survive the trip.
 */
const pathOf = (look: string, text: string) =>
  `/specimens/picture?${new URLSearchParams({ look, text })}`;

/** A look is `qr`, `bars`, `plate` or a `RecogType`; a document's text replaces sample fields. */
function draw(look: string, text: string): Picture | undefined {
  if (look === 'qr') return qrCode(text);
  // Only 1 to 40 printable ASCII characters can become bars; other text gets no picture.
  if (look === 'bars') return /^[ -~]{1,40}$/.test(text) ? barCode(text) : undefined;
  if (look === 'plate') return plateSpecimen(text);
  const kind = documentKinds[Number(look)];
  // Later pairs win, so the text need only name the fields that differ from the sample, and an
  // empty text gives the plain sample.
  const fields = { ...kind?.fields(sampleHolder), ...Object.fromEntries(pairsOf(text)) };
  return kind && documentSpecimen(kind.title, messageOf(fields), kind.hasPortrait);
}

/** The plates that the person has claimed, then the sandbox's own. */
const platesFor = ({ id }: Person) => [
  ...new Set([
    ...claimedCars.of(id).map(({ plate }) => plate),
    ...specimens.all().flatMap(({ look, text }) => (look === 'plate' ? [text] : [])),
    sampleHolder.plate,
  ]),
];

/** Papers in the person's own name, and a car's licence for each plate. */
function specimensFor(person: Person, kind: string): Specimen[] {
  // The set drops a plate that is both claimed and a specimen, and keeps the claimed one's earlier
  // place.
  const plates = platesFor(person);
  if (kind === 'plate') return plates.map((title) => ({ title, path: pathOf(kind, title) }));
  const document = documentKinds[Number(kind)];
  // An unknown kind gives an empty list rather than an error.
  if (!document) return [];
  const { name, nick_name, sex, birthday } = person.profile;
  // Starts from the sample so that fields the profile lacks stay filled. Commas and colons are
  // removed from the name: `A,B` becomes `AB`, and a name made only of them falls back to the
  // sample's.
  const holder: Holder = {
    ...sampleHolder,
    name: (name || nick_name).replace(/[,:]/g, '') || sampleHolder.name,
    sex: sex === 1 ? '女' : '男',
    birthday: birthday || sampleHolder.birthday,
    serial: person.accountId,
  };
  const of = (title: string, holder: Holder) => ({
    title,
    path: pathOf(kind, messageOf(document.fields(holder))),
  });
  // With three plates this gives three licences that differ only in `plate`; other kinds give one
  // paper.
  return Number(kind) === RecogType.RecogTypeDrive
    ? plates.map((plate) => of(`${plate}的行驶证`, { ...holder, plate }))
    : [of(`${holder.name}的${document.title}`, holder)];
}

const figure = (caption: string, path: string, text = '') =>
  `<figure style="width: 260px; margin-bottom: 24px">
    <a href="${escapeHtml(path)}"><img loading="lazy" alt="${escapeHtml(caption)}"
      src="${escapeHtml(path)}" style="height: 170px; object-fit: contain"></a>
    <figcaption>${escapeHtml(caption)}</figcaption>
    <code style="user-select: all; overflow-wrap: anywhere">${escapeHtml(text)}</code></figure>`;

function codeSection(): string {
  const codes = specimens
    .all()
    .map(({ kind, title, text, look = 'qr' }) =>
      figure(`${kind}：${title}`, pathOf(look, text), text),
    );
  return `<p>在“探索”里把码对准相机，或者点“手动输入”，粘贴图片下面的文字。点一张图可以单独打开它。</p>
    ${codes.join('')}`;
}

function documentSection(): string {
  // The passport kind is left out of the front page only; `draw` and the list still look it up
  // like the others. The empty text asks for the sample's own fields.
  const documents = Object.entries(documentKinds)
    .filter(([kind]) => Number(kind) !== RecogType.RecogTypeGAPassport)
    .map(([kind, { title }]) => figure(title, pathOf(kind, '')));
  return `<p>车牌和证件只能识别样张。没有相机时，在识别页面点“选择样张”。</p>${documents.join('')}`;
}

// Both sections are marked long, which puts them after the short ones.
addSection('可以扫的码', codeSection, true);
addSection('证件样张', documentSection, true);

addPages({
  /** What somebody without a camera can pick from. */
  '/specimens/list': ({ searchParams }) => {
    const person = logins.person(searchParams.get('user_token') ?? '');
    if (!person) return { status: 403, type: 'text/plain', body: 'not logged in' };
    const body = JSON.stringify(specimensFor(person, searchParams.get('kind') ?? ''));
    return { type: 'application/json', body };
  },

  '/specimens/picture': async ({ searchParams }) => {
    const text = searchParams.get('text') ?? '';
    // The text comes straight from the address. Long texts and control characters, many of which
    // XML does not allow, are refused before anything is drawn.
    const canBePrinted = text.length <= 600 && !/[\p{Cc}\uFFFE\uFFFF]/u.test(text);
    const drawn = canBePrinted ? draw(searchParams.get('look') ?? '', text) : undefined;
    return drawn && { ...(await encode(drawn, 'specimen.png', 2.5)), keep: 86_400 };
  },
});
