const COLORS = ['ffffff', '007b09', '0080b6', 'eb22f7', 'e05f00', 'f91616'];

/** pending: all but the name colours */
export class MagicDeviceUtil {
  static getEquipNameColorStrByQuality(quality: number): string {
    return COLORS[quality - 1] ?? COLORS[0];
  }
}
