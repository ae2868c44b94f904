/*
 * Gives the national day's wheel an instance of its own, and counts its earned draws from
 * NationalActiveTreasureCfg's steps; all else is inherited from FestivalActiveTreasureMgr.
 */
import { singleState } from '../../../platform/single';
import { FestivalActiveTreasureMgr } from '../../base/draw/FestivalActiveTreasureMgr';
import { NationalActiveTreasureCfg } from './NationalActiveTreasureCfg';

/** The same wheel on the national day. */
export class NationalActiveTreasureMgr extends FestivalActiveTreasureMgr {
  static override ins = singleState(() => new NationalActiveTreasureMgr());

  override timeAndActiveCount(): number {
    return this.earned(NationalActiveTreasureCfg.ins().getAllCountDetail());
  }
}
