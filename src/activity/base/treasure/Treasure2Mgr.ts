/*
 * Finds the config reader or the manager of a treasure by its activity id, and gives undefined for
 * an id it does not hold. Readers for all of treasureIds exist from the start, but managers must
 * be registered first.
 */
import { single } from '../../../platform/single';
import { TreasureBaseCfg } from './TreasureBaseCfg';
import { treasureIds } from './treasureNames';

/** Readers and managers of single treasures, by activity, for panels that serve several of them. */
export class Treasure2Mgr {
  static ins = single(() => new Treasure2Mgr());
  private readonly cfgs = new Map<number, TreasureBaseCfg>(treasureIds.map((id) => [id, new TreasureBaseCfg(id)]));
  private readonly mgrs = new Map<number, object>();

  /**
   * Replaces the reader already held for that id, including the default one.
   */
  regCfg(activityId: number, cfg: TreasureBaseCfg): void {
    this.cfgs.set(activityId, cfg);
  }
  regMgr(activityId: number, mgr: object): void {
    this.mgrs.set(activityId, mgr);
  }
  getCfg = (activityId: number): TreasureBaseCfg | undefined => this.cfgs.get(activityId);
  getMgr = (activityId: number): object | undefined => this.mgrs.get(activityId);
}
