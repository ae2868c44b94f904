/*
 * Opens the item panels against a fake server and checks what they show, send and refuse. A test
 * usually fills the bag with hold, opens a panel, taps its buttons and then reads the labels or
 * the last message sent. The clock is fixed before each test, so the countdown texts can be
 * compared exactly. Tables are patched where a case needs values of its own; the other cases rely
 * on the tables that the test scene provides.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { serverMoment } from '../../../testing/times';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { GuildBarbecueMgr } from '../../guild/barbecue/GuildBarbecueMgr';
import { LocalMsg_ALTERNATIVEGIFT_SelItem } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { RoleMgr } from '../../role/RoleMgr';
import { RED_COLOR1 } from '../../common/uiColors';
import { getQualityColorDCBG } from '../../common/uiQuality';
import type { AlternativeGiftItem_IR } from './AlternativeGiftItem_IR';
import type { AlternativeGiftUI } from './AlternativeGiftUI';
import type { AuxFootprintTipUI } from './AuxFootprintTipUI';
import type { GiftTipUI } from './GiftTipUI';
import type { ItemComposeUI } from './ItemComposeUI';
import type { ItemTipUI } from './ItemTipUI';
import type { RoastItemTip } from './RoastItemTip';
import { patchTable } from '../../common/cnfPatch';

/**
 * Noon leaves exactly twelve hours to midnight, which the expected unlock times below depend on.
 */
const NOON = serverMoment(2030, 0, 2, 12);
beforeEach(() => {
  enterTestScene();
  vi.spyOn(NetTimer.ins(), 'getServerTime').mockReturnValue(NOON);
});
/**
 * Changes the bag the way the server does, so open tips hear of it too. The stack gets the same id
 * as the item, which means that a second call for an item replaces its count: 0 takes the stack
 * away.
 */
const hold = (itemId: number, count: number, times: object = {}): void => server.push('BagItemChangeNty', { id: itemId, itemId, count, ...times });

test.each([
  [100, false],
  [101, true],
])('item %i tells how many the player has: %s', (itemId, tells) => {
  patchTable('item', { [itemId]: { name: '物', type: 1 } });
  expect(openPanel<ItemTipUI>(Panel.Panel_ItemTipUI, { itemId }).countGrp.visible).toBe(tells);
});

test('the tip of a mingge pack opens even when the table gives it no contents', () => {
  // With no first reward the quality is looked up for 0, and the panel must survive that. The line
  // break in the description also has to arrive as a real one.
  patchTable('item', { 500: { name: '命格包', type: 18, reward: [], desc: '上<br>下' } });
  expect(openPanel<ItemTipUI>(Panel.Panel_ItemTipUI, { itemId: 500 }).descLabel.text).toBe('上\n下');
});

test('a golden mingge is drawn once, and a gift of the top quality has one colour', () => {
  patchTable('item', { 500: { name: '金命格', type: 19, quality: 10 }, 501: { name: '礼包', type: 1, quality: 10 } });
  const { itemComp, nameLabel } = openPanel<ItemTipUI>(Panel.Panel_ItemTipUI, { itemId: 500 });
  // No children in mcGrp means that the cell has not drawn a second picture over the first.
  expect([nameLabel.text, itemComp.mcGrp?.children]).toEqual(['金命格', []]);
  expect(openPanel<GiftTipUI>(Panel.Panel_ItemTipUI_Bag, { itemId: 501 }).nameLabel.textColor).toBe(getQualityColorDCBG(10));
});

test('a gift that is gone while its tip is open is not asked for', () => {
  hold(3001, 1);
  const tip = openPanel<GiftTipUI>(Panel.Panel_ItemTipUI_Bag, { itemId: 3001 });
  const request = vi.spyOn(SN.GNMH(), 'requestMsg');
  // The stack vanishes while the tip is open. The count has to fall to 0/0, and the tap that
  // follows must send nothing.
  hold(3001, 0);
  expect(tip.useCntLabel.text).toBe('0/0');
  tip.useBtn.emit(Ev_Tap);
  expect(request).not.toHaveBeenCalled();
});

test('a surplus look tells what breaking down all of them gives', () => {
  hold(3001, 3);
  const tip = openPanel<GiftTipUI>(Panel.Panel_ItemTipUI_Bag, { itemId: 3001 });
  // The tip starts with all three chosen, at 10 gold each.
  expect(tip.descLabel.text).toContain('30绑定元宝');
  tip.delBtn.emit(Ev_Tap);
  // One fewer is 2 times 10, and the description has to follow the count without the tip being
  // opened again.
  expect([tip.descLabel.text.includes('20绑定元宝'), tip.useCntLabel.text]).toEqual([true, '2/3']);
  tip.useBtn.emit(Ev_Tap);
  expect([server.last('BagUseItemReq').message, tip.closed]).toMatchObject([{ itemId: 3001, itemCount: 2 }, true]);
});

