import { SN } from '../../boot/SN';
import { resetFrame, show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import { Aux2BattleState_Rest } from '../../ids/aux2BattleStates';
import { AuxType_pet } from '../../ids/auxTypes';
import { type Group, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { Aux2Mgr } from './Aux2Mgr';
import { Aux2Util } from './Aux2Util';
import { drawStars, type StarParts } from './stars';

export interface CompanionData {
  auxType: number;
  id: number;
  /** It is the companion that the panel shows. */
  sel: boolean;
  /** What badges call the panel's tab; 0 where there are none. */
  kind: number;
}

/** A companion in a strip or a line-up: level, stars and place in the line-up, grey while it is not owned. */
export class CompanionCell extends ItemRenderer<CompanionData> implements StarParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp?: Group;
  declare nameLabel?: Label;
  declare lvLabel: Label;
  declare starLabel: Label;
  declare starImg0: Image;
  declare starImg1: Image;
  declare starImg2: Image;
  declare starImg3: Image;
  declare starImg4: Image;
  declare fightImg: Image;
  /** A shade under level and stars. */
  declare zhezhaoImg?: Image;
  declare preciousImg?: Image;
  declare godImg?: Image;
  declare focusImg: Image;
  declare dotImg: Image;
  /** The word behind the level; pets have it before the number. */
  protected readonly levelWord: 'jie' | 'ji' = 'jie';
  /** So many stars are drawn; more are a number. */
  protected readonly mostStars: number = 4;

  override dataChanged(): void {
    const { auxType, id, sel } = this.data;
    const mgr = Aux2Mgr.ins().getMgr(auxType);
    const active = mgr.isActive(id);
    const state = mgr.getBattleState(id);
    resetFrame(this);
    UIUtil.initAuxItem(this, id, auxType);
    if (this.nameLabel) UIUtil.initAuxColourItemName(this.nameLabel, id, auxType, true);
    UIUtil.setGrey(this.iconImg, !active);
    this.lvLabel.text = auxType === AuxType_pet ? `Lv.${mgr.getLv(id)}` : mgr.getLv(id) + SN.GS(this.levelWord);
    this.fightImg.source = Aux2Util.getBattleStr(state);
    drawStars(this, active ? this.starsOf(id) : 0, undefined, this.mostStars);
    show(active, this.lvLabel, this.zhezhaoImg);
    show(active && state !== Aux2BattleState_Rest, this.fightImg);
    show(Aux2Mgr.ins().getCfg(auxType).isPrecious(id), this.preciousImg);
    show(Aux2Mgr.ins().getCfg(auxType).isGod(id), this.godImg);
    show(sel, this.focusImg);
    show(this.isLit(), this.dotImg);
  }
  protected starsOf(typeId: number): number {
    return Aux2Mgr.ins().getMgr(this.data.auxType).getStarLv(typeId);
  }
  protected isLit(): boolean {
    return false;
  }
  /** The companion could take a free place in the line-up. */
  protected get couldFight(): boolean {
    const mgr = Aux2Mgr.ins().getMgr(this.data.auxType);
    return mgr.hasEmptyBattlePos() && mgr.isActive(this.data.id) && mgr.getBattleState(this.data.id) === Aux2BattleState_Rest;
  }
}
