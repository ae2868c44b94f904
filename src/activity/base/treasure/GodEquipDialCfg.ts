/*
 * Reads the god equipment dial's prizes from its everyday table alone.
 */
import { single } from '../../../platform/single';
import { PlateCfg } from './PlateCfg';

export class GodEquipDialCfg extends PlateCfg {
  static ins = single(() => new GodEquipDialCfg('resident_godequipplate'));
}
