/*
 * Checks the barbecue's clock rules and its panels against a test server with a fixed time. The
 * cases push party, roast or player data, tap buttons and then compare the requests sent, the tips
 * and the state shown. openGrill sets the common scene for the grill, in which role 7 is the
 * player.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playBarbecue, samples } from '../../../sample/guildBarbecue/panels';
import { hold, sent, server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { inSeconds } from '../../../testing/specialMaps';
import { NetTimer } from '../../app/NetTimer';
import { Panel_GuildBarbecueGiveSbUI, Panel_GuildBarbecueUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { GuildBarbecueCfg } from './GuildBarbecueCfg';
import { GuildBarbecueGiveSbItem, type GuildBarbecueGiveSbUI, GuildBarbecuePlayerItem } from './GuildBarbecueGiveSbUI';
import { GuildBarbecueMgr } from './GuildBarbecueMgr';
import { GuildBarbecueRoastItem } from './GuildBarbecueRoastItem';
import type { GuildBarbecueUI } from './GuildBarbecueUI';

beforeEach(() => NetTimer.ins().setServerTime(1e9)); // the device's goes on between two looks
/**
 * The argument counts seconds since the opening, so a negative one puts the opening into the
 * future.
 */
const party = (openedAgo: number, isOpen = true): void => server.push('GuildBarbecueActInfoNty', { isOpen, openTime: inSeconds(-openedAgo) });
const names = (): string[] => server.sent.map(({ name }) => name);

// A round of 300 seconds and a pause of 60 make a period of 360. At 299 the first round has one
// second left, at 300 the pause runs until 360, and there round 2 begins.
test.each([
  [0, 1, 300],
  [299, 1, 1],
  [300, 0, 60], // a minute between two rounds
  [360, 2, 300],
])('%i seconds after the opening it is round %i, for %i more seconds', (ago, round, left) => {
  party(ago);
  expect([GuildBarbecueMgr.ins().getRound(), GuildBarbecueMgr.ins().getRoundTick() - inSeconds(0)]).toEqual([round, left]);
});

test('the party is announced ten minutes ahead', () => {
  // 601 seconds ahead is too early, and exactly 600 is still within the notice. One second past
  // the opening time nothing remains, so the tip is gone even though the party isn't open.
  const announced = [-601, -600, 1].map((ago) => {
    party(ago, false);
    return GuildBarbecueMgr.ins().isGuildBarbecueTipVisible();
  });
  expect(announced).toEqual([false, true, false]);
});

function openGrill(): GuildBarbecueUI {
  wearSampleSkins();
  enterTestScene();
  playBarbecue();
  // Drops what the preparation sent, so that names() starts from the opening of the panel.
  server.sent.length = 0;
  return openPanel<GuildBarbecueUI>(Panel_GuildBarbecueUI);
}

test('one roast a round is put on the grill, by the clock of the server', () => {
  const panel = openGrill();
  expect([panel.startBtn.enabled, panel.startBtn.label]).toEqual([false, '已放上烤肉']);
  // The sample player has already placed a roast in the current round; moving his last one back to
  // round 1 frees the button again.
  server.push('GuildBarbecueUserInfoNty', { placedRound: 1 });
  tap(panel.startBtn);
  tap(panel.startBtn);
  // Two taps lead to one request, with the question for the server's time ahead of it.
  expect(names()).toEqual(['ServerTimeReq', 'PutOnBarbecueReq']);
  server.last('PutOnBarbecueReq').reply({ placedRound: 2, roastItemId: 16501 });
  expect(panel.startBtn.enabled).toBe(false);
});

test('what can be seasoned, and why not', () => {
  const panel = openGrill();
  const season = (roleId: number): void => {
    panel.select(roleId);
    tap(panel.sauceBtn);
  };
  for (const roleId of [8, 9]) season(roleId); // the best already, and somebody is at it
  // All 3 seasonings of the own roast are used, but only 4 of the 5 for others.
  server.push('GuildBarbecueUserInfoNty', { selfSauceTimes: 3, toSbSauceTimes: 4 });
  season(7);
  // Each refusal gives its own tip and nothing is sent.
  expect([tips, names()]).toEqual([['这份烤肉已是最佳品质', '有人正在为它调味', '自己的烤肉只能调味3次'], []]);
  season(10);
  expect(server.last('BeginSeasoningReq').message.roleId).toBe(10);
  server.last('BeginSeasoningReq').reply({ selfSauceTimes: 3, toSbSauceTimes: 5, sauceEndTime: inSeconds(10) });
  // The reply has used up the last seasoning for others and also started one that runs for 10
  // seconds. The tip names the running one, as it is checked before the count.
  season(10);
  expect([tips.at(-1), panel.othersLabel.text]).toEqual(['您正在调味，请稍候', '0/5']);
});

