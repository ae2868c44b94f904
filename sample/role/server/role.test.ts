/*
 * Plays requests against the sandbox server and reads the result from the client's own managers,
 * so that both sides are tested together. It covers levels, a skin with a time limit, the capacity
 * number and renaming. A role starts with 1,500 experience, which the expected numbers include.
 */
import { expect, test, vi } from 'vitest';
import { playInSandbox, sandboxPlayers } from '../../../testing/sandboxRole';
import { seconds } from '../../../sandbox/server/state';
import { AttrType_Exp, AttrType_Gold } from '../../../src/ids/attrTypes';
import { COMBAT_ATTRS } from '../../../src/role/combatAttrs';
import { SkinMgr } from '../../../src/role/skin/SkinMgr';
import { AuxType_change } from '../../../src/ids/auxTypes';
import { RoleMgr } from '../../../src/role/RoleMgr';
import { RoleUtil } from '../../../src/role/RoleUtil';
import * as role from './role';
import * as skill from './skill';
import * as skin from './skin';

const CHARM = 3033;

test.each([
  ['stays below the next level', 30, 4499, 30, 5999],
  ['raises as many levels as it fills', 30, 4500 + 6200 + 7, 32, 7],
  ['waits from level 40 on', 39, 6300 + 9000, 40, 9000],
])('gained experience %s', (_, from, gained, lv, left) => {
  // Level 30 needs 6,000 and level 31 needs 6,200. With the 1,500 at hand, a gain of 4,499 stops
  // at 5,999, while 10,707 fills both levels and leaves 7. At level 40 the 9,000 would suffice for
  // another level, yet they wait.
  role.changeAmount(playInSandbox([role], from), AttrType_Exp, gained);
  expect([RoleMgr.ins().getLv(), RoleMgr.ins().getExp()]).toEqual([lv, left]);
});

test('by hand the role rises one level, and only with the experience for it', () => {
  const player = playInSandbox([role], 40);
  const rise = (): unknown => role.handlers.PlayerManualUpgradeReq!({}, player);
  // The 1,500 at the start fall short of the 8,000 that level 40 needs.
  expect(rise).toThrow();
  role.changeAmount(player, AttrType_Exp, 20_000);
  rise();
  expect([RoleMgr.ins().getLv(), RoleMgr.ins().getExp()]).toEqual([41, 21_500 - 8000]);
});

test('a charm ends after its time, also when the role has left and come back meanwhile', () => {
  vi.useFakeTimers();
  const player = playInSandbox([role, skin]);
  const { skinId } = skin.handlers.RandSkinActiveReq!({ firstType: AuxType_change, itemId: CHARM }, player)!;
  skin.handlers.SkinHuanhuaReq!({ firstType: AuxType_change, skinId: skinId! }, player);
  const looks = SkinMgr.ins().getMgr(AuxType_change);
  const lasts = looks.getLimitSkinsBySkinId(skinId!) - seconds();
  vi.clearAllTimers(); // the connection is gone
  // One second of the charm is left when the role returns. `entered` must set a timer for that
  // rest, not for the full time.
  vi.advanceTimersByTime((lasts - 1) * 1000);
  player.state.players.add(player);
  skin.entered(player);
  expect(looks.getSkinId()).toBe(skinId);
  vi.advanceTimersByTime(1000);
  // Real timers return before the last check, so that its failure does not leave the fake ones
  // behind.
  vi.useRealTimers();
  expect(looks.getSkinId()).toBe(0);
});

test('both sides count the same capacity of attributes and skills', () => {
  const player = playInSandbox([role, skill]);
  skill.handlers.SkillUpgradeReq!({ skillId: 1002 }, player);
  // The values are passed by position, so the order of `COMBAT_ATTRS` has to be the order of the
  // parameters of `calculateFc`.
  const values = COMBAT_ATTRS.map(([attrType]) => RoleMgr.ins().getAttrVal(attrType));
  expect(RoleMgr.ins().getFinalFC()).toBe(RoleUtil.calculateFc(...values) + RoleUtil.calculateAllActSkillsFc());
});

test('a name that somebody has, or of blanks alone, is refused before it costs anything', () => {
  const { player } = sandboxPlayers('云', '兰')[0]!;
  const rename = (newName: string): unknown => role.handlers.RoleReNameReq!({ newName }, player);
  const gold = role.amountOf(player, AttrType_Gold);
  // One name belongs to the second player and the other is blank. Both must fail before the rename
  // is counted, or the next one would cost something.
  for (const name of ['兰', '  ']) expect(() => rename(name)).toThrow();
  rename('梅'); // still the free one
  expect([player.role.roleName, role.amountOf(player, AttrType_Gold)]).toEqual(['梅', gold]);
});
