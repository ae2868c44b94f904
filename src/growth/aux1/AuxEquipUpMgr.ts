import { Selection } from '../../common/lists/Selection';
import { singleState } from '../../platform/single';

/** The pieces that are chosen to raise another one with. */
export class AuxEquipUpMgr {
  static ins = singleState(() => new AuxEquipUpMgr());
  /** A piece is raised with two others. */
  static readonly NEEDED = 2;
  private readonly chosen = new Selection();

  clear(): void {
    this.reset();
  }
  getSelCount(): number {
    return this.chosen.size;
  }
  getSelIds(): number[] {
    return this.chosen.ids;
  }
  addSelId(id: number): void {
    this.chosen.add(id);
  }
  delSelId(id: number): void {
    this.chosen.del(id);
  }
  isInSelIds(id: number): boolean {
    return this.chosen.has(id);
  }
  reset(): void {
    this.chosen.reset();
  }
}
