/*
 * Checks that the sandbox server and the client's panel agree on what a mount is worth. It equips
 * a better piece, presses upgrade five times, and compares the growth of the mount's attack with
 * that of the whole role.
 */
import { expect, test } from 'vitest';
import { playInSandbox } from '../../../testing/sandboxRole';
import { AuxMgr } from '../../../src/growth/aux1/AuxMgr';
import { AttrType_Atk } from '../../../src/ids/attrTypes';
import { AuxType_mount } from '../../../src/ids/auxTypes';
import { RoleMgr } from '../../../src/role/RoleMgr';
import * as role from '../../role/server/role';
import * as lines from './lines';

test('a mount gives its role what its panel says, with its pieces and the steps within a stage', () => {
  const player = playInSandbox([lines, role]);
  const atk = (): number[] => [AuxMgr.ins().getMgr(AuxType_mount).getAttrValByType(AttrType_Atk), RoleMgr.ins().getAttrVal(AttrType_Atk)];
  const [mount = 0, all = 0] = atk();
  const best = AuxMgr.ins().getMgr(AuxType_mount).getCanEquipable(2)!;
  lines.handlers.AuxEquipReq!({ auxType: AuxType_mount, ids: [best.id] }, player);
  // The fourth of the five presses counts double, so together they bring six times UPGRADE_EXP.
  for (let step = 0; step < 5; step++) lines.handlers.AuxUpgradeReq!({ auxType: AuxType_mount, costType: 1 }, player);
  lines.entered(player); // without the replies, the client does not know the steps
  const [mountNow = 0, allNow = 0] = atk();
  expect(mountNow).toBeGreaterThan(mount);
  // Other sources of attack stay the same, so the role must gain exactly what the mount gained.
  expect(allNow - all).toBe(mountNow - mount);
});
