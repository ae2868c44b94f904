/*
 * Checks the books from the rules of feeding up to the panels and badges, against a simulated
 * server. Before each test a new scene is entered and `playBooks` supplies the sample books. A
 * test then changes this state by pushes or `hold`, taps controls by emitting events, and looks at
 * the requests sent or the parts shown. Replies are given by hand, so a test can also look at the
 * time between a request and its answer.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { playBooks } from '../../../../sample/fiveLineBook/panels';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { BagType_FiveLineBook } from '../../../common/item/itemTypes';
import { AttrType_Gold, AttrType_Hp } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import { FiveLineBookComposeItem_IR } from './FiveLineBookComposeItem_IR';
import type { FiveLineBookDetailUI } from './FiveLineBookDetailUI';
import type { FiveLineBookMaterialUI } from './FiveLineBookMaterialUI';
import { FiveLineBookMgr } from './FiveLineBookMgr';
import { FiveLineBookResolveItem_IR } from './FiveLineBookResolveItem_IR';
import type { FiveLineBookSyntheticUI } from './FiveLineBookSyntheticUI';
import { Tab_BookCompose, Tab_BookResolve } from './FiveLineBookSyntheticUI';
import type { FiveLineBookTipUI } from './FiveLineBookTipUI';
import { FiveLineBookUtil } from './FiveLineBookUtil';
import type { SubFiveLineBookSyntheticUI } from './SubFiveLineBookSyntheticUI';
import { SubFiveLineBookMainUI } from './SubFiveLineBookMainUI';
import type { SubFiveLineBookResolveUI } from './SubFiveLineBookResolveUI';

const GoldBook = 12511;
const GoldChip = 12501;
const Ink = 12506;
const mgr = (): FiveLineBookMgr => FiveLineBookMgr.ins();
/**
 * Adds a book as a push from the server would: a fresh gold book unless `more` says otherwise. A
 * count of 0 takes the book away instead.
 */
const addBook = (id: number, more: object = {}): void =>
  server.push('BagItemChangeNty', { bagType: BagType_FiveLineBook, id, itemId: GoldBook, count: 1, lv: 1, ...more });
/** The role's book 1 lacks 180 exp to its fourth star; a chip gives 10, a fresh copy 100. */
beforeEach(() => {
  enterTestScene();
  playBooks();
});

describe('what a book eats by itself', () => {
  // All rows start from 180 missing exp. In the first, 18 of the 20 chips cover it. In the second,
  // 3 chips give 30 and two copies raise that to 230, so book 23 is spared. In the third, 4 chips
  // and one copy fill the 5 places, although they reach only 140.
  test.each([
    ['chips alone, if they suffice', 20, Infinity, 18, []],
    ['copies for the rest, but none that is locked, a sky book or of another kind', 3, Infinity, 3, [21, 22]],
    ['no more than there are places', 4, 5, 4, [21]],
  ])('%s', (_what, chips, places, selCipCount, selIds) => {
    // Leaves just book 1 in the bag, so that the only possible food is what is added next. Of
    // that, 12 is locked, 20 is a sky book and 24 is of another kind.
    server.push('BagInfoNty', { bagType: BagType_FiveLineBook, items: [{ id: 1, itemId: GoldBook, count: 1, lv: 3 }] });
    addBook(12);
    addBook(20, { stage: 1 });
    for (const id of [21, 22, 23]) addBook(id);
    addBook(24, { itemId: 12512 });
    hold(GoldChip, chips);
    expect(FiveLineBookUtil.getUpgradeDatas(1, Infinity, places)).toEqual({ selCipCount, selIds });
  });
  test('nothing at the last star', () => {
    expect(FiveLineBookUtil.getUpgradeDatas(2, Infinity)).toEqual({ selCipCount: 0, selIds: [] });
  });
});

