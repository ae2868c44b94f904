/*
 * Plays the contest from the player's side against a simulated server. A test opens a panel, taps
 * its buttons, looks at the last request, answers it or pushes a message, and then compares
 * labels, tips and open panels. The groups follow the player's way: without a team, in a team,
 * through the season and into a fight. Many expected values rest on the sample teams and tables,
 * so a change there moves the numbers here.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { hear, question, sentNames, setMoney, shown, tap, texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { members, playList, playTeam, teams } from '../../../../sample/strongestTeam/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { monthDayWords } from '../../../common/dateTexts';
import { DAY } from '../../../common/timeUnits';
import { Badge } from '../../../ids/badges';
import { FightType_ZQZD } from '../../../ids/fightTypes';
import * as Local from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';
import { seasonRewardTip } from './season';
import { StrongestTeamCfg } from './StrongestTeamCfg';
import type { StrongestTeamCreateTeamUI } from './StrongestTeamCreateTeamUI';
import { StrongestTeamJoinTeamApplyForItem_IR, type StrongestTeamJoinTeamApplyForUI } from './StrongestTeamJoinTeamApplyForUI';
import type { StrongestTeamLeaderChangeUI } from './StrongestTeamLeaderChangeUI';
import { StrongestTeamListItem_IR, type StrongestTeamListUI } from './StrongestTeamListUI';
import { StrongestTeamMgr } from './StrongestTeamMgr';
import type { StrongestTeamRankRewardUI } from './StrongestTeamRankRewardUI';
import type { StrongestTeamUI } from './StrongestTeamUI';
import type { StrongestTeamVsUI } from './StrongestTeamVsUI';
import type { SubStrongestTeamInfoUI } from './SubStrongestTeamInfoUI';
import type { SubStrongestTeamMembersInfoUI } from './SubStrongestTeamMembersInfoUI';
import { SubStrongestTeamSeasonRankItem_IR, type SubStrongestTeamRankUI } from './SubStrongestTeamRankUI';
import { openStrongestTeam, Tab_Info, Tab_Members, Tab_SeasonRank } from './teamPanels';
import { ZQZDDataChangeType as Change } from './ZQZDDataChangeType';
import type { ZQZDMgr } from './ZQZDMgr';

// The tests rely on a clean start, since many compare the whole list of tips or the total of
// requests sent.
beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
});
const isOpen = (...panels: number[]): boolean[] => panels.map((id) => UILayerMgr.ins().hasUILayer(id));
const count = (name: string): number => sentNames().filter((one) => one === name).length;
/**
 * The cast is not checked, so the type argument has to match the tab that is passed.
 */
const page = <Page>(tabType: number): Page => openPanel<StrongestTeamUI>(Panel.Panel_StrongestTeamUI, { tabType })._subLayers.get(tabType) as Page;

