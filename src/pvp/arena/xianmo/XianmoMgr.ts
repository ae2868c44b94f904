/*
 * Holds what the server last told about the camp fight, for the pages to read. XianmoMsgHdlr fills
 * it from replies and pushes, and the feature lowers the battle flag when the fight ends. All of
 * it sits in one state object, so clear can drop everything in one step. Nothing here notifies the
 * pages of the plain values; they redraw on messages.
 */
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { UserInfo } from '../../../role/UserInfo';
import { FightFlag } from '../FightFlag';

/**
 * A function and not a constant, because each reset needs its own FightFlag and must not share one
 * with the state before. Until the server tells the camp, 1 is assumed.
 */
const nothing = () => ({
  campId: 1,
  buyCnt: 0,
  remiderCnt: 0,
  /** The heroes of the last round. */
  roleInfos: [] as readonly UserInfo[],
  opponent: undefined as Messages['FairyDevilFightMatchRes'] | undefined,
  fight: new FightFlag(),
  /** Camp and score, the leading one first. */
  camps: [] as readonly Messages['CommonKV1'][],
});

/** The fight of the two camps. */
export class XianmoMgr {
  static ins = singleState(() => new XianmoMgr());
  private state = nothing();

  clear(): void {
    this.state = nothing();
  }
  getCampId = (): number => this.state.campId;
  setCampId = (camp: number): void => void (this.state.campId = camp);
  getBuyCnt = (): number => this.state.buyCnt;
  setBuyCnt = (count: number): void => void (this.state.buyCnt = count);
  getRemiderCnt = (): number => this.state.remiderCnt;
  setRemiderCnt = (count: number): void => void (this.state.remiderCnt = count);
  getRoleInfos = (): readonly UserInfo[] => this.state.roleInfos;
  setRoleInfos = (roles: readonly UserInfo[]): void => void (this.state.roleInfos = roles);
  getOpponentInfo = (): Messages['FairyDevilFightMatchRes'] | undefined => this.state.opponent;
  setOpponentInfo = (reply: Messages['FairyDevilFightMatchRes'] | undefined): void => void (this.state.opponent = reply);
  getIsBattleFlag = (): boolean => this.state.fight.isUp;
  setIsBattleFlag = (isBattle: boolean): void => this.state.fight.set(isBattle);

  getCampInfos = (): readonly Messages['CommonKV1'][] => this.state.camps;
  /**
   * Sorting happens here, once, since getCampRank and the reward page take the position in the
   * list as the place. toSorted leaves the reply's own array as it was, and camps with equal
   * scores keep the order in which they came.
   */
  setCampInfos = (camps: readonly Messages['CommonKV1'][]): void => void (this.state.camps = camps.toSorted((a, b) => b.cv - a.cv));
  getCampScore = (camp: number): number => this.state.camps.find(({ ck }) => ck === camp)?.cv ?? 0;
  /** The place of a camp, from 1; a camp that is not listed counts as the first. */
  getCampRank = (camp: number): number => Math.max(this.state.camps.findIndex(({ ck }) => ck === camp) + 1, 1);
}
