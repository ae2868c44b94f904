/*
 * Plays two features for couples against a fake server: the title page inside the activity hub and
 * the intimacy rewards in their own panel. Both tests open the real panel, push messages and look
 * at what is shown, so they cover the way from message to manager to redraw. The pushes build on
 * each other, so their order within a test matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playPartners } from '../../../../sample/partner/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_IntimacyTargetUI, Panel_KaifuActivityUI } from '../../../ids/panels';
import type { KaifuActivityUI } from '../KaifuActivityUI';
import { IntimacyTargetItem_IR, type IntimacyTargetUI } from './IntimacyTargetUI';
import type { SubPerfectPartnerUI } from './SubPerfectPartnerUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
});

test('couples are led from the wedding to the house and to their title', () => {
  DotMgr.ins().initDotTree();
  runActivities(Act.Activity_KaifuPerfectPartner);
  const hub = openPanel<KaifuActivityUI>(Panel_KaifuActivityUI);
  const page = hub._subLayers.get(hub.tabType) as SubPerfectPartnerUI;
  // Gives the visibility in the order marry, decorate, draw, drawn; exactly one entry is expected
  // to be true at each stage.
  const look = (): boolean[] => shown(page.gotoMarryBtn, page.gotoDecorateBtn, page.drawBtn, page.hasDrawImg);
  expect(look()).toEqual([true, false, false, false]);
  // Condition 1 alone, the wedding, swaps the marry button for the one that leads to the house.
  server.push('PerfectPartnerNty', { conIds: [1] });
  expect(look()).toEqual([false, true, false, false]);
  tap(page.gotoDecorateBtn); // divorced since
  // The test player has no mate although condition 1 is completed, so the tip comes instead of the
  // house.
  expect(tips).toEqual(['先与心仪的道友结为仙侣吧']);
  // The ids come in reverse on purpose of the check: completion depends on which ids are present,
  // not on their order.
  server.push('PerfectPartnerNty', { conIds: [2, 1] });
  expect([look(), DotMgr.ins().isDotActive(Badge.PerfectPartner)]).toEqual([[false, false, true, false], true]);
  // Receiving the title puts out the badge as well as swapping the button.
  server.push('PerfectPartnerNty', { conIds: [2, 1], received: true });
  expect([look(), DotMgr.ins().isDotActive(Badge.PerfectPartner)]).toEqual([[false, false, false, true], false]);
});

test('rewards for intimacy are taken when the server says so', () => {
  playPartners(); // three levels together
  runActivities(Act.Activity_KaifuIntimacyTarget);
  const panel = openPanel<IntimacyTargetUI>(Panel_IntimacyTargetUI, { activityId: Act.Activity_KaifuIntimacyTarget });
  const rows = (): IntimacyTargetItem_IR[] => rowsOf(panel.rewardScroller, IntimacyTargetItem_IR);
  // The first two steps are within reach of the total and the third is not.
  expect(rows().map(({ drawBtn }) => drawBtn.touchEnabled)).toEqual([true, true, false]);
  tap(rows()[0].drawBtn);
  // The reply to the claim alone moves nothing; the rows keep their order until the server pushes
  // the claimed ids.
  server.last('KaifuActivityGetReq').reply({ activityId: Act.Activity_KaifuIntimacyTarget, cfgId: 1 });
  expect(rows().map(({ data }) => data.id)).toEqual([1, 2, 3]);
  server.push('PartnerIntimacyTargetNty', { ids: [1] });
  // Row 1 now counts as taken and drops behind the rows that are still open.
  expect(rows().map(({ data }) => data.id)).toEqual([2, 3, 1]);
});
