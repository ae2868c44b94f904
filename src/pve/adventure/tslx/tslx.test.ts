/*
 * Plays the tower through its panels against a test server: each test pushes a state, taps
 * buttons, and checks texts, open panels and the requests sent. The stages, prices and units come
 * from the sample that `playTower` sets up before each test, so the expected numbers depend on it.
 * Replies are given by hand, which lets a test look at the time between a request and its answer.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { hear, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playTower } from '../../../../sample/tslx/panels';
import { sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { showResult } from '../../../battle/stage/results';
import { BaseParam } from '../../../boot/BaseParam';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { Badge } from '../../../ids/badges';
import { FightType_TSLX } from '../../../ids/fightTypes';
import { LocalMsg_TSLX_DisplayTeamChange } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Panel from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import type { AdventureUI } from '../AdventureUI';
import { LineupTeamItem_IR } from '../lineup/LineupTeamItem_IR';
import { LineupPrepareItem_IR } from '../lineup/LineupPrepareItem_IR';
import type { SubTSLXUI } from './SubTSLXUI';
import { payableOpenings, sweepCost, sweptBuffStages } from './sweep';
import type { TSLXBoxUI } from './TSLXBoxUI';
import type { TSLXBuffUI } from './TSLXBuffUI';
import { TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';
import type { TSLXMonsterUI } from './TSLXMonsterUI';
import type { TSLXPrepareUI } from './TSLXPrepareUI';
import type { TSLXSweepSettingUI } from './TSLXSweepSettingUI';
import type { TSLXTeamUI } from './TSLXTeamUI';

beforeEach(() => {
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  // Every feature counts as open, so a locked one cannot keep a panel shut.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playTower();
});
/**
 * The given fields come last and win over the defaults: stage 3, with a reset allowed.
 */
const told = (info: Partial<Messages['TslxUserInfoNty']>): void => server.push('TslxUserInfoNty', { curGuanqia: 3, canReset: true, ...info });
const openTab = (): SubTSLXUI => openPanel<AdventureUI>(Panel.Panel_AdventureUI, { tabType: 401 })._subLayers.get(401) as SubTSLXUI;
const opened = <P>(id: number): P => UILayerMgr.ins().getUILayer(id) as P;
const question = (): ConfirmUI => opened<ConfirmUI>(Panel.Panel_ConfirmUI);

// The strip turns its pages by three: stage 6 is on 4 to 6, stage 7 on 7 to 9, and the page of 10
// has two empty cells. Stage 10 is the last. `TSLXUtil.isFinished` holds for 10, 10, 0, because
// the record before the reset is below 10, but not for 10, 10, 10; there only a current stage of
// 11 shows that the run is over.
test.each([
  [1, 0, 0, ['1 next', '2', '3']],
  [6, 5, 0, ['4 passed', '5 passed', '6 next']],
  [10, 9, 0, ['10 next', '', '']],
  [10, 10, 0, ['10 passed', '', '']],
  // once it has been climbed, the next run finds its stages again
  [7, 10, 10, ['7 next', '8', '9']],
  [10, 10, 10, ['10 next', '', '']],
  [11, 10, 10, ['10 passed', '', '']],
])('at stage %i, with %i passed and %i before a reset, the strip shows %j', (curGuanqia, maxGuanqia, lastMaxGuanqia, shown) => {
  told({ curGuanqia, maxGuanqia, lastMaxGuanqia });
  const page = openTab();
  const cells = page.stageCompList.slice(0, 3);
  // `slice(1)` drops the one character before the number, and `parseInt` stops at the one after
  // it. A hidden cell gives an empty string, whatever its label still says.
  expect(
    cells.map(({ visible, guanqiaLabel, passImg, selImg }) =>
      visible ? parseInt(guanqiaLabel.text.slice(1), 10) + (passImg.visible ? ' passed' : '') + (selImg.visible ? ' next' : '') : '',
    ),
  ).toEqual(shown);
});

