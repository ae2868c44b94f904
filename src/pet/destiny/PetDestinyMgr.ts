/*
 * Holds the activated destinies as the server lists them and derives level, experience, attributes
 * and capacity from that list. Being in the list is what counts as active, so an active destiny at
 * level 0 and an inactive one differ although both read as level 0.
 */
import type { AttrPair } from '../../common/growth/fcSums';
import { singleState } from '../../platform/single';
import { type NodeInfo, NodeMgr } from './NodeMgr';
import { PetDestinyCfg } from './PetDestinyCfg';
import { PetDestinyUtil } from './PetDestinyUtil';

/** The destinies that the player has activated. */
export class PetDestinyMgr extends NodeMgr {
  static ins = singleState(() => new PetDestinyMgr());

  initUpInfo(_auxType: number, destinyInfos: readonly NodeInfo[]): void {
    // The list is replaced whole, so a destiny that a push leaves out is inactive again.
    this.infos = destinyInfos;
  }
  /**
   * The level part depends on the level alone; only the activation part differs from one destiny
   * to the next.
   */
  protected attrsOf(idx: number, lv: number): AttrPair[] {
    return [...PetDestinyCfg.ins().getActiveAttrs(idx), ...PetDestinyCfg.ins().getAttr(lv)];
  }

  getDestinyInfo(idx: number): NodeInfo | null {
    return this.find(idx);
  }
  isPetDestinyActive(idx: number): boolean {
    return !!this.find(idx);
  }
  getDestinyLv(idx: number): number {
    return this.find(idx)?.lv ?? 0;
  }
  getDestinyExp(idx: number): number {
    return this.find(idx)?.exp ?? 0;
  }
  getDestinyActiveCnt(): number {
    return this.infos.length;
  }

  getActiveFc(idx: number): number {
    return PetDestinyUtil.calFc(PetDestinyCfg.ins().getActiveAttrs(idx));
  }
  getUpgradeFc(idx: number): number {
    return this.getUpgradeFcByLv(this.getDestinyLv(idx));
  }
  getUpgradeFcByLv(lv: number): number {
    return PetDestinyUtil.calFc(PetDestinyCfg.ins().getAttr(lv));
  }
  /** The capacity of a destiny; before its activation, what that will bring. */
  getDestinyFc(idx: number): number {
    // An active destiny at level 0 still adds whatever the table has for level 0.
    return this.getActiveFc(idx) + (this.isPetDestinyActive(idx) ? this.getUpgradeFc(idx) : 0);
  }
  getDestinyTotalFc(): number {
    return this.totalFc();
  }
  getShowAttrs(idx: number, lv: number): AttrPair[] {
    return lv ? PetDestinyUtil.merge(this.attrsOf(idx, lv)) : PetDestinyCfg.ins().getActiveAttrs(idx);
  }
}
