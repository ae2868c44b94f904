/*
 * Keeps the server's list of soul fires and the id of the one that is raised now. A push
 * overwrites both together, and a fire that is not in the list counts as level 0 without
 * experience.
 */
import type { AttrPair } from '../../common/growth/fcSums';
import { singleState } from '../../platform/single';
import { type NodeInfo, NodeMgr } from './NodeMgr';
import { PetDestinyUtil } from './PetDestinyUtil';
import { SoulFireCfg } from './SoulFireCfg';

/** The soul fires. The server says which one is raised now. */
export class SoulFireMgr extends NodeMgr {
  static ins = singleState(() => new SoulFireMgr());
  private point = 0;

  override clear(): void {
    super.clear();
    // The base class knows nothing of this field; left as it was, it would name a fire whose entry
    // is gone.
    this.point = 0;
  }
  initSoulFireInfo(_auxType: number, soulFireInfos: readonly NodeInfo[], point: number): void {
    this.infos = soulFireInfos;
    this.point = point;
  }
  protected attrsOf(idx: number, lv: number): AttrPair[] {
    return SoulFireCfg.ins().getAttrs(idx, lv);
  }

  /** The one that is raised now; 0 before the server has told. */
  getSoulFireId(): number {
    return this.point;
  }
  getSoulFireInfos(idx: number): NodeInfo | null {
    return this.find(idx);
  }
  getSoulFireLv(idx: number): number {
    return this.find(idx)?.lv ?? 0;
  }
  getSoulFireExp(idx: number): number {
    return this.find(idx)?.exp ?? 0;
  }
  getSoulFireTotalFc(): number {
    return this.totalFc();
  }
  /**
   * Covers all fires at once, one entry for each type, unlike getAttrs of SoulFireCfg, which gives
   * one fire at one level.
   */
  getShowAttrs(): AttrPair[] {
    return PetDestinyUtil.merge(this.allAttrs());
  }
}
