/*
 * Puts the xingjun panel together: its tabs, skills, badges and the links to other panels.
 * createTabs tells the base panel which group, refresh method and items belong to each tab, and
 * the line tabs it extends do the drawing and raising for star, stage and shenbing. Nearly
 * everything depends on `auxIdSel`, the xingjun selected at the moment, so callbacks read it when
 * they run and do not keep a copy. Server messages about spirits end in `changed()`, like the
 * raises.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { canStep } from '../../../common/growth/Line';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import { NetMsg_XINGJUNSHENBINGFULING_onXjSpiritAttrChangeNty, NetMsg_XINGJUNSHENBINGFULING_onXjSpiritNty } from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Label } from '../../../platform/ui/controls';
import type { Aux2SkillCell } from '../Aux2SkillCell';
import { Aux2SkillTip2UI } from '../Aux2SkillTip2UI';
import { Aux2SkillTipUI, Skill_Passive, Skill_Passive2 } from '../Aux2SkillTipUI';
import { Aux2Util } from '../Aux2Util';
import type { CompanionTab } from '../CompanionPanel';
import { ownLevels } from '../levels';
import { Dot_Fuling, Dot_XingjunArmour } from './dotKinds';
import { stageLine } from './lines';
import { XingjunItem_IR } from './XingjunItem_IR';
import { XingjunLineTabs } from './XingjunLineTabs';
import { Xingjun_Level, Xingjun_Shenbing, Xingjun_Stage, Xingjun_Star, XingjunUtil } from './XingjunUtil';

/** The tab without a button, for callers who want the stage. */
export const Tab_XingjunStage = 514;

/** Star lords that fight beside the role. They rise in level, star and stage, and have a shenbing made for them. */
export class XingjunUI extends XingjunLineTabs {
  readonly pskinName = 'xingjunUISkin';
  declare xingjunTabBtn: Button;
  declare upStarTabBtn: Button;
  declare shenbingTabBtn: Button;
  declare actSkillComp: Aux2SkillCell;
  declare actSkillLvLabel: Label;
  declare passiveSkillComp: Aux2SkillCell;
  declare passiveSkillComp2: Aux2SkillCell;
  declare totalFcLabel: Label;
  declare actCntLabel: Label;
  declare battleCntLabel: Label;
  declare detailBtn: Button;
  declare yuanmaiBtn: Button;
  declare pillBtn: Button;
  declare composeBtn: Button;

  protected readonly auxType = AuxType_xingjun;
  protected readonly levels = ownLevels(AuxType_xingjun);
  protected override readonly levelType = XingjunUtil.type2UpType(Xingjun_Level)!;
  protected override readonly battlePanel = Panel.Panel_XingjunBattleUI;
  protected readonly cell = { ir: XingjunItem_IR, irsn: 'xingjun_item01' };

  protected createTabs(): readonly CompanionTab[] {
    const { cfg } = this;
    // The level tab names no group, refresh method or items of its own. `kind` doubles as the
    // badge number that isMemberLit asks for.
    return [
      { id: 512, button: this.xingjunTabBtn, dot: Badge.XingjunPage, kind: Xingjun_Level, descKey: 'xingjun_up' },
      {
        id: 513,
        button: this.upStarTabBtn,
        dot: Badge.XingjunUpstar,
        func: Func.Func_XingjunUpStar,
        kind: Xingjun_Star,
        descKey: 'xingjun_upstar',
        grp: this.upStarGrp,
        refresh: () => this.refreshUpStarGrp(),
        items: () => [cfg.getUpStarItemId(), cfg.getUpStarBreakItemId()],
      },
      {
        id: Tab_XingjunStage,
        button: undefined,
        kind: Xingjun_Stage,
        descKey: 'xingjun_shengpin_desc',
        grp: this.upStageGrp,
        refresh: () => this.refreshUpStageGrp(),
        // Stage items differ from one xingjun to the next, so they must be looked up on each call;
        // a fixed list would go stale when the selection changes.
        items: () => [cfg.getUpStageItemId(this.auxIdSel), cfg.getUpStageBreakItemId(this.auxIdSel)],
      },
      {
        id: 515,
        button: this.shenbingTabBtn,
        dot: Badge.XingjunShenbing,
        func: Func.Func_XingjunShenbing,
        kind: Xingjun_Shenbing,
        descKey: 'xingjun_shenbing',
        grp: this.shenbingGrp,
        refresh: () => this.refreshShenbingGrp(),
        items: () => [cfg.getShenbingItemId()],
      },
    ];
  }