test('a sweep pays for the boxes before its last stage, at the price of the last of them', () => {
  told({ curGuanqia: 1, cleanUpGuanqia: 9 });
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(100);
  // One opening of every box costs 20 and two cost 80, both within 100 gold, so two can be paid.
  // Stage 9 counts as a buff stage although it is the last.
  expect([sweptBuffStages(), sweepCost(1), sweepCost(2), payableOpenings()]).toEqual([[4, 9], 20, 80, 2]);
  told({ curGuanqia: 8, cleanUpGuanqia: 8 });
  // The boxes are sought from 8 to 7, which is no stage at all: the price stays 0 however many
  // openings are asked for.
  expect([sweptBuffStages(), sweepCost(3)]).toEqual([[], 0]);
  told({ curGuanqia: 4, cleanUpGuanqia: 4 });
  // The range of buff stages includes both ends, so a sweep of a single stage finds it.
  expect(sweptBuffStages()).toEqual([4]);
});

test('who can pay no opening sweeps without any', () => {
  told({ curGuanqia: 1, cleanUpGuanqia: 9 });
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(0);
  const panel = openPanel<TSLXSweepSettingUI>(Panel.Panel_TSLXSweepSettingUI);
  // The label is read straight after the tap, so a change has to redraw the panel at once.
  const count = (button: 'add10Btn' | 'delBtn'): string => {
    panel[button].emit(Ev_Tap);
    return panel.countLabel.text;
  };
  // Nothing is payable: +10 gives min(11, 0) = 0, -1 gives max(-1, 1) = 1, and +10 gives 0 again.
  expect([count('add10Btn'), count('delBtn'), count('add10Btn')]).toEqual(['0', '1', '0']);
  panel.confirmBtn.emit(Ev_Tap);
  // Zero openings must still go out as a sweep and not be held back as an empty value.
  expect(server.last('DungeonCleanoutReq').message).toMatchObject({ fightType: FightType_TSLX, param1: 0 });
});

test('after a sweep the player chooses a buff for each stage that sold some', () => {
  told({ curGuanqia: 1, cleanUpGuanqia: 9, maxGuanqia: 10, curStar: 5 });
  const page = openTab();
  page.sweepBtn.emit(Ev_Tap);
  opened<TSLXSweepSettingUI>(Panel.Panel_TSLXSweepSettingUI).confirmBtn.emit(Ev_Tap);
  server.last('DungeonCleanoutReq').reply({ fightType: FightType_TSLX, winAwardTips: {} });
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_TSLXSweepSettingUI)).toBe(false);
  // Confirming runs `leave`, which finds the buff stages in `SubTSLXUI.buffData`; the buff panel
  // is not opened by the test itself.
  opened<{ confirmBtn: TSLXBuffUI['bgComp'] }>(Panel.Panel_TSLXSweepReward).confirmBtn.emit(Ev_Tap);
  const buffs = opened<TSLXBuffUI>(Panel.Panel_TSLXBuffUI);
  const buy = (): void => {
    // Two taps for each purchase, but only one request may come of them: four taps in all lead to
    // one for stage 4 and one for stage 9.
    for (let taps = 0; taps < 2; taps++) buffs.buffCompList[0].selectBtn.emit(Ev_Tap);
    server.last('TslxBuyBuffReq').reply({ buffs: [17401] });
  };
  buy();
  buy();
  const bought = server.sent.filter(({ name }) => name === 'TslxBuyBuffReq');
  expect([bought.map(({ message }) => message.guanqiaId), buffs.closed]).toEqual([[4, 9], true]);
});

