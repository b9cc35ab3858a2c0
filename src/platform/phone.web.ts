import { machine } from '@/core/machine';

/** Holds a phone until this window closes. Fails when another window keeps it. */
const take = (phone: number, options: LockOptions) =>
  new Promise<boolean>((answer) => {
    const hold = (lock: Lock | null) => {
      answer(lock !== null);
      return lock ? new Promise<void>(() => {}) : undefined;
    };
    navigator.locks.request(`phone ${phone}`, options, hold).catch(() => answer(false));
  });

/**
 * In milliseconds. The page that stood in this window before may not have let go of its phone yet.
 * When it was loaded again it surely will; a copied window waits for a phone that stays taken.
 */
function patience(): number {
  const [entry] = performance.getEntriesByType('navigation');
  return entry && 'type' in entry && entry.type === 'reload' ? 20_000 : 2000;
}

/**
 * Every open window is a phone of its own, so that two people can use the app side by side.
 * A window stays the same phone when it loads again. Answers what its keys begin with: the first
 * phone has the plain ones.
 */
async function takePhone(): Promise<string> {
  // Browsers know no locks on an unsafe address; there all windows are one phone.
  if (!navigator.locks) return '';
  let phone = Number(sessionStorage.getItem('phone'));
  if (!phone || !(await take(phone, { signal: AbortSignal.timeout(patience()) }))) {
    phone = 1;
    while (!(await take(phone, { ifAvailable: true }))) phone++;
  }
  sessionStorage.setItem('phone', String(phone));
  return phone > 1 ? `phone${phone}.` : '';
}

/** The app is drawn meanwhile: only what is stored waits for it. */
const prefix = takePhone();

const store = {
  getItem: async (key: string) => localStorage.getItem((await prefix) + key),
  setItem: async (key: string, value: string) => localStorage.setItem((await prefix) + key, value),
  removeItem: async (key: string) => localStorage.removeItem((await prefix) + key),
};

async function uniqueId(): Promise<string> {
  const key = `${await prefix}device.id`;
  const known = localStorage.getItem(key);
  if (known) return known;
  const id = machine.newId();
  localStorage.setItem(key, id);
  return id;
}

export const phone = {
  isBrowser: true,
  model: '',
  uniqueId,
  newId: machine.newId,
  store,
  secretStore: store,
  filePart: async (path: string): Promise<Blob> => (await fetch(path)).blob(),
};