test('more of the same gift, won meanwhile, leave the number that the player has chosen', () => {
  hold(3001, 5);
  const tip = openPanel<GiftTipUI>(Panel.Panel_ItemTipUI_Bag, { itemId: 3001 });
  // Brings the choice down to 1 from the starting 5, so that a refresh which reset it to the
  // maximum would show up as 6/6.
  tip.minBtn!.emit(Ev_Tap);
  hold(3001, 6);
  expect([tip.countLabel.text, tip.useCntLabel.text]).toEqual(['6', '1/6']);
  tip.useBtn.emit(Ev_Tap);
  expect(server.last('BagUseItemReq').message).toMatchObject({ itemCount: 1 });
});

test.each([
  ['a charm that names its shape', 3031, 'SkinActiveReq', { skinId: 1 }],
  ['a charm that leaves it to the server', 3033, 'RandSkinActiveReq', { itemId: 3033 }],
] as const)('%s transforms the role once', (_which, itemId, request, asked) => {
  hold(itemId, 3);
  const tip = openPanel<GiftTipUI>(Panel.Panel_ItemTipUI_Bag, { itemId });
  // Three are held, but a charm allows one at a time, so this tap must change nothing.
  tip.addBtn.emit(Ev_Tap);
  expect(tip.useCntLabel.text).toBe('1/3');
  tip.useBtn.emit(Ev_Tap);
  expect(server.last(request).message).toMatchObject({ firstType: 58, ...asked });
  server.last(request).reply({ firstType: 58, skinId: 2 });
  // The shape put on is the one in the reply. The server answers 2 even where 1 was asked for, so
  // a client that reused its own number would fail here.
  expect(server.last('SkinHuanhuaReq').message).toMatchObject({ firstType: 58, skinId: 2 });
});

/** A gift that can be used from the fifth day on and ends an hour after it came. */
function loginGift(day: number, age: number): (string | false)[] {
  patchTable('first_recharge_gift', { 1010: { open_day: 5, expire_time: 3600 } });
  KaifuActivityMgr.ins().initOpenServerDays(day);
  // Age is in seconds: a gift 3599 seconds old has one second left of its 3600.
  hold(1010, 1, { createTime: NOON - age });
  const tip = openPanel<GiftTipUI>(Panel.Panel_ItemTipUI_Bag, { itemId: 1010 });
  // A hidden label yields false, so one list tells both whether a time is shown and what it says.
  return [tip.unlockTimeLabel, tip.outdateTimeLabel].map((label) => label.visible && label.text);
}
// From noon on day 3 it is twelve hours to midnight and one more day to day 5. From day 5 on the
// unlock time is gone. At 3600 seconds the gift has 0 left and is not yet called expired; at 3601
// it has -1 and is.
test.each([
  [3, 0, ['1天12时00分', '01时00分']],
  [4, 3599, ['12时00分', '00分']],
  [5, 3600, [false, '0分']],
  [6, 3601, [false, '已过期']],
])('a login gift on day %i, %i seconds old', (day, age, expected) => {
  expect(loginGift(day, age)).toEqual(expected);
});
test('a timed gift expires while its tip is open, and without a stack no time is shown', () => {
  hold(1011, 1, { endTime: NOON + 1 });
  const tip = openPanel<GiftTipUI>(Panel.Panel_ItemTipUI_Bag, { itemId: 1011 });
  expect(tip.outdateTimeLabel.text).toBe('00分');
  // Moves the clock one second past the end. The tick is then called by hand, as no real time
  // passes in the test.
  vi.spyOn(NetTimer.ins(), 'getServerTime').mockReturnValue(NOON + 2);
  tip.update_1s(1);
  expect([tip.outdateTimeLabel.text, tip.outdateTimeLabel.textColor]).toEqual(['已过期', RED_COLOR1]);
  // The end time belongs to the stack, so without a stack there is nothing to count down and the
  // label hides.
  hold(1011, 0);
  tip.update_1s(1);
  expect(tip.outdateTimeLabel.visible).toBe(false);
});

