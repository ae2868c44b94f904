/*
 * Plays the god equipment handlers against the client's own managers: each request goes straight
 * to a handler, and the managers are then asked what state they hold. The steps build on each
 * other, as a part can only be raised once a piece is worn in it.
 */
import { expect, test } from 'vitest';
import { playInSandbox } from '../../testing/sandboxRole';
import { GodEquipMgr } from '../../src/growth/god/equip/GodEquipMgr';
import { GodEquipUtil } from '../../src/growth/god/equip/GodEquipUtil';
import { AttrType_Atk } from '../../src/ids/attrTypes';
import { EquipMgr } from '../../src/role/equip/EquipMgr';
import { RoleMgr } from '../../src/role/RoleMgr';
import * as common from '../common/server';
import * as equip from '../equipment/server/equip';
import * as role from '../role/server/role';
import * as godEquip from './server';

const atk = (): number => RoleMgr.ins().getAttrVal(AttrType_Atk);

test('god equipment is worn, raised with what the client says it costs, and spare pieces are used up', () => {
  const player = playInSandbox([common, equip, godEquip, role]);
  const { GodEquipAllReq, UpgradeGodEquipReq, ShengjieGodEquipReq } = godEquip.handlers;
  const { id } = EquipMgr.ins().getCanGodEquipable(1)!;
  const before = atk();
  GodEquipAllReq!({ godEquipList: [{ type: 1, id }] }, player);
  const worn = atk();
  expect([EquipMgr.ins().getGodEquipedByType(1)?.id, GodEquipMgr.ins().getLv(1), worn > before]).toEqual([id, 40, true]);
  UpgradeGodEquipReq!({ partType: 1 }, player);
  // The 128 is attack from the upgrade alone, since worn was read after the piece went on.
  expect([GodEquipMgr.ins().getLv(1), atk() - worn]).toEqual([50, 128]);
  const spares = GodEquipUtil.getSpares();
  // The handler rolls with Math.random, so success is certain only while the percent of stage 1 is
  // at least 10000.
  expect(ShengjieGodEquipReq!({ partType: 1, equipId: spares[0]!.id }, player)).toEqual({ success: true });
  expect([GodEquipMgr.ins().getStage(1), GodEquipUtil.getSpares().length]).toEqual([1, spares.length - 1]);
});
