/*
 * Fills a tip with an avatar's passive skill and, once the avatar is activated, how often that
 * skill works. It is drawn once on opening and closes on a tap. The heights build on one another:
 * first the description, then the room for the rate, then the rate text.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { growTip } from '../../../common/tip/growTip';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { Aux2Util } from '../../aux2/Aux2Util';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenMgr } from './FlyHuashenMgr';
import { huashenLine } from './lines';

/** Room for the trigger rate, below the description. */
const RATE_HEIGHT = 95;

/** Tells of the skill by which an avatar takes the player's place, and how often it does. */
export class HuashenSkillTipUI extends PanelUILayer<{ huashenId: number }> {
  readonly pskinName = 'huashenSkillTipUISkin';
  declare bgImg: Image;
  declare iconImg: Image;
  declare frameImg: Image;
  declare typeImg: Image;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare descLabel: Label;
  declare futiGrp: Group;
  declare futiLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { huashenId: id } = this.data;
    const cfg = FlyHuashenCfg.ins();
    const skillId = cfg.getHuashenSkillId(id);
    this.iconImg.source = cfg.getPassiveSkillIconUrl(skillId);
    this.frameImg.source = Aux2Util.getPassiveBg(cfg.getPassiveSkillLv(skillId));
    this.typeImg.source = '67beidong';
    this.nameLabel.htmlText = Aux2Util.getPassiveNameTextFlow(cfg.getPassiveSkillName(skillId), cfg.getPassiveSkillLv(skillId));
    this.typeLabel.text = SN.GS('skill_type_passive');
    // The rate group moves down by what `growTip` returns for the description, so that a long text
    // does not run into it.
    this.futiGrp.y += growTip(this.bgImg, this.descLabel, cfg.getPassiveSkillDesc(skillId));
    const active = FlyHuashenMgr.ins().isHuashenFutiActive(id);
    show(active, this.futiGrp);
    // Before activation the rate group is hidden, so the background must not grow for it.
    if (!active) return;
    this.bgImg.height += RATE_HEIGHT;
    growTip(this.bgImg, this.futiLabel, rateText(id, skillId));
  }
}

/** How often the skill works at this level and, below the top, at the next one. */
function rateText(id: number, skillId: number): string {
  // Rates are shown with two decimals: at level 3 with a top of 10, a rate of 12.5 reads "12.50%",
  // followed by the rate of level 4 in brackets. At the top the brackets are left out, as no level
  // follows. A level without a rate reads "0.00%".
  const lv = FlyHuashenMgr.ins().getHuashenLv(id);
  const rate = (at: number): string => `${FlyHuashenCfg.ins().getInvokeRate(skillId, at).toFixed(2)}%`;
  const next = lv < huashenLine.top(id) ? `(${SN.GS('fly_huanshen_skill_tip2')}${rate(lv + 1)})` : '';
  return SN.GS('fly_huanshen_skill_tip1') + rate(lv) + next;
}
