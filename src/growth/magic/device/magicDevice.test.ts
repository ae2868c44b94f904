/*
 * Drives the managers, badges and panels of the magic devices through a test server. A test
 * registers tables or plays the sample devices, opens a panel where it needs one, taps, and
 * answers or refuses the requests. It then looks at totals, visible controls, badges, tips and the
 * messages sent. `server.sent` and `tips` pile up during a test, so the expected counts include
 * what earlier steps of the same test caused.
 */
import { expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { playMagicDevices } from '../../../../sample/magicDevice/panels';
import { hold, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { Activity_KaifuMagicDeviceTreasure, Activity_WonderfulMagicDeviceTreasure } from '../../../ids/activities';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import { calculateFcByAttrList } from '../../../role/fightingCapacity';
import { Dot_DeviceSlot, Dot_DeviceStar } from './dotKinds';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import type { MagicDeviceEquipTipUI } from './MagicDeviceEquipTipUI';
import { MagicDeviceTreasureCfg } from './MagicDeviceTreasureCfg';
import type { MagicDeviceTreasureUI } from './MagicDeviceTreasureUI';
import type { MagicDeviceUI } from './MagicDeviceUI';
import type { SubMagicDeviceEnchantUI } from './SubMagicDeviceEnchantUI';
import type { SubMagicDeviceResolveUI } from './SubMagicDeviceResolveUI';
import type { SubMagicDeviceSlotUI } from './SubMagicDeviceSlotUI';
import { attrCoefficient } from './values';

/**
 * The type under which the server tells a percentage: attribute 1 becomes 1001.
 */
const percent = (type: number): number => type + attrCoefficient;
/**
 * Expected values pass through the same calculation as the devices, so the tests pin amounts of
 * attributes and not what an attribute is worth.
 */
const fc = (type: number, value: number): number => calculateFcByAttrList({ [type]: value });
/**
 * Answered and refused requests stay in the list, so its length counts all of that name since the
 * test began.
 */
const sent = (name: string): typeof server.sent => server.sent.filter((one) => one.name === name);
/**
 * Devices are played before the panel opens, so the page finds them at its first showing. The cast
 * is unchecked: `Page` must be the class that belongs to `tabType`.
 */
function page<Page>(tabType: number, panel: number = Panel.Panel_MagicDeviceUI): Page {
  enterTestScene();
  playMagicDevices();
  return openPanel<MagicDeviceUI>(panel, { tabType })._subLayers.get(tabType) as Page;
}
const Tab_Slot = 581;
const Tab_Enchant = 582;
const Tab_Resolve = 584;

// The two attack percentages make 15 together, so 1000 becomes 1150; one after the other they
// would give 1155. The 50% of defence finds no defence to raise and adds nothing.
test('percentages add up before they count, and raise only what the device has', () => {
  IntfcProxy.getCnfMgr().registerTables({ magic_device: { 7: { part: 1, attr1: [AttrType_Atk, 1000] } }, magic_device_star: {} });
  const advAttrs = [
    [AttrType_Hp, 500],
    [percent(AttrType_Atk), 10],
    [percent(AttrType_Atk), 5],
    [percent(AttrType_Defense), 50],
  ];
  // On the wire `ck` is the type of an enchantment and `cv` its value.
  server.push('MagicEquipInfoNty', { equips: [{ id: 1, itemId: 7, quality: 1, advAttrs: advAttrs.map(([ck, cv]) => ({ ck, cv })) }] });
  expect(MagicDeviceMgr.ins().getTotalFcByBagId(1)).toBe(fc(AttrType_Atk, 1150) + fc(AttrType_Hp, 500));
});

// Devices 1 and 2 have 2 + 3 = 5 stars, just enough for the resonance and its 50 attack. The 10%
// sits on device 2 but raises the whole sum: (1000 + 100 + 50) * 1.1 = 1265. Device 3 is in the
// message but not worn, so it must not count.
test('worn devices count together: their stars wake the resonance, and a percentage raises what any of them gives', () => {
  IntfcProxy.getCnfMgr().registerTables({
    magic_device: { 7: { part: 1, attr1: [AttrType_Atk, 1000] }, 8: { part: 2, attr1: [AttrType_Atk, 100] } },
    magic_device_part: {},
    magic_device_star: {},
    magic_device_slot: {},
    magic_device_resonance: { 1: { stars: 5, attr1: [AttrType_Atk, 50] } },
  });
  const equips = [
    { id: 1, itemId: 7, lv: 2 },
    { id: 2, itemId: 8, lv: 3, advAttrs: [{ ck: percent(AttrType_Atk), cv: 10 }] },
    { id: 3, itemId: 8, lv: 9 },
  ];
  // The id serves as the part too, which fits only devices 1 and 2. Each push replaces what is
  // worn: after `wear(1)` part 2 is bare.
  const wear = (...ids: number[]): void => server.push('MagicEquipInfoNty', { equips, libs: ids.map((id) => ({ index: id, id })) });
  wear(1, 2);
  expect(MagicDeviceMgr.ins().getTotalFc()).toBe(fc(AttrType_Atk, 1150 * 1.1));
  // With 2 stars the resonance sleeps again, and the percentage has left with device 2, so the
  // bare 1000 remains.
  wear(1);
  expect(MagicDeviceMgr.ins().getTotalFc()).toBe(fc(AttrType_Atk, 1000));
});

test('a part keeps its level when its device changes, and also while it wears none', () => {
  playMagicDevices();
  const mgr = MagicDeviceMgr.ins();
  const before = mgr.getLibsByPart(1)!;
  const [spare] = mgr.getBagIdsByPart(1);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_MAGICDEVICE_PutOnMagicEquip, { index: 1, id: spare! });
  server.last('PutOnMagicEquipReq').reply({ index: 1, id: spare });
  // Only the id may differ from before; the level and experience belong to the part. The device
  // taken off goes back to the bag.
  expect(mgr.getLibsByPart(1)).toEqual({ ...before, id: spare });
  expect(mgr.getBagIdsByPart(1)).toContain(before.id);
  // Part 6 wears nothing, so `getLibsByPart` has no answer for it, while `getSlot` still tells its
  // level.
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_MAGICDEVICE_ReqUpgradeMagicEquip, { index: 6 });
  server.last('UpgradeMagicEquipReq').reply({ index: 6, lv: 2, exp: 10 });
  expect([mgr.getLibsByPart(6), mgr.getSlot(6)]).toEqual([undefined, { lv: 2, exp: 10 }]);
});

