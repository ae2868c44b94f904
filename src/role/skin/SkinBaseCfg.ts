/*
 * Derives from the type alone which table the shared SkinTableCfg reads, whether its skins can
 * rise and which clips show them.
 */
import { SkinTableCfg } from '../../common/growth/SkinTableCfg';
import { AuxType_fashion, AuxType_footprint } from '../../ids/auxTypes';
import { skinWords } from './skinWords';

/** The skins of one type. */
export class SkinBaseCfg extends SkinTableCfg {
  constructor(readonly firstType: number) {
    super();
  }
  /**
   * The word of a type doubles as the prefix of its table's name, so changing one means changing
   * the other.
   */
  protected override get skinTable(): string {
    return `${skinWords[this.firstType]}skin`;
  }
  protected override get skinsRise(): boolean {
    return this.firstType === AuxType_fashion || this.firstType === AuxType_footprint;
  }
  /** A fashion dresses the player's own figure. */
  protected override get clipStem(): string {
    return this.firstType === AuxType_fashion ? 'player' : skinWords[this.firstType];
  }
}