  protected override initCommon(): void {
    this.initPanelBtns();
    this.initSkills();
    this.initLineTabs();
    super.initCommon();
  }
  private initPanelBtns(): void {
    // This data is built once, while binding, which is fine for `auxType` as it does not change.
    // Panels that need the selected id use bindTap below, where the object is built at each tap.
    this.bindPanel(this.composeBtn, Panel.Panel_AuxComposeUI, { auxType: this.auxType });
    this.bindPanel(this.pillBtn, Panel.Panel_Aux2PillUI, { auxType: this.auxType });
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_XingjunDetailUI, { typeId: this.auxIdSel }));
    this.bindTap(this.yuanmaiBtn, () => openPanel(Panel.Panel_XingjunYuanmaiUI, { auxIdSel: this.auxIdSel }));
    // The tap of `fulingBtn` is bound in initLineTabs; only its badge belongs here, as
    // refreshFulingDot switches it.
    for (const button of [this.yuanmaiBtn, this.fulingBtn]) this.addDotImg(button);
  }
  private initSkills(): void {
    const { cfg, auxType } = this;
    const tip = (kind: number, skillId: number): void =>
      openPanel(Panel.Panel_Aux2SkillTipUI, Aux2SkillTipUI.genTipData(this.auxIdSel, auxType, kind, skillId));
    // The skill id is worked out inside the callback, because another xingjun has other passives.
    this.bindTap(this.passiveSkillComp, () => tip(Skill_Passive, this.firstPassive));
    this.bindTap(this.passiveSkillComp2, () => tip(Skill_Passive2, cfg.getPassiveSkillId2(this.auxIdSel)));
    // Both cells show the same active skill, one in the main view and one in the stage tab, so
    // they open the same tip.
    for (const cell of [this.actSkillComp, this.upStageSkillComp]) this.bindTap(cell, () => this.openActSkillTip());
  }
  private openActSkillTip(): void {
    const { auxType, auxIdSel: id, cfg, activeLv } = this;
    openPanel(Panel.Panel_Aux2SkillTip2UI, Aux2SkillTip2UI.genTipData(auxType, cfg.getActSkillId(id), activeLv, id));
  }
  private get firstPassive(): number {
    // An empty list gives skill id 0, which refreshPassives and the tip then pass on.
    return this.cfg.getPassiveSkillList(this.auxIdSel)[0] ?? 0;
  }
  /** Its active skill rises with its stage. */
  private get activeLv(): number {
    // A xingjun at stage 0 still shows its skill at level 1; from stage 1 on the two numbers are
    // equal, so stage 4 means level 4.
    return Math.max(this.mgr.getStageLv(this.auxIdSel), 1);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // Spirits count towards the fc, so a change that comes from the server has to redraw the panel
    // even without a tap here.
    for (const id of [NetMsg_XINGJUNSHENBINGFULING_onXjSpiritNty, NetMsg_XINGJUNSHENBINGFULING_onXjSpiritAttrChangeNty])
      this.addNetMsgHdlr(id, () => this.changed());
  }
  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.XingjunPill, this.pillBtn);
    this.regDot(Badge.XingjunCompose, this.composeBtn);
  }
  protected isMemberLit(typeId: number): boolean {
    const { kind } = this.tab;
    // The fuling panel is opened from the shenbing tab, so its reminder lights the members there
    // as well.
    return DotUtil.isXingjunDotActive(typeId, kind) || (kind === Xingjun_Shenbing && DotUtil.isXingjunDotActive(typeId, Dot_Fuling));
  }
  protected override onDotsChanged(): void {
    super.onDotsChanged();
    // This badge joins two conditions, so it is worked out by hand and has to be repeated whenever
    // badges change.
    this.refreshFulingDot();
  }
  /** Something to do for the one that is shown, or the reminder for all. */
  private refreshFulingDot(): void {
    this.switchDotImg(this.fulingBtn, this.isDotActive(Badge.XingjunFuling) || DotUtil.isXingjunDotActive(this.auxIdSel, Dot_Fuling));
  }
  protected override isArmourLit(typeId: number): boolean {
    return DotUtil.isXingjunDotActive(typeId, Dot_XingjunArmour);
  }
  /** Also redraws for the items of the stage, whose button has a badge here. */
  protected override concerns(itemId: number): boolean {
    const { auxIdSel: id, cfg } = this;
    // The inherited test comes first; the two ids are then looked up for the selected xingjun, as
    // each has its own.
    return super.concerns(itemId) || itemId === cfg.getUpStageItemId(id) || itemId === cfg.getUpStageBreakItemId(id);
  }

  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    const { auxIdSel: id, mgr } = this;
    show(this.isActive, this.yuanmaiBtn);
    // Needed here besides onDotsChanged: half of the condition depends on the selected xingjun,
    // which can change while no badge does.
    this.refreshFulingDot();
    // Follows the stage line, whose tab has no button to carry a badge.
    this.switchDotImg(this.yuanmaiBtn, this.isActive && canStep(stageLine, id));
    this.refreshPassives();
    this.refreshActSkillComp();
    // Total of all xingjun owned, not of the selected one, so it stays the same while the player
    // browses.
    this.totalFcLabel.text = UIUtil.getFcValueStr(mgr.getXingjunTotalFc());
    this.actCntLabel.text = String(mgr.getActiveCount());
    // The 4 is plain text for the label; it limits nothing here.
    this.battleCntLabel.text = `${mgr.getBattleCnt()}/4`;
  }
  private refreshPassives(): void {
    const { cfg, firstPassive } = this;
    // The second passive has its own set of config getters, ending in 2; its id must not go to
    // those of the first.
    const second = cfg.getPassiveSkillId2(this.auxIdSel);
    const type = '67beidong';
    this.passiveSkillComp.showSkill({
      icon: cfg.getPassiveSkillIconUrl(firstPassive),
      frame: Aux2Util.getPassiveBg(cfg.getPassiveSkillLv(firstPassive)),
      type,
    });
    this.passiveSkillComp2.showSkill({
      icon: cfg.getPassiveSkillIconUrl2(second),
      frame: Aux2Util.getPassiveBg(cfg.getPassiveSkillLv2(second)),
      type,
    });
  }
  protected refreshActSkillComp(): void {
    const { auxIdSel: id, cfg } = this;
    // The frame follows the quality of the xingjun, unlike the passives, whose frame follows the
    // skill level. A higher stage therefore changes only the level label.
    const look = { icon: cfg.getActSkillIconUrl(cfg.getActSkillId(id)), frame: Aux2Util.getPassiveBg(cfg.getQuality(id)), type: '67zhudong' };
    // Runs from the detail view and from the stage tab alike, so both cells are filled each time
    // and cannot differ.
    for (const cell of [this.actSkillComp, this.upStageSkillComp]) cell.showSkill(look);
    this.actSkillLvLabel.text = `Lv.${this.activeLv}`;
  }
}