// Ten experience give the attributes of a level once. Part 1 has finished level 1 (30 exp, 3 * 2)
// and is 15 into level 2 (1.5 * 4), which makes 12. The level of part 2 is far beyond the table
// and counts like the last level with no experience: 3 * 2 = 6. Counting up to the number as sent
// would take far too long.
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
  expect(MagicDeviceMgr.ins().getPartUpAttrObj()).toEqual([]); // nothing is worn there
});

// A threshold counts as soon as it is reached: 5 stars give nothing yet, 6 give the first
// resonance. Before the first one the answers are 0, and after the last there is no next, hence
// `%s` for that value in the title.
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
  // With none of these items in the bag, the badges that are lit below do not depend on them.
  for (let itemId = 13901; itemId <= 13905; itemId++) hold(itemId, 0);
  DotMgr.ins().initDotTree();
  const lit = (part: number, kind: number): boolean => DotUtil.isMagicDeviceDotActive(part, kind);
  const isActive = (dotType: number): boolean => DotMgr.ins().isDotActive(dotType);
  expect([1, 2, 5, 6].map((part) => lit(part, Dot_DeviceStar))).toEqual([false, true, true, false]);
  // Taking apart costs nothing; an unlocked spare of a plain quality is enough.
  expect([lit(1, Dot_DeviceSlot), isActive(Badge.MagicDeviceMake), isActive(Badge.MagicDeviceTakeApart)]).toEqual([false, false, true]);
  for (let itemId = 13901; itemId <= 13905; itemId++) hold(itemId, 99);
  // Items alone do not light the badge of a level: part 5 stays dark with 99 of each.
  expect([1, 5].map((part) => lit(part, Dot_DeviceSlot))).toEqual([true, false]);
  expect([lit(1, Dot_DeviceStar), isActive(Badge.MagicDeviceMake)]).toEqual([true, true]);
  // The qualities of `PLAIN_QUALITIES`. Once each spare of them is locked, `resolvable` finds none
  // and the badge goes out.
  const spare = [1, 2, 3, 4].flatMap((quality) => MagicDeviceMgr.ins().getBagIdsByQuality(quality));
  for (const id of spare) {
    NetMsgHdlr.ins().requestMsg(Net.NetMsg_MAGICDEVICE_LockMagicEquip, { type: 1, id });
    server.last('LockMagicEquipReq').reply({ type: 1, id });
  }
  expect(isActive(Badge.MagicDeviceTakeApart)).toBe(false);
  // Without a row for making there is no price, and that must not pass for a price of nothing,
  // however full the bag is.
  IntfcProxy.getCnfMgr().registerTables({ magic_device_make: {} });
  hold(13904, 98);
  expect(isActive(Badge.MagicDeviceMake)).toBe(false);
});

