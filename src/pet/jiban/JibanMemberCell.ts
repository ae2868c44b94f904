/*
 * Draws one companion within a bond and opens the family's tip at a tap. The same companion can
 * look different in two bonds, since the level wanted belongs to the bond.
 */
import { resetFrame, show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { openPanel } from '../../common/openPanel';
import { type Group, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { hasLevel, isOwned, type JibanFamily } from './families';

/** A companion, and the bond that it belongs to. */
export interface JibanMember {
  id: number;
  jibanId: number;
}

/** A member of a bond; a tap tells how to get or raise it. */
export abstract class JibanMemberCell extends ItemRenderer<JibanMember> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp?: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare godImg: Image;
  protected abstract readonly family: JibanFamily;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.baseImg.aett(() => {
      // Read at the tap, so a cell that has been given other data opens the tip of its present
      // member.
      const { id: auxId, jibanId } = this.data;
      openPanel(this.family.tip, { jibanId, auxId });
    });
  }
  override dataChanged(): void {
    const { id, jibanId } = this.data;
    const { family } = this;
    const { auxType } = family;
    const owned = isOwned(family, id);
    resetFrame(this);
    UIUtil.initAuxItem(this, id, auxType);
    show(Aux2Mgr.ins().getCfg(auxType).isGod(id), this.godImg);
    // The member's own level, not the one wanted; left out where the bond wants 0, which means any
    // level.
    this.lvLabel.text = family.cfg().getLv(jibanId) ? `LV.${Aux2Mgr.ins().getMgr(auxType).getLv(id)}` : '';
    show(owned, this.lvLabel);
    // In colour only if owned and high enough for this bond.
    UIUtil.setGrey(this.iconImg, !owned || !hasLevel(family, jibanId, id));
  }
}
