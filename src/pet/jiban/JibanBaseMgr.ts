/*
 * Holds the ids of a family's activated bonds and adds up their worth from its table. A new list
 * replaces the old one whole.
 */
import type { JibanBaseCfg } from './JibanBaseCfg';

/** Which bonds of one family the player has activated. */
export abstract class JibanBaseMgr {
  private jibanIds: readonly number[] = [];
  protected abstract readonly cfg: JibanBaseCfg;

  clear(): void {
    this.jibanIds = [];
  }
  initActiveIds(ids: readonly number[]): void {
    // Copied, so later changes to the caller's array don't reach this list.
    this.jibanIds = [...ids];
  }
  getActiveIds(): readonly number[] {
    return this.jibanIds;
  }
  isActiveById(jibanId: number): boolean {
    return this.jibanIds.includes(jibanId);
  }
  getTotalFc(): number {
    return this.jibanIds.reduce((sum, jibanId) => sum + this.cfg.getFc(jibanId), 0);
  }
}
