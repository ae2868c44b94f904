/*
 * Drives the book panels against a sample state and a test server: the tests tap buttons or push
 * notices, then read the requests sent, the books chosen and what the panels show. The choice of
 * books to spend is read from the shared XianTongMiJiMgr, whichever panel made it. The sample is
 * played before the scene is entered, and a panel is opened after the bag has been prepared. A
 * request stays open until the test replies to it or refuses it, which is how taps in between are
 * tried.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playXiantong } from '../../../../sample/xiantong/panels';
import { server } from '../../../../testing/server';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { Scene } from '../../../boot/Scene';
import { BagType_Xiantong } from '../../../common/item/itemTypes';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change } from '../../../platform/events';
import type { CheckBox, List } from '../../../platform/ui/controls';
import { Miji_Attr, Miji_Skill } from '../XiantongCfg';
import { XianTongMiJiMgr } from '../XianTongMiJiMgr';
import { MijiUpgradeItem_IR } from './MijiUpgradeItem_IR';
import type { XiantongMijiJibanUI } from './XiantongMijiJibanUI';
import type { XiantongMijiMaterialUI } from './XiantongMijiMaterialUI';
import type { XiantongMijiTipUI } from './XiantongMijiTipUI';
import type { XiantongMijiUI } from './XiantongMijiUI';

const XIANTONG = 1;
/** Worn: book 1 of skills at level 2, and book 2 of attributes. Spare: the precious book 3, and book 4, which is there to be spent. */
const SKILL_BOOK = 1;
const ATTR_BOOK = 2;
const PRECIOUS = 3;
const SPARE = 4;
const EXP_BOOK = 11305;
/**
 * One entry per upgrade request, holding the book ids it carried, so the number of requests and
 * their contents are checked together.
 */
const spent = (): unknown[] => server.sent.filter(({ name }) => name === 'XianTongBookUpgradeReq').map(({ message }) => message.bookUIds);
const chosen = (): number[] => XianTongMiJiMgr.ins().getUpgradeSelIds();
/**
 * `more` is spread last and so wins over the defaults: with `count: 0` the same notice takes a
 * book out of the bag.
 */
const change = (id: number, more: object): void =>
  server.push('BagItemChangeNty', { bagType: BagType_Xiantong, id, itemId: EXP_BOOK, count: 1, quality: 3, equipSrc: 36, ...more });
const open = (mijiType = Miji_Attr): XiantongMijiUI => openPanel<XiantongMijiUI>(Panel.Panel_XiantongMijiUI, { xiantongId: XIANTONG, mijiType });
let scene: Scene;
/**
 * The clock counts in milliseconds and the scene in seconds. Both move by the same span, in a
 * single update, so that waits measured by either agree.
 */
function pass(seconds: number): void {
  Clock.ins().advance(seconds * 1000);
  scene.update(seconds);
}
beforeEach(() => {
  playXiantong();
  scene = enterTestScene();
});

test('a book takes in what was chosen when the button was tapped, once', () => {
  const panel = open();
  tap(panel.oneKeyAddBtn);
  expect(chosen()).toEqual([SPARE]);
  tap(panel.upBtn);
  tap(panel.upBtn);
  expect(spent()).toEqual([]); // it glows first
  pass(0.6);
  // The glow is over and the first request is still unanswered, so this tap must send nothing.
  tap(panel.upBtn);
  expect(spent()).toEqual([[SPARE]]);
  // A refusal keeps the choice and frees the button: the next tap glows again and sends a second
  // request.
  server.last('XianTongBookUpgradeReq').refuse();
  tap(panel.upBtn);
  pass(0.6);
  expect(spent()).toHaveLength(2);
  // The spent book leaves the bag before the reply comes; afterwards no id of it may remain in the
  // choice.
  change(SPARE, { count: 0 });
  server.last('XianTongBookUpgradeReq').reply();
  expect(chosen()).toEqual([]);
});
test('whoever closes the panel before the books are spent keeps them', () => {
  const panel = open();
  tap(panel.oneKeyAddBtn);
  tap(panel.upBtn);
  panel.close();
  // A full second is longer than the 0.6 s that let a request out above, so an empty list proves
  // that closing stopped it.
  pass(1);
  expect([spent(), chosen()]).toEqual([[], []]);
});
test('an automatic run spends plain books until none is left', () => {
  // With SPARE that makes six plain books, one more than the five places, so a second round is
  // needed for the last.
  for (const id of [21, 22, 23, 24, 25]) change(id, {});
  const panel = open();
  tap(panel.oneKeyUpBtn);
  expect([panel.cancelUpBtn.visible, panel.oneKeyUpBtn.visible]).toEqual([true, false]);
  pass(0.6);
  const [books] = spent() as number[][];
  expect(books).toHaveLength(5); // as many as there are places
  // The ids are taken from the request, because the run itself decides which five of the six go
  // first.
  for (const id of books!) change(id, { count: 0 });
  server.last('XianTongBookUpgradeReq').reply();
  // No tap follows the reply: the run must send its second request by itself within these two
  // steps.
  pass(0.4);
  pass(0.6);
  expect(spent()[1]).toHaveLength(1);
  // A refusal ends the automatic run, which shows in the cancel button going away.
  server.last('XianTongBookUpgradeReq').refuse();
  expect(panel.cancelUpBtn.visible).toBe(false);
});
test('a book at the top takes nothing in, and without a book nothing happens', () => {
  change(ATTR_BOOK, { lv: 5 });
  const panel = open();
  tap(panel.oneKeyAddBtn);
  expect([chosen(), tips, panel.nextEffectGrp.visible]).toEqual([[], ['已达最高等级'], false]);
  // After this notice without data no book is worn. Both buttons then stay silent, so the number
  // of tips is still the 1 from before.
  server.push('XianTongBookInfoNty');
  tap(panel.oneKeyAddBtn);
  tap(panel.oneKeyUpBtn);
  expect([panel.curEffectGrp.visible, panel.fcComp.visible, tips.length]).toEqual([false, false, 1]);
});

