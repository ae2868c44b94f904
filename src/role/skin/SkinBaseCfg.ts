import { SkinTableCfg } from '../../common/growth/SkinTableCfg';
import { AuxType_change, AuxType_fashion, AuxType_footprint, AuxType_shenbing, AuxType_title } from '../../ids/auxTypes';

/** The word of a skin type: it names the type's texts and its table. */
export const skinWords: Readonly<Record<number, string>> = {
  [AuxType_fashion]: 'fashion',
  [AuxType_title]: 'title',
  [AuxType_footprint]: 'footprint',
  [AuxType_change]: 'change',
  [AuxType_shenbing]: 'shenbing',
};

/** The skins of one type. */
export class SkinBaseCfg extends SkinTableCfg {
  constructor(readonly firstType: number) {
    super();
    this.regSkinActItem();
  }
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
