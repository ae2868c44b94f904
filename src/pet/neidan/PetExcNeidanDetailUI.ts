/*
 * Shows what one pet's exclusive neidan gives. The pet id in `typeId` leads through the manager to
 * a neidan, and through the config to its attribute pairs. Those pairs feed both the text lines
 * and the fc, so the two agree.
 */
import { fcOfEach } from '../../common/growth/fcSums';
import { getPetModelData } from '../../common/roleLooks';
import * as UIUtil from '../../common/UIUtil';
import { Aux2DetailUI } from '../../growth/aux2/Aux2DetailUI';
import { AuxType_pet } from '../../ids/auxTypes';
import type { Image, Label, Parts } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { type GradeParts, showGrade } from '../gradeMarks';
import { attrLines, fillLines } from './neidanTexts';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';
import { PetExcNeidanMgr } from './PetExcNeidanMgr';

/** What the exclusive neidan gives its pet. */
export class PetExcNeidanDetailUI extends Aux2DetailUI implements GradeParts {
  readonly pskinName = 'petExcNeidanDetailUISkin';
  declare qualityLabel: Label;
  declare godImg: Image;
  declare jipinImg: Image;
  declare attrLabelList: Parts<Label>;
  declare fcComp: FcCell;
  protected readonly auxType = AuxType_pet;

  protected override get looks(): Readonly<Record<number, number>> {
    return getPetModelData(this.data.typeId);
  }
  protected refreshAttr(): void {
    const { typeId } = this.data;
    const neidan = PetExcNeidanMgr.ins().getShownNeidan(typeId);
    // A pet without an exclusive neidan yields an empty list rather than an early return, so the
    // lines and the fc are still set, from no attributes.
    const attrs = neidan ? PetExcNeidanCfg.ins().attrsOf(neidan) : [];
    showGrade(this, typeId);
    fillLines(this.attrLabelList, attrLines(attrs));
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
  }
}