test('a run of upgrades ends with a refusal, with another part and at the last level', () => {
  const slots = page<SubMagicDeviceSlotUI>(Tab_Slot);
  // `strip` is not open to other classes, so the test reads it through a cast.
  const { strip } = slots as unknown as { strip: { selected: number } };
  // The cancel button is visible just while a run goes on, so it tells whether the tap has started
  // one.
  const begin = (): boolean => {
    slots.autoUpBtn.emit(Ev_Tap);
    return slots.cancelUpgradeBtn.visible;
  };
  expect(begin()).toBe(true);
  server.last('UpgradeMagicEquipReq').reply({ index: 1, lv: 8, exp: 30 });
  // The run sends its second request only after the first is answered and time has passed.
  Clock.ins().advance(1000);
  slots.update(1);
  expect(sent('UpgradeMagicEquipReq')).toHaveLength(2);
  server.last('UpgradeMagicEquipReq').refuse();
  expect(slots.cancelUpgradeBtn.visible).toBe(false);
  expect(begin()).toBe(true);
  // Level 20 is the last one: the run ends by itself and the cost disappears.
  server.last('UpgradeMagicEquipReq').reply({ index: 1, lv: 20, exp: 0 });
  expect([slots.cancelUpgradeBtn.visible, slots.costGrp.visible, strip.selected]).toEqual([false, false, 1]);
  slots.upBtn.emit(Ev_Tap);
  // Still three requests: the first, its follow-up and the one of the second run. The tap at the
  // last level brings only a tip.
  expect([tips, sent('UpgradeMagicEquipReq').length]).toEqual([['已达最高等级'], 3]);
});

test('what a transfer would spend is forgotten with its receiver, and spent once', () => {
  const enchant = page<SubMagicDeviceEnchantUI>(Tab_Enchant);
  // Names the giving device by the local message, with no list opened.
  const choose = (id: number): void => SN.DLM(LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP, { id });
  enchant.transferBtn.emit(Ev_Tap);
  expect(tips).toEqual(['请选择提供附魔属性的魔器']);
  // Tapped in this order on purpose: `localIndex` below keeps the order of the taps, [2, 0], and
  // is not sorted.
  for (const img of [enchant.mLockImgList[2], enchant.mLockImgList[0]]) img.emit(Ev_Tap);
  expect(enchant.goldLabel.text).toBe('50');
  choose(11);
  enchant.transferBtn.emit(Ev_Tap);
  // The second tap comes before the answer and must not send the transfer again.
  enchant.transferBtn.emit(Ev_Tap);
  expect(sent('MagicEquipEnchantReq').map(({ message }) => message)).toEqual([
    expect.objectContaining({ id: 1, costId: 11, localIndex: [2, 0], useItemCnt: 0 }),
  ]);
  server.last('MagicEquipEnchantReq').reply();
  // The answer clears the choice and the locks, so the gold is back to 0.
  expect([enchant.goldLabel.text, enchant.cAttrLabelList[0].visible]).toEqual(['0', false]);
  choose(11);
  // Another receiver drops the chosen giver, so the next tap sends nothing and the count stays at
  // 1.
  enchant['select'](2);
  enchant.transferBtn.emit(Ev_Tap);
  expect(sent('MagicEquipEnchantReq')).toHaveLength(1);
  choose(12);
  // Here the receiver changes through a message of the server instead of a tap, and the choice of
  // 12 is dropped as well. The new receiver has a single enchantment, and that one cannot be
  // locked.
  server.push('MagicEquipInfoNty', { libs: [{ index: 2, id: 2 }], equips: [{ id: 2, itemId: 13922, quality: 2, advAttrs: [{ ck: 1, cv: 5 }] }] });
  enchant.transferBtn.emit(Ev_Tap);
  enchant.mLockImgList[0].emit(Ev_Tap);
  expect([sent('MagicEquipEnchantReq').length, tips.at(-1)]).toEqual([1, '锁定的附魔属性已达上限']);
});

