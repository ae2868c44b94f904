/** Places beyond it are not listed. */
export const MAX_RANK = 200;

export class HJXBUtil {
  /** The event's boss fights there, and everybody fights everybody. */
  static readonly HJXB_FINAL_LAYER = 10;

  /** The small figure that stands for a role on maps; empty for a profession that has none. */
  static getMiniMapRoleImgStr(profession: number): string {
    const figure = figures[profession];
    return figure ? `180huanjingxunbao_${figure}` : '';
  }
}
/** The figure on the map for each profession. */
const figures: Readonly<Record<number, number>> = {
  1: 1,
  2: 2,
  3: 3,
  4: 4,
  101: 101,
  102: 102,
  103: 103,
  104: 104,
  201: 8,
  202: 5,
  203: 6,
  204: 7,
};
