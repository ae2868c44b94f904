/*
 * Puts the role into a guild of four and opens the guild panel there. playGuild plays the role,
 * announces the guild, hands its details and members straight to GuildTmpMgr and then pushes
 * level, fund and contribution.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { GuildTitle_Chairman, GuildTitle_Normal, GuildTitle_ViceChairman, GuildTmpMgr } from '../../src/guild/GuildTmpMgr';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../samples';
import { server } from '../server';
import { playRole } from './role';

const GUILD = { guildId: 4, name: '青云盟', lv: 2 };
const OWN = 7;

/** The role is in a guild with others, as its chairman unless told otherwise. */
export function playGuild(title = GuildTitle_Chairman): void {
  playRole();
  const now = Math.floor(NetTimer.ins().getServerTime());
  // The figures follow from the role's number: member 8 has career 1, level 38, fighting 960000
  // and contribution 320. Zero hours away give a last online date of 0, while 5 hours give a time
  // 18000 seconds ago.
  const member = (roleId: number, name: string, post: number, hoursAway = 0) => ({
    ...{ roleId, name, title: post, career: 1 + (roleId % 4), lv: 30 + roleId, fighting: 120_000 * roleId, contribute: 40 * roleId },
    lastOnlineDate: hoursAway && now - 3600 * hoursAway,
  });
  const others = [
    member(8, '苏沐雪', GuildTitle_ViceChairman),
    member(9, '一剑霜寒', GuildTitle_Normal, 5),
    member(10, '江湖夜雨', GuildTitle_Normal, 60),
  ];
  const base = { ...GUILD, notice: '广招仙友，共游三界。每晚八点仙盟驻地集合。', guildFund: 260, chairmanId: OWN, chairmanName: '云中君' };
  server.push('GuildInitInfoNty', { guildId: GUILD.guildId, guildName: GUILD.name });
  GuildTmpMgr.ins().initGuildInfo(base, [member(OWN, '云中君', title), ...others], { autoEnter: false, roleMinFc: 100_000 }, 0);
  server.push('GuildAttrNty', { lv: GUILD.lv, fund: base.guildFund, contribute: 280 });
}

/**
 * The sweeps call prepare without arguments, so the title falls back to chairman.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_GuildUI]: { prepare: playGuild },
};
