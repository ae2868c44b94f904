/*
 * Sets up the puzzle activity in the middle of play and opens its two panels on it. playGuild runs
 * first, because the friends' records are made from the guild's members. Then the activity is
 * started and its messages are pushed.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { Activity_KaifuLianchongPic } from '../../src/ids/activities';
import { Panel_LianchongHelpFriendUI, Panel_LianchongPicUI } from '../../src/ids/panels';
import { LianchongPicMgr } from '../../src/activity/wonderful/lianchong/LianchongPicMgr';
import { GuildTmpMgr } from '../../src/guild/GuildTmpMgr';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playGuild } from '../guild/panels';

function playLianchong(): void {
  playGuild();
  runActivities(Activity_KaifuLianchongPic);
  const now = NetTimer.ins().getServerTime();
  server.push('ContinuousPuzzleInfoNty', {
    info: { lightPuzzleCount: 6, lightCount: 5, rechargeLightCount: 3, lightedCount: 6, canAssistedCount: 3, assistedCount: 1 },
    seekHelpTick: now + 95,
  });
  // The entries lie 4000 seconds apart, at now, now - 4000 and now - 8000, newest first.
  server.push('ContinuousPuzzleLogNty', { logs: ['云中鹤', '苏小小', '陆长庚'].map((name, i) => ({ name, tick: now - 4000 * i })) });
  const lights = { lightPuzzleCount: 9, canAssistedCount: 2, assistedCount: 1 };
  // Set on the manager directly, without a message; each member gets the same numbers under their
  // own roleId.
  LianchongPicMgr.ins().setFrInfo(
    GuildTmpMgr.ins()
      .getAllMembers()
      .map(({ roleId }) => ({ roleId, ...lights })),
  );
}
export const samples: Record<number, Sample> = {
  [Panel_LianchongPicUI]: { prepare: playLianchong },
  [Panel_LianchongHelpFriendUI]: { prepare: playLianchong },
};
