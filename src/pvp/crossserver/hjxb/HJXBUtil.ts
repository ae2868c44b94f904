/** Places beyond it are not listed. */
export const MAX_RANK = 200;

export class HJXBUtil {
  /** The event's boss fights there, and everybody fights everybody. */
  static readonly HJXB_FINAL_LAYER = 10;

  /** The small figure that stands for a role on maps; empty for a profession that has none. */
  static getMiniMapRoleImgStr(profession: number): string {
    const figure = figures[profession] ?? profession;
    const isPlain = figure % 100 >= 1 && figure % 100 <= LAST_PLAIN && figure <= SECOND + LAST_PLAIN;
    return isPlain || figures[profession] ? `180huanjingxunbao_${figure}` : '';
  }
}
/** Professions 1 to 4 and 101 to 104 keep their number. */
const [LAST_PLAIN, SECOND] = [4, 100];
const figures: Readonly<Record<number, number>> = { 201: 8, 202: 5, 203: 6, 204: 7 };
