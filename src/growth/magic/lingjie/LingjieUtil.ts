import { fcOfEach } from '../../../common/growth/fcSums';
import { ringAttrs } from './ringAttrs';

const RINGS = 4;

export class LingjieUtil {
  /** The picture of a ring that is not active yet. */
  static getLingjieDefImgUrl(type: number): string {
    return `03lingjie${type >= 1 && type <= RINGS ? type : 1}`;
  }
  static getTitleImgStr(_type: number): string {
    return 'lingjie';
  }
  /** The capacity of one ring. */
  static calcLingjieFc(id: number): number {
    return fcOfEach(ringAttrs(id));
  }
}
