/*
 * Plays the guild elite contest through its panels: taps go in, and the tips, the requests sent
 * and the rows shown are checked. The sample data of `playElite` or `playTeams` fills the managers
 * before a panel opens, and `tellOwn` then changes what the server says of the player himself. The
 * server is played by hand, with `push` for what comes unasked and `reply` or `refuse` for the
 * answer to a request, so a test decides what is known at each step. Panels that are already open
 * have to follow such pushes.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { question, sentNames, setMoney, shown, tap, texts, watchPanels } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playGuild } from '../../../sample/guild/panels';
import { elite, playElite, playTeams, rival } from '../../../sample/guildElite/panels';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import { FightType_GuildElite } from '../../ids/fightTypes';
import * as Panel from '../../ids/panels';
import { Ev_Change } from '../../platform/events';
import { emptyServerState } from '../../platform/single';
import { GuildTitle_Chairman, GuildTitle_Normal } from '../GuildTmpMgr';
import { Look_Battles, Look_Members, State_Enroll, State_Opening, State_Truce } from './eliteStates';
import { GuildEliteCheerItem_IR, type GuildEliteCheerUI } from './GuildEliteCheerUI';
import type { GuildEliteAppointUI } from './GuildEliteAppointUI';
import { GuildEliteItem_IR } from './GuildEliteItem_IR';
import { GuildEliteMemberDetailItem_IR, type GuildEliteMemDetailUI } from './GuildEliteMemDetailUI';
import { GuildEliteMemberItem_IR, type GuildEliteMemListUI } from './GuildEliteMemListUI';
import { GuildEliteMgr } from './GuildEliteMgr';
import { GuildEliteRecordItem_IR, type GuildEliteRecordUI } from './GuildEliteRecordUI';
import { GuildEliteTeamListItem_IR, type GuildEliteTeamListUI } from './GuildEliteTeamListUI';
import type { GuildEliteUI } from './GuildEliteUI';
import { GuildEliteViewBattleItem_IR, type GuildEliteViewBattleUI } from './GuildEliteViewBattleUI';
import type { SubGuildEliteRuleUI } from './SubGuildEliteRuleUI';

beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
  // With every function reported open, a refusal in these tests comes from the rules of the
  // contest and not from a locked function.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});
/**
 * A falsy key gives an empty list, so the result can be compared with the whole of `tips`, whether
 * something should have been said or not.
 */
const textOf = (key: string): string[] => (key ? [SN.GS(key)] : []);
/**
 * `fields` is spread last and so overrides the defaults: `tellOwn({ isEnroll: true })` still tells
 * of an appointed elite and of member type 3.
 */
const tellOwn = (fields: object): void => server.push('GuildElitePersonalInfoNty', { hasAppointMember: true, memberType: 3, ...fields });

