import { expect, test } from 'vitest';
import { Aux2Mgr } from '../src/growth/aux2/Aux2Mgr';
import { AuxType_partner, AuxType_pet } from '../src/ids/auxTypes';
import { Cost_ItemOnly } from '../src/ids/costs';
import { RoleMgr } from '../src/role/RoleMgr';
import * as aux2 from '../sample/aux2/server';
import * as common from '../sample/common/server';
import * as role from '../sample/role/server/role';
import { playInSandbox } from '../testing/sandboxRole';

const power = (): number => RoleMgr.ins().getSelfUserInfo().fighting;

test.each([AuxType_pet, AuxType_partner])('a companion of line %i adds what its panel says to the power of the role', (auxType) => {
  const player = playInSandbox([common, aux2, role]);
  const [typeId = 0] = Aux2Mgr.ins().getCfg(auxType).getAllBaseCnfIds();
  const before = power();
  aux2.handlers.Aux2ActiveReq!({ auxType, typeId }, player);
  const ofPanel = (): number => Aux2Mgr.ins().getMgr(auxType).getFc(typeId);
  expect([ofPanel() > 0, power() - before]).toEqual([true, ofPanel()]);
  aux2.handlers.Aux2UpgradeReq!({ auxType, typeId, costType: Cost_ItemOnly, type: 0, isAuto: false } as never, player);
  expect(power() - before).toBe(ofPanel());
});
