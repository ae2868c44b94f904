/*
 * Plays the life of a guild against a server that answers by hand: founding, joining, donating,
 * renaming, merging and being sent away. `playGuild` fills the guild managers with sample data,
 * and tests that open panels enter the test scene first. Most checks look at what was sent, since
 * the rules at stake decide whether a request may go out at all and how often. `sent` counts over
 * the whole test, so helpers that return it give a running total and not the number of the last
 * step.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel, tips } from '../../testing/client';
import { question, setMoney, tap } from '../../testing/overlays';
import { rowsOf } from '../../testing/rows';
import { playGuild } from '../../sample/guild/panels';
import { playRole } from '../../sample/role/panels';
import { sent, server } from '../../testing/server';
import { wearSampleSkins } from '../../testing/skins';
import { middle, touchAt } from '../../testing/sweeps/taps';
import { serverMoment } from '../../testing/times';
import { FuncCfg } from '../app/FuncCfg';
import { FuncMgr } from '../app/FuncMgr';
import { NetTimer } from '../app/NetTimer';
import { BagType_Main } from '../common/item/itemTypes';
import { HOUR } from '../common/timeUnits';
import * as dots from '../dot/rules/guild';
import { AttrType_Gold } from '../ids/attrTypes';
import { NetMsg_GUILD_AppointMember } from '../ids/netMessages';
import * as Panel from '../ids/panels';
import { SN } from '../boot/SN';
import { Clock } from '../platform/Clock';
import { Ev_Tap } from '../platform/events';
import { emptyServerState } from '../platform/single';
import { DOUBLE_TAP } from '../platform/Touches';
import { RoleMgr } from '../role/RoleMgr';
import { Guild2Mgr } from './Guild2Mgr';
import { GuildMgr } from './GuildMgr';
import { Tab_GuildHall } from './guildTabs';
import { GuildTmpMgr } from './GuildTmpMgr';
import type { GuildUI } from './GuildUI';
import { GuildUtil } from './GuildUtil';
import type { GuildBenefitUI } from './benefit/GuildBenefitUI';
import { GuildConvertItem_IR } from './donate/GuildConvertItem_IR';
import type { GuildConvertUI } from './donate/GuildConvertUI';
import type { GuildDonateUI } from './donate/GuildDonateUI';
import type { SubGuildHallUI } from './hall/SubGuildHallUI';
import type { GuildCreateUI } from './list/GuildCreateUI';
import { GuildListItem_IR } from './list/GuildListItem_IR';
import type { GuildListUI } from './list/GuildListUI';
import { GuildApplicantItem_IR } from './list/GuildApplicantItem_IR';
import type { GuildApplicantUI } from './list/GuildApplicantUI';
import type { GuildMergeApplyUI } from './manage/GuildMergeApplyUI';
import type { GuildNoticeEditUI } from './manage/GuildNoticeEditUI';
import type { GuildRenameUI } from './manage/GuildRenameUI';

/**
 * Removes the tags of the markup but leaves escaped signs as they are, so a name that was not
 * escaped would vanish from the line and be noticed.
 */
const plain = (markup: string): string => markup.replace(/<[^>]*>/g, '');

// The name `<b>` must come out escaped, and a name that reads like a parameter must stay as it is.
// For type 9 the factor 1 adds nothing to the line while 3 adds the words about luck. A type
// without a text gives `invalid_type_` and its number.
test.each([
  [[2, '云中君', '', ''], '云中君  加入了仙盟'],
  [[4, '云中君', '3', ''], '云中君  成为副盟主'],
  [[6, 'PARAM2', '青云', ''], 'PARAM2  将仙盟更名为青云'], // a role may have such a name
  [[8, '<b>', '紫宸香', '9'], '&lt;b&gt;  为仙盟敬上紫宸香，香火增加9'],
  [[9, '云中君', '1', ''], '云中君  领取了今日仙盟福利 '],
  [[9, '云中君', '3', ''], '云中君  领取了今日仙盟福利 运气爆发，获得3倍奖励！'],
  [[12, 'a', '', ''], 'invalid_type_12'],
] as const)('a line of the log: %j', ([type, one, two, three], line) => {
  expect(plain(GuildUtil.logFormat(type, one, two, three))).toBe(line);
});

