/*
 * Holds the ids of the intimacy rewards already claimed, as the server reports them; the push
 * handler fills the list and the goal line in intimacyTarget asks it about single ids.
 */
import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';

/** Rewards for intimacy with partners that the player has taken. */
export class IntimacyTargetMgr {
  static ins = singleState(() => new IntimacyTargetMgr());
  private readonly taken = new TakenList();

  clear(): void {
    this.taken.clear();
  }
  setIntimacyTargetGift = (ids: readonly number[]): void => this.taken.init(ids);
  getIntimacyTargetGift = (): number[] => this.taken.all();
  isGotIntimacyTargetGift = (id: number): boolean => this.taken.has(id);
}
