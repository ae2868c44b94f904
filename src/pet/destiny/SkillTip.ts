import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { fontTag } from '../../common/uiRichText';
import type { Group, Label } from '../../platform/ui/controls';

const TOP_COLOUR = '0fd900';

/** Tells of a skill that comes from a fate or a soul fire: what it does now and next, and what the next level takes. */
export abstract class SkillTip extends PanelUILayer<{ id: number }> {
  declare skillComp: ItemCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare curGrp: Group;
  declare nextGrp: Group;
  declare condGrp: Group;

  protected override initCommon(): void {
    this.closesOnTap(this);
    show(false, this.curGrp, this.nextGrp, this.condGrp);
  }
  protected showLv(lv: number, top: number): void {
    const mark = lv >= top ? fontTag(TOP_COLOUR, `(${SN.GS('aux_skill_maxlv')})`) : '';
    this.lvLabel.htmlText = lv + SN.GS('ji') + mark;
    show(lv < top, this.nextGrp, this.condGrp);
  }
}
