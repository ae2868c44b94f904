const FIRST_TOWN = 1004;
const BORDER_TOWN = 1005;

/** pending: names and pictures of camps and towns */
export class KuafuFightUtil {
  /** What stands for a town on the map. */
  static getCollectId(town: number): number {
    return town >= 1 && town <= 7 ? FIRST_TOWN + town - 1 : BORDER_TOWN;
  }
}
