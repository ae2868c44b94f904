import { SN } from '../../../boot/SN';
import type { ItemCell } from '../../../common/item/ItemCell';
import { getQualityBaseImg, getQualityImg } from '../../../common/uiQuality';
import { MagicDeviceCfg } from './MagicDeviceCfg';

/** The colours of the qualities from white to red, as markup has them. */
const COLORS = ['ffffff', '007b09', '0080b6', 'eb22f7', 'e05f00', 'f91616'] as const;
const WORDS = ['bai', 'lv', 'lan', 'zi', 'cheng', 'hong'] as const;
/** The colours of the grades of enchantments. */
const GRADES = [0x0fd900, 0x90e6ff, 0xeb22f7, 0xfbaa29, 0xf91616] as const;
/** The pictures of parts that wear nothing don't follow the order of the parts. */
const EMPTY_PARTS = [1, 4, 2, 5, 3, 6] as const;

/** How magic devices look. */
export class MagicDeviceUtil {
  static getEquipNameColorStrByQuality(quality: number): string {
    return COLORS[quality - 1] ?? COLORS[0];
  }
  static getEquipNameColorByQuality(quality: number): number {
    return parseInt(this.getEquipNameColorStrByQuality(quality), 16);
  }
  static getEquipNameColorTextByQuality(quality: number): string {
    return SN.GS(`pet_neidan_${WORDS[quality - 1] ?? WORDS[0]}`);
  }
  static getEquipNameColorPinTextByQuality(quality: number): string {
    return SN.GS(`magic_device_${WORDS[quality - 1] ?? WORDS[0]}pin`);
  }
  static getEquipAttrColorByQuality(grade: number): number {
    return GRADES[grade - 1] ?? GRADES[0];
  }
  static getPartEquipIconByPart(part: number): string {
    const picture = EMPTY_PARTS[part - 1];
    return picture ? `320weijihuo${picture}` : '03wuqi';
  }

  static initEquipComp(cell: Pick<ItemCell, 'baseImg' | 'iconImg' | 'bgImg'>, itemId: number, quality: number): void {
    cell.baseImg.source = getQualityBaseImg(quality);
    cell.bgImg.source = getQualityImg(quality);
    cell.iconImg.source = MagicDeviceCfg.ins().getItemIconUrl(itemId);
  }
}
