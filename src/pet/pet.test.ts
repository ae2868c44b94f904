/*
 * Tests the pet manager and its badges without opening a panel. Pushes from the test server set
 * the state, and the results are read from the manager, the cfg or DotUtil right after. Where a
 * test depends on other systems, such as open functions or the skill of fengmo, their answers are
 * mocked.
 */
import { expect, test, vi } from 'vitest';
import { server } from '../../testing/server';
import { DotMgr } from '../app/dot/DotMgr';
import { DotUtil } from '../app/dot/DotUtil';
import { FuncMgr } from '../app/FuncMgr';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import type { Instance } from '../growth/aux2/Aux2Line';
import { FmSystemMgr } from '../growth/fly/fengmo/FmSystemMgr';
import { AttrType_Atk, AttrType_Coin } from '../ids/attrTypes';
import { AuxType_pet } from '../ids/auxTypes';
import type { Aux2PetCfg } from './Aux2PetCfg';
import type { Aux2PetMgr } from './Aux2PetMgr';

const FOX = 1;
const KYLIN = 2;
const LION = 3;
const TOP1 = 6009;
const TOP2 = 6010;
const mgr = (): Aux2PetMgr => Aux2Mgr.ins().getMgr(AuxType_pet);
const cfg = (): Aux2PetCfg => Aux2Mgr.ins().getCfg(AuxType_pet);
const own = (typeId: number, info: Partial<Instance> = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_pet, info: { typeId, lv: 1, ...info } });

test('all top-grade skills together wake the attributes of a kind, and count at once', () => {
  // KYLIN wears one of the two skills and is offered both in reverse order. So its attributes
  // sleep now but would wake with the offer, whatever the order.
  own(KYLIN, { passiveSkillIds: [TOP1], passiveAvailableSkillIds: [TOP2, TOP1] });
  expect([mgr().isJipinAttrActive(KYLIN), mgr().isNextJipinAttrActive(KYLIN)]).toEqual([false, true]);
  const plain = mgr().getFc(KYLIN);
  own(KYLIN, { passiveSkillIds: [TOP1, TOP2] });
  expect(mgr().getFc(KYLIN)).toBeGreaterThan(plain);
  // Without the attributes the fc equals the one from before, so the whole gain comes from them.
  expect(mgr().getFcNoJipinAttr(KYLIN)).toBe(plain);
  expect([cfg().getJipinSkillList(LION), cfg().getJipinAttrVal1(LION)]).toEqual([[], 0]);
});

test('promotions of the aptitude count for owned pets only', () => {
  const unowned = mgr().getFc(FOX);
  own(FOX);
  const before = mgr().getFc(FOX);
  const atk = mgr().attrsOf(FOX)[AttrType_Atk]!;
  own(FOX, { ziZhiPromoteCnt: 2 });
  expect(unowned).toBeGreaterThan(0);
  expect(mgr().getFc(FOX)).toBeGreaterThan(before);
  expect(mgr().attrsOf(FOX)[AttrType_Atk]! - atk).toBe(2 * cfg().getZizhiAtk(cfg().getQuality(FOX), 1));
  // FOX is the only pet owned, so the totals must equal its own values.
  expect([mgr().getTotalZizhiHp(), mgr().getTotalFc()]).toEqual([2 * cfg().getZizhiHp(cfg().getQuality(FOX), 1), mgr().getFc(FOX)]);
});

test('the badge of a pet that can fly goes out with too few pills, and at the top', () => {
  // With the functions open, only the pills and the level decide about the badge.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  DotMgr.ins().initDotTree();
  server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Coin, cv: 1e6 }] });
  own(FOX);
  // Pairs of fly level and pills: at level 3 two pills are enough and one is not; level 4 is the
  // top, where even 99 light nothing.
  const states = [
    [3, 2],
    [3, 1],
    [4, 99],
  ];
  const lit = states.map(([lv, count]) => {
    server.push('BagItemChangeNty', { id: 1, itemId: mgr().getFlyUpgradeItemId(), count });
    server.push('FlyInfoNty', { infos: [{ auxType: AuxType_pet, flyId: cfg().getFlyAttrId(FOX), lv }] });
    return DotUtil.isPetDotActive(FOX, 4);
  });
  expect(lit).toEqual([true, false, false]);
});

test.each([
  [false, [3, 2, 2, 1]],
  [true, [4, 5, 2, 1]],
])('a second pet fights with the skill of fengmo: %s', (skill, states) => {
  vi.spyOn(FmSystemMgr.ins(), 'hasActiveSkill').mockReturnValue(skill);
  server.push('Aux2BriefInfoNty', { auxType: AuxType_pet, battles: [FOX, KYLIN, LION, 0] });
  // The skill changes the first two places, 3 to 4 for FOX and 2 to 5 for KYLIN. LION in the third
  // stays at 2, and the typeId 4, which is not in the line-up, at 1.
  expect([FOX, KYLIN, LION, 4].map((typeId) => mgr().getBattleState(typeId))).toEqual(states);
});
