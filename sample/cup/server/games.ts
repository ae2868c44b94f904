import type { Messages } from '../../../src/ids/messages';
import type { CupRounds } from '../../../src/pvp/crossserver/bracket/CupGames';
import { TxdyResultIdx2NodeIdxs, TxdyResultIdxList } from '../../../src/pvp/crossserver/bracket/cupMatches';
import { fightingOf, strangers } from '../../../sandbox/people';
import type { Player } from '../../../sandbox/server/Player';
import { makeRoleId } from '../../../sandbox/server/state';

export type Entrant = ReturnType<typeof strangers>[number];
type Match = Messages['CupMatch'];
/** Contestants from other servers. */
const guests = ['顾长风', '谢灵犀', '江晚吟', '温如玉', '洛青衣', '燕归来', '沐晚晴', '秦无衣'];
/** The round of a match, from the last sixteen on. */
export const roundOf = (resultIdx: number): number => [81, 41, 21, 101].findIndex((first) => resultIdx >= first && resultIdx < first + 8);

/** The strongest first, so that equals meet. Who has enrolled takes the last seat. */
export function entrants(player: Player, self?: Entrant): Entrant[] {
  const own = strangers(player);
  const others = own.map((one, i) => ({
    ...one,
    id: makeRoleId((player.server.id % 3) + 1, 2000 + i),
    name: guests[i]!,
    lv: one.lv! - 1,
    fighting: fightingOf(one.lv! - 1),
  }));
  const all = [...own, ...others].toSorted((a, b) => b.fighting! - a.fighting!);
  return self ? [...all.slice(0, -1), self] : all;
}

/** The two who meet in a match: its seats, or the winners of the matches before it. */
export function rivalsOf(all: readonly Entrant[], resultIdx: number): Entrant[] {
  const winner = ([one, other]: Entrant[]): Entrant | undefined => (one && other && other.fighting! > one.fighting! ? other : one);
  const at = (node: number): Entrant | undefined => (node in TxdyResultIdx2NodeIdxs ? winner(rivalsOf(all, node)) : all[node - 1]);
  return (TxdyResultIdx2NodeIdxs[resultIdx] ?? []).flatMap((node) => at(node) ?? []);
}

/** The stronger one wins in two games or three. So many rounds are `done`, and the next one is being fought since `startTick`. */
export function bracketOf(all: readonly Entrant[], done: number, startTick = 0): CupRounds {
  const at = new Map(all.map((one, i) => [i + 1, one]));
  const matches = TxdyResultIdxList.map((resultIdx): Match => {
    const match = { resultIdx, winRoleId: 0, battleIds: [], isFighting: false, startTick: 0 };
    const [first, second] = TxdyResultIdx2NodeIdxs[resultIdx]!.map((node) => at.get(node));
    const isNow = roundOf(resultIdx) === done && startTick > 0;
    if (!first || !second || (roundOf(resultIdx) >= done && !isNow)) return match;
    const [winner, loser] = first.fighting! >= second.fighting! ? [first, second] : [second, first];
    const games = resultIdx % 2 ? [winner, winner] : [winner, loser, winner];
    const battleIds = games.map(({ id }, game) => ({ ck: 10 * resultIdx + game, cv: id }));
    if (isNow) return { ...match, battleIds: battleIds.slice(0, 1), isFighting: true, startTick };
    at.set(resultIdx, winner);
    return { ...match, battleIds, winRoleId: winner.id };
  });
  const inRound = (round: number): Match[] => matches.filter(({ resultIdx }) => roundOf(resultIdx) === round);
  return { resultInfos8: inRound(0), resultInfos4: inRound(1), resultInfos2: inRound(2), resultInfos1: inRound(3) };
}
