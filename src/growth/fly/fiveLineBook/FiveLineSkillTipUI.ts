/*
 * Fills a tip with the skill of the book that the wearer in `data.type` has on. The book's id
 * gives the key and the level, and these give the name and the description. The part for the next
 * level starts hidden and comes back only if the book can still reach a higher level. A tap on the
 * panel closes it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { show } from '../../../common/item/cellParts';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { skillKeyOf, skillLvOf } from './bookCells';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import { FiveLineBookMgr } from './FiveLineBookMgr';
import type { FiveLineSkillCell } from './FiveLineSkillCell';

const GAP = 10;

/** The skill of a wearer's book, and what it will be at its next level. */
export class FiveLineSkillTipUI extends PanelUILayer<{ type: number }> {
  readonly pskinName = 'fiveLineSkillTipUISkin';
  declare bgImg: Image;
  declare skillComp: FiveLineSkillCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare curGrp: Group;
  declare curDescLabel: Label;
  declare nextGrp: Group;
  declare nextDescLabel: Label;
  /** How the next level is reached. */
  declare condGrp: Group;
  /** A part of the skin that the panel never shows. */
  declare maxGrp?: Group;

  protected override initCommon(): void {
    this.closesOnTap(this);
    // Hidden before the early return, so that neither a wearer without a book nor a skill at its
    // top level shows this part.
    show(false, this.nextGrp, this.condGrp, this.maxGrp);
    const worn = FiveLineBookMgr.ins().getWearInfoByType(this.data.type);
    if (!worn) return;
    const cfg = FiveLineBookCfg.ins();
    const key = skillKeyOf(worn.bookId);
    const lv = skillLvOf(worn.bookId);
    // The level the skill would have at the last star. The texts for `lv + 1` are asked for only
    // below it.
    const top = skillLvOf(worn.bookId, cfg.getStarMaxLv(FiveLineBookMgr.ins().getItemIdById(worn.bookId)));
    this.skillComp.showSkill(worn.bookId);
    this.nameLabel.text = cfg.getSkillNameByType(key);
    this.lvLabel.text = String(lv);
    this.curDescLabel.text = cfg.getSkillDescByType(key, lv);
    if (top > lv) this.showNext(cfg.getSkillDescByType(key, lv + 1));
  }
  /**
   * Each block is placed below the one before, so the text has to be set before its height is
   * read. With `curGrp.y` 100 and texts 40 and 30 high, the blocks stand at 150 and 190; a
   * `condGrp` 20 high then ends the background at 220.
   */
  private showNext(desc: string): void {
    const { curGrp, nextGrp, condGrp, bgImg } = this;
    show(true, nextGrp, condGrp);
    this.nextDescLabel.text = desc;
    nextGrp.y = curGrp.y + this.curDescLabel.textHeight + GAP;
    condGrp.y = nextGrp.y + this.nextDescLabel.textHeight + GAP;
    bgImg.height = condGrp.y + condGrp.height + GAP - bgImg.y;
  }
}
