/*
 * Sets up the guild panels with a made-up guild of four members. playGuild starts from playRole,
 * then fills the guild managers partly by pushed messages and partly by calling their init methods
 * directly. playGifts, playBenefit and playApplicants run it first and add what their own panels
 * show. The panels for creating and listing guilds use playRole alone, so no guild is pushed for
 * them.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { BagType_Main } from '../../src/common/item/itemTypes';
import { GuildBenefitMgr } from '../../src/guild/benefit/GuildBenefitMgr';
import { Guild2Mgr } from '../../src/guild/Guild2Mgr';
import type { GuildLog } from '../../src/guild/guildLogs';
import { GuildTitle_Chairman, GuildTitle_Normal, GuildTitle_ViceChairman, GuildTmpMgr } from '../../src/guild/GuildTmpMgr';
import { AttrType_GuildContribute } from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

const GUILD = { guildId: 4, name: '青云盟', lv: 2 };
/**
 * Role id of the player's own entry among the members; the others use 8, 9 and 10.
 */
const OWN = 7;
const now = (): number => Math.floor(NetTimer.ins().getServerTime());
/**
 * Each line is an hour older than the one before, so the first is the newest. Parameters left out
 * become empty strings.
 */
const logs = (...lines: [type: number, ...params: string[]][]): GuildLog[] =>
  lines.map(([logType, param1 = '', param2 = '', param3 = ''], i) => ({ logTimeUtc: now() - 3600 * i, logType, param1, param2, param3 }));

/** The role is in a guild with others, as its chairman unless told otherwise. */
export function playGuild(title = GuildTitle_Chairman): void {
  playRole();
  // The figures follow from the role id: 8 gives career 1, level 38, fighting 960,000 and
  // contribution 320. With hoursAway at 0 the lastOnlineDate stays 0 instead of a time, while 5
  // gives the moment five hours ago.
  const member = (roleId: number, name: string, post: number, hoursAway = 0) => ({
    roleId,
    name,
    title: post,
    career: 1 + (roleId % 4),
    lv: 30 + roleId,
    fighting: 120_000 * roleId,
    contribute: 40 * roleId,
    lastOnlineDate: hoursAway && now() - 3600 * hoursAway,
  });
  const others = [
    member(8, '苏沐雪', GuildTitle_ViceChairman),
    member(9, '一剑霜寒', GuildTitle_Normal, 5),
    member(10, '江湖夜雨', GuildTitle_Normal, 60),
  ];
  const base = { ...GUILD, notice: '广招仙友，共游三界。每晚八点仙盟驻地集合。', guildFund: 260, chairmanId: OWN, chairmanName: '云中君' };
  server.push('GuildInitInfoNty', { guildId: GUILD.guildId, guildName: GUILD.name });
  GuildTmpMgr.ins().initGuildInfo(base, [member(OWN, '云中君', title), ...others], { autoEnter: false, roleMinFc: 100_000 }, 0);
  // Level and fund repeat the values of base, so that the message and initGuildInfo agree.
  server.push('GuildAttrNty', { lv: GUILD.lv, fund: base.guildFund, contribute: 280 });
  const times = { 1: 2, 5: 3, 6: 1 };
  // Object.entries gives the keys as strings, so they are made numbers again.
  const taskTimes = Object.entries(times).map(([ck, cv]) => ({ ck: Number(ck), cv }));
  server.push('GuildActiveNty', { lv: 1, exp: 120, dailyExp: 55, taskTimes, awardIds: [1] });
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_GuildContribute, cv: 280 }] });
  server.push('GuildSkillNty', { type: 3, lv: 5 });
  server.push('GuildAdvanceSkillNty', { skills: [1, 2, 5].map((ck) => ({ ck, cv: ck })) });
  server.push('KaifuTimeNty', { openServerDays: 3 });
  // The third of the four goods is already bought, so both states can be seen.
  const goods = [1, 2, 3, 4].map((id, index) => ({ id, index, isBuy: id === 3 }));
  Guild2Mgr.ins().initConvert({ goods, refreshCost: 20, refreshLeft: 2, endTime: now() + 3700 });
  // The last parameters, 100 and 10, add up to the sum of 110 given to initIncense.
  const burned = logs([8, '云中君', '紫宸香', '100'], [8, '苏沐雪', '檀木香', '10']);
  Guild2Mgr.ins().initIncense({ sum: 110, awardIds: [1], logTraces: burned });
}
function playGifts(): void {
  playGuild();
  const stack = (itemId: number, count: number) => ({ id: itemId, itemId, count });
  server.push('BagInfoNty', { bagType: BagType_Main, items: [stack(16101, 2), stack(16102, 1)] });
}
function playBenefit(): void {
  playGuild();
  GuildBenefitMgr.ins().initRecords(logs([9, '苏沐雪', '1'], [9, '一剑霜寒', '3'], [9, '江湖夜雨', '1']));
}
function playApplicants(): void {
  playGuild();
  const role = (roleId: number, name: string) => ({ roleId, name, career: 1 + (roleId % 4), fighting: 90_000 * roleId, contribute: 0 });
  GuildTmpMgr.ins().initApplications([role(21, '柳如是'), role(22, '沈星河')]);
}

/**
 * The arrow functions call playGuild without an argument, so the role stays chairman whatever
 * prepare is called with.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_GuildUI]: { prepare: () => playGuild() },
  [Panel.Panel_GuildApplicantUI]: { prepare: playApplicants },
  [Panel.Panel_GuildBenefitUI]: { prepare: playBenefit },
  [Panel.Panel_GuildConvertUI]: { prepare: () => playGuild() },
  [Panel.Panel_GuildCreateUI]: { prepare: playRole },
  [Panel.Panel_GuildDonateUI]: { prepare: playGifts },
  [Panel.Panel_GuildListUI]: { prepare: playRole },
  [Panel.Panel_GuildLogUI]: { prepare: () => playGuild() },
  [Panel.Panel_GuildMergeApplyUI]: { data: { type: 2, guildId: 5, roleId: 8 }, prepare: () => playGuild() },
  [Panel.Panel_GuildActiveUI]: { prepare: () => playGuild() },
  [Panel.Panel_GuildRewardDetailUI]: { prepare: () => playGuild() },
};
