/*
 * Fills three groups of attribute labels for one faxiang, one each for stars, stages and books,
 * and then its total fc. Star and stage values come from the manager as single numbers and are
 * paired with their attribute types here, while book attributes are looked up per book and added
 * together by type. Nothing is kept between calls, so refreshAttr can run again at any time.
 */
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import * as UIUtil from '../../../common/UIUtil';
import { SN } from '../../../boot/SN';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import type { Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { Aux2DetailUI } from '../Aux2DetailUI';
import { Aux2Mgr } from '../Aux2Mgr';
import { sumByType, toAttrPairs } from '../attrVals';

/** One faxiang: what its stars, its stages and its books give. */
export class FaxiangDetailUI extends Aux2DetailUI {
  readonly pskinName = 'faxiangDetailUISkin';
  declare fcComp: FcCell;
  declare starAttrLabelList: Parts<Label, 3>;
  declare stageAttrLabelList: Parts<Label, 3>;
  declare bookAttrLabelList: Parts<Label, 6>;
  protected readonly auxType = AuxType_faxiang;

  protected refreshAttr(): void {
    const { typeId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_faxiang);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_faxiang);
    const form = { sep: '+', none: SN.GS('wu') };
    // Pairs the numbers in the order hp, atk, def and drops those not above 0: three(500, 0, 20)
    // leaves the hp and defense pairs.
    const three = (hp: number, atk: number, def: number): AttrPair[] => {
      const attrs: AttrPair[] = [
        [AttrType_Hp, hp],
        [AttrType_Atk, atk],
        [AttrType_Defense, def],
      ];
      return attrs.filter(([, value]) => value > 0);
    };
    // One flat list over all book places, with ck as the book id and cv as its level. Several
    // books may give the same attribute type, hence the summing by type before the labels are
    // filled.
    const books = mgr.getFaxiangBookInfo(typeId).flatMap(({ ck, cv }) => cfg.getBookAttrs(ck, cv));
    fillAttrs(this.starAttrLabelList, three(mgr.getUpstarHp(typeId), mgr.getUpstarAtk(typeId), mgr.getUpstarDef(typeId)), form);
    fillAttrs(this.stageAttrLabelList, three(mgr.getUpstageHp(typeId), mgr.getUpstageAtk(typeId), mgr.getUpstageDef(typeId)), form);
    fillAttrs(this.bookAttrLabelList, toAttrPairs(sumByType(books)), form);
    UIUtil.setFcComp(this.fcComp, mgr.getFaxiangFc(typeId));
  }
}
