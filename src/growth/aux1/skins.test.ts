/*
 * Follows skins of the aux lines from activation and wearing through badges, sorting, timed skins
 * and renewal to the footprint preview. Helpers push owned and lent skins as the server would, and
 * the tests then tap buttons in real panels and answer the requests that were sent. Item counts,
 * levels and pushes are set before a panel or a badge is read, since the outcome depends on them.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { hold, server } from '../../../testing/server';
import { AuxDotTypeMgr } from '../../app/dot/AuxDotTypeMgr';
import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BagUtil } from '../../common/item/BagUtil';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import { AuxType_magic, AuxType_mount, AuxType_shenbing, AuxType_tiannv, AuxType_wing } from '../../ids/auxTypes';
import { Panel_AuxSkinUI, Panel_FootprintPreviewUI, Panel_SkinRenewUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { skinLine } from '../../role/skin/SkinLine';
import { SkinMgr } from '../../role/skin/SkinMgr';
import type { AuxSkinUI } from './AuxSkinUI';
import type { FootprintPreviewUI } from './FootprintPreviewUI';
import { LimitSkinMgr } from './LimitSkinMgr';
import { SkinItem_IR } from './SkinItem_IR';
import type { SkinRenewUI } from './SkinRenewUI';

const TIMED = 2;
/**
 * Tells the client that a line is at level 1 and has just these skins, each at skin level 1. With
 * no skins named, the line is known but owns none.
 */
const own = (auxType: number, ...skins: number[]): void =>
  server.push('AuxInfoNty', { auxType, info: { lv: 1, skins: skins.map((ck) => ({ ck, cv: 1 })) } });
/**
 * Gives a skin an end time, in seconds of server time; 0 stands for no end.
 */
const lend = (firstType: number, skinId: number, expiredTime: number): void =>
  server.push('LimitSkinInfoNty', { firstType, infos: [{ skinId, expiredTime }] });
function open(auxType: number, skinIdSel?: number): AuxSkinUI {
  enterTestScene();
  return openPanel<AuxSkinUI>(Panel_AuxSkinUI, { auxType, skinIdSel });
}

// The item count of 2 matters: with a second item in the bag, only the pending request can hold
// back the second tap.
test('a new skin is worn at once, and two taps use up one item', () => {
  hold(3205, 2);
  const panel = open(AuxType_mount);
  panel.activeBtn.emit(Ev_Tap);
  panel.activeBtn.emit(Ev_Tap);
  expect(server.sent.map(({ name }) => name)).toEqual(['AuxActiveSkinReq']);
  server.last('AuxActiveSkinReq').reply({ auxType: AuxType_mount, skinId: 1 });
  // The reply to the activation makes the client ask by itself to wear the skin, with no further
  // tap.
  expect(server.last('AuxHuanhuaReq').message).toMatchObject({ auxType: AuxType_mount, skinType: 1, skinId: 1 });
  server.last('AuxHuanhuaReq').reply({ auxType: AuxType_mount, skinType: 1, skinId: 1 });
  // The tip speaks of activation and wearing together, and the button to take the skin off is
  // there once the second reply has come.
  expect([panel.cancelHuanhuaBtn.visible, tips.at(-1)]).toEqual([true, '激活成功，已自动穿戴']);
});

test('without its item a skin is not asked for; one that was refused can be tried again', () => {
  const panel = open(AuxType_mount);
  panel.activeBtn.emit(Ev_Tap);
  // The lack of an item is found on the client: a tip appears and nothing is sent.
  expect([tips, server.sent]).toEqual([['道具不足'], []]);
  hold(3205, 1);
  panel.activeBtn.emit(Ev_Tap);
  // A refusal must free the button again, so the next tap makes a second request.
  server.last('AuxActiveSkinReq').refuse();
  panel.activeBtn.emit(Ev_Tap);
  expect(server.sent).toHaveLength(2);
});

test('the badge goes out when the one item that is left is too few for the next level', () => {
  server.push('RoleInfoNty', { lv: 30, career: 1 });
  own(AuxType_mount);
  hold(3205, 2);
  DotMgr.ins().initDotTree();
  const lit = (): boolean => DotMgr.ins().isDotActive(AuxDotTypeMgr.ins().getAuxDotType(AuxType_mount)!.sub_aux_ui_skin_btn);
  const before = lit();
  hold(3205, 1);
  // With one item left and the skin not yet known as owned, the item still looks enough to
  // activate it, so the badge stays lit. It goes out when the push about the skin arrives and the
  // next level needs more.
  const spent = lit(); // the bag tells first
  own(AuxType_mount, 1);
  expect([before, spent, lit()]).toEqual([true, true, false]);
});

test('the list begins with what can be activated, then what is owned', () => {
  // Each made-up skin n has order n and is activated by item 5000 + n.
  const skin = (order: number): object => ({ order, act_item_id: 5000 + order, hp: 1 });
  IntfcProxy.getCnfMgr().registerTables({ mountskin: { 1: skin(1), 2: skin(2), 3: skin(3), 4: skin(4) } });
  own(AuxType_mount, 2);
  hold(5004, 1);
  // Skin 4 leads because its item is held, 2 follows because it is owned, and 1 and 3 keep their
  // configured order.
  expect(skinLine(AuxType_mount).sorted()).toEqual([4, 2, 1, 3]);
});

