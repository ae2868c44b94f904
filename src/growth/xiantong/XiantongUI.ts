/*
 * Joins the upgrade, star, jade and book tabs into one panel. createTabs describes each tab, the
 * inherited classes draw the last three, and this class draws the upgrade tab with its two halves,
 * attributes and passive skills. Taps and network messages lead to a refresh, which reads the
 * managers again for the selected xiantong. What the panel itself remembers is the chosen half
 * and, for all its instances, whether the skill dot has been dismissed.
 */
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { openChanges } from '../../activity/base/CommonActivityHubUI';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { DotUtil } from '../../app/dot/DotUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import type { Bill } from '../../common/growth/payment';
import { BagCfg } from '../../common/item/BagCfg';
import { show } from '../../common/item/cellParts';
import { ItemType_Miji, ItemType_Yuhun } from '../../common/item/itemTypes';
import { bindArrows } from '../../common/lists/PreAndNextBtn';
import { openPanel } from '../../common/openPanel';
import { Activity_KaifuXiantongGift } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import { Tab_UpCrit } from '../../activity/wonderful/wonderfulTabs';
import { MARK_CRITICAL, markEvent } from '../aux1/eventMarks';
import { LocalMsg_WONDERFUL_SwitchTab } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { keepStaticsOfRole } from '../../platform/single';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { Aux2SkillTip2UI } from '../aux2/Aux2SkillTip2UI';
import { Aux2SkillTipUI, Skill_Active, Skill_Passive } from '../aux2/Aux2SkillTipUI';
import type { CompanionTab } from '../aux2/CompanionPanel';
import { sharedLevels } from '../aux2/levels';
import type { XiantongPSkillCell, XiantongSkillCell } from './cells';
import { MijiFightMgr } from './miji/MijiFightMgr';
import * as Kind from './xiantongDots';
import { XiantongItem_IR } from './XiantongItem_IR';
import { type XiantongSkill, XiantongSkillItem_IR } from './XiantongSkillItem_IR';
import { XiantongUpstarTab } from './XiantongUpstarTab';
import { XiantongYuhunMgr } from './yuhun/XiantongYuhunMgr';
import { Tab_Miji, Tab_Upgrade, Tab_Upstar, Tab_Yuhun, XiantongUtil } from './XiantongUtil';

/** What the upgrade tab shows below the figure. */
export const Sub_Attribute = 361;
export const Sub_PassiveSkill = 362;

/** Beside those that change any companion. */
const CHANGES = [
  Net.NetMsg_AUX2_Active,
  Net.NetMsg_AUX2_XiLian,
  Net.NetMsg_AUX2_onAux2ChangeName,
  Net.NetMsg_AUX2_UsePill,
  Net.NetMsg_AUX2_compoundNty,
  Net.NetMsg_XIANTONG_BookPutOn,
  Net.NetMsg_XIANTONG_BookUpgrade,
  Net.NetMsg_XIANTONG_onXianTongBookInfoNty,
  Net.NetMsg_XIANTONG_YuhunPutOn,
  Net.NetMsg_XIANTONG_YuHunReinforce,
  Net.NetMsg_XIANTONG_YuHunResolve,
  Net.NetMsg_XIANTONGYUHUN_onYuhunWearingInfoNty,
  Net.NetMsg_RECHARGE_RechargeRmbNty,
  Net.NetMsg_KAIFUACTIVITY_onKaifuTimeNty,
];

