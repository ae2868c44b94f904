/*
 * Shows one talent of one page at its present and its next level, and sends the request to raise
 * it. The page and the talent id come in as panel data; level, remaining points and cost are read
 * anew from the managers at each refresh, so the panel keeps no copy that could go stale. A tap on
 * the button passes two checks before the request goes out, and the reply redraws the panel.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { attrLine } from '../../../common/growth/attrLines';
import { showHeld } from '../../../common/growth/showHeld';
import { show } from '../../../common/item/cellParts';
import { NetMsg_FLY_onFeishengInfoNty, NetMsg_FLY_TalentUp } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { toAttrPairs } from '../../aux2/attrVals';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';
import { attrsOf, canRaiseTalent, isTalentOpen } from './talents';

/** One talent, and the button that learns or raises it. */
export class FlyTalentDetailUI extends PanelUILayer<{ talentPage: number; talentId: number }> {
  readonly pskinName = 'flyTalentDetailUISkin';
  protected override readonly redrawsOn = [NetMsg_FLY_onFeishengInfoNty];
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare curLabel: Label;
  declare nextLabel: Label;
  declare maxLabel: Label;
  declare costGrp: Group;
  /** Points that are left, and what the next level takes. */
  declare costLabel: Label;
  declare upBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.upBtn, () => this.onUpBtnTab());
    // A talent can stand for several skills; the first one lends its icon and name. An empty list
    // falls back to id 0.
    const [skillId = 0] = FlyCfg.ins().getFlySkillId(this.data.talentId);
    this.iconImg.source = FlyCfg.ins().getTalentIconUrl(skillId);
    this.nameLabel.text = FlyCfg.ins().getTalentName(skillId);
  }
  protected override refresh(): void {
    const { talentPage, talentId } = this.data;
    const mgr = FlyMgr.ins();
    const cfg = FlyCfg.ins();
    const lv = mgr.getTalentLv(talentPage, talentId);
    const top = cfg.getFlySkillMaxLv(talentId);
    this.lvLabel.text = `${lv}/${top}`;
    // Level 0 means not learned yet, so fixed words stand here instead of an effect.
    this.curLabel.text = lv ? effectText(talentId, lv) : SN.GS('fly_talent_none');
    this.nextLabel.text = lv < top ? effectText(talentId, lv + 1) : '';
    show(lv >= top, this.maxLabel);
    // The exact opposite of the condition above: at 4/5 the cost and the button show, at 5/5 just
    // the maximum label.
    show(lv < top, this.costGrp, this.upBtn);
    // The cost is asked for with the present level, not with lv + 1 as the next effect is.
    showHeld(this.costLabel, mgr.getTalentRemainCount(talentPage), cfg.getFlySkillCost(talentId, lv));
  }

  private onUpBtnTab(): void {
    const { talentPage: page, talentId } = this.data;
    // This check comes first so that a talent which is still closed is not reported as a lack of
    // points.
    if (!isTalentOpen(page, talentId)) return SN.AMTK('fly_talent_not_active');
    if (!canRaiseTalent(page, talentId)) return SN.AMTK('fly_talent_points_not_enough');
    this.requestOnce(NetMsg_FLY_TalentUp, { page, talentId }, () => this.refresh());
  }
}

/** Attributes by their values, other skills by their words. */
function effectText(talentId: number, lv: number): string {
  // Attribute lines come before the skill descriptions. The descriptions are looked up by skill id
  // alone, so they read the same for the present and the next level.
  const attrs = toAttrPairs(attrsOf(talentId, lv)).map((pair) => attrLine(pair, { sep: '+' }));
  const words = FlyCfg.ins()
    .getFlySkillId(talentId)
    .map((id) => FlyCfg.ins().getTalentDesc(id));
  // Empty descriptions are dropped, or they would leave blank lines in the label.
  return [...attrs, ...words.filter(Boolean)].join('\n');
}
