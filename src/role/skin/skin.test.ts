/*
 * Tests the skins through the real panels and message handlers, with a fake server that records
 * requests and replies on demand. Most cases first give the role some skins or items, then tap a
 * button and look at the requests, the labels or the figure. Replies are given by hand, so a test
 * can also look at the time between a request and its answer.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { hold, sent, server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { MCAdv } from '../../engine/mc/MCAdv';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AttrType_Hp } from '../../ids/attrTypes';
import { AuxType_change, AuxType_fashion, AuxType_jingling, AuxType_magic, AuxType_mount, AuxType_shenbing, AuxType_wing } from '../../ids/auxTypes';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { NetMsg_SKIN_ActiveSkin } from '../../ids/netMessages';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { Panel_SkinFashionTitleUI, Panel_UnlockNewFormUI } from '../../ids/panels';
import { Ev_ItemTap, Ev_Tap } from '../../platform/events';
import { SkinBaseUI } from './SkinBaseUI';
import type { SkinFashionTitleUI } from './SkinFashionTitleUI';
import { skinLine } from './SkinLine';
import { SkinMgr } from './SkinMgr';
import { type SkinSuitGongmingUI, verticalText } from './SkinSuitGongmingUI';
import { SkinUtil } from './SkinUtil';

/**
 * Goes in as a server push, so the state takes the same path as in play. Each pair is a skin id
 * and its level, and no skin is worn.
 */
const own = (firstType: number, ...skins: [skinId: number, lv: number][]): void =>
  server.push('SkinInfoNty', { firstType, info: { skinId: 0, skins: skins.map(([ck, cv]) => ({ ck, cv })) } });

test('skins that can be activated come first, then the active ones, then the rest', () => {
  IntfcProxy.getCnfMgr().registerTables({
    fashionskin: { 1: { act_item_id: 1, order: 5 }, 2: { act_item_id: 2 }, 3: { act_item_id: 3, order: 7 }, 4: { act_item_id: 4 } },
  });
  own(AuxType_fashion, [3, 1]);
  const line = skinLine(AuxType_fashion);
  // Only skin 1 has its item, so it alone can be activated.
  vi.spyOn(line, 'held').mockImplementation((skinId) => Number(skinId === 1));
  // Skin 1 can be activated, 3 is owned, and 2 and 4 are neither, which puts them last.
  expect(line.sorted()).toEqual([1, 3, 2, 4]);
});

test('a transformation is put on as soon as it is activated', () => {
  NetMsgHdlr.ins().requestMsg(NetMsg_SKIN_ActiveSkin, { firstType: AuxType_change, skinId: 1 });
  server.last('SkinActiveReq').reply({ firstType: AuxType_change, skinId: 1 });
  // The success text appears before the wear request is answered, as no battle is running.
  expect(tips).toEqual(['使用成功']);
  server.last('SkinHuanhuaReq').reply({ firstType: AuxType_change, skinId: 1 });
  expect(SkinMgr.ins().getMgr(AuxType_change).getSkinId()).toBe(1);
  // A transformation skips the unlock panel that other new skins open.
  expect(UILayerMgr.ins().hasUILayer(Panel_UnlockNewFormUI)).toBe(false);
});