describe('who has no team', () => {
  const open = (): StrongestTeamListUI => {
    openStrongestTeam();
    return UILayerMgr.ins().getUILayer(Panel.Panel_StrongestTeamListUI) as StrongestTeamListUI;
  };
  const rows = ({ teamScroller }: StrongestTeamListUI): StrongestTeamListItem_IR[] => rowsOf(teamScroller, StrongestTeamListItem_IR);
  const labels = (ui: StrongestTeamListUI): string[] => rows(ui).map(({ teamNameLabel, applyBtn }) => `${teamNameLabel.text}: ${applyBtn.label}`);

  test('applies to a team of the list, and only its row changes, wherever it stands by then', () => {
    const ui = open();
    playList();
    tap(rows(ui)[0].applyBtn);
    // The second tap comes before the answer and must not send a second request.
    tap(rows(ui)[0].applyBtn);
    expect(count('ApplyStrongestTeamReq')).toBe(1);
    expect(server.last('ApplyStrongestTeamReq').message).toMatchObject({ teamId: 21, applyType: 0 });
    server.last('ApplyStrongestTeamReq').reply();
    expect([tips, sentNames().at(-1)]).toEqual([[SN.GS('zqzd_send_apply_for_success')], 'ViewStrongestTeamBriefInfoReq']);
    // All three teams come back marked as applied for, and in reverse order. 凌霄阁 must keep its old
    // label even so, because the new mark counts only for the team that was applied to, number 21.
    server.push('StrongestTeamBriefInfoNty', { infos: teams.map((team) => ({ ...team, isApply: true })).toReversed() });
    expect(labels(ui)).toEqual(['听雪楼: 取消申请', '凌霄阁: 申请加入', '青云宗: 取消申请']);
  });
  test('withdraws an application, and is refused by a full team', () => {
    const ui = open();
    playList();
    tap(rows(ui)[1].applyBtn);
    // The full team is refused on the client with a tip alone. The count has to be taken before
    // the next tap, which does send a request.
    expect([tips, count('ApplyStrongestTeamReq')]).toEqual([[SN.GS('zqzd_zhandui_yi_manyuan')], 0]);
    tap(rows(ui)[2].applyBtn);
    // The button of a team already applied for withdraws: applyType is 1 here, where an
    // application sends 0.
    expect(server.last('ApplyStrongestTeamReq').message).toMatchObject({ teamId: 23, applyType: 1 });
  });
  test('is led to the own team once accepted', () => {
    open();
    // The record goes first, since the notice carries only the kind of change; whoever handles it
    // must already find the team stored.
    playTeam({ place: 1 });
    server.push('StrongestTeamDataChangeNty', { dataChangeType: Change.TeamId });
    expect(isOpen(Panel.Panel_StrongestTeamListUI, Panel.Panel_StrongestTeamUI)).toEqual([false, true]);
  });

  // 99 and 100 gold lie on either side of the sample price. A name of blanks counts as empty, but
  // ' 凌云 ' is sent with its blanks as typed. An empty refusal marks the case that succeeds.
  test.each([
    ['  ', 100, 'zqzd_please_print_team_name'],
    ['凌云', 99, 'zqzd_your_money_no_enough'],
    [' 凌云 ', 100, ''],
  ])('founds a team named "%s" with %i gold: %s', (name, gold, refusal) => {
    open();
    setMoney(gold);
    const ui = openPanel<StrongestTeamCreateTeamUI>(Panel.Panel_StrongestTeamCreateTeamUI);
    ui.nameInput.text = name;
    tap(ui.okBtn);
    tap(ui.okBtn);
    if (refusal) return expect([tips[0], count('CreateStrongestTeamReq')]).toEqual([SN.GS(refusal).replace('PARAM1', '元宝'), 0]);
    expect([count('CreateStrongestTeamReq'), server.last('CreateStrongestTeamReq').message.name]).toEqual([1, name]);
    server.last('CreateStrongestTeamReq').reply();
    const panels = [Panel.Panel_StrongestTeamListUI, Panel.Panel_StrongestTeamCreateTeamUI, Panel.Panel_StrongestTeamUI];
    expect(isOpen(...panels)).toEqual([false, false, true]);
  });
});

