import { Group } from '../platform/ui/controls';

/** A figure with all that it wears and rides. pending: the figure */
export class McCompGrp extends Group {
  constructor(
    protected profession = 0,
    readonly forceMount = false,
  ) {
    super();
  }
  setProfession(profession: number): void {
    this.profession = profession;
  }
  /** Look slot to look id; only the slots that differ are built anew. */
  refresh(_looks: Readonly<Record<number, number>>): void {}
  clear(): void {}
  runfront(): void {}
  setFlipX(_flip: boolean): void {}
  setJinglingOffset(_x: number, _y: number): void {}
  setNeedShenbing(_need: boolean): void {}
  /** 1: the spirit flies in, 2: the beast soul moves. */
  setMode(_mode: number): void {}
  setLarge(_large: boolean): void {}
}