/** The xiantong, child companions. They rise in level and star, roll passive skills, and wear soul jades and books. */
export class XiantongUI extends XiantongUpstarTab {
  readonly pskinName = 'xiantongUISkin';
  /** The player has seen that skills can be rerolled. */
  static FORCE_CLOSE_PASSIVE_SKILL_DOT = false;
  declare upgradeTabBtn: Button;
  declare upstarTabBtn: Button;
  declare yuhunTabBtn: Button;
  declare mijiTabBtn: Button;
  declare detailBtn: Button;
  declare renameBtn: Button;
  declare pillBtn: Button;
  declare composeBtn: Button;
  declare totalAttrBtn: Button;
  declare xiantongGiftBtn: Button;
  declare detailSkillComp: XiantongSkillCell;
  /** What else only an owned xiantong has, where the skin keeps it together. */
  declare detailActGrp?: Group;
  /** Of a xiantong that the player does not own: the skills that it would have. */
  declare detailInactGrp: Group;
  declare detailInactPSkillScroller: Scroller;
  declare detailInactPSkillPreBtn: Button;
  declare detailInactPSkillNextBtn: Button;
  /** Only on the upgrade tab. */
  declare upstarHideGrp: Group;
  declare attributeBtn: Button;
  declare passiveskillBtn: Button;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare upCritLabel: Label;
  declare upCritImg: Image;
  /** What gives way to the skills, where the upgrade group holds both. */
  declare upAttGrp?: Group;
  declare psSkillGrp: Group;
  declare skillPSkillCompList: Parts<XiantongPSkillCell, 6>;
  declare xilianStarComp: Group;
  declare xilianCntLabel: Label;
  declare xilianBtn: Button;

  /**
   * The inherited auxType is already set here, because the fields of a base class are initialised
   * before those of its subclass.
   */
  protected readonly levels = sharedLevels(this.auxType);
  protected override readonly stopsAtTop = false;
  protected override readonly battlePanel = Panel.Panel_XiantongBattleUI;
  protected readonly cell = { ir: XiantongItem_IR, irsn: 'xiantong_item01' };
  /**
   * Changed only by selUpgradeTab, so the chosen half stays when the player selects another
   * xiantong or tab.
   */
  private upgradeTabType = Sub_Attribute;
  private readonly skills = new ArrayCollection<XiantongSkill>();

