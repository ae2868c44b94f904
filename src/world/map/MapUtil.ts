import type { Point } from '../../platform/NodeLook';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { MathUtil } from '../../engine/MathUtil';
import { CityCfg } from './CityCfg';

/** The places of a map between which strangers wander, and at which players arrive. */
export const guidePoints = (mapId: number): readonly Point[] => IntfcProxy.getCnfMgr().getMapConfig(mapId)?.guidepoint_list ?? [];

export class MapUtil {
  /** Where a player may appear. */
  static getRandBornPos(mapId: number): [x: number, y: number] {
    const points = guidePoints(mapId);
    if (!points.length) return [CityCfg.ins().getBornX(mapId), CityCfg.ins().getBornY(mapId)];
    const { x, y } = points[MathUtil.randInRange(0, points.length - 1)];
    return [x, y];
  }
}