test('a pill is used only while the receiver has room for another line', () => {
  const { danBox } = page<SubMagicDeviceEnchantUI>(Tab_Enchant);
  // Part 2 is the only one that wears a device after this push, and it has as many enchantments as
  // asked for.
  const wearWith = (lines: number): void => {
    const advAttrs = Array.from({ length: lines }, () => ({ ck: AttrType_Hp, cv: 5 }));
    server.push('MagicEquipInfoNty', { libs: [{ index: 2, id: 2 }], equips: [{ id: 2, itemId: 13922, quality: 2, advAttrs }] });
  };
  // Sets the box as a tap would and then reports the change. The page refuses by clearing the box
  // again, so the result tells whether the tick has stood.
  const tick = (): boolean => {
    danBox.selected = true;
    danBox.emit(Ev_Change);
    return danBox.selected;
  };
  expect([tick(), tips]).toEqual([false, ['附魔属性已达上限']]);
  wearWith(1);
  expect(tick()).toBe(true);
  wearWith(2);
  // Nobody touches the box here: the push that fills the second line takes the tick away.
  expect(danBox.selected).toBe(false);
});

test('the enchanting opens with no device worn, and sends nothing', () => {
  // `page` would play the sample devices, so this test opens the panel itself.
  enterTestScene();
  const hub = openPanel<MagicDeviceUI>(Panel.Panel_MagicDeviceUI, { tabType: Tab_Enchant });
  const enchant = hub._subLayers.get(Tab_Enchant) as SubMagicDeviceEnchantUI;
  enchant.copyEquipComp.emit(Ev_Tap);
  enchant.transferBtn.emit(Ev_Tap);
  expect([UILayerMgr.ins().hasUILayer(Panel.Panel_MagicDeviceCopyEquipListUI), sent('MagicEquipEnchantReq').length]).toEqual([false, 0]);
  // Opened directly, the enchanting shows up even without a device; from another tab its button is
  // refused with a tip, and the hub stays where it was.
  hub.starBtn.emit(Ev_Tap);
  hub.enchantBtn.emit(Ev_Tap);
  expect([hub.tabType, tips.at(-1)]).toEqual([580, '请先佩戴魔器']);
});

test('only unlocked devices of the chosen qualities are taken apart, good ones after a question', () => {
  const resolve = page<SubMagicDeviceResolveUI>(Tab_Resolve, Panel.Panel_MagicDeviceBuildResolveUI);
  resolve.fenjieBtn.emit(Ev_Tap);
  expect(server.last('DestroyMagicEquipReq').message.ids).toEqual([15, 11, 14]);
  // The refusal leaves the devices in the bag for the second attempt.
  server.last('DestroyMagicEquipReq').refuse();
  // This box adds a quality above the plain ones. The tap then opens the question, and the count
  // of requests stays at 1 until it is answered.
  resolve.qualityBoxList[4].selected = true;
  resolve.qualityBoxList[4].emit(Ev_Change);
  resolve.fenjieBtn.emit(Ev_Tap);
  expect([sent('DestroyMagicEquipReq').length, UILayerMgr.ins().hasUILayer(Panel.Panel_ConfirmUI)]).toEqual([1, true]);
});

test.each([
  [11, 3],
  [15, 0],
])('the tip of device %i is as high as its %i enchantments', (id, lines) => {
  // Heights are measured on the sample skins, so these are put on before any panel opens.
  wearSampleSkins();
  enterTestScene();
  playMagicDevices();
  const heightOf = (device: number): number => {
    const { height } = openPanel<MagicDeviceEquipTipUI>(Panel.Panel_MagicDeviceEquipTipUI, { id: device }).baseImg;
    // Closes the tip after its height is read, so the next device gets one opened afresh.
    UILayerMgr.ins().releaseUILayerById(Panel.Panel_MagicDeviceEquipTipUI);
    return height;
  };
  // Seven lines of 27 and 43 more around them. Device 11 with 3 lines is 4 * 27 = 108 lower than
  // device 1; device 15 has none and loses the 43 too, 232 in all.
  const whole = 7 * 27 + 43;
  expect(heightOf(1) - heightOf(id)).toBe(lines ? (7 - lines) * 27 : whole);
});

test('the town’s hunt shows its prizes, whichever one ran before', () => {
  enterTestScene();
  runActivities(Activity_WonderfulMagicDeviceTreasure);
  // The result is not needed: the call makes the config exist while the other hunt runs, so that a
  // leftover of that hunt would show below.
  MagicDeviceTreasureCfg.ins();
  runActivities(Activity_KaifuMagicDeviceTreasure);
  const hunt = openPanel<MagicDeviceTreasureUI>(Panel.Panel_MagicDeviceTreasureUI);
  expect([hunt.activityId, hunt.planId]).toEqual([Activity_KaifuMagicDeviceTreasure, 1]);
});
