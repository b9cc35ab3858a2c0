/*
 * Checks how handlers are matched to the clients' methods, and that the real clients and the
 * sandbox agree. A small made-up client covers the merging of handlers, while the other tests load
 * the actual service folder, so a new client is covered without being listed here.
 */
import { expect, test } from 'vitest';
import { dataClient, link, post } from '@/core/dataClient';
import { type AnyClient, methodsOf, serve } from './serve';
import { byPath, loadFolder, loadServices } from './services';

/**
 * Two calls share the method GetThing with different fields, and one call goes to another service,
 * to cover both cases in the path map.
 */
class ServiceOld extends dataClient('serviceOld', {
  callGetThing: post('GetThing', (id = '') => ({ id })).giving(() => 0),
  callGetSomeThings: post('GetThing', (count = 0) => ({ count })).giving(() => 0),
  callAskNeighbour: post('Ask', undefined, 'serviceNeighbour'),
  urlPicture: link('Picture', 'file_name'),
}) {}

test('several files answer one service, but a method only once', () => {
  const one = serve(ServiceOld, { GetThing: () => 1 });
  const other = serve(ServiceOld, {
    Ask: () => {},
    Picture: ({ request }) => void request.file_name,
  });
  // One path stands for both GetThing calls, so its default request holds the fields of both: id
  // '' and count 0.
  expect(
    [...byPath([...one, ...other]).values()].map(({ path, request }) => [path, request()]),
  ).toEqual([
    ['daDavirirOzu/serviceOld/GetThing', { id: '', count: 0 }],
    ['daDavirirOzu/serviceNeighbour/Ask', {}],
    ['daDavirirOzu/serviceOld/Picture', { file_name: '' }],
  ]);
  // Repeating the same handlers makes the path collide, which must throw rather than let the later
  // one win.
  expect(() => byPath([...one, ...one])).toThrow('serviceOld/GetThing is answered twice');
});

/**
 * Service files may export other things as well; only functions that carry a `service` property
 * are taken as clients.
 */
const isClient = (exported: unknown): exported is AnyClient =>
  typeof exported === 'function' && 'service' in exported;

test('the sandbox answers every method of every client', async () => {
  const services = await loadServices();
  const clients = (await loadFolder('../src/service')).flatMap(Object.values).filter(isClient);
  // Without this, a folder that yields no clients would let the test pass with nothing checked.
  expect(clients).not.toEqual([]);
  const unanswered = clients
    .flatMap(methodsOf)
    // A picture without a handler is the uploaded file of its id.
    .filter(({ path, isPicture }) => !isPicture && !services.has(path))
    .map(({ service, name }) => `${service}/${name}`);
  expect(unanswered).toEqual([]);
});

/** What adds nothing a second time, or nothing that anybody keeps. So do a claim's labels. */
const harmless = [
  'AddAddressCertificateFileInfo',
  'AddBlackListUser',
  'AddCaseHistoryImage',
  'AddCertificateFileInfo',
  'AddCertificateFileInfoVer0p1p3',
  'AddExpressInfo',
  'AddFriend',
  'AddGroupMember',
  'AddMateTime',
  'AddMyRecommend',
  'AddUserBlackList',
  'CreateCaseReportImage',
  'CreateCertifiedImage',
  'CreateFlightMarketXC',
  'CreatePay',
  'CreateRechargeOrder',
  'InsertUploadCvsCard',
  'InsertUploadGoodsImage',
  'InsertUserRecordScanAndLocation',
  'PutOrCancelQuestionOrAnswerUseful',
];

test('what adds something says that it is not to be repeated blindly', async () => {
  const clients = (await loadFolder('../src/service')).flatMap(Object.values).filter(isClient);
  // Clients come in two shapes, one with `methods` and one with `operations`; either way the names
  // not marked as once are collected.
  const repeated = clients.flatMap((client) =>
    'methods' in client
      ? Object.entries(client.methods).flatMap(([name, { isOnce }]) => (isOnce ? [] : name))
      : Object.values(client.operations).flatMap(({ kind, method }) =>
          kind === 'once' ? [] : method,
        ),
  );
  // Goes by the start of the name, so AddFriend counts as adding. Names with Or right after the
  // verb, or InfoLabel further on, are left out.
  const adding = repeated.filter((name) =>
    /^(Pose)?(Add|Insert|Create|Put)(?!Or|.*InfoLabel)/.test(name),
  );
  // A new adding method fails here until it is marked as once or listed as harmless.
  expect(adding.filter((name) => !harmless.includes(name))).toEqual([]);
});