test('who leaves a guild keeps neither its data nor his post', () => {
  playGuild();
  server.push('GuildMergeInfoNty', { applies: [{ guildId: 5 }] });
  // Checked beforehand, so that the zeros after the kick prove a change and not merely an empty
  // start.
  expect([GuildTmpMgr.ins().getSelfMemberTitle(), GuildMgr.ins().getGuildLv()]).toEqual([2, 2]);
  server.push('KickedOffGuildNty');
  expect([GuildMgr.ins().hasGuild(), GuildMgr.ins().getGuildLv(), GuildTmpMgr.ins().getSelfMemberTitle()]).toEqual([false, 0, 0]);
  expect(Guild2Mgr.ins().hasGuildMergeApply()).toBe(false);
  // The guild is filled again to try the second way of losing it: clearing all server state must
  // leave as little behind as being sent away.
  playGuild();
  emptyServerState();
  expect([GuildMgr.ins().hasGuild(), GuildTmpMgr.ins().getMemberCount(), Guild2Mgr.ins().getActiveLv()]).toEqual([false, 0, 0]);
});

test('who is sent away finds no panel of the guild open, and is told why', () => {
  enterTestScene();
  playGuild();
  const panels = [Panel.Panel_GuildUI, Panel.Panel_GuildActiveUI, Panel.Panel_GuildDonateUI];
  panels.forEach((id) => openPanel(id));
  server.push('KickedOffGuildNty');
  // All tips are spread into the comparison, so the reason must be told exactly once.
  expect([...panels.map(isOpen), ...tips]).toEqual([false, false, false, '你已被请出仙盟']);
});

test('an officer is told of applicants from log-in on, a member is not', () => {
  FuncMgr.ins().isFuncOpen = () => true;
  const badge = new dots.Dot_guildUI_subGuildHallUI_viewApplyBtn();
  // Gives the player a role id; the member list below needs it to hold his own entry, from which
  // his post is read.
  playRole();
  // Both rounds tell of two applicants, so only the post makes the difference: title 1 keeps the
  // badge dark, title 3 lights it.
  for (const title of [1, 3]) {
    server.push('GuildInitInfoNty', { guildId: 4, guildName: '青云盟' });
    const members = [{ roleId: RoleMgr.ins().getRoleId(), title }];
    // Each `GuildInitInfoNty` makes the client ask for the guild, and `last` picks the request of
    // this round.
    server.last('GetGuildInfoReq').reply({ baseInfo: { guildId: 4 }, members, applicantCount: 2 });
    expect(badge.checkActive()).toBe(title > 1);
  }
});

test('at midnight the guild’s gift, incense and exchange begin anew, so they are asked for again', () => {
  server.push('GuildInitInfoNty', { guildId: 4, guildName: '青云盟' });
  server.push('KaifuTimeNty', { openServerDays: 2 });
  // The guild's first message asks for each of the three once, and the message of the new day asks
  // a second time.
  expect([sent('GuildDailyAwardInfoReq'), sent('GuildIncenseInfoReq'), sent('GuildConvertListReq')]).toEqual([2, 2, 2]);
});

test('a chairman who hands his post over has that of the reply', () => {
  enterTestScene();
  playGuild();
  SN.GNMH().requestMsg(NetMsg_GUILD_AppointMember, { roleId: 8, title: 2 });
  // The reply carries both posts: `title` is for role 8 and `myTitle` for the player. The name of
  // the chairman has to follow from the same reply.
  server.last('AppointMemberReq').reply({ title: 2, roleId: 8, myTitle: 1 });
  const guild = GuildTmpMgr.ins();
  expect([guild.getGuildChairmanName(), guild.getMember(8)?.title, guild.getSelfMemberTitle()]).toEqual(['苏沐雪', 2, 1]);
});

test('a role without a guild is led to the list, once its level suffices', () => {
  enterTestScene();
  vi.spyOn(FuncCfg.ins(), 'getOpenLv').mockReturnValue(30);
  const level = vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(29);
  // One level short of the 30 needed: a tip is all he gets, and no question opens.
  expect([GuildUtil.checkGuildClick(58), isOpen(Panel.Panel_ConfirmUI), tips]).toEqual([false, false, ['等级不足，还不能加入仙盟']]);
  level.mockReturnValue(30);
  // Still false, as he has no guild yet, but now a question is opened in place of the tip.
  expect([GuildUtil.checkGuildClick(58), isOpen(Panel.Panel_ConfirmUI)]).toEqual([false, true]);
});