test('the set counts what is active: the pieces, and each bonus that is reached', () => {
  enterTestScene();
  // A factor of 1 for hp makes the fc of a bonus equal to its hp, so the expected total can be
  // added up by hand.
  IntfcProxy.getCnfMgr().registerTables({
    fccalcfactor: { 1: { hp: 1 } },
    skinsuit_gongming: {
      1: {
        suitIds: [
          [1, 17],
          [1, 18],
          [1, 34],
          [1, 2],
        ],
        two_suit: [[AttrType_Hp, 10]],
        three_suit: [[AttrType_Hp, 100]],
        four_suit: [[AttrType_Hp, 1000]],
      },
    },
  });
  // Three of the four pieces are owned; the piece of type 2 is left out.
  for (const firstType of [17, 18, 34]) own(firstType, [1, 1]);
  const panel = openPanel<SkinFashionTitleUI>(Panel_SkinFashionTitleUI, { type: 53 })._subLayers.get(53) as SkinSuitGongmingUI;
  const pieces = [17, 18, 34].reduce((sum, firstType) => sum + SkinMgr.ins().getCfg(firstType).getSkinHp(1), 0);
  // The bonuses for two and three pieces add up to 110, and the 1000 for four stays out.
  expect(panel.fcComp.fcLabel.text).toBe(String(pieces + 10 + 100));
  // The third step has its caption colour, the fourth is grey.
  expect([panel.bonusComp3.titleLabel.textColor, panel.bonusComp4.titleLabel.textColor]).toEqual([0xc87100, 0x717171]);
  panel.dressBtn.emit(Ev_Tap);
  // One request for each owned piece, in the order of the set, and none for the missing one.
  expect(server.sent.map(({ name, message }) => [name, message.firstType])).toEqual([
    ['SkinHuanhuaReq', 17],
    ['SkinHuanhuaReq', 18],
    ['SkinHuanhuaReq', 34],
  ]);
});

test('a fashion is activated, put on at once, and raised while its items last', () => {
  enterTestScene();
  const skin = { firstType: AuxType_fashion, skinId: 1 };
  hold(3001, 3);
  const page = openPanel<SkinFashionTitleUI>(Panel_SkinFashionTitleUI, { type: 50 })._subLayers.get(50) as SkinBaseUI;
  // The second tap falls while the first request is still open and must not send another.
  for (let i = 0; i < 2; i++) page.activeBtn.emit(Ev_Tap);
  expect(server.sent).toHaveLength(1);
  server.last('SkinActiveReq').reply(skin);
  // This request exists only because the activation was answered just before.
  server.last('SkinHuanhuaReq').reply(skin);
  expect([page.cancelHuanhuaBtn.visible, page.huanhuaBtn.visible, UILayerMgr.ins().hasUILayer(Panel_UnlockNewFormUI)]).toEqual([true, false, true]);
  const raised = (): number => sent('AuxSkinUpgradeReq');
  // One item is too few for a price of 2, so the tap must not send the upgrade.
  hold(3001, 1);
  page.upBtn.emit(Ev_Tap);
  expect([page.costLabel.text, raised()]).toEqual(['1/2', 0]);
  // Held and price are now equal, which is enough.
  hold(3001, 2);
  page.upBtn.emit(Ev_Tap);
  expect(server.last('AuxSkinUpgradeReq').message).toMatchObject({ auxType: AuxType_fashion, skinId: 1 });
});

test('a piece of a growth line is put on by that line', () => {
  enterTestScene();
  const mount = AuxMgr.ins().getMgr(AuxType_mount);
  // Makes the mount's skin owned without a request, so that the set has an active piece from a
  // growth line.
  mount.addNewSkinId(1);
  (openPanel<SkinFashionTitleUI>(Panel_SkinFashionTitleUI, { type: 53 })._subLayers.get(53) as SkinSuitGongmingUI).dressBtn.emit(Ev_Tap);
  const request = server.last('AuxHuanhuaReq');
  // The answer repeats the request, which is all the mount's manager needs to change its look.
  request.reply(request.message);
  expect(mount.calcCompSkinId()).toBe(100001);
});

