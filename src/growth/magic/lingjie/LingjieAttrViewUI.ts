/*
 * Shows the range of each attribute that enchanting can give a ring at its stage, and a list of
 * effects to read about. The two halves run apart: `refresh` draws the stage and the ranges for
 * the ring, while `showEffects` draws the effects, which do not depend on the ring. A redraw
 * therefore leaves the chosen effect alone.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { centerBitmapLabelAndImg } from '../../../common/uiCenter';
import { attrName } from '../../../common/uiFormat';
import { calcTextWidth } from '../../../common/uiLayout';
import { ArrayCollection, type BitmapLabel, type Image, type Label, type List } from '../../../platform/ui/controls';
import { LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';
import { type LingjieEffect, LingjieSkillItem_IR } from './LingjieSkillItem_IR';

const TITLE_SIZE = 26;
/**
 * `as const` lets the compiler check the label names built from these numbers, so a new number
 * needs its two labels declared as well.
 */
const LINES = [1, 2, 3, 4, 5, 6, 7] as const;

/** What enchanting a ring can bring at its stage: how much of each attribute, and which effects. */
export class LingjieAttrViewUI extends PanelUILayer<{ lingjieId: number }> {
  readonly pskinName = 'lingjieAttrViewUISkin';
  declare bgComp: BgComp;
  /** The stage. */
  declare titleLabel: BitmapLabel;
  declare titleImg: Image;
  declare attrType1Label: Label;
  declare attrType2Label: Label;
  declare attrType3Label: Label;
  declare attrType4Label: Label;
  declare attrType5Label: Label;
  declare attrType6Label: Label;
  declare attrType7Label: Label;
  declare attrVal1Label: Label;
  declare attrVal2Label: Label;
  declare attrVal3Label: Label;
  declare attrVal4Label: Label;
  declare attrVal5Label: Label;
  declare attrVal6Label: Label;
  declare attrVal7Label: Label;
  declare skillList: List<LingjieEffect>;
  declare skillDescLabel: Label;
  /**
   * The list is bound to this one collection; later changes replace its `source` and not the
   * collection.
   */
  private readonly effects = new ArrayCollection<LingjieEffect>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.skillList, {
      dp: this.effects,
      ir: LingjieSkillItem_IR,
      irsn: 'lingjie_skill_item',
      picked: ({ id }) => this.showEffects(id),
    });
    // The first effect is chosen at the start. With an empty table the id is 0, so no entry is
    // marked.
    this.showEffects(LingjieCfg.ins().getEffectIds()[0] ?? 0);
  }
  protected override refresh(): void {
    const { lingjieId } = this.data;
    const cfg = LingjieCfg.ins();
    const stage = LingjieMgr.ins().getLingjieStage(lingjieId);
    this.titleLabel.text = String(stage);
    centerBitmapLabelAndImg(this.titleLabel, this.titleImg, calcTextWidth(String(stage), TITLE_SIZE));
    for (const n of LINES) {
      // The title shows the true stage, but the look-up raises it to the lowest stage that can be
      // enchanted. A ring at stage 1 with a lowest stage of 3 shows 1 above the ranges of stage 3.
      const attrType = cfg.getFumoAttrType(lingjieId, stage, n);
      this[`attrType${n}Label`].text = attrType ? attrName(attrType) : '';
      // A range of 10 to 20 reads `10~20`. Lines without a range are set to empty text, or a
      // redraw would leave old values standing.
      this[`attrVal${n}Label`].text = cfg.getFumoAttrVal(lingjieId, stage, n)?.join('~') ?? '';
    }
  }
  /**
   * Builds all entries anew, so the old mark goes as the new one comes and at most one effect is
   * marked.
   */
  private showEffects(selected: number): void {
    this.effects.source = LingjieCfg.ins()
      .getEffectIds()
      .map((id) => ({ id, sel: id === selected }));
    this.skillDescLabel.text = LingjieCfg.ins().getEffectDesc(selected);
  }
}
