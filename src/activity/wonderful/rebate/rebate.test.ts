/*
 * Plays the rebate panel through the test client: two table rows, both activities running, then
 * server messages and taps. The steps build on each other, since the amounts and ids pushed
 * earlier decide what the later taps do.
 */
import { expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_BgHappyRebate, Activity_KaifuHappyRebate } from '../../../ids/activities';
import { Panel_FireworksGiftPreViewUI, Panel_HappyRebateUI } from '../../../ids/panels';
import { HappyRebateGiftItem_IR, type HappyRebateUI } from './HappyRebateUI';

test('a rebate is taken once its gold is spent; before and after that its button shows the rewards', () => {
  enterTestScene();
  wearSampleSkins();
  // Both rows need 100 and share one reward, so just the taken ids can make their dots differ.
  const row = { plan: 1, count: 100, display_reward: [[1001, 1]] };
  IntfcProxy.getCnfMgr().registerTables({ consume_rebate: { 1: { ...row, rebate_rate: 0.125 }, 2: { ...row, rebate_rate: 0.005 } } } as never);
  runActivities(Activity_KaifuHappyRebate, Activity_BgHappyRebate);
  const panel = openPanel<HappyRebateUI>(Panel_HappyRebateUI);
  const rows = (): HappyRebateGiftItem_IR[] => rowsOf(panel.giftScroller, HappyRebateGiftItem_IR);
  const state = (): boolean[] => rows().map(({ dotImg }) => dotImg.visible);
  // 0.125 is 12.5% and shows as 13%, 0.005 is 0.5% and shows as 1%: halves are rounded up.
  expect(rows().map(({ rateLabel }) => rateLabel.text)).toEqual(['13%', '1%']);
  server.push('BgHappyRebateShopNty', { gold: 999 });
  expect(state()).toEqual([false, false]); // that of the server's opening counts
  // 100 reaches both rows, but id 1 is already taken, so the dot is on row 2 alone.
  server.push('KfHappyRebateShopNty', { gold: 100, ids: [1] });
  expect(state()).toEqual([false, true]);
  tap(rows()[1]!.drawBtn);
  expect(server.last('ActivityGetReq').message).toMatchObject({ activityId: Activity_KaifuHappyRebate, cfgId: 2 });
  // Row 1 is taken, so the same button opens the preview with its reward instead of claiming.
  tap(rows()[0]!.drawBtn);
  expect(UILayerMgr.ins().getUILayer(Panel_FireworksGiftPreViewUI)?.data).toEqual({ rewardData: [[1001, 1]] });
});
