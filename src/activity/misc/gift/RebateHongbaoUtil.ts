import { SN } from '../../../boot/SN';

const GEARS = ['first', 'second', 'third', 'fourth'];

export class RebateHongbaoUtil {
  /** The title of the packet at a place, from 1; later ones are called like the first. */
  static getGearTitle = (place: number): string => SN.GS(`${GEARS[place - 1] ?? GEARS[0]}_gear_txt`);
}