test('taken apart, a book leaves its chips and some of what it has eaten', () => {
  expect(mgr().getResolveResult(1, [11, 12])).toBe(10 + Math.floor((350 / 10) * 0.8)); // star 3 with 50 exp
  expect([mgr().getResolveResult(2, [11, 12]), mgr().getResolveResult(3, [11, 12])]).toEqual([10, 0]);
});

test('the break is due when all attributes are there and full', () => {
  const wear = (infos: [number, number][]): void =>
    server.push('TianShuNty', {
      infos: [{ auxType: 0, bookId: 1, infos: infos.map(([secondAttrId, secondAttrNum]) => ({ secondAttrId, secondAttrNum })) }],
    });
  // The cases are no attribute at all, one full attribute alone, all three with the second one
  // short by a single point, and all three full.
  const states = [
    [],
    [[1, 3000]],
    [
      [1, 3000],
      [2, 599],
      [3, 300],
    ],
    [
      [1, 3000],
      [2, 600],
      [3, 300],
    ],
  ].map((infos) => {
    // The state is read right after its push, because the next push replaces it.
    wear(infos as [number, number][]);
    return mgr().isCanTupo(0);
  });
  expect(states).toEqual([false, false, false, true]);
});

describe('the tab', () => {
  let panel: SubFiveLineBookMainUI;
  beforeEach(() => {
    panel = new SubFiveLineBookMainUI();
    enterTestScene().addChild(panel);
  });
  // A reply that lifts the sample book's hp by 600 to 2400.
  const grown = { info: { auxType: 0, bookId: 1, bookStar: 3, infos: [{ secondAttrId: AttrType_Hp, secondAttrNum: 2400 }] } };

  test('a cultivation shows what it has added, until another wearer is chosen', () => {
    panel.upBtn.emit(Ev_Tap);
    server.last('TianShuSecondAttrDevelopReq').reply(grown);
    expect([panel.attrCompList[0].addLabel.visible, panel.attrCompList[0].addLabel.text]).toEqual([true, '+600']);
    // Goes to another wearer and back, so the same book is shown again and only the dropped values
    // can explain the missing gain.
    panel.slotCompList[1].blackImg.emit(Ev_Tap);
    panel.slotCompList[0].blackImg.emit(Ev_Tap);
    expect(panel.attrCompList[0].addLabel.visible).toBe(false);
  });
  test('a run goes on after a reply, and ends with a refusal', () => {
    panel.autoUpBtn.emit(Ev_Tap);
    server.last('TianShuSecondAttrDevelopReq').reply(grown);
    // Gives the run a moment after the reply. By then the second request must be out and the
    // cancel button must be shown.
    panel.update(1);
    expect([sent('TianShuSecondAttrDevelopReq'), panel.cancelUpgradeBtn.visible]).toEqual([2, true]);
    server.last('TianShuSecondAttrDevelopReq').refuse();
    expect(panel.autoUpBtn.visible).toBe(true);
  });
  test('chips are never bought, ink only while there is gold for it', () => {
    // Lists which of the two panels for getting items are open, so the last check also proves that
    // no quick purchase was offered for chips.
    const open = (): (number | undefined)[] => [Panel.Panel_ItemSource, Panel.Panel_ItemQuickBuy].filter((id) => UILayerMgr.ins().getUILayer(id));
    panel.autoBuyBox.selected = true;
    // The event follows the change of `selected` by hand, as it would after a real tap.
    panel.autoBuyBox.emit(Ev_Change);
    hold(Ink, 0);
    panel.upBtn.emit(Ev_Tap);
    expect(sent('TianShuSecondAttrDevelopReq')).toBe(0);
    server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Gold, cv: 10 }] });
    panel.upBtn.emit(Ev_Tap);
    expect(server.last('TianShuSecondAttrDevelopReq').message.costType).toBe(3);
    hold(GoldChip, 0);
    // The first step has to be answered, so that the missing chips are the only thing that can
    // hold back the next one.
    server.last('TianShuSecondAttrDevelopReq').reply();
    panel.upBtn.emit(Ev_Tap);
    expect([sent('TianShuSecondAttrDevelopReq'), open()]).toEqual([1, [Panel.Panel_ItemSource]]);
  });
  test('a sky book grows no more, and somebody without a book is offered one', () => {
    // Slot 1 belongs to wearer 2, who has a sky book on. Slot 2 belongs to wearer 11, who has
    // none, so its background opens the choice of books.
    panel.slotCompList[1].blackImg.emit(Ev_Tap);
    expect([panel.skyLabel.visible, panel.costGrp.visible, panel.tupoGrp.visible]).toEqual([true, false, false]);
    panel.slotCompList[2].bgImg.emit(Ev_Tap);
    expect([panel.starGrp.visible, !!UILayerMgr.ins().getUILayer(Panel.Panel_FiveLineBookSelUI)]).toEqual([false, true]);
  });
});

