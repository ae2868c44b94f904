import { SN } from '../../../boot/SN';

/** pending: the lines of its battle log */
export class TTBZUtil {
  /** The round of the finals that a phase belongs to. */
  static getStateStr(state: number): string {
    const left = state < 50 ? 8 : state < 70 ? 4 : state < 90 ? 2 : 1;
    return SN.GS(`ttbz_battle_people_${left}`);
  }
}
