/*
 * Shows the awake master's current tier beside the next one, with the effects of both and the gain
 * in power between them. Each refresh derives the tier from the total awake level and the next
 * tier from that, then fills the labels. At the top the group for the next tier gives way to a
 * note and the gain reads 0.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { GodEquipCfg, type MaybeAttr } from './GodEquipCfg';
import { GodEquipMgr, masterAttrs } from './GodEquipMgr';

/**
 * Literal numbers let the label names built from them below be checked as real fields.
 */
const LINES = [1, 2, 3, 4, 5] as const;

/** What the awake levels of all parts give together. */
export class GodEquipAwakeMasterUI extends PanelUILayer {
  readonly pskinName = 'godEquipAwakeMasterUISkin';
  declare activeImg: Image;
  declare masterLvLabel: Label;
  declare masterLvTag: Label;
  declare effLabel: Label;
  declare curEffLabel: Label;
  declare nextEffLabel: Label;
  declare nextEffGrp: Group;
  declare hasMaxLvLabel: Label;
  declare curAttrVal1Label: Label;
  declare curAttrVal2Label: Label;
  declare curAttrVal3Label: Label;
  declare curAttrVal4Label: Label;
  declare curAttrVal5Label: Label;
  declare nextAttrVal1Label: Label;
  declare nextAttrVal2Label: Label;
  declare nextAttrVal3Label: Label;
  declare nextAttrVal4Label: Label;
  declare nextAttrVal5Label: Label;
  declare masterLabel: Label;
  declare fcLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const cfg = GodEquipCfg.ins();
    const total = GodEquipMgr.ins().getTotalAwakeLv();
    // Tiers are named by the total that reaches them. With tiers at 10 and 20, a total of 14 gives
    // tier 10 and next 20, shown as (10/20).
    const tier = cfg.getAwakeCurLv(total);
    const next = cfg.getAwakeNextLv(tier);
    // Without the check on the tier, an empty table would count as the top, because its highest
    // tier reads as 0.
    const isTop = tier > 0 && total >= cfg.getAwakeMaxActiveLv();
    this.activeImg.source = tier ? '06yijihuo' : '06weijihuo';
    show(tier > 0, this.masterLvTag);
    this.masterLvLabel.text = tier ? cfg.getAwakeLv(tier) + SN.GS('jie') : '';
    this.effLabel.text = this.curEffLabel.text = tier ? tierText(tier) : SN.GS('wu');
    this.nextEffLabel.text = tierText(next);
    show(isTop, this.hasMaxLvLabel);
    show(!isTop, this.nextEffGrp);
    for (const line of LINES) {
      // Below the first tier there is no row, so these labels become empty.
      this[`curAttrVal${line}Label`].text = textOf(cfg.getAwakeAttr(tier, line));
      this[`nextAttrVal${line}Label`].text = isTop ? '' : textOf(cfg.getAwakeAttr(next, line));
    }
    this.masterLabel.text = `(${tier}/${next})`;
    this.fcLabel.text = SN.GS('equip_up_fc').replace('FC', String(isTop ? 0 : fcOfEach(masterAttrs(next)) - fcOfEach(masterAttrs(tier))));
  }
}
const tierText = (tier: number): string => SN.GS('changeprofession_awake_lv').replace('LV', String(tier));
const textOf = (attr: MaybeAttr): string => (attr.length ? attrLine(attr, { sep: ': ' }) : '');
