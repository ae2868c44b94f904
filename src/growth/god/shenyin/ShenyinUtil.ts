import { SN } from '../../../boot/SN';

/** pending: all but the name of a picture */
export class ShenyinUtil {
  /** The picture of a formation, empty for none. */
  static getShenyinBaseImg(shenyinId: number): string {
    return SN.CNFVAL('shenyin', shenyinId, 'base_img') ?? '';
  }
}