test('a gift with a choice gives what was ticked last, and closes with the last one', () => {
  hold(1003, 2);
  // The cast is there because this panel takes the bare item number and not an object.
  const panel = openPanel<AlternativeGiftUI>(Panel.Panel_AlternativeGiftUI, 1003 as never);
  panel.recvBtn.emit(Ev_Tap);
  // Nothing is ticked yet, so the tap brings a hint and no message.
  expect([tips, server.sent.length]).toEqual([['请先选择一件奖励'], 0]);
  // Forces the list to lay itself out now; the renderer fetched next would otherwise not be there
  // yet.
  panel.itemList.validateNow();
  const { check } = panel.itemList.getRendererAt(0) as AlternativeGiftItem_IR;
  check.selected = true;
  check.emit(Ev_Change);
  expect(panel.itemList.dp?.source.map(([, , ticked]) => ticked)).toEqual([true, false, false]);
  // Stands for ticking another reward. The first box must lose its tick, since one reward can be
  // chosen at a time.
  SN.DLM(LocalMsg_ALTERNATIVEGIFT_SelItem, { itemId: 1004 });
  expect(check.selected).toBe(false);
  // Two gifts are held, so tapping twice must leave the count at 2 and not beyond.
  panel.addBtn.emit(Ev_Tap);
  panel.addBtn.emit(Ev_Tap);
  panel.recvBtn.emit(Ev_Tap);
  // The second tap comes before the server has answered and must not send a second request.
  panel.recvBtn.emit(Ev_Tap);
  expect(server.sent).toHaveLength(1);
  const sent = server.last('BagUseSelItemReq');
  expect(sent.message).toMatchObject({ itemId: 1003, count: 2, selItemId: 1004 });
  // The bag is emptied before the reply, and the panel has to notice on the reply that none are
  // left.
  hold(1003, 0);
  sent.reply();
  expect(panel.closed).toBe(true);
});

test('chips are composed when there are enough, else the way to more of them is shown', () => {
  const open = vi.spyOn(UILayerMgr.ins(), 'loadUILayer');
  const data = { itemId: 1007, auxType: 4 };
  // Twenty chips are too few, so confirming leads to the source panel and sends no compose
  // request.
  hold(1007, 20);
  openPanel<ItemComposeUI>(Panel.Panel_ItemComposeUI, data).confirmBtn.emit(Ev_Tap);
  expect(open.mock.lastCall).toEqual([Panel.Panel_ItemSource, { itemId: 1007, itemSrcType: 9 }]);
  hold(1007, 50);
  // Fetches the panel that is already open, which shows that the refusal did not close it.
  const panel = UILayerMgr.ins().getUILayer(Panel.Panel_ItemComposeUI) as ItemComposeUI;
  panel.confirmBtn.emit(Ev_Tap);
  expect([server.last('Aux2CompoundReq').message, panel.closed]).toMatchObject([{ auxType: 4, itemId: 1013 }, true]);
});

test.each([
  ['own', 7, '自己的烤物每天只能享用3次'],
  ['another’s', 8, '每天只能享用5次烤物'],
])('%s roast is refused when the role has had enough', (_whose, ownerId, refusal) => {
  // The role is number 7, so owner 7 makes the roast its own and owner 8 makes it another's.
  vi.spyOn(RoleMgr.ins(), 'getRoleId').mockReturnValue(7);
  const roast = { id: 5, itemId: 1012, count: 1, ownerId, ownerName: '青衣' };
  const eat = (): RoastItemTip => {
    const tip = openPanel<RoastItemTip>(Panel.Panel_RoastItemTip, roast);
    tip.useBtn.emit(Ev_Tap);
    return tip;
  };
  // The first roast is eaten while the allowance is still there, which gives the one message that
  // the last check counts.
  expect([eat().closed, server.last('BagUseItemReq').message]).toMatchObject([true, { itemId: 1012, itemCount: 1, itemUniqueId: 5 }]);
  // Just the allowance that applies is used up, and the other keeps 1. Checking the wrong one
  // would let the roast through.
  vi.spyOn(GuildBarbecueMgr.ins(), 'getUseSelfToastLeftTimes').mockReturnValue(ownerId === 7 ? 0 : 1);
  vi.spyOn(GuildBarbecueMgr.ins(), 'getUseToastLeftTimes').mockReturnValue(ownerId === 7 ? 1 : 0);
  // The count of messages stays at 1: the second roast closed its tip too but sent nothing.
  expect([eat().closed, tips, server.sent.length]).toEqual([true, [refusal], 1]);
});

test('a login gift is not opened before its day', () => {
  // Sets the server to day 3 of a gift that opens on day 5, and leaves its tip open for the lines
  // below.
  loginGift(3, 0);
  const tip = UILayerMgr.ins().getUILayer(Panel.Panel_ItemTipUI_Bag) as GiftTipUI;
  tip.useBtn.emit(Ev_Tap);
  expect([tips, tip.closed]).toEqual([['开服第5天可使用'], false]);
});

test('footprints whose number is that of another item show their own item', () => {
  // Skin 1 shares its number with another item, so the name shows whether the skin table was
  // asked.
  const tip = openPanel<AuxFootprintTipUI>(Panel.Panel_AuxFootprintTipUI, { skinId: 1 });
  expect(tip.nameLabel.text).toBe('足迹·步步生莲');
});
