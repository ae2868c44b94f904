/*
 * Plays one role through the life of the mingge, calling the server's handlers directly and
 * reading the results from the client's managers. The steps build on each other: hunting fills the
 * bag, red mingge are compounded into two golden ones, and the second of these is used up to
 * awaken the first.
 */
import { beforeEach, expect, test } from 'vitest';
import { playInSandbox } from '../../../testing/sandboxRole';
import { MinggeBagMgr } from '../../../src/growth/magic/mingge/MinggeBagMgr';
import { MinggeMgr } from '../../../src/growth/magic/mingge/MinggeMgr';
import { RoleMgr } from '../../../src/role/RoleMgr';
import * as common from '../../common/server';
import * as role from '../../role/server/role';
import type { Player } from '../../../sandbox/server/Player';
import * as mingge from './mingge';

const { handlers } = mingge;
const RED_PACK = 6204;
let player: Player;
beforeEach(() => {
  player = playInSandbox([common, role, mingge]);
});
const spare = (kind: number): number[] =>
  MinggeBagMgr.ins()
    .getUnequipedMinggeList(kind)
    .map(({ id }) => id);

test('hunted mingge are worn, red ones become golden, and golden ones awaken another', () => {
  const coin = RoleMgr.ins().getCoin();
  handlers.MinggeHuntReq!({ count: 10 }, player);
  expect([spare(1).length, MinggeMgr.ins().getHuntMinggeIds()]).toEqual([10, spare(1)]);
  expect(RoleMgr.ins().getCoin()).toBeLessThan(coin);
  const [found] = spare(1);
  handlers.EquipMinggeReq!({ typeAndId: { ck: 1, cv: found! } }, player);
  expect(MinggeBagMgr.ins().getEquipedByType(1, 1)?.id).toBe(found);

  common.give(player, [[RED_PACK, 6]]);
  for (const cfgId of [14031, 14032]) {
    // The list is read again in each round because compounding uses up three red ones; the six
    // packs cover both rounds.
    const id = MinggeBagMgr.ins().getRedMinggeList(true);
    handlers.CompoundMinggeReq!({ cfgId, id: id.slice(0, 3).map((red) => red.id) }, player);
  }
  const [first, second] = spare(2);
  handlers.EquipGoldenMinggeReq!({ typeAndId: { ck: 1, cv: first! } }, player);
  handlers.GoldenMinggeAwakeReq!({ id: first!, useId: second! }, player);
  // The first is worn and the second consumed, so no golden one is left spare.
  expect([MinggeBagMgr.ins().getItemById(first!)?.stage, spare(2)]).toEqual([1, []]);
});
