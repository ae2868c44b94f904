/*
 * Fits the shared bond state to pets by handing it their config, looked up at each use.
 */
import { singleState } from '../../platform/single';
import { JibanBaseMgr } from './JibanBaseMgr';
import { PetJibanCfg } from './PetJibanCfg';

/** The bonds of the player's pets. */
export class PetJibanMgr extends JibanBaseMgr {
  static ins = singleState(() => new PetJibanMgr());
  protected get cfg(): PetJibanCfg {
    return PetJibanCfg.ins();
  }
}
