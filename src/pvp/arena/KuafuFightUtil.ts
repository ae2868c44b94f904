const FIRST_TOWN = 1004;
const BORDER_TOWN = 1005;

/** pending: names and pictures of camps and towns */
export class KuafuFightUtil {
  static getMiniMapPlayerImgStr(camp: number): string {
    return ['', '158ren3', '158xian3', '158mo3'][camp] ?? '';
  }
  static getMiniMapSelfPlayerImgStr(camp: number): string {
    return ['', '158wodeweizhi2', '158wodeweizhi3', '158wodeweizhi'][camp] ?? '';
  }
  /** What stands for a town on the map. */
  static getCollectId(town: number): number {
    return town >= 1 && town <= 7 ? FIRST_TOWN + town - 1 : BORDER_TOWN;
  }
}