test('a guild is founded once, with a name and the gold for it', () => {
  enterTestScene();
  playGuild();
  // Opened only so that it can be seen to close when the founding succeeds.
  openPanel(Panel.Panel_GuildListUI);
  server.last('QueryGuildInfoReq').reply({});
  const panel = openPanel<GuildCreateUI>(Panel.Panel_GuildCreateUI);
  // Seven characters are one too many; the six used below are accepted, so six is the greatest
  // length.
  for (const name of ['', '一二三四五六七']) {
    panel.nameInput.text = name;
    tap(panel.createBtn);
  }
  expect(tips).toEqual(['请输入仙盟名字', '名字太长']);
  panel.nameInput.text = '一二三四五六';
  tap(panel.createBtn);
  // The second tap comes before the reply and must not found a second guild.
  tap(panel.createBtn);
  expect(sent('CreateGuildReq')).toBe(1);
  server.last('CreateGuildReq').reply();
  expect([Panel.Panel_GuildCreateUI, Panel.Panel_GuildListUI, Panel.Panel_GuildUI].map(isOpen)).toEqual([false, false, true]);
});

test('an applicant is admitted when the server says so, and the badge goes', () => {
  enterTestScene();
  FuncMgr.ins().isFuncOpen = () => true;
  playGuild();
  server.push('GuildDataChangeNty', { name: '青云盟', applicantCount: 1 });
  const badge = new dots.Dot_guildUI_subGuildHallUI_viewApplyBtn();
  expect(badge.checkActive()).toBe(true);
  const panel = openPanel<GuildApplicantUI>(Panel.Panel_GuildApplicantUI);
  server.last('QueryApplicantInfoReq').reply({ applicants: [{ roleId: 21, name: '柳如是', career: 1 }] });
  const [row] = rowsOf(panel.applicantScroller, GuildApplicantItem_IR);
  tap(row!.agreeBtn);
  // A refusal must leave the applicant in place and announce nothing, so that the same row can be
  // tapped again.
  server.last('AcceptGuildApplicantReq').refuse();
  expect(tips).not.toContain('柳如是加入了仙盟');
  tap(row!.agreeBtn);
  server.last('AcceptGuildApplicantReq').reply();
  // The only applicant has been dealt with, so the count falls from 1 to 0 and the badge goes
  // without a new message about it.
  expect([tips.includes('柳如是加入了仙盟'), badge.checkActive()]).toEqual([true, false]);
  // The new member is not in the client's list yet, so the guild is asked for again as the last
  // step.
  expect(server.sent.at(-1)?.name).toBe('GetGuildInfoReq');
});

test('the benefit of the day is drawn once, and a lucky draw says so', () => {
  enterTestScene();
  playGuild();
  const { drawBtn, dotImg, luckGrp, luckLabel } = openPanel<GuildBenefitUI>(Panel.Panel_GuildBenefitUI);
  // `dailyAward` tells whether the benefit has been taken: false leaves the button usable and its
  // dot lit.
  server.last('GuildDailyAwardInfoReq').reply({ dailyAward: false });
  expect([drawBtn.touchEnabled, dotImg.visible, luckGrp.visible]).toEqual([true, true, false]);
  tap(drawBtn);
  // Now it is taken, which turns off button and dot together. The factor 3 is what brings up the
  // group about luck.
  server.last('GuildDailyAwardGetReq').reply({ dailyAward: true, crit: 3 });
  expect([drawBtn.touchEnabled, dotImg.visible, luckGrp.visible, luckLabel.text]).toEqual([false, false, true, '3']);
});

test('a guild rises when its fund covers the next level, and once', () => {
  enterTestScene();
  playGuild();
  const { upgradeBtn } = openPanel<GuildUI>(Panel.Panel_GuildUI)._subLayers.get(Tab_GuildHall) as SubGuildHallUI;
  // Taps twice without a reply in between and returns the requests sent so far.
  const asked = (fund: number): number => {
    server.push('GuildAttrNty', { lv: 2, fund, contribute: 280 });
    upgradeBtn.emit(Ev_Tap);
    upgradeBtn.emit(Ev_Tap);
    return sent('UpgradeGuildReq');
  };
  // A fund of 599 is one short of the price for the next level. At 600 the total is 1 and not 2,
  // so the second tap added nothing.
  expect([asked(599), asked(600)]).toEqual([0, 1]);
});

test('one tap gives the guild all that the role can give', () => {
  enterTestScene();
  playGuild();
  tap(openPanel<GuildDonateUI>(Panel.Panel_GuildDonateUI).allBtn);
  expect(server.last('GuildDonateReq').message.isAll).toBe(true);
});