  protected createTabs(): readonly CompanionTab[] {
    // The groups are read at once, so the skin's parts must exist before this runs. The refresh
    // functions are called later and then work on the current selection.
    const { upstarGrp, yuhunGrp, mijiGrp } = this;
    const upstar = () => this.refreshUpstarGrp();
    const yuhun = () => this.refreshYuhunGrp();
    const miji = () => this.refreshMijiGrp();
    const tabs: CompanionTab[] = [
      { id: Tab_Upgrade, button: this.upgradeTabBtn, dot: Badge.XiantongUp, kind: Kind.Dot_Upgrade, descKey: 'xiantong_up_desc' },
      {
        id: Tab_Upstar,
        button: this.upstarTabBtn,
        dot: Badge.XiantongUpstar,
        kind: Kind.Dot_Upstar,
        descKey: 'xiantong_upstar_desc',
        grp: upstarGrp,
        // A function rather than a fixed list, because the star item depends on which xiantong is
        // selected when it is asked for.
        items: () => [this.cfg.getStarItemId(this.auxIdSel)],
        withDetail: true,
        refresh: upstar,
      },
      {
        id: Tab_Yuhun,
        button: this.yuhunTabBtn,
        dot: Badge.XiantongYuhun,
        kind: Kind.Dot_Yuhun,
        func: Func.Func_XiantongYuhun,
        descKey: 'xiantong_yuhun_desc',
        grp: yuhunGrp,
        items: () => [XiantongYuhunMgr.ins().getYuhunFragItemId()],
        refresh: yuhun,
      },
      {
        id: Tab_Miji,
        button: this.mijiTabBtn,
        dot: Badge.XiantongMiji,
        kind: Kind.Dot_Miji,
        func: Func.Func_XiantongMiji,
        descKey: 'xiantong_miji_desc',
        grp: mijiGrp,
        // The book tab names no items of its own; concerns still lets books through by their item
        // type.
        items: () => [],
        refresh: miji,
      },
    ];
    // The title is added to all tabs in one place, from the tab's id.
    return tabs.map((tab) => ({ ...tab, title: XiantongUtil.tabType2TitleUrlStr(tab.id) }));
  }
  protected override initCommon(): void {
    this.initPanelBtns();
    this.initSkillGrp();
    this.initUpstarGrp();
    this.initYuhunGrp();
    this.initMijiGrp();
    super.initCommon();
  }
  private initPanelBtns(): void {
    const { auxType } = this;
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_XiantongDetailUI, { typeId: this.auxIdSel }));
    this.bindTap(this.totalAttrBtn, () => openPanel(Panel.Panel_XiantongTotalAttrUI, { auxType, typeId: this.auxIdSel }));
    // The name is looked up at the tap, so a second renaming starts from the name given by the
    // first.
    this.bindTap(this.renameBtn, () => {
      openPanel(Panel.Panel_XiantongRenameUI, { auxType, typeId: this.auxIdSel, name: this.mgr.getName(this.auxIdSel) });
    });
    this.bindPanel(this.pillBtn, Panel.Panel_Aux2PillUI, { auxType });
    this.bindPanel(this.composeBtn, Panel.Panel_AuxComposeUI, { auxType });
    this.bindPanel(this.xiantongGiftBtn, Panel.Panel_CommonGiftUI, { activityId: Activity_KaifuXiantongGift });
    this.bindLink(this.upCritLabel, () => this.openUpCrit(), false);
  }
  private initSkillGrp(): void {
    const rows = { dp: this.skills, ir: XiantongSkillItem_IR, irsn: 'pet_skillitem01', layout: new HorizontalLayout({ gap: 5 }) };
    this.bindList(this.detailInactPSkillScroller, rows);
    bindArrows(this, this.detailInactPSkillPreBtn, this.detailInactPSkillNextBtn, this.detailInactPSkillScroller);
    this.detailSkillComp.iconImg.aett(() => this.openActSkillTip());
    // The cell is asked for its skillId at the tap, since later refreshes put other skills into
    // the same cells. openPSkillTip ignores a place without a skill.
    for (const cell of this.skillPSkillCompList) cell.iconImg.aett(() => this.openPSkillTip(cell.skillId));
    this.bindTap(this.attributeBtn, () => this.selUpgradeTab(Sub_Attribute), false);
    this.bindTap(this.passiveskillBtn, () => this.selUpgradeTab(Sub_PassiveSkill), false);
    this.bindTap(this.xilianBtn, () => openPanel(Panel.Panel_XiantongSkillXilianUI, { typeId: this.auxIdSel }));
    this.xilianStarComp.aett(() => {
      openPanel(Panel.Panel_XiantongXilianTipUI, { xilianCnt: this.mgr.getSkillXiLianCnt(this.auxIdSel) });
    });
    // Creates the dots that refreshUpgradeTabDots later switches on and off.
    for (const button of [this.attributeBtn, this.passiveskillBtn, this.xilianBtn]) this.addDotImg(button);
  }
  private openActSkillTip(): void {
    const { auxType, auxIdSel: id, cfg, mgr } = this;
    openPanel(Panel.Panel_Aux2SkillTip2UI, Aux2SkillTip2UI.genTipData(auxType, cfg.getActSkillId(id), mgr.getActSkillLv(id), id));
  }
  private openPSkillTip(skillId: number): void {
    if (skillId) openPanel(Panel.Panel_Aux2SkillTipUI, Aux2SkillTipUI.genTipData(this.auxIdSel, this.auxType, Skill_Passive, skillId));
  }
  /** An activity with critical upgrades, which also makes missing items cheaper. */
  private openUpCrit(): void {
    // Asked again at the tap, because the link may have been drawn while the activity was still
    // open.
    if (!ActivityMgr.ins().isUpCritOpen(this.auxType)) return;
    const layers = UILayerMgr.ins();
    const tab = { tabType: Tab_UpCrit };
    // A panel that is not there yet gets the tab as its opening data. One that is already open is
    // brought to the top instead, and the same data reaches it as a local message.
    if (!layers.hasUILayer(Panel.Panel_WonderfulActivityUI)) return openPanel(Panel.Panel_WonderfulActivityUI, tab);
    layers.moveUILayerToTop(Panel.Panel_WonderfulActivityUI); // its goals may have led the player here
    SN.DLM(LocalMsg_WONDERFUL_SwitchTab, tab);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // Whatever the message carries, the answer is the same call to changed, which takes no data
    // from it.
    for (const id of [...CHANGES, ...openChanges]) this.addNetMsgHdlr(id, () => this.changed());
    // A change of coins has a narrower handler, which redraws the groups with coin prices instead
    // of reporting a change of the whole panel.
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onCoinChange, () => this.refreshCoinPrices());
  }
  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.XiantongMijiPlunder, this.mijiComposeBtn);
    this.regDot(Badge.XiantongPill, this.pillBtn);
    this.regDot(Badge.XiantongCompose, this.composeBtn);
  }
  protected override onDotsChanged(): void {
    super.onDotsChanged();
    // These dots belong to buttons and slots inside the tabs and are not in the table of
    // createTabs, so they are switched here by hand.
    this.refreshUpgradeTabDots();
    this.refreshMijiCompDot();
  }
  protected isMemberLit(typeId: number): boolean {
    // Uses the dot kind of the current tab: on the star tab a xiantong lights up for its star, on
    // the book tab for its books.
    return DotUtil.isXiantongDotActive(typeId, this.tab.kind);
  }
  protected override isArmourLit(typeId: number): boolean {
    return DotUtil.isXiantongDotActive(typeId, Kind.Dot_Armour);
  }
  /** What a xiantong wears lies in a bag of its own. */
  protected override concerns(itemId: number): boolean {
    // Adds books and soul jades by item type to what the base class already accepts, whichever tab
    // is selected.
    return super.concerns(itemId) || [ItemType_Miji, ItemType_Yuhun].includes(BagCfg.ins().getItemType(itemId));
  }
  private refreshCoinPrices(): void {
    // Hidden groups are skipped. Both checks are needed, since the upgrade and jade groups belong
    // to different tabs.
    if (this.upgradeGrp.shown) this.refreshUpgradeGrp();
    if (this.yuhunGrp.shown) this.refreshYuhunGrp();
  }

  override selTab(tabType: number): void {
    super.selTab(tabType);
    // Tests the tab that is selected after the base class has run, not the one asked for, so the
    // arena mark is cleared only when the book tab is really the current one.
    if (this.tabType === Tab_Miji) MijiFightMgr.ins().setIsFromArena(false);
  }
  private selUpgradeTab(upgradeTabType: number): void {
    // Opening the skills while their dot is lit dismisses that dot for every xiantong, as the flag
    // is static. Opening them without a lit dot leaves the flag alone, so a dot that comes later
    // can still show.
    const isLit = DotUtil.isXiantongDotActive(this.auxIdSel, Kind.Dot_Xilian);
    if (upgradeTabType === Sub_PassiveSkill && isLit) XiantongUI.FORCE_CLOSE_PASSIVE_SKILL_DOT = true;
    this.upgradeTabType = upgradeTabType;
    // Ends the runs before the redraw, so that none goes on behind the half that is now chosen.
    this.endRuns();
    this.refresh();
  }

  protected override refresh(): void {
    super.refresh();
    // The mark depends on the activity alone, not on the selected xiantong or tab.
    markEvent(this.upgradeTabBtn, MARK_CRITICAL, ActivityMgr.ins().isUpCritOpen(this.auxType));
  }
  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    const { auxIdSel: id, isActive, cfg, mgr, tabType } = this;
    // An owned xiantong shows its name button and active skill, one not owned the preview of its
    // skills. The upgrade part needs both an owned xiantong and the upgrade tab.
    show(isActive, this.renameBtn, this.detailSkillComp, this.detailActGrp);
    show(!isActive, this.detailInactGrp);
    show(isActive && tabType === Tab_Upgrade, this.upstarHideGrp);
    show(KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuXiantongGift), this.xiantongGiftBtn);
    this.detailSkillComp.showSkill(id, mgr.getActSkillLv(id));
    // Builds pairs of type and skill id, the active skill first. An active skill 70 with passives
    // 81 and 82 gives three rows in the order 70, 81, 82.
    const passives = cfg.getPassiveSkillList(id).map((skillId) => [Skill_Passive, skillId]);
    this.skills.source = [[Skill_Active, cfg.getActSkillId(id)], ...passives].map(([type, skillId]) => ({
      auxType: this.auxType,
      type,
      id: skillId,
      typeId: id,
    }));
    this.refreshUpgradeGrpTab();
  }
  private refreshUpgradeGrpTab(): void {
    const isShown = this.isActive && this.tabType === Tab_Upgrade;
    const showsSkills = this.upgradeTabType === Sub_PassiveSkill;
    // The order of these calls matters. In a skin without upAttGrp the next call acts on
    // upgradeGrp again and has the last word, so the whole group gives way to the skills. With
    // upAttGrp the outer group stays visible and only that part is hidden.
    show(isShown, this.upgradeGrp);
    show(isShown && !showsSkills, this.upAttGrp ?? this.upgradeGrp);
    show(isShown && showsSkills, this.psSkillGrp);
    // The button of the half on show is disabled and the other can be tapped: while attributes
    // show, only passiveskillBtn is enabled.
    this.attributeBtn.enabled = showsSkills;
    this.passiveskillBtn.enabled = !showsSkills;
    this.refreshUpgradeTabDots();
    // The dots are already up to date at this point; the texts of a hidden group are not worth
    // filling.
    if (!isShown) return;
    this.refreshUpAttGrp();
    this.refreshPsSkillGrp();
  }
  private refreshUpgradeTabDots(): void {
    const isLit = (kind: number): boolean => DotUtil.isXiantongDotActive(this.auxIdSel, kind);
    this.switchDotImg(this.attributeBtn, isLit(Kind.Dot_Level));
    // The flag silences only the dot on the way to the skills. The reroll button below keeps its
    // own as long as the kind is active.
    this.switchDotImg(this.passiveskillBtn, isLit(Kind.Dot_Xilian) && !XiantongUI.FORCE_CLOSE_PASSIVE_SKILL_DOT);
    this.switchDotImg(this.xilianBtn, isLit(Kind.Dot_Xilian));
  }
  private refreshUpAttGrp(): void {
    const { auxIdSel: id, mgr } = this;
    this.hpLabel.text = String(mgr.getUpHp(id));
    this.atkLabel.text = String(mgr.getUpAtk(id));
    this.defLabel.text = String(mgr.getUpDef(id));
    // The picture needs only the activity. The link also needs a platform on which recharging may
    // be shown.
    const isCrit = ActivityMgr.ins().isUpCritOpen(this.auxType);
    show(isCrit, this.upCritImg);
    show(isCrit && PlatformUtil.canShowRecharge(), this.upCritLabel);
  }
  private refreshPsSkillGrp(): void {
    const { auxIdSel: id, cfg, mgr } = this;
    const skillIds = mgr.getPassiveSkillIds(id);
    // The level decides how many places are open, counted from the first.
    const open = cfg.getPskillOpenNum(mgr.getLv(id));
    this.skillPSkillCompList.forEach((cell, i) => {
      // A skill that is there is shown whatever the level. With two skills and three open places,
      // the third cell is empty without text, and the fourth names the level from getUnlockLv(4),
      // since places count from 1 there and from 0 here.
      if (skillIds[i]) cell.showSkill(skillIds[i]);
      else cell.showEmpty(i < open ? '' : cfg.getUnlockLv(i + 1) + SN.GS('jie') + SN.GS('system_jiesuo'));
    });
    this.xilianCntLabel.text = mgr.getSkillXiLianCnt(id) + SN.GS('ci');
  }

  /** Gold stays gold, even when bound gold would do again. */
  protected override levelCost(): Bill {
    const bill = super.levelCost();
    // The factor is 1, which leaves the price as it is, unless the bill's item belongs to the
    // activity with critical upgrades.
    const discount = ShopUtil.isItemWonderfulActivityUpCrit(bill.itemId) ? ShopUtil.getItemWonderfulActivityDiscount() : 1;
    // Spreads the base bill into a new object, so that the bill from the base class is not
    // changed. The two fields after the spread replace any values it had for them.
    return { ...bill, discount, backToBound: 'never' };
  }
  protected override endsRun({ upgrade }: Messages['Aux2UpgradeRes']): boolean {
    // The answer's upgrade flag alone decides: an answer without it lets the run go on.
    return upgrade;
  }
}
keepStaticsOfRole(XiantongUI);
