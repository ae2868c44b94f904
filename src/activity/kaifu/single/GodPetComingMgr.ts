import { singleState } from '../../../platform/single';

/** Gold spent while the god pet comes: with the server's opening, and under the other id of the same activity. */
export class GodPetComingMgr {
  static ins = singleState(() => new GodPetComingMgr());
  private gold = 0;
  private godPetGold = 0;

  clear(): void {
    this.gold = this.godPetGold = 0;
  }
  setGold(gold: number): void {
    this.gold = gold;
  }
  getGold = (): number => this.gold;
  setGodPetGold(gold: number): void {
    this.godPetGold = gold;
  }
  getGodPetGold = (): number => this.godPetGold;
}
