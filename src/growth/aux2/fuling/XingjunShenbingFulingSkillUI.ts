/*
 * Fills a window about one skill from the star total that its opener passes in. The total gives
 * the level, and the level decides the frame, the name's colour, the gain and which groups are in
 * view. All is drawn once in initCommon, so stars gained while the window is open don't show.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { show } from '../../../common/item/cellParts';
import { attrName } from '../../../common/uiFormat';
import { fontTag } from '../../../common/uiRichText';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Label } from '../../../platform/ui/controls';
import type { Aux2SkillCell } from '../Aux2SkillCell';
import { Aux2Util } from '../Aux2Util';
import { XjSbFulingCfg } from './XjSbFulingCfg';
import { XjSbFulingMgr } from './XjSbFulingMgr';

const TOP_COLOUR = '0fd900';

/** Tells what a skill of the spirits gives, and what raises it. */
export class XingjunShenbingFulingSkillUI extends PanelUILayer<{ id: number; attrType: number; starNum: number }> {
  readonly pskinName = 'xingjunShenbingFulingSkillUISkin';
  declare bkImg: SceneNode;
  declare skillComp: Aux2SkillCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare curGrp: Group;
  declare curDescLabel: Label;
  declare nextGrp: Group;
  declare nextDescLabel: Label;
  declare maxGrp?: Group;
  declare condGrp: Group;
  declare condStrLabel: Label;
  declare condDescLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    const { id, attrType, starNum } = this.data;
    const cfg = XjSbFulingCfg.ins();
    const mgr = XjSbFulingMgr.ins();
    const lv = cfg.getSkillLvByAttr(attrType, starNum);
    // At the top level the next gain and its condition are hidden, and the level text gets a
    // coloured note instead.
    const isTop = lv >= cfg.getMaxSkillLvByAttr(attrType);
    const quality = mgr.getQualityByLv(lv);
    this.skillComp.showSkill({ icon: cfg.getSkillIconUrl(id), frame: Aux2Util.getPassiveBg(quality) });
    this.nameLabel.text = cfg.getSkillNameByAttr(attrType);
    this.nameLabel.textColor = mgr.getRangeColorByQuality(quality);
    this.lvLabel.htmlText = lv + SN.GS('ji') + (isTop ? fontTag(TOP_COLOUR, `(${SN.GS('aux_skill_maxlv')})`) : '');
    show(lv > 0, this.curGrp);
    // The group for the top level is kept out of view at every level, and a skin may lack it.
    show(false, this.maxGrp);
    show(!isTop, this.nextGrp, this.condGrp);
    // At level 0 this text stays out of view, because its group was hidden above.
    this.curDescLabel.text = this.gainAt(lv);
    this.condStrLabel.text = SN.GS(lv > 0 ? 'xjsb_fuling_upgrade_str' : 'xjsb_fuling_active_str');
    // The next level is capped at the highest, so at the top this repeats the current gain inside
    // a hidden group.
    this.nextDescLabel.text = this.gainAt(cfg.getNextSkillLvByAttr(attrType, starNum));
    // The whole star total that the next level asks for, not what is still missing: with 7 stars
    // and a level that needs 10, the text says 10.
    const needed = cfg.getNextSkillLvNeedLvByAttr(attrType, starNum);
    this.condDescLabel.text = StrUtil.ins().getParamStr('xjsb_fuling_star_to_lv_tip', attrName(attrType), needed);
  }
  private gainAt(lv: number): string {
    const { attrType } = this.data;
    return SN.GS('xjsb_fuling_attr_add_tip') + XjSbFulingCfg.ins().getSkillAttrByLv(attrType, lv) + attrName(attrType);
  }
}
