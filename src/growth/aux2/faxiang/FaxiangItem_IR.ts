import { DotUtil } from '../../../app/dot/DotUtil';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { Aux2Mgr } from '../Aux2Mgr';
import { CompanionCell } from '../CompanionCell';

/** What badges call the tabs of the panel. */
export const Faxiang_Level = 0;
export const Faxiang_Star = 1;
export const Faxiang_Stage = 2;
export const Faxiang_Book = 3;

/** A faxiang in the strip of its panel. */
export class FaxiangItem_IR extends CompanionCell {
  protected override readonly levelWord = 'ji';
  protected override readonly mostStars = 0;

  /** Shows the faxiang without marks, in a list that writes them beside it. */
  showPlain(typeId: number): void {
    this.data = { auxType: AuxType_faxiang, id: typeId, sel: false, kind: Faxiang_Level };
    for (const part of [this.lvLabel, this.focusImg, this.fightImg, this.dotImg]) part.visible = false;
    if (this.nameLabel) this.nameLabel.textColor = Aux2Mgr.ins().getCfg(AuxType_faxiang).getQualityColor(typeId);
  }
  protected override isLit(): boolean {
    const { id, kind } = this.data;
    const kinds = kind === Faxiang_Book ? [Faxiang_Book] : [Faxiang_Level, Faxiang_Star, Faxiang_Stage];
    return kinds.some((one) => DotUtil.isFaxiangDotActive(id, one));
  }
}
