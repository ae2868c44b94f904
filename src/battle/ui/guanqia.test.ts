/*
 * Opens the stage panels in a test scene and reads back what their labels and buttons show. State
 * comes in as pushes and replies of the test server, and taps on the panels send requests whose
 * content is checked. The push before each test makes stage 3 the current one, and several tests
 * push again to move on from there.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import type { Scene } from '../../boot/Scene';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { GuildMgr } from '../../guild/GuildMgr';
import { Panel_GuanqiaGo, Panel_GuanqiaHelpUI, Panel_GuanqiaRewardUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { GuajiTrigger } from '../GuajiTrigger';
import type { GuanqiaHelpUI } from './GuanqiaHelpUI';
import type { GuanqiaRewardUI } from './GuanqiaRewardUI';
import type { GuanqiaUI } from './GuanqiaUI';

let scene: Scene;
beforeEach(() => {
  scene = enterTestScene();
  // The reward of stage 6 has to be open from the start, since the last test shows that taking it
  // empties this list.
  server.push('DungeonInfoNty', { curGuanqia: 3, guajiCnt: 3, rewardGuanqias: [6] });
});

test('a stage can be challenged after its last wave', () => {
  const panel = openPanel<GuanqiaUI>(Panel_GuanqiaGo);
  // The count starts at 3 and the stage opens at 5, so the tip has to name 5 - 3 = 2.
  expect([panel.challengeBtn.visible, panel.tipLabel.text, panel.seekHelpBtn.enabled]).toEqual([false, expect.stringContaining('2'), false]);
  GuajiTrigger.ins().setGuajiCnt(5);
  // The count was set without a push, so the open panel gets a second's tick in which to look at
  // it again.
  scene.update_1s(1);
  expect([panel.challengeBtn.visible, panel.tipLabel.visible, panel.seekHelpBtn.enabled]).toEqual([true, false, true]);
  // Stage 3 is still to be won, which leaves 2 passed on the way to the reward at 6.
  expect([panel.nameLabel.text, panel.rewardBarLabel.text]).toEqual(['青云原 1-3', '2/6']);
});
test('a difficult stage says so and has no chapter reward; past the last one there is nothing to challenge', () => {
  IntfcProxy.getCnfMgr().registerTables({ guanqia: { 3: { map_id: 100, guanqia1: 4, guanqia2: 3 } }, city: { 100: { name: '幽都' } } });
  const panel = openPanel<GuanqiaUI>(Panel_GuanqiaGo);
  expect([panel.nameLabel.text, panel.rewardGrp.visible]).toEqual(['幽都困难  4-3', false]);
  panel.close();
  // The stage number stays 3, so it is `allPass` alone that empties the name and hides the button,
  // the tip and the bar.
  server.push('DungeonInfoNty', { curGuanqia: 3, allPass: true });
  const last = openPanel<GuanqiaUI>(Panel_GuanqiaGo);
  expect([last.nameLabel.text, last.challengeBtn.visible, last.tipLabel.visible, last.rewardBar.visible]).toEqual(['', false, false, false]);
});

test('a stage that is won behind the open panel gives way to the next one', () => {
  const panel = openPanel<GuanqiaUI>(Panel_GuanqiaGo);
  server.push('DungeonInfoNty', { curGuanqia: 4 });
  expect([panel.nameLabel.text, panel.rewardBarLabel.text]).toEqual(['青云原 1-4', '3/6']);
});

test('only places that somebody holds are shown', () => {
  const panel = openPanel<GuanqiaUI>(Panel_GuanqiaGo);
  // The ranks come in reverse and without a third, so a list shown in the order of arrival would
  // put the wrong name first.
  const rankMetaDatas = [
    { rank: 2, name: '乙', param1: 9 },
    { rank: 1, name: '甲', param1: 11 },
  ];
  server.push('RankDatasNty', { rankDatas: { rankType: 8, rankMetaDatas } as never });
  // The pushed ranks alone show nothing; the labels fill once `RankInfoReq` is answered.
  expect(panel.rankNameLabelList[0].visible).toBe(false);
  server.last('RankInfoReq').reply();
  expect([panel.rankNameLabelList[0].text, panel.rankValLabelList[1].text, panel.rankNameLabelList[2].visible]).toEqual(['1.甲', '9关', false]);
});

test('help comes from the world, and from a guild if there is one', () => {
  const panel = openPanel<GuanqiaHelpUI>(Panel_GuanqiaHelpUI);
  panel.guildLabel.emit(Ev_Tap);
  // Without a guild the tap gives a tip and leaves the panel open, so the same panel can be tapped
  // again below.
  expect([panel.closed, tips.length]).toEqual([false, 1]);
  vi.spyOn(GuildMgr.ins(), 'hasGuild').mockReturnValue(true);
  panel.guildLabel.emit(Ev_Tap);
  expect([panel.closed, server.last('DungeonSeekHelpReq').message.channelType]).toEqual([true, 1]);
});

test('a chapter’s reward waits until it is taken', () => {
  const panel = openPanel<GuanqiaRewardUI>(Panel_GuanqiaRewardUI, { guanqiaId: 6 });
  panel.drawBtn.emit(Ev_Tap);
  const { message, reply } = server.last('DungeonAwardReq');
  // The panel closes on the tap, before any reply, and the stage's id travels as `param1`.
  expect([panel.closed, message]).toEqual([true, expect.objectContaining({ fightType: 1, param1: 6 })]);
  reply();
  // The list loses stage 6 only through the reply, which is why it is sent by hand here.
  expect(DungeonMgr.ins().getRewardGuanqiaIds()).toEqual([]);
});
