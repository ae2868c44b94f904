/*
 * Checks the lookup of constants, the patching of tables while the client runs, and the timed
 * request for garbage collection. For the patches, `answerWith` sets what the platform replies and
 * `poll` runs one version check and returns the questions that were posted. The patch tests use
 * versions 12, 13 and 14, so each one brings a number that the earlier ones have not used.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import { outside, setOutside } from '../platform/outside';
import { patchTable } from './cnfPatch';
import { CommonMgr } from './CommonMgr';
import { GCMgr } from './GCMgr';
import { GlobalUtil } from './GlobalUtil';

test('a constant comes from its row, as a share where the row says so, and 0 is looked up anew', () => {
  patchTable('global2', { 9001: { key: 'ratio', val: 2500, type: 1 }, 9002: { key: 'zero', val: 0, type: 0 } });
  const value = (key: string): number => GlobalUtil.ins().getValue(key);
  expect([value('ratio'), value('zero'), value('unknown')]).toEqual([0.25, 0, 0]);
  // The ratio stays 0.25 although its row has changed, since a value once found is kept; 2500
  // became 0.25 by division by 10000.
  patchTable('global2', { 9001: { key: 'ratio', val: 1, type: 1 }, 9002: { key: 'zero', val: 7, type: 0 } });
  expect([value('ratio'), value('zero')]).toEqual([0.25, 7]);
});

const posts: string[] = [];
/** What the platform says to each question; without a patch the request fails. */
function answerWith(version: unknown, patch?: string): void {
  setOutside({
    post: (url) => {
      const op = /update_op=(\w+)/.exec(url)![1];
      posts.push(op);
      const reply = op === 'VER' ? { VER: version } : { CNFJSONSTR: patch };
      return Promise.resolve({ ok: op === 'VER' || patch !== undefined, status: 200, text: JSON.stringify(reply) });
    },
  });
}
/**
 * The check is not awaited: the first post is waited for, then one timer turn lets the immediate
 * replies and a second post run through. The result is a copy because the next poll empties
 * `posts` in place.
 */
async function poll(): Promise<string[]> {
  posts.length = 0;
  CommonMgr.ins().checkGameVersion();
  await vi.waitFor(() => expect(posts.length).toBeGreaterThan(0));
  await new Promise((done) => setTimeout(done));
  return [...posts];
}
// `void` matters: a spy is itself a function, and Vitest would call a function returned from
// `beforeEach` as cleanup.
beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue());
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue());

test('rows of a new patch reach the running client once', async () => {
  answerWith(12, JSON.stringify({ item: { 1001: { name: '新丹' }, 7777: { name: '新物' } } }));
  expect(await poll()).toEqual(['VER', 'CNFJSONSTR']);
  expect([1001, 7777, 1002].map((id) => SN.CNFVAL('item', id, 'name'))).toEqual(['新丹', '新物', '新手礼包']);
  expect(await poll()).toEqual(['VER']);
  // The text '12' counts as the same version as the number, and 0 as no new one, so no patch is
  // requested.
  answerWith('12');
  expect(await poll()).toEqual(['VER']);
  answerWith(0);
  expect(await poll()).toEqual(['VER']);
});

test('a patch that did not arrive or cannot be read is asked for again', async () => {
  answerWith(13);
  await poll();
  answerWith(13, '{"item": {');
  expect(await poll()).toEqual(['VER', 'CNFJSONSTR']);
  // An empty patch can be read, so version 13 is now recorded; the two failures before it had left
  // it open.
  answerWith(13, '{}');
  expect(await poll()).toEqual(['VER', 'CNFJSONSTR']);
  expect(CommonMgr.ins().getFrontEndOnlineUpdateVersion()).toBe('13');
});

test('a patch changes nothing but rows of known tables', async () => {
  IntfcProxy.getCnfMgr().registerTables({ compact: { tblkeys: ['a'], 1: [1] } });
  // Written as JSON text because parsing makes `__proto__` an ordinary key, while an object
  // literal would set the prototype.
  answerWith(
    14,
    '{"nosuch":{"1":{}},"compact":{"1":[7],"2":{"a":1},"tblkeys":["x"]},"item":{"__proto__":{"polluted":1},"x1":{"name":"a"},"1001":"text","1002":{"name":"礼"}}}',
  );
  await poll();
  expect(SN.CNF('compact')).toEqual({ tblkeys: ['a'], 1: [7] });
  expect([SN.CNFVAL('item', 1001, 'name'), SN.CNFVAL('item', 1002, 'name')]).toEqual(['培元丹', '礼']);
  expect(({} as { polluted?: number }).polluted).toBeUndefined();
});

test('the host is asked for a collection after each interval of play', () => {
  const triggerGC = vi.fn();
  outside.page.platform = { triggerGC };
  const gc = GCMgr.ins();
  // Returns the total of calls so far, not those of this stretch.
  const minutes = (count: number): number => {
    for (let i = 0; i < count; i++) gc.update_1min(60);
    return triggerGC.mock.calls.length;
  };
  expect(minutes(10)).toBe(0);
  gc.start();
  expect([minutes(9), minutes(1), minutes(10)]).toEqual([0, 1, 2]);
  gc.setGCInterval(7200);
  expect(minutes(500)).toBe(2);
});
