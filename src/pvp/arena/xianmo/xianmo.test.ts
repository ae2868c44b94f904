/*
 * Checks the camp fight through its tab in the arena and through XianmoMgr, against a played
 * server. Each test starts from a fresh scene with sample data, taps the match button, and lets
 * the server reply, refuse or push. What counts is how many match requests went out and whether
 * the button and the opponent follow the battle flag.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { playArena } from '../../../../sample/arena/panels';
import { playXianmo } from '../../../../sample/xianmo/panels';
import { sent, server } from '../../../../testing/server';
import { BaseParam } from '../../../boot/BaseParam';
import { SN } from '../../../boot/SN';
import { FightType_LateStart68 } from '../../../ids/fightTypes';
import { LocalMsg_Battle_End } from '../../../ids/localMessages';
import { Panel_ArenaUI } from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import type { ArenaUI } from '../ArenaUI';
import { Tab_Xianmo } from '../arenaTabs';
import type { SubXianmoUI } from './SubXianmoUI';
import { XianmoMgr } from './XianmoMgr';

const openTab = (): SubXianmoUI => openPanel<ArenaUI>(Panel_ArenaUI, { tabType: Tab_Xianmo })._subLayers.get(Tab_Xianmo) as SubXianmoUI;
const matches = (): number => sent('FairyDevilFightMatchReq');

beforeEach(() => {
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  playArena();
  playXianmo();
});

test('one match is sought at a time; the opponent is shown until the fight has ended', () => {
  const tab = openTab();
  // A function, because the button and the group must be read anew after each step.
  const state = (): unknown[] => [tab.matchBtn.enabled, tab.opponentGrp.visible];
  tab.matchBtn.emit(Ev_Tap);
  tab.matchBtn.emit(Ev_Tap);
  // Two taps, one request: the first tap raises the flag before sending, so the second does
  // nothing. The opponent stays hidden until the reply brings one.
  expect([matches(), ...state()]).toEqual([1, false, false]);
  server.last('FairyDevilFightMatchReq').reply({ opponent: { id: 5, name: '云中鹤', career: 1, fighting: 900 } });
  expect(state()).toEqual([false, true]);
  // The reply alone doesn't free the button; the end of this type of fight does, through the
  // listener in the feature.
  SN.DLM(LocalMsg_Battle_End, { fight_type: FightType_LateStart68 });
  expect(state()).toEqual([true, false]);
});
test('after a refusal, and for the next role, another match can be sought', () => {
  const tab = openTab();
  tab.matchBtn.emit(Ev_Tap);
  server.last('FairyDevilFightMatchReq').refuse();
  expect([tab.matchBtn.enabled, XianmoMgr.ins().getIsBattleFlag()]).toEqual([true, false]);
  tab.matchBtn.emit(Ev_Tap);
  // The second search has raised the flag again, and clear replaces the whole state, so the flag
  // is down without any battle end. The count of 2 is the refused request and this one.
  XianmoMgr.ins().clear();
  expect([matches(), XianmoMgr.ins().getIsBattleFlag()]).toEqual([2, false]);
});
test('without a challenge no match is sought', () => {
  // The push comes before the tab is opened and sets the remaining count to 0, so the tap ends in
  // a tip instead of a request.
  server.push('FairyDevilFightInfoNty', { camp: 1, remiderCnt: 0 });
  openTab().matchBtn.emit(Ev_Tap);
  expect([matches(), tips]).toEqual([0, ['剩余次数不足']]);
});

test('the leading camp stands first; one that is not listed counts as the first, without points', () => {
  XianmoMgr.ins().setCampInfos([
    { ck: 1, cv: 30 },
    { ck: 2, cv: 50 },
  ]);
  const place = (camp: number): number[] => [XianmoMgr.ins().getCampRank(camp), XianmoMgr.ins().getCampScore(camp)];
  // Camp 3 is missing from the list: findIndex gives -1, adding 1 makes 0, and the lower bound
  // lifts that to 1, while the score falls back to 0.
  expect([1, 2, 3].map(place)).toEqual([
    [2, 30],
    [1, 50],
    [1, 0],
  ]);
});
