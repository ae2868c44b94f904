import type { AttrPair } from '../../common/growth/fcSums';
import { PetDestinyUtil } from './PetDestinyUtil';

export interface NodeInfo {
  idx: number;
  lv: number;
  /** The exp within the level. */
  exp: number;
}

/** One system of the pets' destiny: what the player has of it, each with its level. */
export abstract class NodeMgr {
  protected infos: readonly NodeInfo[] = [];

  /** What a thing gives at this level. */
  protected abstract attrsOf(idx: number, lv: number): readonly AttrPair[];

  clear(): void {
    this.infos = [];
  }
  protected find(idx: number): NodeInfo | null {
    return this.infos.find((info) => info.idx === idx) ?? null;
  }
  protected allAttrs(): AttrPair[] {
    return this.infos.flatMap(({ idx, lv }) => this.attrsOf(idx, lv));
  }
  protected totalFc(): number {
    return PetDestinyUtil.calFc(this.allAttrs());
  }
}
