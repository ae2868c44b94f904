import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { fontTag } from '../../../common/uiRichText';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { Aux2Util } from '../../aux2/Aux2Util';
import type { PassiveSkill } from './PassiveSkill';

/** Pixels between two parts of the text, and below the last one. */
const GAP = 10;
const LV_COLOUR = '00ff00';

/** Tells of a skill: what it does, what its next level does and when that comes. */
export abstract class PassiveSkillTip<Data> extends PanelUILayer<Data> {
  declare bgImg: Image;
  declare commonSkillComp: Aux2SkillCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare curGrp: Group;
  declare curDescLabel: Label;
  declare nextGrp: Group;
  declare nextDescLabel: Label;
  /** Stays hidden: at the top the current text says it all. */
  declare maxGrp: Group;
  declare condGrp: Group;
  declare condDescLabel: Label;
  /** The key of the words before the level that the next one takes. */
  protected abstract readonly condKey: string;

  protected abstract get skill(): PassiveSkill;

  protected override initCommon(): void {
    this.closesOnTap(this);
    show(false, this.maxGrp);
  }
  protected override refresh(): void {
    const { name, icon, quality, lv, maxLv, desc } = this.skill;
    const isTop = lv >= maxLv;
    this.commonSkillComp.showSkill({ icon, frame: Aux2Util.getPassiveBg(quality), type: '67beidong' });
    this.nameLabel.text = name;
    this.nameLabel.textColor = Aux2Util.getActiveLvColor(quality);
    this.lvLabel.text = lv + SN.GS('ji');
    this.curDescLabel.text = desc(lv) || SN.GS('wu');
    show(!isTop, this.nextGrp, this.condGrp);
    if (isTop) return this.endBelow(this.curGrp, this.curDescLabel);
    this.nextDescLabel.text = desc(lv + 1);
    this.condDescLabel.htmlText = SN.GS(this.condKey) + fontTag(LV_COLOUR, this.nextNeed + SN.GS('ji'));
    this.nextGrp.y = below(this.curGrp, this.curDescLabel);
    this.condGrp.y = below(this.nextGrp, this.nextDescLabel);
    this.endBelow(this.condGrp, this.condDescLabel);
  }
  /** The level that wakes the skill, as long as its owner is below that. */
  private get nextNeed(): number {
    const { ownerLv, unlockLv, nextLv } = this.skill;
    return ownerLv < unlockLv ? unlockLv : nextLv;
  }
  private endBelow(group: Group, text: Label): void {
    this.bgImg.height = below(group, text) - this.bgImg.y;
  }
}

const below = (group: Group, text: Label): number => group.y + text.y + text.textHeight + GAP;
