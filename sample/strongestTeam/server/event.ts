/*
 * Runs the team event on its map: search, opponent, fight, rest, and again. The role comes in with
 * gather and goes out with scatter. In between, tell keeps the state of the match and sends it,
 * while next sets the one timer that moves it on. A search ends in meet, which shows the opponent;
 * fought counts the result and leads through the rest back to CanMatch, the only state from which
 * a search may start.
 */
import { closesAt, isOn } from '../../activity/server/calendar';
import { Activity_StrongestTeam } from '../../../src/ids/activities';
import { DAY } from '../../../src/common/timeUnits';
import { sameId } from '../../../src/engine/ids';
import { FightType_ZQZD } from '../../../src/ids/fightTypes';
import { Map_ZQZD2 } from '../../../src/ids/maps';
import { ZQZDMacthType as Match } from '../../../src/pvp/arena/strongestTeam/ZQZDMacthType';
import { type FightHost, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { column, rowIds } from '../../../sandbox/server/tables';
import { assemble, friends, partWays } from '../../team/server/teams';
import { opponentOf, teamOf, tellOwn } from './teams';

/** Seconds of the search, and of the rest after a fight. */
const SEARCH = 3;
const REST = 10;
const POINTS = 60;
const FLOORS = 'strongest_team_battle_result';

/**
 * There is one timer for both search and rest, so they cannot run side by side for a role.
 */
const visit = perRole(() => ({ isHere: false, state: Match.CanMatch, timer: undefined as NodeJS.Timeout | undefined }));

function tell(player: Player, state: Match): void {
  const mine = visit(player);
  // The state is kept as well as sent, because the request to start a match is checked against it.
  mine.state = state;
  player.push('StrongestTeamMatchStateNty', { state, matchTick: seconds(), autoMatchTick: state === Match.noMatch ? seconds() + REST : 0 });
}
/** Does what comes next after so many seconds, unless the player has left by then. */
function next(player: Player, inSeconds: number, what: () => void): void {
  const mine = visit(player);
  // Whatever was due before is dropped, so only the latest step can come.
  clearTimeout(mine.timer);
  // Checked when the time is up, not when it is set: the player may have gone offline or left the
  // map since.
  mine.timer = setTimeout(() => player.state.players.has(player) && mine.isHere && what(), inSeconds * 1000);
  // A waiting timer does not keep the Node process running.
  mine.timer.unref();
}

export const isDaily = true;
/** In the third day of a season. */
export const entered = (player: Player): void => {
  scatter(player); // the line may have broken on its map
  const isOpen = isOn(player, Activity_StrongestTeam);
  const closeTime = closesAt(player, Activity_StrongestTeam);
  const seasonStartTime = seconds() - 3 * DAY;
  player.push('StrongestTeamInfoNty', { isOpen, isEntranceOpen: isOpen, closeTime, seasonStartTime });
  tellOwn(player);
};

/** Brings the members together on the event's map; the floor follows from their score. Nothing for other maps. */
export function gather(player: Player, mapId: number): number | undefined {
  // An earlier visit ends first, whichever map comes next, so going elsewhere also leaves the
  // event.
  scatter(player);
  if (mapId !== Map_ZQZD2) return undefined;
  const team = teamOf(player) ?? refuse('unmet');
  visit(player).isHere = true;
  const infos = team.members.map((one) => ({ ...one, hp: 100, hpLmt: 100, leader: sameId(one.id, team.chairmanId) }));
  player.push('StrongestTeamFightTeamIdNty', { teamId: team.teamId });
  // toSorted gives a new list with the leader in front; the others keep their order.
  assemble(
    player,
    FightType_ZQZD,
    team.teamId,
    infos.toSorted((a, b) => Number(b.leader) - Number(a.leader)),
  );
  tell(player, Match.CanMatch);
  // Takes the last row whose lower bound is reached, which needs rows in rising order. If the
  // bounds were 0, 500 and 1000, a score of 640 would give the second. Below the first bound the
  // result is undefined.
  return rowIds(FLOORS).findLast((id) => column<[number, number]>(FLOORS, id, 'score')[0] <= team.score);
}
export function scatter(player: Player): void {
  const mine = visit(player);
  // Outside the event nothing is sent or undone, so this may be called at any time.
  if (!mine.isHere) return;
  clearTimeout(mine.timer);
  mine.isHere = false;
  player.push('StrongestTeamFightTeamIdNty', { teamId: 0 });
  partWays(player, FightType_ZQZD);
}

function meet(player: Player): void {
  const { name: teamName, chairmanId: leaderId, members } = opponentOf(player);
  // The state leaves matching here, so no second search can start before the fight and its rest.
  tell(player, Match.noMatch);
  player.push('StrongestTeamOpponentInfoNty', { teamName, leaderId, isMaster: true, infos: members.map(({ name, career }) => ({ name, career })) });
}

export const fights: Record<number, FightHost> = {
  [FightType_ZQZD]: {
    // One foe stands for each member of the opposing team.
    foes: (player) => opponentOf(player).members.map(() => 101),
    opponent: (player) => opponentOf(player).members,
    friends,
    prizes: () => [[38, 20]],
    // A win turns a score of 640 into 700, and a loss takes nothing away. The floor stays as it
    // is, since only gather works it out.
    fought: (player, _leader, won) => {
      const team = teamOf(player);
      if (!team) return;
      team.fightNum++;
      if (won) {
        team.winNum = team.winNum + 1;
        team.score = team.score + POINTS;
      }
      tellOwn(player);
      tell(player, Match.noMatch);
      next(player, REST, () => tell(player, Match.CanMatch));
    },
  },
};

export const handlers: Handlers = {
  StrongestTeamStartMatchReq: (_message, player) => {
    // A second request during a search or a rest is refused, as the state is no longer CanMatch.
    if (!visit(player).isHere || visit(player).state !== Match.CanMatch) refuse('unmet');
    tell(player, Match.matching);
    next(player, SEARCH, () => meet(player));
  },
  StrongestTeamEndMatchReq: (_message, player) => {
    // Without this the opponent would still turn up after the search was called off.
    clearTimeout(visit(player).timer);
    tell(player, Match.CanMatch);
  },
  ViewStrongestTeamWinnerReq: (_message, player) => {
    const { name: teamName, members, score } = opponentOf(player);
    const winner = { winTick: seconds() - 17 * DAY, teamName, score, fc: members.reduce((sum, { fc }) => sum + fc, 0), members };
    player.push('StrongestTeamWinnerInfoNty', { infos: [winner] });
  },
};
