/** How the two camps are shown: 1 the immortals, 2 the demons. */
export class XianmoUtil {
  static getCampImgStr = (camp: number): string => `xianmo_camp${camp}`;
  /** The key of its name. */
  static getCampStr = (camp: number): string => `xianmo_camp_name${camp}`;
}