describe('who is appointed', () => {
  // Both the state and the post must fit. In State_Enroll the chairman gets the list while an
  // ordinary member is refused, and in State_Opening even the chairman is. The states 0 and 51
  // lead to the same tip.
  test.each([
    [0, GuildTitle_Chairman, 'guild_elite_reset_tip'],
    [State_Enroll, GuildTitle_Chairman, ''],
    [State_Enroll, GuildTitle_Normal, 'guild_elite_click_tip'],
    [State_Opening, GuildTitle_Chairman, 'guild_elite_open_can_not_change_member'],
    [State_Truce, GuildTitle_Chairman, ''],
    [51, GuildTitle_Chairman, 'guild_elite_reset_tip'],
  ])('in state %i with post %i the player hears: %s', (state, title, refusal) => {
    playElite(state);
    playGuild(title);
    const hub = openPanel<GuildEliteUI>(Panel.Panel_GuildEliteUI);
    // Watching starts after the hub has been opened, so `opened` holds only what the tap brings
    // up.
    const opened = watchPanels();
    // Opened without a `tabType`, the hub has the appointing page as the first of its sub layers;
    // the cast below rests on that.
    const [page] = hub._subLayers.values();
    tap(rowsOf((page as GuildEliteAppointUI).memberScroller, GuildEliteItem_IR)[0].appointBtn);
    // Tips and panels are compared together: a refusal must open nothing, and an opened list must
    // come without a tip.
    expect([tips, opened.map(([id]) => id)]).toEqual([textOf(refusal), refusal ? [] : [Panel.Panel_GuildEliteMemListUI]]);
  });

  // The rows are collected once, so the later ticks and checks work on the same row objects.
  const open = (data: object): [GuildEliteMemListUI, GuildEliteMemberItem_IR[]] => {
    const panel = openPanel<GuildEliteMemListUI>(Panel.Panel_GuildEliteMemListUI, data);
    return [panel, rowsOf(panel.memberScroller, GuildEliteMemberItem_IR)];
  };
  // The flag is set before the event goes out, so a listener already finds the new value and can
  // take it back, as happens to the fourth member below.
  function tick({ check }: GuildEliteMemberItem_IR, on = true): void {
    check.selected = on;
    check.emit(Ev_Change);
  }
  test('those of the post come first, then those of others, then the rest; the fourth is refused', () => {
    playElite();
    const [panel, rows] = open({ memberType: 1 });
    // Roles 9 and 8 hold post 1 and start ticked. Role 7 holds another post and role 10 none, so
    // they follow unticked.
    expect(rows.map(({ data, check }) => [data.member.roleId, check.selected])).toEqual([
      [9, true],
      [8, true],
      [7, false],
      [10, false],
    ]);
    // Two are ticked already. Role 7 makes three and stays; role 10 would be the fourth, so its
    // tick is undone and a tip is given.
    for (const row of rows.slice(2)) tick(row);
    expect([rows.map(({ check }) => check.selected), tips]).toEqual([[true, true, true, false], textOf('guild_elite_member_tip')]);
    tap(panel.saveBtn);
    // Tapped again before any reply: the second tap must not send a second request.
    tap(panel.saveBtn);
    expect(server.sent.filter(({ name }) => name === 'GuildEliteAppointReq')).toHaveLength(1);
    // The order of the ids counts in this comparison, and it is not that of the rows (9, 8, 7):
    // the two who held the post come first, the new one last.
    expect(server.last('GuildEliteAppointReq').message).toMatchObject({ lookType: 1, memberType: 1, memberIds: [8, 9, 7] });
    server.last('GuildEliteAppointReq').reply();
    expect([panel.closed, tips.at(-1)]).toEqual([true, SN.GS('guild_elite_appoint_success')]);
  });
  test('once the guild is enrolled its elite only changes places', () => {
    playElite();
    tellOwn({ isEnroll: true });
    const [panel, rows] = open({ memberType: 1 });
    // Role 10, which has no post, is no longer offered after enrolment.
    expect(rows.map(({ data }) => data.member.roleId)).toEqual([9, 8, 7]);
    // This leaves only role 8 ticked, and saving is refused. Ticking role 7 below makes two again,
    // as many as at the start, and the request goes out.
    tick(rows[0], false);
    tap(panel.saveBtn);
    expect(tips).toEqual(textOf('guild_elite_can_not_change_member_tip'));
    tick(rows[2]);
    tap(panel.saveBtn);
    expect(sentNames()).toContain('GuildEliteAppointReq');
  });
});

describe('the page about the contest', () => {
  // The hub keeps its pages under their tab numbers, so the number it is opened with also finds
  // the page.
  const open = (): SubGuildEliteRuleUI => {
    const hub = openPanel<GuildEliteUI>(Panel.Panel_GuildEliteUI, { tabType: 564 });
    return hub._subLayers.get(564) as SubGuildEliteRuleUI;
  };
  // Each row clears one hurdle more: first the post, then the time, then the elite. The ordinary
  // member is also too late and without an elite, yet he hears only of his post, so the order of
  // the checks is tested too.
  test.each([
    ['an ordinary member', GuildTitle_Normal, State_Opening, false, 'guild_elite_sign_up_operate_tip'],
    ['too late', GuildTitle_Chairman, State_Opening, false, 'guild_elite_enroll'],
    ['without an elite', GuildTitle_Chairman, State_Enroll, false, 'guild_elite_can_enroll_tip'],
    ['ready', GuildTitle_Chairman, State_Enroll, true, ''],
  ])('enrolling: %s', (_who, title, state, hasAppointMember, refusal) => {
    playElite(state);
    playGuild(title);
    tellOwn({ hasAppointMember });
    const page = open();
    tap(page.enrollBtn);
    expect(tips).toEqual(textOf(refusal));
    if (refusal) return;
    // Only the accepted case gets as far as a question, and confirming it sends the request.
    tap(question().confirmBtn);
    expect(sentNames()).toContain('GuildEliteEnrollReq');
    // The server's word on the enrolment arrives while the page is open; the button must then give
    // way to the image without the page being opened again.
    tellOwn({ isEnroll: true });
    expect(shown(page.enrollBtn, page.enrollImg)).toEqual([false, true]);
  });
  test('its badges: new until it has been seen, and as long as the guild can be enrolled', () => {
    DotMgr.ins().initDotTree();
    playElite();
    const lit = (...types: number[]): boolean[] => types.map((type) => DotMgr.ins().isDotActive(type));
    expect(lit(453, 458, 459, 461)).toEqual([true, true, true, true]);
    open();
    // Opening the page puts out 459, the badge for what is new, while 458 stays lit because the
    // guild can still be enrolled.
    expect(lit(458, 459)).toEqual([true, false]);
    tellOwn({ isEnroll: true });
    // Enrolment puts out 458. As 459 is already out, 453 and 461 go dark as well.
    expect(lit(453, 458, 461)).toEqual([false, false, false]);
  });
});

