import { AuxType_footprint } from '../../ids/auxTypes';
import { SkinBaseCfg } from './SkinBaseCfg';

/** Footprints are particle systems that stay behind the walking role. */
export class SkinFootprintCfg extends SkinBaseCfg {
  /** The scale of footprints on the map. */
  static readonly FOOTPRINT_SCALE_SCENE = 0.6;

  constructor() {
    super(AuxType_footprint);
  }
}
