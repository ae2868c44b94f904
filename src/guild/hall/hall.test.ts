/*
 * Plays the hall and incense pages against a test server: who stands where, who can be expelled,
 * and when requests go out or are held back. The tests set up a guild with playGuild, then mostly
 * open a tab through the guild panel and tap its buttons. Results are read from the rows, the
 * names of sent requests, the tips and the state of the boxes.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tables, tips } from '../../../testing/client';
import { sentNames, setMoney, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playGuild } from '../../../sample/guild/panels';
import { server } from '../../../testing/server';
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { AttrType_Gold } from '../../ids/attrTypes';
import { Panel_GuildUI } from '../../ids/panels';
import { GuildTitle_Chairman, GuildTitle_Normal, GuildTitle_ViceChairman, GuildTmpMgr } from '../GuildTmpMgr';
import { Tab_GuildHall, Tab_GuildIncense } from '../guildTabs';
import type { GuildUI } from '../GuildUI';
import { GuildIncenseItem_IR } from './GuildIncenseItem_IR';
import { GuildMemberItem_IR } from './GuildMemberItem_IR';
import { incenseBoxState } from './incense';
import type { SubGuildHallUI } from './SubGuildHallUI';
import type { SubGuildIncenseUI } from './SubGuildIncenseUI';

const openTab = <Page>(tabType: number): Page => openPanel<GuildUI>(Panel_GuildUI, { tabType })._subLayers.get(tabType) as Page;
const openHall = (title: number): SubGuildHallUI => {
  playGuild(title);
  return openTab(Tab_GuildHall);
};
/**
 * Read afresh on each call, because a redraw may give the rows other data.
 */
const members = (page: SubGuildHallUI): GuildMemberItem_IR[] => rowsOf(page.memberScroller, GuildMemberItem_IR);
const count = (name: string): number => sentNames().filter((one) => one === name).length;

// void drops the return value, since vitest would run a returned function as clean-up.
beforeEach(() => void enterTestScene());

test('the chairman stands first, then his deputy, then who has given most', () => {
  expect(members(openHall(GuildTitle_Chairman)).map(({ data }) => data.roleId)).toEqual([7, 8, 10, 9]);
});

// Role 7 is the player, whose own row does not offer the button; role 8 is the deputy, which is
// why it is missing from the second list.
test.each([
  [GuildTitle_Chairman, [8, 10, 9]],
  [GuildTitle_ViceChairman, [10, 9]], // not another deputy
  [GuildTitle_Normal, []],
])('with post %i the player may send away the members %j', (title, ids) => {
  const kickable = members(openHall(title)).filter(({ kickBtn }) => kickBtn.visible);
  expect(kickable.map(({ data }) => data.roleId)).toEqual(ids);
});

test('a guild has two deputies at most', () => {
  const page = openHall(GuildTitle_Chairman);
  const appoint = (roleId: number): void => tap(members(page).find(({ data }) => data.roleId === roleId)!.appointBtn);
  appoint(9);
  // The guild starts with one deputy, role 8, so this reply fills the second post; without it the
  // next appointment would still be sent.
  server.last('AppointMemberReq').reply({ title: GuildTitle_ViceChairman, roleId: 9, myTitle: GuildTitle_Chairman });
  appoint(10);
  // The one request is for role 9; role 10 gets no request, just the tip.
  expect([count('AppointMemberReq'), tips]).toEqual([1, [SN.GS('guild_vicechairman_full')]]);
});

test.each([
  [261, 0],
  [260, 1],
])('with a fund of 260 a level for %i is bought: %i', (up_cost, sent) => {
  tables({ guild_lv: { 2: { up_cost } } });
  const page = openHall(GuildTitle_Chairman);
  tap(page.upgradeBtn);
  expect(count('UpgradeGuildReq')).toBe(sent);
});

test.each([
  [590, 0],
  [610, 1],
])('%i seconds after the last call for members another one goes out: %i', (ago, sent) => {
  const page = openHall(GuildTitle_Chairman);
  // 600 seconds must pass: 590 leave 10 to wait, 610 leave none.
  GuildTmpMgr.ins().setLastRecruitTime(NetTimer.ins().getServerTime() - ago);
  tap(page.recruitBtn);
  expect(count('GuildRecruitReq')).toBe(sent);
});

test('incense is paid for, and each box of the guild is taken once', () => {
  tables({
    guild_incense: { 1: { cost: [AttrType_Gold, 50], incense: 10 } },
    guild_incense_box: { 1: { incense: 50 }, 2: { incense: 110 }, 3: { incense: 111 } },
  });
  playGuild(); // 110 points, and the first box is taken
  // 110 points reach the second box exactly and miss the third by one.
  expect([1, 2, 3].map(incenseBoxState)).toEqual(['taken', 'ready', 'locked']);
  const [kind] = rowsOf(openTab<SubGuildIncenseUI>(Tab_GuildIncense).kindScroller, GuildIncenseItem_IR);
  // The count runs on over both calls, so the purchase that fails has to come first: 49 gold sends
  // nothing, 50 sends the first request.
  const burn = (gold: number): number => {
    setMoney(gold);
    tap(kind!.burnBtn);
    return count('GuildIncenseReq');
  };
  expect([burn(49), burn(50)]).toEqual([0, 1]);
});