test('precious books are spent after a question only, and never more than there are places', () => {
  const panel = openPanel<XiantongMijiMaterialUI>(Panel.Panel_XiantongMijiMaterialUI, { bookUId: ATTR_BOOK, places: 1 });
  // The row is looked up anew at each call, since a change in the bag redraws the list and a row
  // found earlier may be out of date.
  const tick = (uid: number): CheckBox => rowsOf(panel.itemScroller, MijiUpgradeItem_IR).find(({ data }) => data.item.id === uid)!.selBtn;
  const choose = (uid: number, selected: boolean): void => {
    // The state is set before the event goes out, so that its handlers read the new value.
    tick(uid).selected = selected;
    tick(uid).emit(Ev_Change);
  };
  choose(PRECIOUS, true);
  expect(chosen()).toEqual([]);
  change(21, {}); // redraws the list below the question
  tap((UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).confirmBtn);
  expect([chosen(), tick(PRECIOUS).selected, panel.countLabel.text]).toEqual([[PRECIOUS], true, '1 / 1']);
  // PRECIOUS fills the one place, so SPARE is turned down with a tip. Once PRECIOUS is given back,
  // the same choice succeeds.
  choose(SPARE, true);
  expect([chosen(), tips]).toEqual([[PRECIOUS], ['材料位置已满']]);
  choose(PRECIOUS, false);
  choose(SPARE, true);
  expect(chosen()).toEqual([SPARE]);
});

test('the tip puts a book on once, and the book shows its skill', () => {
  const tip = openPanel<XiantongMijiTipUI>(Panel.Panel_XiantongMijiTipUI, { bookUId: PRECIOUS, xiantongId: XIANTONG });
  tap(tip.putOnBtn);
  tap(tip.putOnBtn);
  expect(server.sent.filter(({ name }) => name === 'XianTongBookPutOnReq').map(({ message }) => message.bookUId)).toEqual([PRECIOUS]);
  const panel = open(Miji_Skill);
  // Until the server replies, the book worn so far is still shown with its level.
  expect([panel.nameLabel.text, panel.curSkillLabel.text]).toEqual(['护灵心法+2', '受到的伤害降低3%']);
  // The reply lists all worn books: PRECIOUS replaces SKILL_BOOK while ATTR_BOOK stays. The tip
  // closes and the open panel changes without being opened again.
  server.last('XianTongBookPutOnReq').reply({ info: { xiantongId: XIANTONG, bookUIds: [ATTR_BOOK, PRECIOUS] } });
  expect([tip.closed, panel.nameLabel.text, panel.curSkillLabel.text]).toEqual([true, '焚天诀', '造成的伤害提高2%']);
});

test('active sets come first, each with the first of its books that is worn', () => {
  const set = { name: '', desc: '', xiantong_id: XIANTONG, attr: [[1, 5]] };
  // Set 2 names both worn books, 11303 first, and so shows ATTR_BOOK; set 3 shows SKILL_BOOK.
  // Nobody wears 11302, so set 1 gets 0 and goes last despite its lowest id.
  IntfcProxy.getCnfMgr().registerTables({
    xiantong_jiban: { 1: { ...set, book_id: [11302] }, 2: { ...set, book_id: [11303, 11301] }, 3: { ...set, book_id: [11301] } },
  });
  const panel = openPanel<XiantongMijiJibanUI>(Panel.Panel_XiantongMijiJibanUI, { typeId: XIANTONG });
  expect((panel.itemScroller.viewport as List).dp!.source).toEqual([
    { id: 2, isActive: true, equipedId: ATTR_BOOK },
    { id: 3, isActive: true, equipedId: SKILL_BOOK },
    { id: 1, isActive: false, equipedId: 0 },
  ]);
});
