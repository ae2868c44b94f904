/*
 * Fills the common skin panel for one growth line: its list items, its wording, its figure and the
 * details of the selected skin. The inherited `skinIdSel` decides what is drawn, and `skinLine`
 * answers for level, activity and end time. `refreshDetailGrp` adds the skill and the gain of the
 * next level to what the base draws, while `refreshTimeTick` handles the remaining time and the
 * renew button. Changes of the line or of the timed skins lead to a full refresh.
 */
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { toCountDownTimeStr_Long } from '../../common/CommonUtil';
import { openPanel } from '../../common/openPanel';
import type { Looks } from '../../common/roleLooks';
import * as UIUtil from '../../common/UIUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import * as Net from '../../ids/netMessages';
import { Panel_Aux2SkillSkinTipUI, Panel_SkinRenewUI } from '../../ids/panels';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { skinLine } from '../../role/skin/SkinLine';
import { SkinPanel, type SkinWords } from '../../role/skin/SkinPanel';
import { SkinUtil } from '../../role/skin/SkinUtil';
import { hidePaid } from '../../shop/paid';
import { Aux2SkillSkinTipUI } from './Aux2SkillSkinTipUI';
import { AuxMgr } from './AuxMgr';
import { auxType2Str } from './auxTypes';
import { skinFigure } from './lineFigures';
import { type AuxSkinItem, SkinItem_IR } from './SkinItem_IR';

/** The skins of a growth line, and those of magic. */
export class AuxSkinUI extends SkinPanel<{ auxType: number; skinIdSel?: number }, AuxSkinItem> {
  readonly pskinName = 'auxSkinUISkin';
  declare bgComp?: BgComp;
  /** Prolongs a timed skin. */
  declare renewBtn: Button;
  /** The active skill that the skin brings. */
  declare skillGrp: Group;
  declare skillImg: Image;
  /** What the next level changes; empty for what has none. */
  declare upgradeLabel1: Label;
  declare upgradeLabel2: Label;
  declare upgradeLabel3: Label;
  protected override readonly ir = SkinItem_IR;
  /**
   * Taken from `data` during construction, like the reader below it; the panel stays with one line
   * for as long as it lives.
   */
  protected override readonly line = skinLine(this.data.auxType);
  private readonly auxBaseCfg = AuxMgr.ins().getCfg(this.data.auxType);

  protected override toItem(id: number, sel: boolean): AuxSkinItem {
    return { id, auxType: this.data.auxType, sel };
  }
  protected override get words(): SkinWords {
    const stem = auxType2Str(this.data.auxType);
    // The name is put in through a function, because `replace` would read dollar signs in a plain
    // replacement text as patterns.
    const about = (key: string): string => SN.GS(key).replace('AUXTYPE', () => SN.GS(stem));
    return { title: UIUtil.getTitleStr(stem), totalFc: about('aux_skin_total_fc'), activeCount: about('aux_skin_act_cnt') };
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    super.initCommon();
    // The payload holds the skin selected now, so the button's target has to follow when another
    // skin is chosen.
    this.bindTap(this.renewBtn, () => openPanel(Panel_SkinRenewUI, { auxType: this.data.auxType, skinId: this.skinIdSel }));
    hidePaid(this.renewBtn);
    this.skillImg.aett(() => this.openSkill());
  }
  protected override regNetMsgHdlrs(): void {
    // None of these handlers looks at which line the message concerns; the redraw reads the
    // present state anyway.
    for (const id of [Net.NetMsg_AUX_onAuxInfoNty, Net.NetMsg_AUX_ActiveSkin, Net.NetMsg_AUX_huanhuaSkin])
      this.addNetMsgHdlr(id, () => this.refresh());
    this.addNetMsgHdlr('LimitSkinInfoNty', () => this.refresh());
  }

  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    const skillId = this.auxBaseCfg.getSkinActskillId(this.skinIdSel);
    // Most of the detail group belongs to the base; a skin without an active skill gives no
    // positive id, and then the icon keeps its old source unseen.
    this.skillGrp.visible = skillId > 0;
    if (skillId) this.skillImg.source = this.auxBaseCfg.getTNActSkillSkinIconUrl(skillId);
    this.refreshUpgrade();
  }
  private refreshUpgrade(): void {
    const { skinIdSel: skinId } = this;
    const mgr = AuxMgr.ins().getMgr(this.data.auxType);
    const lv = this.line.getLv(skinId);
    const rises = this.line.rises(skinId);
    // Builds "name now → next" from one function of the level: at level 2 it is asked for 2 and
    // for 3. A skin that cannot rise gives an empty text, and the functions are not called.
    const change = (attrType: number, at: (lv: number) => number): string => (rises ? `${UIUtil.attrName(attrType)} ${at(lv)} → ${at(lv + 1)}` : '');
    this.upgradeLabel1.text = change(AttrType_Hp, (to) => mgr.getSkinUpgradeHp(skinId, to));
    this.upgradeLabel2.text = change(AttrType_Atk, (to) => mgr.getSkinUpgradeAtk(skinId, to));
    this.upgradeLabel3.text = change(AttrType_Defense, (to) => mgr.getSkinUpgradeDef(skinId, to));
  }
  /** Only skins that can be prolonged tell when they end. */
  protected override refreshTimeTick(): void {
    const { skinIdSel: skinId } = this;
    const { auxType } = this.data;
    const end = this.line.getEndTime(skinId);
    // The time is shown for an active skin of a line that can be recharged, if the skin itself is
    // a limited one. The button also needs an end time, so a skin held for good shows its text
    // without a button.
    this.timeLabel.visible = this.line.isActive(skinId) && SkinUtil.checkCanRecharge(auxType) && SkinUtil.checkSkinLimit(auxType, skinId);
    this.renewBtn.visible = this.timeLabel.visible && end > 0;
    // Without an end time the skin is held for good; otherwise fractions are dropped, so 59.8 left
    // counts as 59.
    const text = (left: number): string => (end > 0 ? toCountDownTimeStr_Long(Math.floor(left)) : SN.GS('skin_renew_has_active_forever'));
    // The end time is captured here, so a prolonged skin needs another refresh before the
    // countdown follows it.
    this.countdown(this.timeLabel, () => end, text);
  }
  protected override looks(): Looks {
    return skinFigure(this.data.auxType, this.skinIdSel);
  }

  protected override activityTip(): void {
    SN.AMTK('aux_skin_active_tip');
  }
  private openSkill(): void {
    const skillId = this.auxBaseCfg.getSkinActskillId(this.skinIdSel);
    // The tip is opened for skill level 1, whatever the level of the skin.
    openPanel(Panel_Aux2SkillSkinTipUI, Aux2SkillSkinTipUI.genTipData(this.skinIdSel, this.data.auxType, 1, skillId));
  }
}
