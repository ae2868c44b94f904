/*
 * Runs the guild war's panels and managers against a fake server: a test pushes a message, opens
 * or taps a panel, and then compares what is shown, which tips appeared and which requests were
 * sent. The managers are singletons reached through ins(), so each test pushes the state it
 * depends on or relies on the sample prepared before it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { question, sentNames, shown, tap, texts } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { samples } from '../../../sample/guildWar/panels';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { NetTimer } from '../../app/NetTimer';
import { BaseParam } from '../../boot/BaseParam';
import { SN } from '../../boot/SN';
import { Activity_PlayActivity30004, Activity_PlayGuildBarbecue, Activity_GuildWar } from '../../ids/activities';
import * as Panel from '../../ids/panels';
import { Image, ProgressBar } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';
import { GuildWarCfg } from './GuildWarCfg';
import { GuildWarMgr } from './GuildWarMgr';
import { GuildWarRankRewardItem_IR, type GuildWarRewardDetailUI } from './GuildWarRewardDetailUI';
import type { GuildWarSceneEnterTipUI } from './GuildWarSceneEnterTipUI';
import { GuildWarScoreRewardItem_IR, type GuildWarScoreRewardUI } from './GuildWarScoreRewardUI';
import type { GuildWarShendingUI } from './GuildWarShendingUI';
import { GuildWarStageComp } from './GuildWarStageComp';
import { GuildWarUtil } from './GuildWarUtil';

const now = 1_000_000;
beforeEach(() => {
  wearSampleSkins();
  NetTimer.ins().setServerTime(now);
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  samples[Panel.Panel_GuildWarScoreRewardUI].prepare!();
  // Emptied after the preparation, because some tests compare the whole list of sent requests and
  // must see just their own.
  server.sent.length = 0;
});

// The first row pairs a closed war with status 7 and still expects 0 and 0, so isOpen outweighs
// the status. Bar and lights do not move together: from status 3 to 4 the bar goes from 33 to 66
// with two stages lit, and from 4 to 6 a third lights while the bar stays at 66.
test.each([
  [false, 7, 0, 0],
  [true, 1, 0, 1],
  [true, 3, 33, 2],
  [true, 4, 66, 2],
  [true, 6, 66, 3],
  [true, 7, 100, 4],
])('a war that is open: %s, in status %i, fills the bar to %i and lights %i stages', (isOpen, status, value, lit) => {
  const comp = Object.assign(new GuildWarStageComp(), { activityBar: new ProgressBar() });
  for (const n of [1, 2, 3, 4]) Object.assign(comp, { [`progressImg${n}`]: new Image(), [`guanqiaImg${n}`]: new Image() });
  // The status has to be pushed before the component is filled, since this test calls
  // initActivityBarComp once and nothing refreshes the component later.
  server.push('GuildWarStatusInfoNty', { isOpen, status });
  GuildWarUtil.ins().initActivityBarComp(comp);
  const dots = [comp.progressImg1, comp.progressImg2, comp.progressImg3, comp.progressImg4];
  expect([comp.activityBar.value, dots.filter(({ source }) => source === '146dianyi').length]).toEqual([value, lit]);
});

test('the price of a revival stays at its last step', () => {
  // Counts 2, 3 and 9 give the same 40, so a count beyond the last price step is answered with
  // that step's price.
  expect([0, 2, 3, 9].map((count) => GuildWarCfg.ins().getNextReviveCost(count))).toEqual([10, 40, 40, 40]);
});

test('rewards for the score: what can be drawn, what is still to come, and last what was drawn', () => {
  const panel = openPanel<GuildWarScoreRewardUI>(Panel.Panel_GuildWarScoreRewardUI);
  const rows = (): GuildWarScoreRewardItem_IR[] => rowsOf(panel.rewardScroller, GuildWarScoreRewardItem_IR);
  const states = (): unknown[] => rows().map(({ data, drawBtn, hasDrawImg }) => [data.id, drawBtn.touchEnabled, ...shown(drawBtn, hasDrawImg!)]);
  // Each row reads: id, whether the button takes taps, whether the button shows, whether the drawn
  // mark shows. Reward 3 keeps a visible button that cannot be tapped, while the drawn reward 1
  // has the mark in its place.
  expect(states()).toEqual([
    [2, true, true, false],
    [3, false, true, false],
    [1, false, false, true],
  ]);
  // With 1 and 2 drawn and a score of 300, reward 3 moves from second to first place and can be
  // tapped. The open panel follows the message by itself; the rows are fetched anew because their
  // order has changed.
  server.push('GuildWarScoreRewardNty', { score: 300, awardIds: [1, 2] });
  expect(states()[0]).toEqual([3, true, true, false]);
  tap(rows()[0].drawBtn);
  expect(server.last('GuildWarScoreRewardDrawReq').message).toMatchObject({ awardId: 3 });
});

test('the last row for personal places is for all others, and is not listed', () => {
  const panel = openPanel<GuildWarRewardDetailUI>(Panel.Panel_GuildWarRewardDetailUI);
  const listed = (): number[] => rowsOf(panel.rewardScroller, GuildWarRankRewardItem_IR).map(({ data }) => data.id);
  expect(listed()).toEqual([1, 2, 3, 4]);
  tap(panel.rankRewardBtn);
  // The same scroller is filled again after the tap, now without row 4.
  expect(listed()).toEqual([1, 2, 3]);
});

// With 0 seconds left a refusal concerns the place and no longer the time, so the start second
// itself counts as open. Place 0 is refused like place 4, although it is the smaller number.
test.each([
  [1, 3, 'guild_war_scene_not_open'],
  [0, 3, ''],
  [0, 4, 'guild_war_guild_rank_not_enough'],
  [0, 0, 'guild_war_guild_rank_not_enough'],
  [0, undefined, ''],
])('the third map, %i seconds before it opens, for a guild in place %s: %s', (seconds, rank, refusal) => {
  server.push('GuildWarStatusInfoNty', { isOpen: true, scene3StartTime: now + seconds });
  // For `undefined` the whole `own` entry is missing, which is a different case from an entry with
  // place 0.
  server.push('GuildWarRankNty', { map: 2, ranks: [], own: rank === undefined ? undefined : { rank } });
  const panel = openPanel<GuildWarSceneEnterTipUI>(Panel.Panel_GuildWarSceneEnterTipUI);
  expect([...shown(panel.remainTimeLabel2), ...texts(panel.guildNameLabelList[0])]).toEqual([seconds > 0, '']);
  tap(panel.enterBtn);
  expect(tips).toEqual(refusal ? [SN.GS(refusal)] : []);
  // GuildWarScene2InfoReq is expected whether or not the tap is refused; only EnterSceneReq
  // depends on the checks.
  expect(sentNames()).toEqual(['GuildWarScene2InfoReq', ...(refusal ? [] : ['EnterSceneReq'])]);
});

test('who holds the summit does not challenge it', () => {
  const panel = openPanel<GuildWarShendingUI>(Panel.Panel_GuildWarShendingUI);
  // The holder gets the id of the player's own role, so the tap must bring a tip and leave the
  // panel open.
  server.push('GuildWarShenDingInfoNty', { holders: [{ id: RoleMgr.ins().getRoleId(), name: '云中君' }] });
  tap(panel.battleBtn);
  expect([tips, panel.closed]).toEqual([[SN.GS('guild_war_shending_tip')], false]);
  // A message without holders has to clear the earlier one, or the second tap would be refused as
  // well.
  server.push('GuildWarShenDingInfoNty', {});
  tap(panel.battleBtn);
  expect(panel.closed).toBe(true);
});

test('a reward that was left out is still there after a higher one', () => {
  server.push('GuildWarScoreRewardNty', { score: 300, awardIds: [3] });
  const mgr = GuildWarMgr.ins();
  // The first value is true while reward 1 is still undrawn, so it does not say that everything
  // was taken. Drawn rewards are looked up one by one: having 3 does not imply having 1.
  expect([mgr.hasAllRewardDraw(), mgr.isScoreRewardDraw(1), mgr.isScoreRewardDraw(3)]).toEqual([true, false, true]);
});

test.each([Activity_PlayActivity30004, Activity_PlayGuildBarbecue, Activity_GuildWar])(
  'event %i is for members of a guild; others are led to the guilds',
  (activityId) => {
    // A fixed level keeps the result from depending on the level of the test role.
    vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(90);
    // Takes the role out of its guild first; entering must then send nothing and ask a question.
    // After the guild is pushed, the same call must reach the server.
    server.push('KickedOffGuildNty');
    PlayActivityUtil.enter(activityId);
    expect([sentNames(), question().msgLabel.text]).toEqual([[], SN.GS('is_in_guild')]);
    server.push('GuildInitInfoNty', { guildId: 4, guildName: '青云盟' });
    PlayActivityUtil.enter(activityId);
    expect(sentNames()).toContain('EnterSceneReq');
  },
);
