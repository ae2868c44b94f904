import type { Point } from '../../platform/NodeLook';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { MathUtil } from '../../engine/MathUtil';
import { CityCfg } from './CityCfg';
import { PLAYER_POS_RAND_RANGE } from './values';

/** A coordinate moved a little at random, so that those who come to one place don't stand on each other. */
export const jitter = (v: number): number => v + MathUtil.randInRangeFloat(-PLAYER_POS_RAND_RANGE, PLAYER_POS_RAND_RANGE);

export class MapUtil {
  /** Where a player may appear. */
  static getRandBornPos(mapId: number): [x: number, y: number] {
    const points: readonly Point[] = IntfcProxy.getCnfMgr().getMapConfig(mapId)?.guidepoint_list ?? [];
    if (!points.length) return [CityCfg.ins().getBornX(mapId), CityCfg.ins().getBornY(mapId)];
    const { x, y } = points[MathUtil.randInRange(0, points.length - 1)];
    return [x, y];
  }
}