test('the reset button tells the price, and on the first day one reset less', () => {
  vi.spyOn(VipUtil, 'getPrivilegeParam').mockReturnValue(3);
  const gold = vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(60);
  const ask = (resetCount: number, firstOpenDay = 99): string => {
    told({ resetCount, firstOpenDay });
    // Both panels go first, so that the page and its question are built anew from the state just
    // pushed.
    for (const panel of [Panel.Panel_ConfirmUI, Panel.Panel_AdventureUI]) UILayerMgr.ins().releaseUILayerById(panel);
    openTab().resetBtn.emit(Ev_Tap);
    return question().msgLabel.text;
  };
  // No reset yet is free, the second costs 50, and after three the text names the limit of 3. With
  // `firstOpenDay` 0 that limit is 2.
  expect([ask(0), ask(1), ask(3), ask(3, 0)]).toEqual([
    expect.stringContaining('免费'),
    expect.stringContaining('50'),
    expect.stringContaining('3次'),
    expect.stringContaining('2次'),
  ]);
  // 40 is less than the price of 50, so the question turns to buying gold.
  gold.mockReturnValue(40);
  expect(ask(1)).toContain('充值');
});

test('a monster is fought after a word about free places, or once somebody can stand again', () => {
  const fight = (): void => openPanel<TSLXMonsterUI>(Panel.Panel_TSLXMonsterUI).difficultyCompList[0].challengeBtn.emit(Ev_Tap);
  fight();
  // In these questions the cancel button is the one that goes on: the fight is requested after its
  // tap.
  question().cancelBtn.emit(Ev_Tap);
  expect(server.last('DungeonChallengeReq').message).toMatchObject({ fightType: FightType_TSLX, param1: 10003 });
  // The only unit left has no life, so the next try leads to the question about a revival.
  server.push('TslxTeamInfoNty', { teamInfos: [{ type: 0, id: 0, hp: 0 }], hpLmt: 1000 });
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(20);
  for (let asked = 0; asked < 2; asked++) {
    fight();
    question().cancelBtn.emit(Ev_Tap);
  }
  // The first request has had no answer when the question comes again, and the second yes must not
  // send another.
  expect(sent('TslxResurrectionReq')).toBe(1);
});

test('the line-up is arranged in a copy, and saved as a whole', () => {
  const changed = hear(LocalMsg_TSLX_DisplayTeamChange);
  const team = openPanel<TSLXTeamUI>(Panel.Panel_TSLXTeamUI);
  const row = (): LineupTeamItem_IR => rowsOf(team.teamScroller, LineupTeamItem_IR)[6];
  expect([row().titleLabel.text, row().dotImg.visible]).toEqual(['天仙(2/4)', true]);
  row().settingBtn.emit(Ev_Tap);
  const prepare = opened<TSLXPrepareUI>(Panel.Panel_TSLXPrepare);
  // Hides the imported `tap` within this test; this one takes the index of a row.
  const tap = (i: number): void => rowsOf(prepare.unitList, LineupPrepareItem_IR)[i].emit(Ev_Tap);
  tap(2);
  tap(2);
  // The line-up goes from [1, 2] to [2, 3]: the third row has brought in 3, only once in spite of
  // two taps, and the first slot now lets 1 go.
  prepare.unitCompList[0].emit(Ev_Tap);
  expect(changed.length).toBeGreaterThan(1);
  prepare.saveBtn.emit(Ev_Tap);
  expect(server.last('SaveTeamInfoReq').message).toMatchObject({ unitType: 4, unitIds: [2, 3] });
  // After a refusal the changed copy must not live on: once the panel is closed, the line-up shown
  // is [1, 2] again.
  server.last('SaveTeamInfoReq').refuse();
  prepare.close();
  expect(TSLXMgr.ins().getDisplayUnitInfosByType(4)).toEqual([1, 2]);
});

test('the badge of the line-up is lit while there is a place and somebody for it', () => {
  const lit = (): boolean => DotMgr.ins().isDotActive(Badge.TSLXTeam);
  DotMgr.ins().initDotTree();
  expect(lit()).toBe(true);
  // With these three placed, the fourth place is still free but nobody is left for it, so the
  // badge goes out.
  const all = [1, 2, 3].map((id) => ({ type: 4, id, hp: 1 }));
  server.push('TslxTeamInfoNty', { teamInfos: all, hpLmt: 1 });
  expect(lit()).toBe(false);
});