test('a merge is confirmed only after the server has found that both fit', () => {
  enterTestScene();
  playGuild();
  const panel = openPanel<GuildMergeApplyUI>(Panel.Panel_GuildMergeApplyUI, { type: 2, guildId: 5 });
  tap(panel.acceptBtn);
  // `acceptCode` is the same in both replies; a `checkCode` other than 0 means that the two do not
  // fit, and no question may open.
  server.last('GuildMergeReq').reply({ acceptCode: 1, checkCode: 7 });
  expect(isOpen(Panel.Panel_ConfirmUI)).toBe(false);
  tap(panel.acceptBtn);
  server.last('GuildMergeReq').reply({ acceptCode: 1, checkCode: 0 });
  // The panel stays open beneath the question, since nothing has been confirmed yet.
  expect([isOpen(Panel.Panel_ConfirmUI), panel.closed]).toEqual([true, false]);
});

test('goods of the convert shop light the badge when every price of them is covered', () => {
  FuncMgr.ins().isFuncOpen = () => true;
  playGuild(); // goods 2 cost 10 of one fruit and 5 of another
  const badge = new dots.Dot_guildUI_subGuildHallUI_mainGuildUI_buyBtn();
  // Covers the first price in full and leaves out the second, so the badge must stay dark until
  // both are held.
  const held: Record<number, number> = { 94: 10 };
  // Reads `held` at each call, so adding to that object below is enough to change what the role
  // owns; a type that is missing counts as 0.
  Guild2Mgr.ins().getAttrVal = (type) => held[type] ?? 0;
  Guild2Mgr.ins().initConvert({ goods: [{ id: 2, index: 0, isBuy: false }], refreshCost: 1, refreshLeft: 1, endTime: 0 });
  expect(badge.checkActive()).toBe(false);
  held[95] = 5;
  expect(badge.checkActive()).toBe(true);
  Guild2Mgr.ins().initConvert({ goods: [{ id: 99, index: 0, isBuy: false }], refreshCost: 1, refreshLeft: 1, endTime: 0 });
  expect(badge.checkActive()).toBe(false); // no row tells a price
});

test('a greater guild is founded by VIPs alone', () => {
  enterTestScene();
  playGuild();
  const panel = openPanel<GuildCreateUI>(Panel.Panel_GuildCreateUI);
  panel.nameInput.text = '青云';
  // The gold is the same 500 in both calls, so only the VIP level decides: 1 is refused and 2
  // founds the guild.
  const create = (vip: number): number => {
    server.push('RoleAttrChangedNty', { vip, attrs: [{ ck: AttrType_Gold, cv: 500 }] });
    tap(panel.createBtn);
    return sent('CreateGuildReq');
  };
  expect([create(1), create(2)]).toEqual([0, 1]);
});

// A card is enough without any gold. Without a card the price is 200 gold: 199 sends nothing, 200
// sends one request.
test.each([
  ['a card', 1, 0, 1],
  ['too little gold', 0, 199, 0],
  ['the gold', 0, 200, 1],
])('the guild is renamed for a card or for gold: %s', (_what, cards, gold, times) => {
  enterTestScene();
  playGuild();
  server.push('BagInfoNty', { bagType: BagType_Main, items: cards ? [{ id: 1, itemId: 16103, count: cards }] : [] });
  setMoney(gold);
  const panel = openPanel<GuildRenameUI>(Panel.Panel_GuildRenameUI);
  panel.nameInput.text = '听雪楼';
  tap(panel.okBtn);
  expect(sent('GuildRenameReq')).toBe(times);
});

test('another notice leaves alone who may join', () => {
  enterTestScene();
  playGuild();
  // Set apart from the notice, to see that saving the text does not switch it off.
  GuildTmpMgr.ins().setSettingAutoEnter(true);
  const panel = openPanel<GuildNoticeEditUI>(Panel.Panel_GuildNoticeEditUI);
  panel.noticeInput.text = '今晚八点';
  tap(panel.okBtn);
  // The request carries the notice together with the rules for joining, so the panel has to send
  // back the values it did not change.
  expect(server.last('RecruitSettingReq').message).toMatchObject({ notice: '今晚八点', autoEnter: true, roleMinFc: 100_000 });
});