test('what has been fed is no longer chosen, and books alone come with an entry for chips', () => {
  const panel = openPanel<FiveLineBookDetailUI>(Panel.Panel_FiveLineBookDetailUI, { type: 0 });
  hold(GoldChip, 0);
  // Four taps on the button across two rounds must send one request. The second round tries to
  // choose the same book again while the first answer is still due.
  for (let tap = 0; tap < 2; tap++) {
    panel.oneKeyAddBtn.emit(Ev_Tap); // the book is in the bag until the answer
    panel.upBtn.emit(Ev_Tap);
    panel.upBtn.emit(Ev_Tap);
  }
  expect(sent('UpTianShuStarReq')).toBe(1);
  const { bookCipDict, bookDict } = server.last('UpTianShuStarReq').message;
  // The chip entry is there with a count of 0, even though only book 11 is fed.
  expect([bookCipDict, bookDict]).toEqual([[{ ck: GoldChip, cv: 0 }], [{ ck: 11, cv: 1 }]]);
});

test('chosen materials go once, and those that are gone meanwhile are left out', () => {
  // The panel is opened with 8 chips and two books, and both shrink afterwards: book 14 leaves and
  // 5 chips remain. The request has to follow the bag at the time of the tap, not this data.
  const data = { type: 0, upgrade_datas: { selCipCount: 8, selIds: [11, 14] } };
  const panel = openPanel<FiveLineBookMaterialUI>(Panel.Panel_FiveLineBookMaterialUI, data);
  addBook(14, { itemId: 12515, count: 0 });
  hold(GoldChip, 5);
  for (let tap = 0; tap < 2; tap++) panel.upBtn.emit(Ev_Tap);
  expect(sent('UpTianShuStarReq')).toBe(1);
  expect(server.last('UpTianShuStarReq').message.bookCipDict[0].cv).toBe(5);
  expect(server.last('UpTianShuStarReq').message.bookDict).toEqual([{ ck: 11, cv: 1 }]);
});

test('a tip that names nobody cannot dress anybody', () => {
  const dressable = (data: object): boolean => {
    const panel = openPanel<FiveLineBookTipUI>(Panel.Panel_FiveLineBookTipUI, { bookId: 11, ...data });
    const { visible } = panel.dressBtn;
    panel.close();
    return visible;
  };
  // Wearer 0 is in the line-up, the second tip has no type, and 5 is not in
  // `FiveLineBookTypeList`.
  expect([dressable({ type: 0 }), dressable({}), dressable({ type: 5 })]).toEqual([true, false, false]);
});

