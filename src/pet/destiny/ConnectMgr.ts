/*
 * Keeps the list of connected destinies and answers from it who sits where, at which level, and
 * what all of them give together. `initConnectInfo` replaces the whole list, and the lookups and
 * sums of `NodeMgr` read the same one, asking `attrsOf` for the attributes of each entry.
 */
import type { AttrPair } from '../../common/growth/fcSums';
import { singleState } from '../../platform/single';
import { ConnectCfg } from './ConnectCfg';
import { type NodeInfo, NodeMgr } from './NodeMgr';
import { PetDestinyCfg } from './PetDestinyCfg';
import { PetDestinyUtil } from './PetDestinyUtil';

const POSITIONS = 10;

/** The destinies that are connected, each on its position of a board. */
export class ConnectMgr extends NodeMgr {
  static ins = singleState(() => new ConnectMgr());

  initConnectInfo(_auxType: number, connectInfos: readonly NodeInfo[]): void {
    this.infos = connectInfos;
  }
  protected attrsOf(idx: number, lv: number): AttrPair[] {
    return ConnectCfg.ins().getAttrs(idx, lv);
  }

  /** Who is on each position; 0 for nobody. */
  getConnectIds(): number[] {
    const ids = Array.from({ length: POSITIONS }, () => 0);
    for (const { idx } of this.infos) {
      // Positions count from 1, so position 3 fills index 2. One outside 1 to 10, such as the 0 of
      // a destiny without a position, is dropped; of two on the same position the later stays.
      const position = PetDestinyCfg.ins().getConnectPosition(idx);
      if (position >= 1 && position <= POSITIONS) ids[position - 1] = idx;
    }
    return ids;
  }
  getConnectInfo(idx: number): NodeInfo | null {
    return this.find(idx);
  }
  getConnectLv(idx: number): number {
    return this.find(idx)?.lv ?? 0;
  }
  getConnectExp(idx: number): number {
    return this.find(idx)?.exp ?? 0;
  }
  getConnectTotalFc(): number {
    return this.totalFc();
  }
  getShowAttrs(): AttrPair[] {
    return PetDestinyUtil.merge(this.allAttrs());
  }
}
