import { PanelUILayer } from '../../app/PanelUILayer';
import { attrName, toAttrValStr } from '../../common/uiFormat';
import { MagicPowerMgr } from '../../growth/magic/magic/MagicPowerMgr';
import type { Group, Image, Label } from '../../platform/ui/controls';
import type { GrowthKind } from './EquipMgr';
import { goldMasterTip, growthMasterTip } from './masterTips';

/** One attribute of type `k`: a plain value `v`, or `v2` per cent. */
export type MasterAttr = { k: number; v: number } | { k: number; v2: number };
/** What a master gives now and on its next level. */
export interface MasterTip {
  titleIcon: string;
  activeIcon: string;
  kingIcon: string;
  curDesc: string;
  lvStr: string;
  upLvStr: string;
  curAttrs: readonly MasterAttr[];
  isMaxLv: boolean;
  nxtDesc: string;
  nxtAttrs: readonly MasterAttr[];
  /** The fighting capacity that the next level adds. */
  upFightStr: string;
}
const valueText = (attr: MasterAttr): string => ('v2' in attr ? `${attr.v2}%` : toAttrValStr(attr.k, attr.v));
/** Lines that every skin has. */
const MIN_LINES = 3;

/** A master: what many strengthened slots or gold pieces give together, or the king of the magic power. */
export class EquipMasterTipUI extends PanelUILayer<{ master: GrowthKind | 'powerKing' } | void> {
  readonly pskinName = 'equipMasterTipUISkin';
  declare titleImg: Image;
  declare activeImg: Image;
  declare masterImg: Image;
  declare effectLabel: Label;
  declare masterLvLabel: Label;
  declare masterProgressLabel: Label;
  declare curEffectLabel: Label;
  declare curAttr1Label: Label;
  declare curAttr2Label: Label;
  declare curAttr3Label: Label;
  declare nextEffectGrp: Group;
  declare nextEffectLabel: Label;
  declare nextAttr1Label: Label;
  declare nextAttr2Label: Label;
  declare nextAttr3Label: Label;
  declare maxLvLabel: Label;
  declare upFightGrp?: Group;
  declare upFightLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const master = this.data?.master;
    if (master === 'powerKing') this.refreshPowerKing();
    else this.show(master ? growthMasterTip(master) : goldMasterTip());
  }
  refreshPowerKing(): void {
    this.show(MagicPowerMgr.ins().getKageKingTipData());
  }

  private show(tip: MasterTip): void {
    this.titleImg.source = tip.titleIcon;
    this.activeImg.source = tip.activeIcon;
    this.masterImg.source = tip.kingIcon;
    this.effectLabel.text = this.curEffectLabel.text = tip.curDesc;
    this.masterLvLabel.text = tip.lvStr;
    this.masterProgressLabel.text = tip.upLvStr;
    this.showAttrs('cur', tip.curAttrs);
    this.nextEffectGrp.visible = !tip.isMaxLv;
    this.maxLvLabel.visible = tip.isMaxLv;
    if (this.upFightGrp) this.upFightGrp.visible = false;
    if (tip.isMaxLv) return;
    this.nextEffectLabel.text = tip.nxtDesc;
    this.showAttrs('next', tip.nxtAttrs);
    this.upFightLabel.text = tip.upFightStr;
  }
  /** Looks the labels up by name, because a skin may have more of them than the three that are declared. */
  private showAttrs(which: 'cur' | 'next', attrs: readonly MasterAttr[]): void {
    const parts = this as unknown as Record<string, Label | undefined>;
    for (let line = 1; line <= Math.max(MIN_LINES, attrs.length); line++) {
      const label = parts[`${which}Attr${line}Label`];
      const attr = attrs[line - 1];
      if (!label) continue;
      label.visible = !!attr;
      if (attr) label.text = `${attrName(attr.k)}+${valueText(attr)}`;
    }
  }
}
