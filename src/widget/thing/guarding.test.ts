/*
 * Runs the guard switch against a pretend server whose whole state is `guarded`, changed by a
 * toggle as with the real call. Each answer takes its data when it is asked for and then waits for
 * the `line` of that moment, so a test decides whether an answer arrives before or after a switch
 * or the end of a session. The state of `guarding` lives in its module and outlasts a test, so the
 * setup clears it by an event.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AppEvents, EventNames, ServiceEvents } from '@/core/events';
import { ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { guarding } from './guarding';

vi.mock('@/service/session/GuardianLocationUpload', () => ({
  GuardianLocationUpload: { protectUpload() {}, resumeUpload() {}, stopUpload() {} },
}));

/**
 * `vi.mock` is moved above the imports, so its factory can only use a variable that `vi.hoisted`
 * has moved there too.
 */
const readAgain = vi.hoisted(() => vi.fn());
vi.mock('@/service/readAgain', () => ({ readAgain }));

const { ProtectStatus_Ing, ProtectStatus_Normal } = ProtectStatus;

/** The car that the server guards. */
let guarded = '';
/** What the server has read, and the line still carries. */
let line: Promise<void> | undefined;

beforeEach(() => {
  guarded = '';
  line = undefined;
  // `guarding` listens for this itself: it forgets its plate and the queue of switches that the
  // last test left.
  AppEvents.emit(ServiceEvents.sessionEnded);
  const answer = async (data: object) => {
    await line;
    return { success: true, data } as never;
  };
  const server = vi.spyOn(ServiceProtect.prototype, 'callGetIsProtect');
  server.mockImplementation(({ car_brand }) => answer({ is_open: guarded === car_brand }));
  vi.spyOn(ServiceProtect.prototype, 'callChangeProtectStatus').mockImplementation(
    ({ car_brand = '' }) => {
      // A second call for the same car clears it, which is why `turn` has to ask before it
      // toggles.
      guarded = guarded === car_brand ? '' : car_brand;
      return answer({});
    },
  );
  vi.spyOn(ServiceProtect.prototype, 'callGetUserCurrentProtectInfo').mockImplementation(() =>
    answer({
      car_brand_info: { car_brand: guarded },
      protect_status: guarded ? ProtectStatus_Ing : ProtectStatus_Normal,
    }),
  );
});

test('a car that is scanned again while it is being switched on stays guarded', async () => {
  await Promise.all([guarding.change('沪A1', true), guarding.change('沪A1', true)]);
  expect([guarded, guarding.plate]).toEqual(['沪A1', '沪A1']);
});

/** Holds back what the server answers from now on, until it may arrive. */
function holdLine() {
  let arrive = () => {};
  line = new Promise((resolve) => {
    arrive = resolve;
  });
  return arrive;
}

test.each(['before', 'during'])(
  'what was read %s a switch does not hide its outcome',
  async (when) => {
    // The held reading carries an empty plate in both cases. Accepted after the switch, it would
    // wipe out 沪A1.
    let switching = when === 'during' ? guarding.change('沪A1', true) : undefined;
    const arrive = holdLine();
    const reading = guarding.read();
    line = undefined;
    switching ??= guarding.change('沪A1', true);
    await switching;
    arrive();
    await reading;
    expect(guarding.plate).toBe('沪A1');
  },
);

test('a switch that is answered while its user signs out leaves the next one no car', async () => {
  const arrive = holdLine();
  const switching = guarding.change('沪A1', true);
  // One turn of the microtask queue lets the switch put its first question to the held line.
  await Promise.resolve();
  AppEvents.emit(ServiceEvents.sessionEnded);
  arrive();
  await switching;
  expect(guarding.plate).toBeUndefined();
});

test('what could not be read after a switch is read as soon as the server answers', async () => {
  guarded = '沪A2';
  vi.spyOn(ServiceProtect.prototype, 'callGetUserCurrentProtectInfo').mockResolvedValueOnce({
    success: false,
  } as never);
  await guarding.change('沪A1', false);
  expect(readAgain).toHaveBeenCalledOnce();
  AppEvents.emit(EventNames.serverAnswersAgain);
  await vi.waitFor(() => expect(guarding.plate).toBe('沪A2'));
});

test('nobody waits for the switch of the user before them', async () => {
  // This never settles, so a next switch that queued behind the first would hang.
  line = new Promise(() => {});
  void guarding.change('沪A1', true);
  await Promise.resolve();
  AppEvents.emit(ServiceEvents.sessionEnded);
  line = undefined;
  await guarding.change('沪A2', true);
  expect(guarding.plate).toBe('沪A2');
});

test('an older profile does not hide it either', async () => {
  const told = vi.fn();
  AppEvents.addListener(EventNames.homeGuardianStateRefresh, told);
  guarding.begin('沪A1');
  expect(told).toHaveBeenLastCalledWith('沪A1');
  await guarding.change('沪A2', true);
  guarding.begin('沪A1');
  expect(told).toHaveBeenLastCalledWith('沪A2');
});
