/*
 * Runs the guild pictures against a test server: pushes set the player's counts, taps on the
 * panels send requests, and the tests compare labels, visible parts, badges, tips and what was
 * sent. Only the activity of the server's opening is started, anew for each test. Where a guild is
 * needed the test creates it itself, so the time before that serves as the case of a player
 * without one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { sentNames, shown, tap, texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playGuild } from '../../../../sample/guild/panels';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { GuildTmpMgr } from '../../../guild/GuildTmpMgr';
import { Activity_KaifuLianchongPic } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import type { Messages } from '../../../ids/messages';
import { Panel_LianchongHelpFriendUI, Panel_LianchongPicUI } from '../../../ids/panels';
import { RoleMgr } from '../../../role/RoleMgr';
import { ChatUtil } from '../../../social/chat/ChatUtil';
import { LianchongFriendHelpItem_IR, type LianchongHelpFriendUI } from './LianchongHelpFriendUI';
import type { LianchongPicUI } from './LianchongPicUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  runActivities(Activity_KaifuLianchongPic);
});
/**
 * Each push replaces the former info as a whole. A count left out reads as 0 afterwards and
 * doesn't keep its last value.
 */
const tell = (info: Partial<Messages['ContinuousPuzzleInfo']>, seekHelpTick = 0): void =>
  server.push('ContinuousPuzzleInfoNty', { info, seekHelpTick });

test('lights of the day are spent first, and the finger lies on the next piece until the picture is whole', () => {
  DotMgr.ins().initDotTree();
  const panel = openPanel<LianchongPicUI>(Panel_LianchongPicUI);
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.LianchongPicDraw);
  // 5 lights of today and 3 from recharging, of which 6 are used: today's 5 go first, then 1 of
  // the 3, which leaves 0/5 and 2/3.
  tell({ lightPuzzleCount: 15, lightCount: 5, rechargeLightCount: 3, lightedCount: 6 });
  expect(texts(panel.todayLabel, panel.rechargeLabel, panel.progressLabel)).toEqual(['0/5', '2/3', '15/16']);
  // Index 15 in rows of four is column 3, row 3, and 3 times 64 gives 192. The badge is on because
  // 8 lights exceed the 6 used.
  expect([panel.fingerGrp.x, panel.fingerGrp.y, panel.lightBtn.visible, isLit()]).toEqual([192, 192, true, true]);
  // The second tap meets an unanswered request, so only one is sent.
  for (let i = 0; i < 2; i++) tap(panel.lightBtn);
  expect(sent('LightSelfPuzzleReq')).toBe(1);
  // One of the 8 lights is still unspent here, so it is the whole picture alone that puts out the
  // badge and hides the finger.
  tell({ lightPuzzleCount: 16, lightCount: 5, rechargeLightCount: 3, lightedCount: 7 });
  expect([shown(panel.fingerGrp, panel.lightBtn, panel.mcGrp), panel.guildHelpBtn.touchEnabled, isLit()]).toEqual([
    [false, false, true],
    false,
    false,
  ]);
});

test('the panel opens anew for a run that follows at once, and closes when none does', () => {
  const panel = openPanel<LianchongPicUI>(Panel_LianchongPicUI);
  // Announcing the same run again must leave the open panel alone.
  runActivities(Activity_KaifuLianchongPic);
  expect(panel.closed).toBe(false);
  runActivities([Activity_KaifuLianchongPic, 2]);
  // The old panel object is closed, yet a panel with this id is open: a new one took its place,
  // without a tip.
  expect([panel.closed, UILayerMgr.ins().hasUILayer(Panel_LianchongPicUI), tips]).toEqual([true, true, []]);
  // With no activity left the panel goes for good, and the player is told so once.
  runActivities();
  expect([UILayerMgr.ins().hasUILayer(Panel_LianchongPicUI), tips.length]).toEqual([false, 1]);
});

test('the guild is asked for help by its members only, while there is help left and not too often', () => {
  const panel = openPanel<LianchongPicUI>(Panel_LianchongPicUI);
  // Tapped before the guild exists, which brings the first of the two tips expected below.
  tap(panel.guildHelpBtn);
  playGuild();
  // Now there is a guild, but its single assist is used up, which brings the second tip.
  tell({ canAssistedCount: 1, assistedCount: 1 });
  tap(panel.guildHelpBtn);
  expect([tips, sentNames().includes('SeekGuildHelpReq')]).toEqual([['请先加入仙盟', '可被助力次数已用完'], false]);
  tell({ canAssistedCount: 2, assistedCount: 1 });
  tap(panel.guildHelpBtn);
  server.last('SeekGuildHelpReq').reply();
  const now = NetTimer.ins().getServerTime();
  // Sets the end of the wait 60 seconds ahead; the covering button then shows the label of the
  // help button with the time behind it.
  tell({}, now + 60);
  expect([panel.guildHelpCdBtn.visible, panel.guildHelpCdBtn.label.startsWith('仙盟求助(')]).toEqual([true, true]);
  // One second past the end. The tick is called by hand, so the test doesn't wait for a real
  // timer.
  vi.spyOn(NetTimer.ins(), 'getServerTime').mockReturnValue(now + 61);
  panel.update_1s(1);
  expect(panel.guildHelpCdBtn.visible).toBe(false);
});

test('of the guild those come first who are there, and only who still needs it can be helped', () => {
  playGuild();
  const panel = openPanel<LianchongHelpFriendUI>(Panel_LianchongHelpFriendUI);
  const others = GuildTmpMgr.ins()
    .getAllMembers()
    .filter(({ roleId }) => roleId !== RoleMgr.ins().getRoleId());
  const there = others.filter(({ lastOnlineDate }) => !lastOnlineDate);
  // Only one member who is online gets an entry: 15 of 16 pieces and one free assist. All others
  // have no entry, hence no assists, and can't be helped.
  server.last('ViewFriendLightInfoReq').reply({ infos: [{ roleId: there[0]!.roleId, lightPuzzleCount: 15, canAssistedCount: 1 }] });
  const rows = rowsOf(panel.friendScroller, LianchongFriendHelpItem_IR);
  expect(rows).toHaveLength(others.length);
  // The first row is the one that can be helped, which also shows that this online member was
  // sorted to the top.
  expect(rows.map(({ helpBtn }) => helpBtn.touchEnabled)).toEqual(others.map((_, i) => i === 0));
  tap(rows[0]!.helpBtn);
  expect(server.last('LightFriendPuzzleReq').message).toMatchObject({ roleId: there[0]!.roleId });
  // Taken before the answer, so that the slice holds only what the answer itself sets off: a new
  // question about the lights.
  const asked = sentNames().length;
  server.last('LightFriendPuzzleReq').reply();
  expect(sentNames().slice(asked)).toEqual(['ViewFriendLightInfoReq']);
});

test('a link in the guild chat lights a piece for who asked', () => {
  // The number behind the space becomes the role id, and `isGuild` is true because the light
  // answers a request.
  ChatUtil.linkDoIt('1003 77');
  expect(server.last('LightFriendPuzzleReq').message).toMatchObject({ isGuild: true, roleId: 77 });
});