describe('the own team', () => {
  // Three team buttons, then one kick button for each member, which makes six values for a team of
  // three. A cell without a kick button counts as not showing one.
  const tools = (ui: SubStrongestTeamMembersInfoUI): boolean[] => [
    ...shown(ui.applyBtn, ui.leaderChangeBtn, ui.renameBtn),
    ...ui.memberCompList.map(({ kickBtn }) => !!kickBtn?.visible),
  ];
  test('its leader alone has tools, and nobody can send the leader away', () => {
    playTeam();
    const ui = page<SubStrongestTeamMembersInfoUI>(Tab_Members);
    // The false in fourth place is the leader's own cell, the first of the three; the two other
    // members can be sent away.
    expect([tools(ui), ui.leaveBtn.label, ui.teamFcLabel.text]).toEqual([[true, true, true, false, true, true], '解散战队', '150万']);
    playTeam({ place: 1 });
    expect([tools(ui), ui.leaveBtn.label]).toEqual([Array(6).fill(false), '退出战队']);
  });
  // A leader with others in the team is stopped by a tip before any question is asked. Alone he
  // dissolves the team, while a member just leaves it; both have to confirm first, and the panel
  // is gone once the answer is in.
  test.each([
    ['a leader of three', 0, 3, ''],
    ['a leader alone', 0, 1, 'DissolveStrongestTeamReq'],
    ['a member', 1, 3, 'ExitStrongestTeamReq'],
  ] as const)('%s leaves: %s', (_who, place, size, sent) => {
    playTeam({ place, size });
    tap(page<SubStrongestTeamMembersInfoUI>(Tab_Members).leaveBtn);
    if (!sent) return expect(tips).toEqual([SN.GS('zqzd_you_can_not_leave_team')]);
    tap(question().confirmBtn);
    server.last(sent).reply();
    expect(isOpen(Panel.Panel_StrongestTeamUI)).toEqual([false]);
  });
  test('who was sent away finds its panel closed, and may apply elsewhere', () => {
    playTeam({ place: 1 });
    page(Tab_Info);
    // A message without a team stands for having none: onOwnTeam then stores an empty record,
    // which is why members is an empty list below and not undefined.
    server.push('StrongestTeamPersonalInfoNty');
    server.push('StrongestTeamDataChangeNty', { dataChangeType: Change.TeamId });
    expect([...isOpen(Panel.Panel_StrongestTeamUI), StrongestTeamMgr.ins().getSelfTeamInfo().members]).toEqual([false, []]);
  });
  test('the leader hands over to the one who is ticked', () => {
    playTeam();
    const ui = openPanel<StrongestTeamLeaderChangeUI>(Panel.Panel_StrongestTeamLeaderChangeUI);
    tap(ui.okBtn);
    expect(tips).toEqual([SN.GS('zqzd_please_check_object_zhuanrang')]);
    // There are two boxes for three members, since the leader is not offered. Ticking both in turn
    // leaves only the later one ticked, so the request names members[2].
    const boxes = ui.checkBoxList;
    for (const box of boxes) {
      box.selected = true;
      // The event is emitted by hand so that the panel hears of the tick.
      box.emit(Ev_Change);
    }
    tap(ui.okBtn);
    expect([boxes.map(({ selected }) => selected), server.last('ModifyStrongestTeamLeaderReq').message.roleId]).toEqual([
      [false, true],
      members[2].id,
    ]);
  });

  test.each([
    [Change.TeamName, Local.LocalMsg_ZQZD_TEAMNAME_CHANGE],
    [Change.TeamLeader, Local.LocalMsg_ZQZD_TEAMLEADER_CHANGE],
    [Change.TeamMember, Local.LocalMsg_ZQZD_TEAMMEMBER_CHANGE],
  ])('a change of kind %i is told when the new record is there', (dataChangeType, local) => {
    const heard = hear(local);
    // The notice says only what kind of thing changed, so the client asks for the record. The
    // local message has to wait for the answer; sent earlier, it would make listeners read the old
    // name.
    server.push('StrongestTeamDataChangeNty', { dataChangeType });
    expect(heard).toHaveLength(0);
    server.last('ViewStrongestTeamReq').reply({ team: { name: '听雪楼' } });
    expect([heard.length, StrongestTeamMgr.ins().getSelfTeamInfo().name]).toEqual([1, '听雪楼']);
  });
  test('the badge of new applications goes out when the leader looks, and comes back with the next one', () => {
    DotMgr.ins().initDotTree();
    const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.StrongestTeamMembers);
    const applies = [{ roleId: 800, name: '柳如是', lv: 58, flyLv: 2, fighting: 180_000, career: 2 }];
    // The same applicant comes back in every answer, so it cannot be a growing list that lights
    // the badge again, but only a new notice that comes while the panel is closed.
    const tell = (): void => {
      server.push('StrongestTeamDataChangeNty', { dataChangeType: Change.TeamApplyFor });
      server.last('ViewStrongestTeamReq').reply({ team: StrongestTeamMgr.ins().getSelfTeamInfo(), applicants: applies });
    };
    playTeam({ applies: [] });
    expect(isLit()).toBe(false);
    tell();
    expect(isLit()).toBe(true);
    const ui = openPanel<StrongestTeamJoinTeamApplyForUI>(Panel.Panel_StrongestTeamJoinTeamApplyForUI);
    // With the panel open the leader sees the list at once: the row is there and the badge stays
    // out.
    tell();
    expect([isLit(), rowsOf(ui.applyScroller, StrongestTeamJoinTeamApplyForItem_IR).length]).toEqual([false, 1]);
    ui.close();
    tell();
    expect(isLit()).toBe(true);
  });
  test('an answered application is gone, and the others wait', () => {
    playTeam({ applies: [800, 801].map((roleId) => ({ roleId, name: '柳如是', lv: 58, flyLv: 2, fighting: 180_000, career: 2 })) });
    const ui = openPanel<StrongestTeamJoinTeamApplyForUI>(Panel.Panel_StrongestTeamJoinTeamApplyForUI);
    tap(rowsOf(ui.applyScroller, StrongestTeamJoinTeamApplyForItem_IR)[0]!.refuseBtn);
    // No new list is pushed after this answer; the client itself takes the refused applicant, 800,
    // out of its record.
    server.last('DealStrongestTeamApplyReq').reply();
    expect(
      StrongestTeamMgr.ins()
        .getStApplicantInfo()
        .map(({ roleId }) => roleId),
    ).toEqual([801]);
  });
  test('who starts in time enters the map once, and its panel closes then', () => {
    playTeam({ isOpen: false });
    const { startBtn } = page<SubStrongestTeamInfoUI>(Tab_Info);
    tap(startBtn);
    expect(tips).toEqual([SN.GS('zqzd_is_not_in_activity_time')]);
    // The button from before is tapped again, so whether the event is open must be read at each
    // tap and not when the page is built.
    playTeam();
    tap(startBtn);
    tap(startBtn);
    expect([count('EnterSceneReq'), server.last('EnterSceneReq').message]).toMatchObject([1, { sceneId: 1123, layer: -1 }]);
    server.last('EnterSceneReq').reply();
    expect(isOpen(Panel.Panel_StrongestTeamUI)).toEqual([false]);
  });
});