test('the members of a guild are listed by their might, whatever is told of others', () => {
  playElite();
  const panel = openPanel<GuildEliteMemDetailUI>(Panel.Panel_GuildEliteMemDetailUI, rival);
  const names = (): string[] => rowsOf(panel.memberScroller, GuildEliteMemberDetailItem_IR).map(({ nameLabel }) => nameLabel.text);
  // Each of the two messages is wrong in one point: the first has the right look type but another
  // guild, the second the right guild but another look type. Both carry a full list of members, so
  // a panel that checked only one of the points would show names.
  for (const other of [
    { lookType: Look_Members, guildId: 4 },
    { ...rival, lookType: Look_Battles },
  ])
    server.push('GuildEliteLookBattleNty', { ...other, members: elite });
  expect(names()).toEqual([]);
  server.push('GuildEliteLookBattleNty', { lookType: Look_Members, guildId: rival.guildId, members: elite });
  expect(names()).toEqual(['一剑霜寒', '苏沐雪', '云中君']);
  expect(GuildEliteMgr.ins().getAppointType(7)).toBe(3);
});

test('who comes back after a lost connection is still known as a member', () => {
  playElite();
  // Stands for the lost connection: what the server had told is dropped, and the guild has to be
  // told again before the player's own data.
  emptyServerState();
  server.push('GuildInitInfoNty', { guildId: 4, guildName: '青云盟' });
  // The log of requests is emptied here and once more below, so that each check sees only what the
  // `tellOwn` after it has caused.
  server.sent.length = 0;
  tellOwn({});
  // With the members forgotten, the first news of the player makes the client ask for those of his
  // own guild.
  expect(server.last('GuildEliteMemDetailReq').message).toMatchObject({ lookType: Look_Members, guildId: 4 });
  server.push('GuildEliteLookBattleNty', { lookType: Look_Members, guildId: 4, members: elite });
  server.sent.length = 0;
  // Now the members are known, so further news of the player must not ask for them again: the list
  // of sent names stays empty.
  tellOwn({ cheerType: 1 });
  expect([GuildEliteMgr.ins().getAppointType(7), sentNames()]).toEqual([3, []]);
});

describe('teams', () => {
  // Member type 0 is refused a place with a tip of its own. Type 1 may enter row 0 but not row 1,
  // where type 4 is let in.
  test.each([
    [0, 0, 'guild_elite_can_not_join_tip'],
    [1, 0, ''],
    [1, 1, 'guild_elite_can_not_join_team_tip'],
    [4, 1, ''],
  ])('who is %i asks for a place in row %i: %s', (memberType, row, refusal) => {
    playTeams();
    tellOwn({ memberType });
    const panel = openPanel<GuildEliteTeamListUI>(Panel.Panel_GuildEliteTeamListUI, { fight_type: FightType_GuildElite });
    const rows = rowsOf(panel.teamScroller, GuildEliteTeamListItem_IR);
    // The ids rise with the rows, which is why `11 + row` names the tapped team in the last check.
    expect(rows.map(({ data }) => data.info.teamId)).toEqual([11, 12, 13]);
    tap(rows[row].applyBtn);
    expect(tips).toEqual(textOf(refusal));
    if (!refusal) expect(server.last('TeamfubenJoinTeamReq').message).toMatchObject({ fubenId: -1, teamId: 11 + row });
  });

  const openCheer = (): GuildEliteCheerItem_IR[] =>
    rowsOf(openPanel<GuildEliteCheerUI>(Panel.Panel_GuildEliteCheerUI).teamScroller, GuildEliteCheerItem_IR);
  // The two rows stand on either side of the price: 49 gold sends nothing, 50 sends one cheer.
  test.each([
    [49, 0],
    [50, 1],
  ])('with %i gold %i cheers are sent, and no second one for another team', (gold, sent) => {
    playTeams();
    setMoney(gold);
    const rows = openCheer();
    // No reply comes between the two tries, so with 50 gold the second must be held back before
    // the server has confirmed the first.
    for (const row of rows.slice(0, 2)) {
      tap(row.cheerBtn);
      tap(question().confirmBtn);
    }
    expect(sentNames().filter((name) => name === 'GuildEliteCheerReq')).toHaveLength(sent);
  });
  test('nobody cheers an empty team, or when the rounds have begun; who has cheered sees whom', () => {
    playTeams();
    const panel = openPanel<GuildEliteCheerUI>(Panel.Panel_GuildEliteCheerUI);
    // Collected anew at each call, unlike a list kept from the start, because the pushes in
    // between can change what the rows show.
    const rows = (): GuildEliteCheerItem_IR[] => rowsOf(panel.teamScroller, GuildEliteCheerItem_IR);
    tap(rows()[2].cheerBtn);
    // The first tap met a team without members. This state comes before the second tap, so a team
    // that could be cheered is refused for the time alone.
    server.push('GuildEliteInfoNty', { state: 22 });
    tap(rows()[0].cheerBtn);
    expect(tips).toEqual([...textOf('guild_elite_cheer_team_has_member'), ...textOf('guild_elite_can_not_cheer_tip')]);
    // `cheerType` counts from one: 2 marks the row with index 1. The buttons vanish from all three
    // rows, since the one cheer has been given.
    tellOwn({ cheerType: 2 });
    expect(rows().map(({ cheerBtn, cheerImg }) => shown(cheerBtn, cheerImg))).toEqual([
      [false, false],
      [false, true],
      [false, false],
    ]);
  });
});