test('a won fight that heals has a result of its own', () => {
  const end = { fightType: FightType_TSLX, param1: 6, gainTipsNty: null };
  showResult({ ...end, won: true });
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_TSLXRecoveryWinUI)).toBe(true);
  // This fight is on a stage that does not heal, so `showRecovery` returns false and the common
  // win panel comes up.
  showResult({ ...end, param1: 10003, won: true });
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_BattleWinUI)).toBe(true);
});

test('prices: revivals past the last row cost the same, a reset without a row is no free one', () => {
  const cfg = TSLXCfg.ins();
  // Five past the last row still gives its price of 80. A missing reset price is undefined and not
  // 0, since 0 would read as free; a fourth opening of the box on stage 2 adds 0.
  expect([cfg.getReviveCost(cfg.getMaxReviveCount() + 5), cfg.getResetCost(9), cfg.getRewardBoxCost(4, 2)]).toEqual([80, undefined, 0]);
  expect(tips).toEqual([]);
});

test('each revival costs more than the one before', () => {
  told({ resurrectionCount: 1 });
  server.push('TslxTeamInfoNty', { teamInfos: [{ type: 0, id: 0, hp: 0 }], hpLmt: 1000 });
  openPanel<TSLXMonsterUI>(Panel.Panel_TSLXMonsterUI).difficultyCompList[0].challengeBtn.emit(Ev_Tap);
  // One revival has been used, so the price asked for is that of number 1 + 1 = 2, which is 40.
  expect(question().data.msg).toContain('40');
});

test('nobody pays for a revival that has come by itself while the question was read', () => {
  const tell = (hp: number): void => server.push('TslxTeamInfoNty', { teamInfos: [{ type: 0, id: 0, hp }], hpLmt: 1000 });
  // Plenty of gold, so that a missing request cannot be put down to the price.
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(500);
  tell(0);
  openPanel<TSLXMonsterUI>(Panel.Panel_TSLXMonsterUI).difficultyCompList[0].challengeBtn.emit(Ev_Tap);
  // The button is taken before the new state arrives, so the tap answers the old question.
  const { cancelBtn } = question();
  tell(800);
  cancelBtn.emit(Ev_Tap);
  expect(server.sent.some(({ name }) => name === 'TslxResurrectionReq')).toBe(false);
});

test('a box opens for more gold each time; a buff costs stars that are there', () => {
  playTower(2);
  const box = openPanel<TSLXBoxUI>(Panel.Panel_TSLXBox);
  tap(box.openBtn);
  server.last('TslxOpenBoxReq').reply();
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(1000);
  tap(box.openBtn); // the second tap of a double one
  expect([box.costLabel.text, sent('TslxOpenBoxReq')]).toEqual(['20', 1]);
  playTower(4);
  told({ curGuanqia: 4, curStar: 0 });
  const buffs = openPanel<TSLXBuffUI>(Panel.Panel_TSLXBuffUI);
  buffs.buffCompList[0].selectBtn.emit(Ev_Tap);
  // The missing stars give one tip, and the purchase does not reach the server.
  expect([tips.length, server.sent.some(({ name }) => name === 'TslxBuyBuffReq')]).toEqual([1, false]);
});

test('only the stage that the role has reached opens, and nothing is swept that lies behind it', () => {
  told({ curGuanqia: 1, cleanUpGuanqia: 0, maxGuanqia: 0 });
  const page = openTab();
  page.stageCompList[1].emit(Ev_Tap);
  page.sweepBtn.emit(Ev_Tap);
  // Two tips, one for the stage ahead and one for the sweep, and neither panel has opened.
  expect([tips.length, UILayerMgr.ins().hasUILayer(Panel.Panel_TSLXBox), UILayerMgr.ins().hasUILayer(Panel.Panel_TSLXSweepSettingUI)]).toEqual([
    2,
    false,
    false,
  ]);
});