test('the figure wears the whole set, and nothing of the set before it', () => {
  enterTestScene();
  const wing = [1, AuxType_wing];
  const jingling = [1, AuxType_jingling];
  // Two sets with one piece each and no type in common, so a look left over from the first would
  // show.
  IntfcProxy.getCnfMgr().registerTables({ skinsuit_gongming: { 1: { suitIds: [wing] }, 2: { suitIds: [jingling] } } });
  const page = openPanel<SkinFashionTitleUI>(Panel_SkinFashionTitleUI, { type: 53 })._subLayers.get(53) as SkinSuitGongmingUI;
  const worn = (): boolean[] => {
    // Looks at the clips actually drawn on the figure and recognises them by the start of their
    // resource key.
    const clips = page.mcGrp.children[0].children.filter((part) => part instanceof MCAdv);
    return ['wing_', 'jingling_'].map((stem) => clips.some(({ key }) => key.startsWith(stem)));
  };
  expect(worn()).toEqual([true, false]);
  // The event carries the index in the row, so 1 is the second set.
  page.suitList.emit(Ev_ItemTap, 1);
  expect(worn()).toEqual([false, true]);
});

test('a piece of a set leads to the tab where it can be had', () => {
  enterTestScene();
  const hub = openPanel<SkinFashionTitleUI>(Panel_SkinFashionTitleUI, { type: 53 });
  (hub._subLayers.get(53) as SkinSuitGongmingUI).pieceCompList[0].nameLabel.emit(Ev_Tap);
  // The first piece's type has a tab in the same hub, so the hub switches and no other panel is
  // needed.
  expect([hub.tabType, hub._subLayers.get(50) instanceof SkinBaseUI]).toEqual([50, true]);
});

test.each([
  ['云上仙踪', '云\n上\n仙\n踪'],
  ['Red Dust', 'Red Dust'],
  ['云X2', '云\nX2'],
])('%s is written from top to bottom', (name, text) => {
  // Covers ideographs only, Latin only, and a mix in which the Latin part stays on one line.
  expect(verticalText(name)).toBe(text);
});

test('the skins of the weapon belong to its growth line', () => {
  // The method is passed bare, which works because it refers to SkinUtil by name and not through
  // this.
  expect([17, 18, 34, 58, AuxType_shenbing, 2].map(SkinUtil.isRoleSkin)).toEqual([true, true, true, true, false, false]);
  // The same skin id leads to two different items, as one is looked up in the role's registry and
  // the other in that of the growth lines.
  expect([SkinUtil.skinId2ItemId(1, AuxType_change), SkinUtil.skinId2ItemId(1, AuxType_shenbing)]).toEqual([3031, 3235]);
});

test('a skin is activated once, rises to the last level unless its time is limited, and only then its item is left over', () => {
  // Plenty of items, so the answers below depend only on the skin's own state.
  hold(3001, 99);
  const line = skinLine(AuxType_fashion);
  const mgr = SkinMgr.ins().getMgr(AuxType_fashion);
  const top = line.cfg.getSkinUpgradeMaxLv();
  // In order: can be activated, can be raised, its item can be decomposed.
  const look = (): boolean[] => [line.canActivate(1), line.canRaise(1), mgr.canSkinDecompose(1)];
  expect(look()).toEqual([true, false, false]);
  own(AuxType_fashion, [1, 1]);
  expect(look()).toEqual([false, true, false]);
  own(AuxType_fashion, [1, top]);
  // At the top level nothing is left to buy, and only now may the item go.
  expect(look()).toEqual([false, false, true]);
  own(AuxType_fashion, [1, 1]);
  // Any time other than 0 makes the skin a timed one. It stands at level 1, where it could be
  // raised a moment ago, so the limit alone explains the refusal.
  vi.spyOn(line.cfg, 'getSkinLimitTime').mockReturnValue(3600);
  expect(line.canRaise(1)).toBe(false);
});

test('a magic skin calls to be worn until it was worn once', () => {
  server.push('MagicSkinInfoNty', { skinIds: [1, 2], skinId: 2, wornOnce: [2] });
  // Skin 1 is owned and was never worn, 2 was worn once, and 3 is not owned.
  expect([1, 2, 3].map((skinId) => skinLine(AuxType_magic).isLit(skinId))).toEqual([true, false, false]);
});