describe('battles', () => {
  test('those that were fought are listed, the latest first', () => {
    playElite();
    const panel = openPanel<GuildEliteRecordUI>(Panel.Panel_GuildEliteRecordUI);
    // `cv` tells the winning guild: 4 is the player's own, and 0 means that the battle has no
    // winner and gets no row. The place in this list, counted from one, becomes the member type,
    // so the rival's win in third place is listed as type 3.
    const battleIds = [
      { ck: 5, cv: 4 },
      { ck: 6, cv: 0 },
      { ck: 7, cv: rival.guildId },
    ];
    // The report of time 200 comes first with its one battle, followed by the two decided battles
    // of time 100. The one without battles adds no row.
    const reports = [
      { ...rival, battleType: 1, timeTick: 100, battleIds },
      { ...rival, battleType: 2, timeTick: 200, battleIds: battleIds.slice(0, 1) },
      { ...rival, battleType: 1, timeTick: 0, battleIds: [] },
    ];
    server.last('GuildEliteRecordReq').reply({ reports });
    const rows = rowsOf(panel.recordScroller, GuildEliteRecordItem_IR);
    expect(rows.map(({ data, typeLabel, winImg1, winImg2 }) => [data.memberType, typeLabel.visible, winImg1.source, winImg2.source])).toEqual([
      [1, true, '148sheng', '148bai'],
      [1, false, '148sheng', '148bai'],
      [3, false, '148bai', '148sheng'],
    ]);
    expect(panel.timeLabel.text).not.toBe('');
  });

  test('a running one is watched as it happens, until it ends or the server refuses', () => {
    playElite();
    const panel = openPanel<GuildEliteViewBattleUI>(Panel.Panel_GuildEliteViewBattleUI);
    const side = { ...rival, members: [{ name: '苏沐雪', career: 2 }] };
    // Only the first battle has a report to join, so only its row offers the view button; neither
    // has a winner to show yet.
    const battles = [
      { memberType: 1, teammate: side, opponent: side, reportId: 5, startTick: 900 },
      { memberType: 2, teammate: side, opponent: side },
    ];
    server.push('GuildEliteLookBattleNty', { lookType: Look_Battles, guildId: 4, battles });
    const rows = rowsOf(panel.battleScroller, GuildEliteViewBattleItem_IR);
    expect(rows.map(({ viewBtn, winImg1 }) => shown(viewBtn, winImg1))).toEqual([
      [true, false],
      [false, false],
    ]);
    expect([rows[0].teammateCompList[0].y, ...texts(rows[0].teammateCompList[0].nameLabel)]).toEqual([92, '苏沐雪']);
    const watches = (): boolean => BattleUtil.isInViewBarrage(FightType_GuildElite);
    tap(rows[0].viewBtn);
    // The start tick from the pushed battle has reached the manager, and watching counts as begun
    // although the server has not answered yet.
    expect([watches(), GuildEliteMgr.ins().getBattleStartTime()]).toEqual([true, 900]);
    // Because watching is set before the answer, a refusal has to take it back.
    server.last('ViewBattleReq').refuse();
    expect(watches()).toBe(false);
  });
});