// 90,030 seconds are one day (86,400), one hour (3,600) and 30 seconds. The label drops the
// seconds, hence 1 day, 01 hours and 00 minutes.
test.each([
  ['runs out', AuxType_shenbing, [TIMED], 90_030, ['1天01时00分', true]],
  ['stays for ever', AuxType_shenbing, [TIMED], 0, ['已永久激活', false]],
  ['is not owned', AuxType_shenbing, [], 0, ['', false]],
  ['is of a line that sells no time', AuxType_wing, [1], 90_030, ['', false]],
])('a timed skin that %s', (_, auxType, skins, left, shown) => {
  // The case that owns nothing still opens on the timed skin, so that its empty label can be
  // checked.
  const skinId = skins[0] ?? TIMED;
  own(auxType, ...skins);
  const { timeLabel, renewBtn } = open(auxType, skinId);
  // The end time arrives after the panel is open, so the label has to follow the push. A `left` of
  // 0 is passed on as 0 and not turned into the present time.
  lend(auxType, skinId, left && NetTimer.ins().getServerTime() + left);
  expect([timeLabel.visible ? timeLabel.text : '', renewBtn.visible]).toEqual(shown);
});

// Both pushes use the same skin id, so times stored by skin id alone would overwrite each other.
test('each type of skin keeps its own end times', () => {
  lend(AuxType_shenbing, TIMED, 500);
  lend(58, TIMED, 700);
  // The weapon's time is kept by its skin line and the other one by LimitSkinMgr, which therefore
  // answers 0 for the weapon.
  expect([LimitSkinMgr.ins().getEndTime(58, TIMED), LimitSkinMgr.ins().getEndTime(AuxType_shenbing, TIMED)]).toEqual([700, 0]);
  expect(SkinMgr.ins().getMgr(AuxType_shenbing).getLimitSkinsBySkinId(TIMED)).toBe(500);
});

// The same item is asked about before and after the skin is owned; ownership is the only thing
// that changes.
test('the item of a tiannv skin can be taken apart once she has the skin', () => {
  own(AuxType_tiannv);
  const before = BagUtil.canItemDecompose(3285);
  own(AuxType_tiannv, 1);
  expect([before, BagUtil.canItemDecompose(3285)]).toEqual([false, true]);
});

test('a payment closes the offer to prolong a skin', () => {
  enterTestScene();
  const panel = openPanel<SkinRenewUI>(Panel_SkinRenewUI, { auxType: AuxType_shenbing, skinId: TIMED });
  expect(panel.descLabel.text).toBe('花费6元可为神兵皮肤神兵·流光续期7天。\n花费30元可永久拥有神兵·流光。');
  server.push('RechargeRmbNty', {});
  // Any payment push closes the panel; the message here is empty and names no skin.
  expect(UILayerMgr.ins().getUILayer(Panel_SkinRenewUI)).toBeFalsy();
});

test('magic skins need no item, and call until they have been worn', () => {
  // An activation item of 0 stands for no item, so the tap goes through with nothing put in the
  // bag.
  IntfcProxy.getCnfMgr().registerTables({ magicskin: { 1: { name: '甲', act_item_id: 0 } } });
  const panel = open(AuxType_magic);
  panel.activeBtn.emit(Ev_Tap);
  server.last('AuxActiveSkinReq').reply({ auxType: AuxType_magic, skinId: 1 });
  // Read anew at each call, as the rows may have changed since the last look.
  const badge = (): boolean => rowsOf(panel.skinList, SkinItem_IR)[0].dotImg.visible;
  expect(badge()).toBe(true);
  server.last('AuxHuanhuaReq').reply({ auxType: AuxType_magic, skinType: 1, skinId: 1 });
  // Wearing the skin, and not activating it, is what puts the badge out.
  expect([badge(), panel.cancelHuanhuaBtn.visible]).toEqual([false, true]);
});

test('footprints fade behind the figure, which turns at the edge however long a frame takes', () => {
  enterTestScene();
  const panel = openPanel<FootprintPreviewUI>(Panel_FootprintPreviewUI, { skinId: 1 });
  const { mcGrp } = panel;
  const room = mcGrp.parent!;
  // Gives whether the figure faces its first way, and how many footprints are in the room beside
  // it.
  const seen = (): unknown[] => [mcGrp.scaleX > 0, room.children.filter((one) => one instanceof PSParticleSystem).length];
  panel.update(0.1);
  expect(seen()).toEqual([true, 1]);
  panel.update(60);
  // One frame of 60 seconds would carry the figure far past the edge. It has to stop half its
  // width short of the room's end, be turned round, and have no footprint left.
  expect([mcGrp.x, ...seen()]).toEqual([room.width - mcGrp.width / 2, false, 0]);
});
