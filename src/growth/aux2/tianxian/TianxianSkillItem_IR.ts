/*
 * Draws one entry in a tianxian's row of skills and opens the tip that suits it. The entry's index
 * decides its kind: look() turns the index into a plain description of icon, frame, level and
 * lock, and dataChanged() copies that description onto the controls. openTip() branches on the
 * same index, so the two methods must agree about which place means what.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { setGrey } from '../../../common/uiTouch';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Panel_Aux2SkillTip2UI, Panel_Aux2SkillTipUI, Panel_TianxianSkillTipUI } from '../../../ids/panels';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../Aux2Mgr';
import { Aux2SkillTip2UI } from '../Aux2SkillTip2UI';
import { Aux2SkillTipUI, Skill_Passive } from '../Aux2SkillTipUI';
import { Aux2Util } from '../Aux2Util';
import type { Aux2TianxianCfg } from './Aux2TianxianCfg';
import type { Aux2TianxianMgr } from './Aux2TianxianMgr';

/** The first two places of the list; passive skills follow. */
const ACTIVE = 1;
/**
 * These places must match the order in which TianxianUI builds the list: active skill first, xian
 * skill second, passive ones from 3 on.
 */
const XIAN = 2;

export interface TianxianSkill {
  /** The tianxian that has the skill. */
  id: number;
  skillId: number;
  /** The skill's place in the list, from 1. */
  index: number;
}
/**
 * The optional fields differ by kind: active and xian skills carry a level, passive ones a lock.
 */
interface Look {
  icon: string;
  frame: string;
  type: string;
  level?: string;
  grey?: boolean;
  /** The star at which it wakes up. */
  wakesAt?: number;
}

/** One skill of a tianxian: the active one, the one of its soul, or a passive one. */
export class TianxianSkillItem_IR extends ItemRenderer<TianxianSkill> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare lvLabel: Label;
  declare lockImg: Image;
  declare lockLabel: Label;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Bound once; the tip reads the data at the tap, so it fits whatever entry the cell holds
    // then.
    this.iconImg.aett(() => this.openTip());
  }
  override dataChanged(): void {
    const look = this.look();
    this.iconImg.source = look.icon;
    this.bgImg.source = look.frame;
    this.typeImg.source = look.type;
    // Missing fields are written as blanks too, so nothing of an earlier entry stays when the data
    // changes.
    this.lvLabel.text = look.level ?? '';
    setGrey(this.iconImg, !!look.grey);
    show(!!look.wakesAt, this.lockImg, this.lockLabel);
    this.lockLabel.text = look.wakesAt ? look.wakesAt + SN.GS('xing') + SN.GS('system_jiesuo') : '';
  }
  private get mgr(): Aux2TianxianMgr {
    return Aux2Mgr.ins().getMgr(AuxType_tianxian);
  }
  private get cfg(): Aux2TianxianCfg {
    return Aux2Mgr.ins().getCfg(AuxType_tianxian);
  }
  /** Its active skill rises with its stage. */
  private get activeLv(): number {
    // Never below 1: stage 0 shows Lv.1, and stage 4 shows Lv.4.
    return Math.max(this.mgr.getStageLv(this.data.id), 1);
  }
  private look(): Look {
    const { cfg, mgr } = this;
    const { id, skillId, index } = this.data;
    const frame = Aux2Util.getPassiveBg(cfg.getQuality(id));
    if (index === ACTIVE) return { icon: cfg.getActSkillIconUrl(skillId), frame, type: '67zhudong', level: `Lv.${this.activeLv}` };
    if (index === XIAN) {
      const lv = cfg.getHuahunUpstageSkillLv(id, mgr.getHuahunStage(id));
      return { icon: cfg.getPassiveSkillIconUrl2(skillId), frame, type: 'xian', level: `Lv.${lv}`, grey: lv < 1 };
    }
    const star = cfg.getSkillUnlockStar(id, skillId);
    // A skill that wakes at star 3 is locked at star 2, and wakesAt is 3. At star 3 it is free,
    // and wakesAt is 0, which hides the lock and empties its label.
    const locked = mgr.getStarLv(id) < star;
    // Here the frame follows the skill's own level, whereas the other two kinds take it from the
    // quality of the tianxian.
    const own = { icon: cfg.getPassiveSkillIconUrl(skillId), frame: Aux2Util.getPassiveBg(cfg.getPassiveSkillLv(skillId)), type: '67beidong' };
    return { ...own, grey: locked, wakesAt: locked ? star : 0 };
  }
  private openTip(): void {
    const { id, skillId, index } = this.data;
    if (index === ACTIVE) openPanel(Panel_Aux2SkillTip2UI, Aux2SkillTip2UI.genTipData(AuxType_tianxian, skillId, this.activeLv, id));
    else if (index === XIAN) openPanel(Panel_TianxianSkillTipUI, { typeId: id, skillId, stageLv: this.mgr.getHuahunStage(id) });
    else openPanel(Panel_Aux2SkillTipUI, Aux2SkillTipUI.genTipData(id, AuxType_tianxian, Skill_Passive, skillId));
  }
}
