/*
 * Decides whether a skill of the primal soul is unlocked and can be raised, and draws a cell from
 * these answers. Both functions read ShenqiMgr and the table afresh, so a cell is only as current
 * as its last show.
 */
import { SN } from '../../../boot/SN';
import { isCovered } from '../../../common/growth/Line';
import * as UIUtil from '../../../common/UIUtil';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { ShenqiYuanhunCfg } from './layerCfgs';
import { ShenqiMgr } from './ShenqiMgr';
import { ShenqiUtil } from './ShenqiUtil';

/**
 * A skill without a threshold in the table falls back to Infinity and stays locked. With a
 * threshold of 3, overlay 2 is locked and 3 unlocks.
 */
export const isUnlocked = (shenqiId: number, skillId: number): boolean =>
  ShenqiMgr.ins().getYuanhunOverlay(shenqiId) >= (ShenqiYuanhunCfg.ins().getSkillActiveOverlay(skillId) ?? Infinity);
export function canRaiseSkill(shenqiId: number, skillId: number): boolean {
  const cfg = ShenqiYuanhunCfg.ins();
  const lv = ShenqiMgr.ins().getYuanhunSkillLv(shenqiId, skillId);
  // The order matters: the cost is looked up only for a level below the maximum.
  return isUnlocked(shenqiId, skillId) && lv < cfg.getMaxSkillLv(skillId) && isCovered([cfg.getSkillUpConsume(skillId, lv)]);
}

/** A skill of the primal soul: its level, or what unlocks it. */
export class YuanhunSkillCell extends Component {
  declare iconImg: Image;
  declare lvLabel: Label;
  declare dotImg: Image;

  show(shenqiId: number, skillId: number): void {
    const unlocked = isUnlocked(shenqiId, skillId);
    this.iconImg.source = ShenqiUtil.getYuanhunSkillIconImgStr2(skillId);
    UIUtil.setGrey(this.iconImg, !unlocked);
    this.lvLabel.text = unlocked
      ? `Lv.${ShenqiMgr.ins().getYuanhunSkillLv(shenqiId, skillId)}`
      : `${ShenqiYuanhunCfg.ins().getSkillActiveOverlay(skillId) ?? ''}${SN.GS('shenqi_overlay_unlock')}`;
    this.lvLabel.textColor = unlocked ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.dotImg.visible = canRaiseSkill(shenqiId, skillId);
  }
}
