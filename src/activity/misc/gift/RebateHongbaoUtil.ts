import { SN } from '../../../boot/SN';

const GEARS = ['first', 'second', 'third', 'fourth'];

export class RebateHongbaoUtil {
  /** By its place, from 1; others are called like the first. */
  static getGearTitle = (place: number): string => SN.GS(`${GEARS[place - 1] ?? GEARS[0]}_gear_txt`);
}