test('the bar of a seasoning goes on from where it is', () => {
  vi.spyOn(GuildBarbecueMgr.ins(), 'getSauceTimeInfo').mockReturnValue({ totalTime: 60, leftTime: 15 });
  const panel = openGrill();
  const row = rowsOf(panel.roastScroller, GuildBarbecueRoastItem)[2];
  // 45 of 60 seconds are done, so the bar has covered three quarters of the 135 between 22 and
  // 157.
  expect([row.barGrp.visible, row.qualityGrp.visible, row.barImg.width]).toEqual([true, false, 123.25]);
  Clock.ins().advance(15_000);
  expect(row.barImg.width).toBe(157);
});

test('a roast that is chosen far below is brought into sight', () => {
  const panel = openGrill();
  // 30 roasts in two columns make 15 rows, more than the scroller can show at once.
  const roasts = Array.from({ length: 30 }, (_, i) => ({ roleId: 100 + i, name: '', itemId: 16501, quality: 1 }));
  server.push('GuildBarbecueInfoNty', { roasts });
  panel.select(110);
  panel.locationSelectedItem();
  expect(panel.roastScroller.viewport!.scrollV).toBe(0); // the sixth row stands in sight
  panel.select(120);
  panel.locationSelectedItem();
  // Index 20 is in row 10, and each row takes 124 with its gap. Half the room less the row's
  // height is taken off, which leaves 966.
  expect(panel.roastScroller.viewport!.scrollV).toBe(10 * 124 - (780 / 2 - 116));
});

test('a member gets a roast of the stack that the player looked at', () => {
  wearSampleSkins();
  enterTestScene();
  samples[Panel_GuildBarbecueGiveSbUI].prepare!();
  const panel = openPanel<GuildBarbecueGiveSbUI>(Panel_GuildBarbecueGiveSbUI, { itemUniqueId: 2 });
  // The stack looked at stands first, and its name is too long for 18 and 16.
  expect(rowsOf(panel.itemScroller, GuildBarbecueGiveSbItem).map(({ nameLabel }) => nameLabel.size)).toEqual([14, 18, 18]);
  tap(rowsOf(panel.playerScroller, GuildBarbecuePlayerItem)[1].giveBtn);
  expect(server.last('GiveBarbecueReq').message).toMatchObject({ roleId: 9, itemUniqueId: 2 });
  server.last('GiveBarbecueReq').reply({ roastItemId: 16502 });
  // The reply still names a roast on the grill, so giving one from the bag doesn't count as a
  // pickup.
  expect([tips, GuildBarbecueMgr.ins().isPickupRoast()]).toEqual([['烤肉已送出'], false]);
  // Stack 2 runs out, so refresh moves the choice on. The tap that follows at once sends no second
  // request: the count stays at 1.
  hold(2, 0); // the next stack is chosen by itself
  tap(rowsOf(panel.playerScroller, GuildBarbecuePlayerItem)[1].giveBtn);
  expect(sent('GiveBarbecueReq')).toBe(1);
});

test('own roasts and those of others are eaten by counts of their own', () => {
  const mgr = GuildBarbecueMgr.ins();
  const cfg = GuildBarbecueCfg.ins();
  for (const limit of ['getUseSelfToastTimes', 'getUseToastTimes'] as const) vi.spyOn(cfg, limit).mockReturnValue(5);
  server.push('GuildBarbecueUserInfoNty', { useSelfTimes: 1, useTimes: 2 });
  // With both limits at 5, one own roast eaten leaves 4 and two of others' leave 3.
  expect([mgr.getUseSelfToastLeftTimes(), mgr.getUseToastLeftTimes()]).toEqual([4, 3]);
});
