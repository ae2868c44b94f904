/*
 * Plays the jigsaw activity from the player's side: the test server pushes puzzle states, panels
 * are opened and tapped, and the texts, badges and sent requests are compared. Every test starts
 * in a new scene with the activity running, so no state has to be undone by hand. Within a test
 * the order matters, since each push or tap builds on the state that the former one left.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { Activity_KaifuJigsaw } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_JigsawBuQianBuyUI, Panel_JigsawUI } from '../../../ids/panels';
import type { List } from '../../../platform/ui/controls';
import type { JigsawBuQianBuyUI } from './JigsawBuQianBuyUI';
import { JigsawCfg } from './JigsawCfg';
import { JigsawMgr } from './JigsawMgr';
import type { JigsawPicItem_IR } from './JigsawPicItem_IR';
import type { JigsawUI } from './JigsawUI';
import type { SubJigsawPicUI } from './SubJigsawPicUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // Opens every function, so that no unlock condition keeps the activity's panels shut.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  runActivities(Activity_KaifuJigsaw);
});
/**
 * Describes picture 1 only; seven pieces are for sale in each state, which the purchase test meets
 * as its upper bound.
 */
const tell = (lit: number, activations: number, rewarded = false): void =>
  server.push('LianChongPuzzleNty', { puzzles: [{ puzzleId: 1, lit, activations, buyable: 7, rewarded }] });

test('a picture is lit piece by piece, and its reward taken', () => {
  DotMgr.ins().initDotTree();
  tell(3, 1);
  const hub = openPanel<JigsawUI>(Panel_JigsawUI);
  const page = hub._subLayers.get(526) as SubJigsawPicUI;
  const { fingerGrp } = (page.picScroller.viewport as List).getRendererAt(0) as JigsawPicItem_IR;
  // Three pieces of four are lit, so the next one is the last: second column, second row, one step
  // of 135 to the right and one down.
  expect([fingerGrp.visible, fingerGrp.x, fingerGrp.y, page.countLabel.text]).toEqual([true, 135, 135, '(3/4)']);
  tap(fingerGrp);
  expect(server.last('ActiveLianChongPuzzleReq').message).toMatchObject({ puzzleId: 1 });
  // In order: the button that takes the reward, the one that leads to the tasks, and the mark of a
  // reward already taken. One of the three shows in each state below.
  const parts = (): boolean[] => shown(page.drawBtn, page.goBtn, page.hasDrawImg);
  expect(parts()).toEqual([false, true, false]);
  tell(4, 0);
  expect([parts(), fingerGrp.visible, DotMgr.ins().isDotActive(Badge.JigsawPicture)]).toEqual([[true, false, false], false, true]);
  tap(page.drawBtn);
  // The second tap comes before any answer and must not send a second claim.
  tap(page.drawBtn);
  expect(sent('GetPuzzleRewardReq')).toBe(1);
  tell(4, 0, true);
  expect([parts(), DotMgr.ins().isDotActive(Badge.JigsawPicture)]).toEqual([[false, false, true], false]);
});

test('from a picture the player goes to the tasks, each of which counts its own product', () => {
  // `ck` is the product and `cv` how often it was bought: product 2 once, product 1 not at all.
  server.push('LianChongPuzzleNty', { recharges: [{ ck: 2, cv: 1 }], tasks: [] });
  const hub = openPanel<JigsawUI>(Panel_JigsawUI);
  tap((hub._subLayers.get(526) as SubJigsawPicUI).goBtn);
  expect(hub.tabType).toBe(527);
  const mgr = JigsawMgr.ins();
  const task = JigsawCfg.ins().getAllTaskIds(1, 2)[0]!;
  expect([mgr.isCanDraw(2), mgr.isCanDraw(1)]).toEqual([true, false]);
  // The purchases are the same as before; only the task's id among those already claimed makes the
  // reward disappear.
  server.push('LianChongPuzzleNty', { recharges: [{ ck: 2, cv: 1 }], tasks: [task] });
  expect(mgr.isCanDraw(2)).toBe(false);
});

test('no more pieces are bought than are missing or paid for, and at least one', () => {
  tell(0, 0);
  const panel = openPanel<JigsawBuQianBuyUI>(Panel_JigsawBuQianBuyUI, { puzzleId: 1 });
  // Each tap starts from the count that the former one left: adding 50 stops at 7, taking away 10
  // stops at 1, and adding one gives 2.
  const counts = [panel.add50Btn!, panel.del10Btn!, panel.addBtn].map((button) => {
    tap(button);
    return panel.buyCountLabel.text;
  });
  expect([counts, panel.costLabel.text]).toEqual([['7', '1', '2'], '120']);
  // Two pieces cost 120, so one short of that sends nothing, while the exact sum is enough.
  setMoney(119);
  tap(panel.buyBtn);
  expect(sentNames()).toEqual([]);
  setMoney(120);
  tap(panel.buyBtn);
  expect(server.last('LianChongBuQianReq').message).toMatchObject({ puzzleId: 1, buyCount: 2 });
  server.last('LianChongBuQianReq').reply();
  expect(UILayerMgr.ins().hasUILayer(Panel_JigsawBuQianBuyUI)).toBe(false);
});
