import { sameId } from '../../../engine/ids';
import type { Messages } from '../../../ids/messages';
import type { UserInfo } from '../../../role/UserInfo';
import { TxdyResultIdx2NodeIdxs } from './cupMatches';

export type CupMatch = Messages['CupMatch'];
export type CupBet = Messages['CupBet'];
/** The matches by stage, as the server sends them. */
export type CupRounds = Messages['TiantingDetailedInfoNty'];
const SEATS = 16;

/** The bracket of a cup: who sits where, and how the matches stand. */
export class CupGames {
  private seats: readonly number[] = [];
  private matches: readonly CupMatch[] = [];
  private members: readonly UserInfo[] = [];

  /** Stores who sits at each node: role ids from node 1 on. */
  setSeats(roleIds: readonly number[]): void {
    this.seats = [...roleIds];
  }
  setRounds({ resultInfos8, resultInfos4, resultInfos2, resultInfos1 }: CupRounds): void {
    this.matches = [...resultInfos8, ...resultInfos4, ...resultInfos2, ...resultInfos1];
  }
  setMembers(members: readonly UserInfo[]): void {
    this.members = [...members];
  }

  match = (resultIdx: number): CupMatch | null => this.matches.find((one) => one.resultIdx === resultIdx) ?? null;
  /** The role at a node, 0 for none yet. */
  occupant = (node: number): number => (node <= SEATS ? this.seats[node - 1] : this.match(node)?.winRoleId) ?? 0;
  member = (roleId: number): UserInfo | null => this.members.find(({ id }) => sameId(id, roleId)) ?? null;

  /** The role ids of those who meet, 0 for who is not known yet. */
  pair(resultIdx: number): readonly [first: number, second: number] {
    const [first, second] = TxdyResultIdx2NodeIdxs[resultIdx] ?? [0, 0];
    return [this.occupant(first), this.occupant(second)];
  }
  /** The two who meet in a match, as soon as both are known. */
  rivals(resultIdx: number): readonly [first: UserInfo, second: UserInfo] | null {
    const [first, second] = this.pair(resultIdx).map(this.member);
    return this.match(resultIdx) && first && second ? [first, second] : null;
  }
}

export const betOn = (bets: readonly CupBet[], resultIdx: number): CupBet | null => bets.find((bet) => bet.resultIdx === resultIdx) ?? null;
/** The match has a winner. Role ids can arrive as digits. */
export const isDecided = (match: CupMatch | null): match is CupMatch => Number(match?.winRoleId) > 0;
