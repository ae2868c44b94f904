/** pending: guide points, distances */
export class MapUtil {
  /** Where a stranger may stand. */
  static getRandBornPos(_mapId: number): [x: number, y: number] {
    return [0, 0];
  }
}
