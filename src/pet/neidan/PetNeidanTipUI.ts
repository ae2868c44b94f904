/*
 * Fills a panel that describes one neidan, using nothing but the data it was opened with. The item
 * id leads to the name, type, quality and picture in PetNeidanCfg, while level and stage decide
 * the attributes, the skill text and the Fc. The texts are written in one pass in initCommon, so
 * the panel shows the neidan as it was on opening.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { ItemCell } from '../../common/item/ItemCell';
import { write } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import type { Label, Parts } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import type { Neidan } from './NeidanBaseCfg';
import { attrLines, neidanName, showNeidan } from './neidanTexts';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanUtil } from './PetNeidanUtil';

/** Tells of one neidan; `id` when it is one that the player has. */
export class PetNeidanTipUI extends PanelUILayer<Neidan & { id?: number }> {
  readonly pskinName = 'petNeidanTipUISkin';
  declare neidanComp: ItemCell;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label>;
  declare skillLabel: Label;

  static genTipData(itemId: number, lv: number, stage: number, id?: number): Neidan & { id?: number } {
    return { itemId, lv, stage, id };
  }

  /**
   * Attribute labels without a line are emptied, and lines beyond the last label are left out. The
   * count is emptied here because showNeidan draws just the icon and the quality.
   */
  protected override initCommon(): void {
    const { itemId, lv, stage } = this.data;
    const cfg = PetNeidanCfg.ins();
    const lines = attrLines(cfg.attrsOf(this.data));
    this.closesOnTap(this);
    showNeidan(this.neidanComp, cfg, itemId);
    write(this.neidanComp.cntLabel, '');
    this.nameLabel.text = `${neidanName(cfg, this.data)}  Lv.${lv}`;
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(cfg.getNeidanQuality(itemId));
    this.typeLabel.text = cfg.getNeidanTypeName(cfg.getNeidanType(itemId));
    this.attrLabelList.forEach((label, i) => (label.htmlText = lines[i] ?? ''));
    this.skillLabel.text = cfg.getNeidanSkillDescByStage(itemId, stage);
    UIUtil.setFcComp(this.fcComp, PetNeidanUtil.calcPetNeidanFc(itemId, lv, stage));
  }
}