describe('the hub', () => {
  // Opens the hub on a tab and returns the page behind it. The caller names the page's type, which
  // is not checked.
  const page = <Page>(tab: number): Page => {
    const hub = openPanel<FiveLineBookSyntheticUI>(Panel.Panel_FiveLineBookSyntheticUI, { tabType: tab });
    return hub._subLayers.get(tab) as Page;
  };

  test('what can be composed comes first', () => {
    hold(GoldChip, 9);
    const { composeScroller } = page<SubFiveLineBookSyntheticUI>(Tab_BookCompose);
    // Only 12512 has enough chips. The others are sorted as if their ids were 10,000 higher, so
    // 12511 counts as 22511 and falls behind it, while their own order stays.
    expect(rowsOf(composeScroller, FiveLineBookComposeItem_IR).map(({ data }) => data.id)).toEqual([12512, 12511, 12513, 12514, 12515]);
  });

  describe('takes apart', () => {
    let resolve: SubFiveLineBookResolveUI;
    // Looks the row up at each call, because a redraw gives the rows new data.
    const row = (id: number): FiveLineBookResolveItem_IR =>
      rowsOf(resolve.bookScroller, FiveLineBookResolveItem_IR).find(({ data }) => data.id === id)!;
    // Acts like a tap on the box: the state flips first, then the event tells the row. The row may
    // take the tick back, so tests read the box again afterwards.
    const tick = (id: number): void => {
      const { selBtn } = row(id);
      selBtn.selected = !selBtn.selected;
      selBtn.emit(Ev_Change);
    };
    const question = (): ConfirmUI => UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI;
    beforeEach(() => {
      resolve = page<SubFiveLineBookResolveUI>(Tab_BookResolve);
    });

    test('the best books first, and no sky books', () => {
      expect(rowsOf(resolve.bookScroller, FiveLineBookResolveItem_IR).map(({ data }) => data.id)).toEqual([11, 13, 14, 12]);
    });
    // Locked book 12 only brings a tip. Cancelling the question leaves 11 without a tick and
    // without chips in the result. Once the question is confirmed with `noTipCheck` set, 13 is
    // ticked with no further question.
    test('no locked book, and a raised one only after a question', () => {
      tick(12);
      expect([row(12).selBtn.selected, tips.length]).toEqual([false, 1]);
      tick(11);
      question().cancelBtn.emit(Ev_Tap);
      expect([row(11).selBtn.selected, resolve.resultLabelList[0].text]).toEqual([false, '0']);
      tick(11);
      question().noTipCheck.selected = true;
      question().confirmBtn.emit(Ev_Tap);
      tick(13);
      expect([row(11).selBtn.selected, row(13).selBtn.selected, !!question()]).toEqual([true, true, false]);
    });
    test('a book that is locked is ticked no longer', () => {
      tick(14);
      row(14).lockImg.emit(Ev_Tap);
      // The lock takes effect with the server's reply. Book 14 then drops out of the selection,
      // the fifth label returns to 0, and the button finds nothing to send.
      server.last('LockTianShuBookReq').reply({ bookId: 14, type: 1 });
      expect([row(14).selBtn.selected, resolve.resultLabelList[4].text]).toEqual([false, '0']);
      resolve.resolveBtn.emit(Ev_Tap);
      expect(sent('BookResolveReq')).toBe(0);
    });
  });
});

describe('badges', () => {
  // Gives the three kinds of badge for one wearer, in the order 1, 2, 3.
  const wearer = (type: number): boolean[] => [1, 2, 3].map((kind) => DotUtil.isWxtsDotActive(type, kind));
  beforeEach(() => DotMgr.ins().initDotTree());

  test('of a book that grows, of a sky book at its last star, and of somebody without one', () => {
    // Wearer 13 has no book and lights only the first kind. Wearer 0 can pay for a cultivation and
    // has food for the next star, which light the second and the third.
    expect([wearer(0), wearer(2), wearer(13)]).toEqual([
      [false, true, true],
      [false, false, false],
      [true, false, false],
    ]);
    // Without ink the cultivation can no longer be paid, so the second badge goes out, while
    // feeding needs no ink and keeps the third.
    hold(Ink, 0);
    expect(wearer(0)).toEqual([false, false, true]);
  });
  test('the first book to arrive lights the empty places', () => {
    // Empties both the bag and the worn books first, so that the later change can come only from
    // the book that is added.
    server.push('BagInfoNty', { bagType: BagType_FiveLineBook, items: [] });
    server.push('TianShuNty', {});
    const before = wearer(13)[0];
    addBook(31);
    expect([before, wearer(13)[0]]).toEqual([false, true]);
  });
});
