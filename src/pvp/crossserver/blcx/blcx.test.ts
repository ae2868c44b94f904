import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { FightType_BLCX, FightType_Guaji } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { BLCXMgr } from './BLCXMgr';
import { type BLCXRecordUI, BLCXRecord_IR } from './BLCXRecordUI';
import type { BLCXRewardDetailUI } from './BLCXRewardDetailUI';
import { BLCXTeamListItem_IR, type BLCXTeamListUI } from './BLCXTeamListUI';
import type { SubBLCXRewardDefUI } from './SubBLCXRewardDefUI';

const roleOf = (serverId: number, role: number): number => serverId * 2 ** 32 + role;
beforeEach(() => {
  enterTestScene();
  vi.spyOn(RoleMgr.ins(), 'getRoleId').mockReturnValue(roleOf(3, 7));
});

test.each([
  ['nobody', 0, true, false, ['tip']],
  ['one of another server', roleOf(4, 1), true, false, []],
  ['one of the own server', roleOf(3, 1), true, false, ['button']],
  ['one of the own server, with the reward drawn', roleOf(3, 1), true, true, ['mark']],
  ['one of the own server, too late', roleOf(3, 1), false, false, ['button']],
])('who was first: %s', (_who, id, canDraw, hasDrawn, shown) => {
  const page = openPanel<BLCXRewardDetailUI>(Panel.Panel_BLCXRewardDetailUI, { tabType: 573 })._subLayers.get(573) as SubBLCXRewardDefUI;
  server.push('BlcxUserInfoNty', { hasDrawn });
  server.push('BlcxSceneInfoNty', { top1Info: { id, name: '甲', career: 1 }, canDraw });
  const parts = { tip: page.tipImg, button: page.drawBtn, mark: page.drawnImg };
  expect(Object.entries(parts).flatMap(([name, part]) => (part.visible ? [name] : []))).toEqual(shown);
  expect([page.nameLabel.text !== '', BLCXMgr.ins().isRewardWaiting()]).toEqual([id > 0, canDraw && shown[0] === 'button']);
  for (let i = 0; i < 2; i++) page.drawBtn.emit(Ev_Tap);
  if (shown[0] === 'button') expect([sent('BlcxRewardDrawReq'), tips.at(-1)]).toEqual(canDraw ? [1, undefined] : [0, '守城奖励已过领取时间']);
});

test('the log lists the latest first, with foreign names as they are', () => {
  const panel = openPanel<BLCXRecordUI>(Panel.Panel_BLCXRecordUI);
  const log = (tick: number, name: string) => ({ tick, name, serverId: 4, hurt: 50 });
  server.last('BlcxRecordReq').reply({ logs: [log(10, '甲'), log(30, '<b>$&PARAM2'), log(20, '乙')] });
  const rows = rowsOf(panel.recordScroller, BLCXRecord_IR);
  expect([rows.map(({ data }) => data.tick), rows[0]!.logLabel.text]).toEqual([[30, 20, 10], '<b>$&PARAM2.S4对城防造成50点伤害']);
});

const member = (id: number, hp: number, hpLmt = 100, leader = false) => ({ id, name: `甲${id}`, career: 1, lv: 30, hp, hpLmt, leader });
function list(type: 'join' | 'attack', infos: object[]): BLCXTeamListItem_IR[] {
  BLCXMgr.ins().setCurLayer(1);
  const panel = openPanel<BLCXTeamListUI>(Panel.Panel_BLCXTeamListUI);
  if (type === 'attack') panel.attackBtn.emit(Ev_Tap);
  server.push('TeamDetailedInfoNty', { fightType: FightType_BLCX, fubenId: type === 'attack' ? 1 : -1, infos });
  return rowsOf(panel.teamScroller, BLCXTeamListItem_IR);
}
const shownButtons = ({ applyBtn, exitBtn, battleBtn }: BLCXTeamListItem_IR): boolean[] =>
  [applyBtn, exitBtn, battleBtn].map(({ visible }) => visible);

test('teams tell what they need and what strength is left; dead members are marked, and free places can be taken', () => {
  wearSampleSkins();
  const first = { teamId: 1, needFc: 25_000, infos: [member(1, 0), member(2, 50)] };
  const empty = { teamId: 2, needFc: 9999, infos: [] };
  const own = { teamId: 5 };
  server.push('TeamMemberInfoNty', { fightType: FightType_BLCX, teamId: 5, infos: [member(9, 1)] });
  const rows = list('join', [first, empty, own]);
  expect(rows.map(({ needFcLabel, hpLabel }) => [needFcLabel.text, hpLabel.text])).toEqual([
    ['2W', '25.00%'],
    ['9999', '0.00%'],
    ['0', '0.00%'],
  ]);
  const [dead, alive] = rows[0]!.memItemList;
  expect([dead!.deadImg!.visible, alive!.deadImg!.visible, rows.map(shownButtons)]).toEqual([
    true,
    false,
    [
      [true, false, false],
      [true, false, false],
      [false, true, false],
    ],
  ]);
  rows[1]!.memItemList[0].addImg.emit(Ev_Tap);
  expect(server.last('TeamfubenJoinTeamReq').message).toMatchObject({ fightType: FightType_BLCX, fubenId: -1, teamId: 2 });
});

test.each([
  ['alone', [], [], undefined],
  ['as the leader', [member(roleOf(3, 7), 1, 1, true)], [], undefined],
  ['as a member', [member(8, 1, 1, true), member(roleOf(3, 7), 1)], [], '只有队长可以进行此操作'],
  ['in a team that defends', [member(roleOf(3, 7), 1, 1, true)], [5], '您的队伍已参与守城，无法进攻'],
])('a team of the other camp is attacked %s', (_how, infos, joinedTeamIds, tip) => {
  const asked = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true);
  server.push('TeamMemberInfoNty', { fightType: FightType_BLCX, teamId: infos.length && 5, infos });
  server.push('BlcxSceneInfoNty', { joinedTeamIds });
  const [row] = list('attack', [{ teamId: 11, infos: [member(1, 5)] }]);
  row!.battleBtn.emit(Ev_Tap);
  expect([shownButtons(row!), tips.at(-1), asked.mock.calls.map((call) => call.slice(0, 2))]).toEqual([
    [false, false, true],
    tip,
    tip ? [] : [[FightType_BLCX, 11]],
  ]);
});

test('the list makes way for the fight', () => {
  const panel = openPanel<BLCXTeamListUI>(Panel.Panel_BLCXTeamListUI);
  const start = (fight_type: number): boolean => {
    SN.DLM(LocalMsg_Battle_Start, { fight_type } as never);
    return panel.closed;
  };
  expect([start(FightType_Guaji), start(FightType_BLCX)]).toEqual([false, true]);
});
