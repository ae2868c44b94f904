/*
 * Tests the team handlers from the outside: requests are called as a client would send them, and
 * the messages each player was told are compared. One test follows two players through a shared
 * fight, the other a single player whom strangers take along. Time is faked, so strangers come
 * only when a test advances the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sandboxPlayers } from '../../../testing/sandboxRole';
import type { Untyped } from '../../../src/platform/untyped';
import { FightType_KuafuTeamFuben } from '../../../src/ids/fightTypes';
import { challenge } from '../../battle/server/battle';
import { handlers } from './teams';

const fightType = FightType_KuafuTeamFuben;
const stage = { fightType, fubenId: 1 };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a player finds the team of another one, joins it and fights in it', () => {
  const [lan, yun] = sandboxPlayers('兰若', '云起') as [ReturnType<typeof sandboxPlayers>[0], ReturnType<typeof sandboxPlayers>[0]];
  handlers.TeamfubenCreateTeamReq!(stage, lan.player);
  handlers.TeamBriefInfoReq!(stage, yun.player);
  // The team number is the leader's role id, here 1. The two empty objects stand for teams of
  // strangers and match whatever they contain.
  expect(yun.told.get('TeamBriefInfoNty')).toMatchObject({ infos: [{ teamId: 1, leaderName: '兰若', memberCnt: 1 }, {}, {}] });
  // teamId 0 means any team, and one led by a player is preferred to those of strangers.
  handlers.TeamfubenJoinTeamReq!({ ...stage, teamId: 0 }, yun.player);
  expect(lan.told.get('TeamMemberInfoNty')).toMatchObject({ infos: [{ name: '兰若', leader: true }, { name: '云起' }] });
  // Only the leader starts the fight; the other player gets his through the team, which is empty
  // for both afterwards.
  challenge(lan.player, fightType, 1);
  for (const { told } of [lan, yun]) {
    expect(told.has('BattleEndNty')).toBe(true);
    expect(told.get('TeamMemberInfoNty')).toMatchObject({ infos: [] });
  }
  expect(yun.told.get('BattleActionNty')).toEqual(lan.told.get('BattleActionNty')); // one fight, seen by both
  const owners = (told: typeof yun.told): unknown =>
    (told.get('BattleStartNty') as Untyped).initData.soldierList.map((one: Untyped) => Number(one.ownerId));
  expect(owners(lan.told)).toEqual(expect.arrayContaining([1, 0]));
  expect(owners(yun.told)).toEqual(expect.arrayContaining([1, 2]));
});

test('strangers take along who looks for any team a few times a day, and not for ever', () => {
  const [lan] = sandboxPlayers('兰若') as [ReturnType<typeof sandboxPlayers>[0]];
  const seek = (): void => {
    handlers.TeamfubenJoinTeamReq!({ ...stage, teamId: 0 }, lan.player);
    // Long enough for a stranger to fill the team and for the fight to start and end, so that the
    // next search begins without a team.
    vi.advanceTimersByTime(10_000);
  };
  for (let times = 0; times < 3; times++) seek();
  expect(lan.told.has('BattleEndNty')).toBe(true);
  // The fourth search of the day is over the limit of three and is refused.
  expect(seek).toThrow();
});
