import { expect, test } from 'vitest';
import { playMagicDevices } from '../../../../testing/samples/magicDevice';
import { server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import * as Net from '../../../ids/netMessages';
import { calculateFcByAttrList } from '../../../role/fightingCapacity';
import { Dot_Build, Dot_DeviceSlot, Dot_DeviceStar, Dot_Resolve } from './dotKinds';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { attrCoefficient } from './values';

const hold = (itemId: number, count: number): void => server.push('BagItemChangeNty', { id: itemId, itemId, count });
const percent = (type: number): number => type + attrCoefficient;
const fc = (type: number, value: number): number => calculateFcByAttrList({ [type]: value });

test('percentages add up before they count, and raise only what the device has', () => {
  IntfcProxy.getCnfMgr().registerTables({ magic_device: { 7: { part: 1, attr1: [AttrType_Atk, 1000] } }, magic_device_star: {} });
  const advAttrs = [
    [AttrType_Hp, 500],
    [percent(AttrType_Atk), 10],
    [percent(AttrType_Atk), 5],
    [percent(AttrType_Defense), 50],
  ];
  server.push('MagicEquipInfoNty', { equips: [{ id: 1, itemId: 7, quality: 1, advAttrs: advAttrs.map(([ck, cv]) => ({ ck, cv })) }] });
  expect(MagicDeviceMgr.ins().getTotalFcByBagId(1)).toBe(fc(AttrType_Atk, 1150) + fc(AttrType_Hp, 500));
});

test('a part keeps its level when its device changes, and also while it wears none', () => {
  playMagicDevices();
  const mgr = MagicDeviceMgr.ins();
  const before = mgr.getLibsByPart(1)!;
  const [spare] = mgr.getBagIdsByPart(1);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_MAGICDEVICE_PutOnMagicEquip, { index: 1, id: spare! });
  server.last('PutOnMagicEquipReq').reply({ index: 1, id: spare });
  expect(mgr.getLibsByPart(1)).toEqual({ ...before, id: spare });
  expect(mgr.getBagIdsByPart(1)).toContain(before.id);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_MAGICDEVICE_ReqUpgradeMagicEquip, { index: 6 });
  server.last('UpgradeMagicEquipReq').reply({ index: 6, lv: 2, exp: 10 });
  expect([mgr.getLibsByPart(6), mgr.getSlot(6)]).toEqual([undefined, { lv: 2, exp: 10 }]);
});

test('the attributes of a level grow with each step inside it, and no level is too high to count', () => {
  IntfcProxy.getCnfMgr().registerTables({ magic_device_slot: { 1: { exp: 30, attr1: [1, 2] }, 2: { exp: 50, attr1: [1, 4] } } });
  server.push('MagicEquipInfoNty', {
    libs: [
      { index: 1, lv: 2, exp: 15 },
      { index: 2, lv: 1e12 },
    ],
  });
  const [attrs, beyond] = [1, 2].map((part) => MagicDeviceMgr.ins().getPartAttrs(part));
  expect([attrs, beyond]).toEqual([[[1, 3 * 2 + 1.5 * 4]], [[1, 3 * 2]]]);
});

test.each([
  [5, 0, 6, 0],
  [6, 6, 12, 1],
  [40, 36, undefined, 5],
])('with %i stars the resonance of %i is in force and %s comes next', (stars, now, next, stage) => {
  const cfg = MagicDeviceCfg.ins();
  expect([cfg.getNowActiveTotalStarByStars(stars), cfg.getNextTotalStarByStars(stars), cfg.getIdByStars(stars)]).toEqual([now, next, stage]);
});

test('badges tell what can be worn, raised, made and taken apart', () => {
  playMagicDevices();
  for (let itemId = 13901; itemId <= 13905; itemId++) hold(itemId, 0);
  DotMgr.ins().initDotTree();
  const lit = (part: number, kind: number): boolean => DotUtil.isMagicDeviceDotActive(part, kind);
  const isActive = (dotType: number): boolean => DotMgr.ins().isDotActive(dotType);
  expect([1, 2, 5, 6].map((part) => lit(part, Dot_DeviceStar))).toEqual([false, true, true, false]);
  expect([lit(1, Dot_DeviceSlot), isActive(Dot_Build), isActive(Dot_Resolve)]).toEqual([false, false, true]);
  for (let itemId = 13901; itemId <= 13905; itemId++) hold(itemId, 99);
  expect([1, 5].map((part) => lit(part, Dot_DeviceSlot))).toEqual([true, false]);
  expect([lit(1, Dot_DeviceStar), isActive(Dot_Build)]).toEqual([true, true]);
  const spare = [1, 2, 3, 4].flatMap((quality) => MagicDeviceMgr.ins().getBagIdsByQuality(quality));
  for (const id of spare) {
    NetMsgHdlr.ins().requestMsg(Net.NetMsg_MAGICDEVICE_LockMagicEquip, { type: 1, id });
    server.last('LockMagicEquipReq').reply({ type: 1, id });
  }
  expect(isActive(Dot_Resolve)).toBe(false);
  IntfcProxy.getCnfMgr().registerTables({ magic_device_make: {} });
  hold(13904, 98);
  expect(isActive(Dot_Build)).toBe(false);
});
