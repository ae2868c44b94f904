/** What the tabs of the xingjun panel raise. */
export const Xingjun_Level = 1;
export const Xingjun_Star = 2;
export const Xingjun_Stage = 3;
export const Xingjun_Shenbing = 4;

/** The `type` of an upgrade request. The shenbing has a request of its own. */
const upTypes: Readonly<Record<number, number>> = { [Xingjun_Level]: 4, [Xingjun_Star]: 5, [Xingjun_Stage]: 6 };
const STAR_VALUES = [0, 0, 5, 15, 35, 55, 65, 75];

export class XingjunUtil {
  /** Steps of exp in one star. */
  static readonly STAR_NUM = 7;
  /** Attributes of a shenbing. */
  static readonly SHENBING_ATTR_NUM = 5;

  static type2UpType(xingjunType: number): number | undefined {
    return upTypes[xingjunType];
  }
  static starNum2Val(stars: number): number | undefined {
    return STAR_VALUES[stars];
  }
  /** `grow` in per cent. */
  static calcGrowAttr(value: number, grow: number): number {
    return Math.round(value * (1 + grow / 100));
  }
}
