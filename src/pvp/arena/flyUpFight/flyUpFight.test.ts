/*
 * Checks the fly-up fight from the player's side: sample data is played in, buttons of the real
 * page are tapped, and the messages sent and tips shown are compared. One table test asks the
 * config directly for stages. Time is moved by replacing the server clock and ticking the page by
 * hand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { playArena } from '../../../../sample/arena/panels';
import { playFlyUpFight } from '../../../../sample/flyUpFight/panels';
import { server } from '../../../../testing/server';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { NetTimer } from '../../../app/NetTimer';
import { BaseParam } from '../../../boot/BaseParam';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { Dot_arenaUI_subFlyUpFightUI_challenge } from '../../../dot/rules/flyUpFight';
import * as Panel from '../../../ids/panels';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import type { ArenaUI } from '../ArenaUI';
import { Tab_FlyUpFight } from '../arenaTabs';
import { FlyUpFightCfg } from './FlyUpFightCfg';
import type { SubFlyUpFightUI } from './SubFlyUpFightUI';

/**
 * The contents of the sent messages with this name, in sending order.
 */
const sent = (name: string): object[] => server.sent.filter((one) => one.name === name).map(({ message }) => message);
/**
 * The page is a layer inside the arena panel, so the panel is opened on that tab and the page
 * taken from its layers by the same id.
 */
const openTab = (): SubFlyUpFightUI =>
  openPanel<ArenaUI>(Panel.Panel_ArenaUI, { tabType: Tab_FlyUpFight })._subLayers.get(Tab_FlyUpFight) as SubFlyUpFightUI;

// The scene and function checks are forced to true, so each test starts with the play available
// and fresh sample data.
beforeEach(() => {
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playArena();
  playFlyUpFight();
});

// Place 0 is within every place limit, so 3500 points alone reach stage 5, while place 11 misses
// that stage's limit and gets the next one. With -20 points no stage fits, and the last id, the
// lowest stage, is used.
test.each([
  [5, 3500, [5, 0]],
  [11, 3500, [4, 3]], // the first stage is for ten players
  [0, 3500, [5, 0]],
  [60, 1600, [3, 2]],
  [60, -20, [1, 0]], // below every stage
])('place %i with %i points is stage and star %j', (rank, score, stage) => {
  expect(FlyUpFightCfg.ins().getLvAndStarLv(rank, score)).toEqual(stage);
});

test('a beaten opponent is not fought again; the others are fought by their ids', () => {
  const tab = openTab();
  // The sample's first opponent is already beaten, so the tap must bring the tip and send nothing.
  tap(tab.opponentCompList[0]);
  expect([tips, sent('DungeonChallengeReq')]).toEqual([['该对手已被击败'], []]);
  tap(tab.opponentCompList[1]);
  expect(sent('DungeonChallengeReq')).toMatchObject([{ param1: 30002 }]);
});

test('other opponents cost gold until the countdown ends', () => {
  const start = NetTimer.ins().getServerTime();
  const clock = vi.spyOn(NetTimer.ins(), 'getServerTime');
  const tab = openTab();
  // The tick comes before the tap because the countdown's callback is what updates isPaid.
  const at = (seconds: number): void => {
    clock.mockReturnValue(start + seconds);
    tab.update_1s(1);
    tap(tab.refreshBtn);
  };
  at(530); // of ten minutes one had passed
  // With 10 of 540 seconds left the renewal is paid, so the tap only opens the question; the
  // request waits for the confirm button.
  expect(sent('RefreshFlyHegemonyOpponentReq')).toEqual([]);
  tap((UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).confirmBtn);
  expect(sent('RefreshFlyHegemonyOpponentReq')).toEqual([{ useGold: true }]);
  server.last('RefreshFlyHegemonyOpponentReq').reply();
  expect(tips).toEqual(['花费10元宝，已更换对手']);
  // Five seconds past the end the same tap sends a free request at once, without a question.
  at(545);
  expect(sent('RefreshFlyHegemonyOpponentReq')).toEqual([{ useGold: true }, { useGold: false }]);
});

test('when the contest closes, its opponents and its badge go', () => {
  const tab = openTab();
  // A new rule object for each check, so the answer comes from the manager's current state.
  const badge = (): boolean => new Dot_arenaUI_subFlyUpFightUI_challenge().checkActive();
  const shown = (): boolean[] => [tab.opponentGrp.visible, tab.challengeGrp.visible, tab.closedGrp.visible, badge()];
  expect(shown()).toEqual([true, true, false, true]);
  // The push sets the open flag in the manager, and the page redraws because this message is in
  // its redrawsOn list.
  server.push('FlyHegemonyInfoNty', { opened: false });
  expect(shown()).toEqual([false, false, true, false]);
});
