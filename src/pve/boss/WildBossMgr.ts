/*
 * Keeps what the server has told of the wild bosses, while the challenge count is left to the
 * `ChallengePool` base class. A full message replaces the list, later ones swap single entries,
 * and an owner change is turned into such a swap. The array and its entries are replaced and not
 * edited, so an array that was handed out earlier keeps its old content.
 */
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { ChallengePool } from '../../common/ChallengePool';
import { sameId } from '../../engine/ids';
import { LocalMsg_WILDBOSS_CntRecover } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';

type Info = Messages['WildBossInfo'];

export const WildBoss_Refreshed = 2;
/** Another role fights the boss, until `occupyTick`. */
export const WildBoss_Occupied = 3;
/** The boss was killed, and belongs to somebody. */
export const WildBoss_Owned = 4;
export const WildBoss_Escaped = 5;

/** The wild bosses, and the challenges that the role has left for them. */
export class WildBossMgr extends ChallengePool {
  static ins = singleState(() => new WildBossMgr());
  private infos: readonly Info[] = [];

  constructor() {
    // The pool gets the keys of its limits and a callback that sends the local message on which
    // the boss panel redraws its challenges.
    super({ max: 'wild_boss_available_cnt', minutes: 'wild_boss_recovery_time', regained: () => SN.DLM(LocalMsg_WILDBOSS_CntRecover) });
  }
  override clear(): void {
    super.clear();
    this.infos = [];
  }
  initChallengeInfo(info: Messages['ChallengeInfo'] | null): void {
    this.setChallengeInfo(info ?? undefined);
  }
  getAccumCount = (): number => this.getTotalChallengeCount();

  initWildBossInfos(infos: readonly Info[]): void {
    this.infos = infos;
  }
  getWildBossInfos = (): readonly Info[] => this.infos;
  getWildBossInfo = (bossId: number): Info | undefined => this.infos.find((info) => info.bossId === bossId);
  hasBossInfo = (bossId: number): boolean => !!this.getWildBossInfo(bossId);
  deleteBossInfo(bossId: number): void {
    this.infos = this.infos.filter((info) => info.bossId !== bossId);
  }
  addBossInfo(info: Info): void {
    // A boss that is already known keeps its old entry; to update one, use
    // `onWildBossInfosChange`.
    if (!this.hasBossInfo(info.bossId)) this.infos = [...this.infos, info];
  }
  onWildBossInfosChange(infos: readonly Info[]): void {
    for (const info of infos) {
      // Deleting first is needed because `addBossInfo` skips known bosses. The updated boss moves
      // to the end of the list.
      this.deleteBossInfo(info.bossId);
      this.addBossInfo(info);
    }
  }
  /** Stores who has taken the boss from its owner. */
  setOwner(owner: Messages['WildBossOwnerChangeNty']): void {
    const info = this.getWildBossInfo(owner.bossId);
    // The state is written last so that it wins over the copied one: an owner id of 0 makes the
    // boss free again.
    if (info) this.onWildBossInfosChange([{ ...info, ...owner, wildBossState: owner.ownerId ? WildBoss_Occupied : WildBoss_Refreshed }]);
  }

  /** The boss that the role itself holds now, -1 for none. */
  getOccupingBossId(): number {
    const now = NetTimer.ins().getServerTime();
    const isMine = ({ ownerId, wildBossState, occupyTick }: Info): boolean =>
      sameId(ownerId, RoleMgr.ins().getRoleId()) && wildBossState === WildBoss_Occupied && occupyTick > now;
    // A hold whose `occupyTick` has been reached no longer counts, even if the stored state still
    // says occupied.
    return this.infos.find(isMine)?.bossId ?? -1;
  }
}