test('a touch beside the window puts the keyboard away, and only the next one closes what is typed', () => {
  // The touches here go by position, so the input needs the place and size that the skin gives it.
  wearSampleSkins();
  enterTestScene();
  const { noticeInput } = openPanel<GuildNoticeEditUI>(Panel.Panel_GuildNoticeEditUI);
  const touchBeside = (): boolean[] => {
    // Lets the time of a double tap pass first, so that this touch counts as a single one and not
    // as the second half of the one before.
    Clock.ins().advance(DOUBLE_TAP);
    touchAt({ x: 20, y: 20 });
    return [noticeInput.focused, isOpen(Panel.Panel_GuildNoticeEditUI)];
  };
  Clock.ins().advance(DOUBLE_TAP);
  touchAt(middle(noticeInput));
  expect(noticeInput.focused).toBe(true);
  // The calls run from left to right. The first touch only takes the focus away and leaves the
  // panel open; the second finds no focus and closes it.
  expect([touchBeside(), touchBeside()]).toEqual([
    [false, true],
    [false, false],
  ]);
});

test('other goods cost gold, and one of them is taken by its place', () => {
  enterTestScene();
  playGuild();
  const panel = openPanel<GuildConvertUI>(Panel.Panel_GuildConvertUI);
  // Counts only the requests marked as paid, because the panel also asks for its goods without
  // cost.
  const renew = (gold: number): number => {
    setMoney(gold);
    tap(panel.refreshBtn);
    tap(question().confirmBtn);
    return server.sent.filter(({ name, message }) => name === 'GuildConvertListReq' && message.isCost).length;
  };
  // The price is 20 gold: 19 falls short by one even though the question was confirmed.
  expect(renew(19)).toBe(0);
  question().close(); // says what is missing
  expect(renew(20)).toBe(1);
  tap(rowsOf(panel.goodsScroller, GuildConvertItem_IR)[3]!.convertBtn);
  // The fourth row is named by its index 3 and not by the id of its goods.
  expect(server.last('GuildConvertReq').message.index).toBe(3);
});

test('who is asked no more renews the goods once with a double tap', () => {
  enterTestScene();
  playGuild();
  setMoney(100);
  const { refreshBtn } = openPanel<GuildConvertUI>(Panel.Panel_GuildConvertUI);
  const renewals = (): number => server.sent.filter(({ name, message }) => name === 'GuildConvertListReq' && message.isCost).length;
  const answer = (refreshLeft: number): void => server.last('GuildConvertListReq').reply({ goods: [], refreshCost: 20, refreshLeft, endTime: 0 });
  tap(refreshBtn);
  // From here on no question comes up, so a tap on the button renews at once and the question no
  // longer stands between two quick taps.
  question().noTipCheck.selected = true;
  tap(question().confirmBtn);
  answer(2);
  tap(refreshBtn);
  answer(1);
  // The second half of the double tap. The reply has come and one renewal is left, so neither of
  // these would stop it, yet it must not be paid for: the total stays at two.
  tap(refreshBtn);
  expect(renewals()).toBe(2);
});

// The hour includes its start and excludes its end: 20:00 counts, 21:00 does not, and a minute
// before each gives the opposite answer.
test.each([
  [20 * HOUR - 60, false],
  [20 * HOUR, true],
  [21 * HOUR - 60, true],
  [21 * HOUR, false],
])('%i seconds after midnight the guild calls its members: %s', (time, calls) => {
  NetTimer.ins().setServerTime(serverMoment(2026, 0, 5) + time);
  expect(GuildMgr.ins().isInDoubleCallTime()).toBe(calls);
});

test('a guild that would join is listed, however far down it stands', () => {
  enterTestScene();
  playGuild();
  // Ten guilds with rising ranks, each with the id 100 plus its rank: page 1 holds 101 to 110,
  // page 11 holds 111 to 120.
  const page = (first: number) => ({ guildInfos: Array.from({ length: 10 }, (_, i) => ({ rank: first + i, guildId: 100 + first + i })) });
  // Guild 114 has rank 14 and so is missing from the first page; told before the list opens, it
  // makes the list go on looking.
  server.push('GuildMergeInfoNty', { applies: [{ guildId: 114 }] });
  const panel = openPanel<GuildListUI>(Panel.Panel_GuildListUI, { op_forbit: true });
  server.last('QueryGuildInfoReq').reply(page(1));
  // Answers a second request, which the list has sent by itself after the first page.
  server.last('QueryGuildInfoReq').reply(page(11));
  expect(rowsOf(panel.guildScroller, GuildListItem_IR).map(({ data }) => data.info.guildId)).toContain(114);
  // The second page is as full as the first, yet no third one is asked for, since the guild has
  // been found.
  expect(sent('QueryGuildInfoReq')).toBe(2);
});