describe('the season', () => {
  // Rewards come on day 12, counted from 1, so 11 days after a season starts. At 0 seconds the
  // rounded-up season number is 0 and is raised to 1. After exactly 14 days it is still 1; one
  // second more makes it 2, and the rewards fall on day 14 + 11 = 25.
  test.each([
    [0, 11],
    [14 * DAY, 11],
    [14 * DAY + 1, 25],
  ])('%i seconds after its start the next rewards come %i days after that', (passed, days) => {
    const start = 1_700_000_000;
    NetTimer.ins().setServerTime(start + passed);
    server.push('StrongestTeamInfoNty', { seasonStartTime: start });
    expect(seasonRewardTip()).toContain(monthDayWords(start + days * DAY));
  });
  test('a score leads to the highest grade that it reaches, and to a floor below its upper bound', () => {
    const cfg = StrongestTeamCfg.ins();
    // The lower bound belongs to the grade: 99 is still grade 1 and 100 is grade 2. A score of -1
    // reaches no grade, so the id falls back to 1 while the description stays empty.
    expect([-1, 0, 99, 100, 9999].map((score) => [cfg.getDanId(score), cfg.getDanDesc(score)])).toEqual([
      [1, ''],
      [1, '菜鸟入门'],
      [1, '菜鸟入门'],
      [2, '战队新秀'],
      [9, '不朽传说'],
    ]);
    // The upper bound does not belong to the floor: 299 is on floor 1 and 300 on floor 2. The
    // method is passed bare to map, so it must not depend on how it is called.
    expect([299, 300, 1e6].map(cfg.getCengByScore)).toEqual([1, 2, undefined]);
  });
  test('places without a team show what they win; a push lists the teams alone, and the own floor', () => {
    playTeam();
    const hub = openPanel<StrongestTeamRankRewardUI>(Panel.Panel_StrongestTeamRankRewardUI);
    const ui = hub._subLayers.get(Tab_SeasonRank) as SubStrongestTeamRankUI;
    const own = (): string[] => texts(ui.selfRankLabel, ui.selfDanLabel, ui.selfScoreLabel);
    const rows = (): string[] =>
      rowsOf(ui.rankScroller, SubStrongestTeamSeasonRankItem_IR).map(({ nameLabel, vacantLabel }) => (vacantLabel.visible ? '-' : nameLabel.text));
    const ranks = [{ teamId: 12, rank: 1, score: 640, teamName: '凌云', fc: 5 }];
    // The answer gives no own place, which reads as not listed even though the team's score is
    // known. The single team is followed by nine vacant rows.
    server.last('ViewStrongestTeamRankReq').reply({ myScore: 640, ranks });
    expect([own(), rows()]).toEqual([
      [SN.GS('rank_not_listed'), '战场勇士', '640'],
      ['凌云', ...Array(9).fill('-')],
    ]);
    // The push has no own place or score beside the list; they are found by the team id, and the
    // score now comes with its floor. The vacant rows are gone.
    server.push('StrongestTeamSeasonRankInfoNty', { ranks });
    expect([own(), rows()]).toEqual([['1', '战场勇士', '第2层 640分'], ['凌云']]);
  });
});

