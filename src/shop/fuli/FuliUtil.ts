/** The tabs of the welfare panel. pending: all but their badges */
export class FuliUtil {
  /** The offers that the role's level has opened. */
  static reqWelfareLvLimiPurList(): void {}
  /** The badge of a tab, 0 for one without. */
  static subLayerId2DotType(tabId: number): number {
    return tabDots[tabId] ?? 0;
  }
}

const tabDots: Readonly<Record<number, number>> = {
  157: 396,
  158: 397,
  159: 398,
  160: 399,
  161: 400,
  162: 401,
  163: 402,
  164: 403,
  165: 404,
  166: 405,
  168: 408,
  170: 410,
};
