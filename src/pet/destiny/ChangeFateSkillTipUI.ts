/*
 * Fills a tip for the fate id it was opened with. One of two branches writes the present effect,
 * the next effect and the value needed for it, and hides the present part at level 0. The parts
 * are placed last, because their positions depend on the heights of the finished texts.
 */
import { StrUtil } from '../../boot/StrUtil';
import { show } from '../../common/item/cellParts';
import type { Image, Label } from '../../platform/ui/controls';
import { ChangeFateCfg, SUPER_FATE, TOP_VALUE } from './ChangeFateCfg';
import { ChangeFateMgr } from './ChangeFateMgr';
import { SkillTip } from './SkillTip';
import { TIP_GAP } from './values';

/** What one of the four fates does at its value, or the super fate that all four reach together. */
export class ChangeFateSkillTipUI extends SkillTip {
  readonly pskinName = 'changeFateSkillUISkin';
  declare bgImg: Image;
  declare curDescLabel: Label;
  declare nextDescLabel: Label;
  declare condLabel: Label;

  protected override initCommon(): void {
    super.initCommon();
    const { id } = this.data;
    const cfg = ChangeFateCfg.ins();
    this.skillComp.iconImg.source = cfg.getIcon(id);
    this.nameLabel.text = cfg.getName(id);
    if (id === SUPER_FATE) this.showSuperFate();
    else this.showFate(id);
    this.placeParts();
  }
  private showSuperFate(): void {
    const cfg = ChangeFateCfg.ins();
    const row = cfg.getSuperFateId(ChangeFateMgr.ins().getCurFates());
    const next = cfg.getSuperFateNextId(row);
    // Before any super fate is reached `row` is 0 and `next` is 1, so the name comes from the
    // first one still to be reached.
    const skill = cfg.getSuperFateSkillId(row || next);
    const lv = cfg.getSuperFateLv(row);
    this.nameLabel.text = cfg.getSuperFateName(skill);
    this.curDescLabel.htmlText = lv > 0 ? cfg.getSuperFateDesc(skill) : '';
    this.nextDescLabel.htmlText = cfg.getSuperFateDesc(cfg.getSuperFateSkillId(next));
    this.condLabel.text = StrUtil.ins().getParamStr('super_fate_next_lv_need', cfg.getSuperFateNeedPoint(next));
    show(lv > 0, this.curGrp);
    this.showLv(lv, cfg.getSuperFateMaxLv());
  }
  private showFate(id: number): void {
    const cfg = ChangeFateCfg.ins();
    // Ids start at 1 and the values at index 0, so fate 3 reads element 2. A value that has not
    // come yet counts as 0.
    const value = ChangeFateMgr.ins().getCurFates()[id - 1] ?? 0;
    const lv = cfg.getFateLv(id, value);
    this.curDescLabel.htmlText = lv > 0 ? cfg.getFateDesc(id, value) : '';
    this.nextDescLabel.htmlText = cfg.getNextFateDesc(id, value);
    this.condLabel.text = StrUtil.ins().getParamStr('fate_next_lv_need', cfg.getNextFateVal(id, value));
    show(lv > 0, this.curGrp);
    // The top level is the one that the fate has at `TOP_VALUE`.
    this.showLv(lv, cfg.getFateLv(id, TOP_VALUE));
  }

  /** Places the parts below each other, however long the texts are; a hidden part takes no room. */
  private placeParts(): void {
    const parts = [
      [this.curGrp, this.curDescLabel],
      [this.nextGrp, this.nextDescLabel],
      [this.condGrp, this.condLabel],
    ] as const;
    // Starts at the place of the first part even when that is hidden, so the next part moves up
    // into it. From y 100, a label at 30 with a text height of 40 puts the following part at 170
    // plus the gap.
    let { y } = this.curGrp;
    for (const [group, label] of parts) {
      if (!group.visible) continue;
      group.y = y;
      y += label.y + label.textHeight + TIP_GAP;
    }
    this.bgImg.height = y + TIP_GAP - this.bgImg.y;
  }
}