describe('two teams have found each other', () => {
  const open = (isMaster: boolean): StrongestTeamVsUI => {
    server.push('StrongestTeamOpponentInfoNty', { teamName: '听雪楼', leaderId: 901, isMaster, infos: [{ name: '沈星河', career: 3 }] });
    return UILayerMgr.ins().getUILayer(Panel.Panel_StrongestTeamVsUI) as StrongestTeamVsUI;
  };
  // Nothing is asked in the first three seconds. The side told to ask then does so on ticks 4 to
  // 10, seven times in all; the other side never does. The panel has closed by the tenth tick on
  // both sides.
  test.each([
    [true, 7],
    [false, 0],
  ])('the side that is told to (%s) asks for the fight each second, until nobody waits any more', (isMaster, asked) => {
    const ui = open(isMaster);
    const ticks = Array.from({ length: 10 }, () => {
      ui.update_1s(1);
      return count('DungeonChallengeReq');
    });
    expect([ticks[2], ticks[9], ui.closed]).toEqual([0, asked, true]);
    if (asked) expect(server.last('DungeonChallengeReq').message).toMatchObject({ fightType: FightType_ZQZD, param1: 901 });
  });
  test('only their own fight takes the place of the panel', () => {
    const ui = open(true);
    const switched = hear(Local.LocalMsg_SwitchToBattleScene);
    // A fight of another type must neither close the panel nor switch the scene; the same message
    // with the contest's own type does both, once.
    server.push('BattleStartNty', { initData: { fightType: 1 } });
    expect([ui.closed, switched.length]).toEqual([false, 0]);
    server.push('BattleStartNty', { initData: { fightType: FightType_ZQZD } });
    expect([ui.closed, switched.length]).toEqual([true, 1]);
  });
  test('the fight team is known by its members', () => {
    const team = TeamFubenMgr.ins().getMgr(FightType_ZQZD) as ZQZDMgr;
    server.push('TeamMemberInfoNty', { fightType: FightType_ZQZD, teamId: 5, infos: [{ id: 7, name: '青衣' }] });
    // An unknown id gives null, which the optional chaining turns into undefined.
    expect(
      [7, 8].map((id) => (team as unknown as { getTeamMemberInfoById(id: number): { name: string } | null }).getTeamMemberInfoById(id)?.name),
    ).toEqual(['青衣', undefined]);
  });
});
