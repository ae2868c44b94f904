/*
 * Checks that the power of the role follows what its companions, soul jades and weapon spirits are
 * worth. Requests go to the sandbox handlers, and the results are read from the client's own
 * managers, so both sides must agree. Each test starts with its own player and activates a
 * companion before it changes anything on it.
 */
import { expect, test } from 'vitest';
import { Aux2Mgr } from '../src/growth/aux2/Aux2Mgr';
import { AuxType_partner, AuxType_pet, AuxType_xiantong, AuxType_xingjun } from '../src/ids/auxTypes';
import { Cost_ItemOnly } from '../src/ids/costs';
import { XiantongYuhunMgr } from '../src/growth/xiantong/yuhun/XiantongYuhunMgr';
import { RoleMgr } from '../src/role/RoleMgr';
import * as aux2 from '../sample/aux2/server';
import * as common from '../sample/common/server';
import * as role from '../sample/role/server/role';
import * as fuling from '../sample/fuling/server';
import * as xiantong from '../sample/xiantong/server';
import * as yuhun from '../sample/yuhun/server/yuhun';
import { playInSandbox } from '../testing/sandboxRole';

const power = (): number => RoleMgr.ins().getSelfUserInfo().fighting;

test.each([AuxType_pet, AuxType_partner])('a companion of line %i adds what its panel says to the power of the role', (auxType) => {
  const player = playInSandbox([common, aux2, role]);
  const [typeId = 0] = Aux2Mgr.ins().getCfg(auxType).getAllBaseCnfIds();
  const before = power();
  aux2.handlers.Aux2ActiveReq!({ auxType, typeId }, player);
  const ofPanel = (): number => Aux2Mgr.ins().getMgr(auxType).getFc(typeId);
  // The first half keeps the test from passing when both the panel and the gain are 0.
  expect([ofPanel() > 0, power() - before]).toEqual([true, ofPanel()]);
  aux2.handlers.Aux2UpgradeReq!({ auxType, typeId, costType: Cost_ItemOnly, type: 0, isAuto: false } as never, player);
  // Still measured from before the activation: the upgraded worth has to replace the earlier one,
  // not come on top of it.
  expect(power() - before).toBe(ofPanel());
});

test('worn soul jades and the spirits of a weapon add to the power of the role', () => {
  const player = playInSandbox([common, aux2, xiantong, yuhun, fuling, role]);
  const [xiantongId = 0, xingjunId = 0] = [AuxType_xiantong, AuxType_xingjun].map((auxType) => {
    const typeId = Aux2Mgr.ins().getCfg(auxType).getAllBaseCnfIds()[0]!;
    aux2.handlers.Aux2ActiveReq!({ auxType, typeId }, player);
    return typeId;
  });
  const jade = XiantongYuhunMgr.ins().getYuhunsByType(1)[0]!.id;
  const powers = [power()];
  yuhun.handlers.YuhunPutOnReq!({ xiantongId, partType: 1, yuhunUId: jade }, player);
  powers.push(power());
  fuling.handlers.XjSpiritAttrActiveReq!({ xingjunId, partType: 1 }, player);
  powers.push(power());
  // Holds only if each step raised the power: the set drops equal values and the sort puts them in
  // ascending order. Powers of 5, 5, 7 would become 5, 7 and fail.
  expect(powers).toEqual([...new Set(powers)].toSorted((a, b) => a - b));
});
