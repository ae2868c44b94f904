/*
 * Runs the main tianxian panel with its four tabs: level, star, stage and soul. createTabs ties
 * each tab to its button, dot, group and refresh method, and the inherited panel supplies the
 * selected tianxian as auxIdSel, on which nearly every method here depends. The star and stage
 * tabs follow one pattern: a refresh method draws current and next attributes with the price, and
 * an action method checks activity, top and cost before it calls raise. The soul tab comes from
 * the parent class, and this class only wires it in.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import { canRaise } from '../../../common/growth/Line';
import { StepPayment } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import { DotUtil } from '../../../app/dot/DotUtil';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp, AttrType_XianAtk, AttrType_XianAtk0, AttrType_XianDef } from '../../../ids/attrTypes';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import {
  ArrayCollection,
  type Button,
  type CheckBox,
  type Group,
  type Image,
  type Label,
  type ProgressBar,
  type Scroller,
} from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { CompanionTab } from '../CompanionPanel';
import { ownLevels } from '../levels';
import { Dot_TianxianArmour } from './dotKinds';
import { stageLine, starLine } from './lines';
import { TianxianHuahunTab } from './TianxianHuahunTab';
import { TianxianItem_IR } from './TianxianItem_IR';
import { type TianxianSkill, TianxianSkillItem_IR } from './TianxianSkillItem_IR';
import { Tianxian_Huahun, Tianxian_Level, Tianxian_Stage, Tianxian_Star, TianxianUtil } from './TianxianUtil';

/** Immortals that fight beside the role. They rise in level, star and stage, and in their soul. */
export class TianxianUI extends TianxianHuahunTab {
  readonly pskinName = 'tianxianUISkin';
  declare tianxianTabBtn: Button;
  declare xianweiTabBtn: Button;
  declare tianziTabBtn: Button;
  declare huahunTabBtn: Button;
  declare skillAuxScroller: Scroller;
  declare skillPreBtn: Button;
  declare skillNextBtn: Button;
  declare totalFcLabel: Label;
  declare actCntLabel: Label;
  declare battleCntLabel: Label;
  declare detailBtn: Button;
  declare xianyuanBtn: Button;
  declare xianyuanBtn2: Button;
  declare pillBtn: Button;
  declare composeBtn: Button;
  declare upStarGrp: Group;
  declare starAttrLabel: Label;
  declare nextStarAttrLabel: Label;
  declare starCostImg: Image;
  declare starCostNameLabel: Label;
  declare starCostLabel: Label;
  declare starSrcLabel: Label;
  declare starItemGrp: Group;
  declare starItemComp: ItemCell;
  declare starItemNameLabel: Label;
  declare starItemLabel: Label;
  declare starItemSrcLabel: Label;
  declare starAutoBuyCheck: CheckBox;
  declare upStarBtn: Button;
  declare upStageGrp: Group;
  declare stageLabel: Label;
  declare stageExpBar: ProgressBar;
  declare stageAttrLabel: Label;
  declare nextStageAttrLabel: Label;
  /** The price with its caption. */
  declare stageCostGrp?: Group;
  declare stageCostImg: Image;
  declare stageCostLabel: Label;
  declare stageSrcLabel: Label;
  declare upStageBtn: Button;

  protected readonly levels = ownLevels(AuxType_tianxian);
  /**
   * The assertion relies on type2UpType having an entry for the level kind; the star and stage
   * steps below rely on theirs in the same way.
   */
  protected override readonly levelType = TianxianUtil.type2UpType(Tianxian_Level)!;
  protected override readonly battlePanel = Panel.Panel_TianxianBattleUI;
  protected readonly cell = { ir: TianxianItem_IR, irsn: 'tianxian_item01' };
  /**
   * Separate from the payment used on the soul tab, so the auto-buy box of the star tab is bound
   * to this object alone.
   */
  private readonly starPayment = new StepPayment(this, true);
  /**
   * One collection lives as long as the panel. The list is bound to it once, and later refreshes
   * only replace its source.
   */
  private readonly skills = new ArrayCollection<TianxianSkill>();

  /**
   * The groups and buttons are read while this runs, so the skin's parts must exist by then. The
   * refresh and items callbacks are evaluated later and follow the current selection. The level
   * tab names no group, refresh or items of its own here.
   */
  protected createTabs(): readonly CompanionTab[] {
    const { cfg } = this;
    return [
      { id: 528, button: this.tianxianTabBtn, dot: Badge.TianxianPage, kind: Tianxian_Level, descKey: 'tianxian_up' },
      {
        id: 529,
        button: this.xianweiTabBtn,
        dot: Badge.TianxianXianwei,
        func: Func.Func_TianxianUpStar,
        kind: Tianxian_Star,
        descKey: 'tianxian_upstar',
        grp: this.upStarGrp,
        refresh: () => this.refreshUpStarGrp(),
        // The second star item depends on the selected tianxian, while the first is the same for
        // all of them.
        items: () => [cfg.getUpStarItemId1(), cfg.getUpStarItemId2(this.auxIdSel)],
      },
      {
        id: 530,
        button: this.tianziTabBtn,
        dot: Badge.TianxianTianzi,
        func: Func.Func_TianxianUpStage,
        kind: Tianxian_Stage,
        descKey: 'tianxian_upstage',
        grp: this.upStageGrp,
        refresh: () => this.refreshUpStageGrp(),
        items: () => [cfg.getUpStageItemId()],
      },
      {
        id: 531,
        button: this.huahunTabBtn,
        dot: Badge.TianxianHuahun,
        func: Func.Func_TianxianHuahun,
        kind: Tianxian_Huahun,
        descKey: 'tianxian_huahun',
        grp: this.huahunGrp,
        refresh: () => this.refreshHuahunGrp(),
        items: () => [cfg.getHuahunUpgradeItemId(), cfg.getHuahunUpstageItemId()],
      },
    ].map((tab) => ({ ...tab, title: TianxianUtil.type2TitleStr(tab.kind) }));
  }

  /**
   * The groups of this class are set up first and the inherited setup runs last, so the skill
   * list, the buttons and their dots are already in place when it starts.
   */
  protected override initCommon(): void {
    this.initSkillAuxScroller();
    this.initPanelBtns();
    this.initUpStarGrp();
    this.initUpStageGrp();
    this.initHuahunGrp();
    super.initCommon();
  }
  private initSkillAuxScroller(): void {
    const rows = {
      dp: this.skills,
      ir: TianxianSkillItem_IR,
      irsn: 'tianxian_skillitem02',
      layout: new HorizontalLayout({ gap: 3, paddingLeft: 1, paddingTop: 1 }),
    };
    this.bindList(this.skillAuxScroller, rows);
    this.skillAuxScroller.scrollPolicyV = 'off';
    // The arrows work on the scroller that bindList has just filled, so this follows it.
    bindArrows(this, this.skillPreBtn, this.skillNextBtn, this.skillAuxScroller);
  }
  private initPanelBtns(): void {
    for (const button of [this.xianyuanBtn, this.xianyuanBtn2]) this.bindPanel(button, Panel.Panel_TianxianXianyuanUI);
    this.bindPanel(this.composeBtn, Panel.Panel_AuxComposeUI, { auxType: this.auxType });
    this.bindPanel(this.pillBtn, Panel.Panel_Aux2PillUI, { auxType: this.auxType });
    // The id has to be read at the tap, so the panel is opened from a callback. The buttons above
    // can use bindPanel because their arguments do not change with the selection.
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_TianxianDetailUI, { typeId: this.auxIdSel }));
  }
  private initUpStarGrp(): void {
    const { cfg } = this;
    this.bindTap(this.upStarBtn, () => this.upStar());
    this.bindTap(this.starSrcLabel, () => SysFuncSkipUtil.skipByItemId(cfg.getUpStarItemId1(), true));
    // Both the source link and the item's tip ask for the second item at the tap, since another
    // tianxian may need another item.
    this.bindTap(this.starItemSrcLabel, () => SysFuncSkipUtil.skipByItemId(cfg.getUpStarItemId2(this.auxIdSel), true));
    this.starItemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(cfg.getUpStarItemId2(this.auxIdSel)));
    this.starPayment.bindAutoBuy(this.starAutoBuyCheck);
    this.addDotImg(this.upStarBtn);
  }
  private initUpStageGrp(): void {
    this.bindTap(this.upStageBtn, () => this.upStage());
    this.bindTap(this.stageSrcLabel, () => SysFuncSkipUtil.skipByItemId(this.cfg.getUpStageItemId(), true));
    this.addDotImg(this.upStageBtn);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // These two notices can arrive without a request from this panel, so they lead to the same
    // changed() call as a successful soul step does.
    for (const id of [Net.NetMsg_AUX2_onTianxianXianyuanNty, Net.NetMsg_AUX2_onTianxianHuahunNty]) this.addNetMsgHdlr(id, () => this.changed());
  }
  protected override regDots(): void {
    super.regDots();
    for (const button of [this.xianyuanBtn, this.xianyuanBtn2]) this.regDot(Badge.TianxianXianyuan, button);
    this.regDot(Badge.TianxianPill, this.pillBtn);
    this.regDot(Badge.TianxianCompose, this.composeBtn);
  }
  /**
   * The dot of a member depends on the open tab: the same tianxian may be lit under star and dark
   * under stage.
   */
  protected isMemberLit(typeId: number): boolean {
    return DotUtil.isTianxianDotActive(typeId, this.tab.kind);
  }

  /**
   * Unlike isMemberLit, this asks for one fixed kind, so the open tab makes no difference.
   */
  protected override isArmourLit(typeId: number): boolean {
    return DotUtil.isTianxianDotActive(typeId, Dot_TianxianArmour);
  }

  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    const { auxIdSel: id, cfg, mgr } = this;
    show(this.isActive, this.xianyuanBtn);
    // The order matters, because the cell tells the kind of a skill by its place alone. With two
    // passive skills the list has four entries: index 1 is the active one, 2 the xian one, 3 and 4
    // the passive ones.
    const skillIds = [cfg.getActSkillId(id), cfg.getPassiveSkillId(id), ...cfg.getPassiveSkillList(id)];
    this.skills.source = skillIds.map((skillId, i) => ({ id, skillId, index: i + 1 }));
    this.totalFcLabel.text = UIUtil.getFcValueStr(mgr.getTianxianTotalFc());
    this.actCntLabel.text = String(mgr.getActiveCount());
    // The 4 is fixed in the text and not read from the config.
    this.battleCntLabel.text = `${mgr.getBattleCnt()}/4`;
  }

  private refreshUpStarGrp(): void {
    const { auxIdSel: id, mgr } = this;
    const star = mgr.getStarLv(id);
    const isTop = mgr.getStarLv(id) >= starLine.top(id);
    this.starAttrLabel.htmlText = attrTexts(this.starAttrs(star));
    // At the top there is no next star, so the attributes for star + 1 are not asked for and the
    // label shows the message instead.
    this.nextStarAttrLabel.htmlText = isTop ? SN.GS('aux_maxlv_tip') : attrTexts(this.starAttrs(star + 1));
    // The price must always hold two entries, since taking it apart like this fails on a shorter
    // one. A star that needs no second item is expressed by an amount of 0.
    const [[item1, need1], [item2, need2]] = starLine.price(id);
    this.starCostImg.source = BagCfg.ins().getMoneyIconUrl(item1);
    showItem(this.starCostNameLabel, this.starCostLabel, item1, need1);
    UIUtil.underlineByItemId(item1, this.starSrcLabel);
    const price = [this.starCostImg, this.starCostNameLabel, this.starCostLabel, this.starSrcLabel, this.starAutoBuyCheck];
    showEnd(isTop, price, [this.upStarBtn]);
    // The second item disappears both when none of it is needed and when the top star is reached.
    // Its parts are still filled below, only out of sight.
    show(need2 > 0 && !isTop, this.starItemGrp);
    UIUtil.initBagItem2ById(this.starItemComp, item2);
    showItem(this.starItemNameLabel, this.starItemLabel, item2, need2);
    UIUtil.underlineByItemId(item2, this.starItemSrcLabel);
    this.switchDotImg(this.upStarBtn, canRaise(starLine, id));
  }
  /**
   * The star is passed in, so the same method serves the current and the next column. Attributes
   * that come out as 0 are dropped later by attrTexts.
   */
  private starAttrs(star: number): AttrPair[] {
    const { auxIdSel: id, cfg } = this;
    return [
      [AttrType_Hp, cfg.getUpstarHp(id, star)],
      [AttrType_Atk, cfg.getUpstarAtk(id, star)],
      [AttrType_Defense, cfg.getUpstarDef(id, star)],
      [AttrType_XianAtk, cfg.getUpstarXianAtk(id, star)],
      [AttrType_XianAtk0, cfg.getUpstarXianAtk0(id, star)],
      [AttrType_XianDef, cfg.getUpstarXianDef(id, star)],
    ];
  }
  /**
   * A star costs two items, and they are handled differently: the first goes through the payment,
   * which may call back, while the second is only compared with the bag.
   */
  private upStar(): void {
    const id = this.auxIdSel;
    const [[item1, need1], [item2, need2]] = starLine.price(id);
    if (!this.isActive) return;
    // A first price of 0 is treated like the top star: the message appears and nothing is sent.
    if (starLine.lv(id) >= starLine.top(id) || !need1) return SN.AMTK('aux_maxlv_tip');
    // Nothing more happens in this pass unless the payment is settled. The callback starts the
    // method over, so the star, the price and the second item are checked again.
    if (!this.starPayment.settle({ itemId: item1, need: need1, buy: 'gold' }, () => this.upStar())) return;
    // If 5 are needed and 3 are held, missing is 2 and the panel for getting the item opens for
    // those 2. At 0 or below, the raise is sent with the cost type that the payment settled on.
    const missing = need2 - BagMgr.ins().getItemCountByItemId(item2);
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(item2, missing);
    else this.raise(TianxianUtil.type2UpType(Tianxian_Star)!, this.starPayment.kind);
  }

  private refreshUpStageGrp(): void {
    const { auxIdSel: id, mgr, cfg } = this;
    const stage = mgr.getStageLv(id);
    const isTop = mgr.getStageLv(id) >= stageLine.top(id);
    this.stageLabel.text = String(stage);
    // The bar gets the experience of the current stage as its range and the progress so far as its
    // value. maxProgress comes after both and is told whether the top is reached.
    this.stageExpBar.maximum = cfg.getUpstageExp(id, stage);
    this.stageExpBar.value = mgr.getStageExp(id);
    UIUtil.maxProgress(this.stageExpBar, isTop);
    this.stageAttrLabel.htmlText = attrTexts(this.stageAttrs(false));
    // As with stars, the next column is not looked up at the top.
    this.nextStageAttrLabel.htmlText = isTop ? SN.GS('aux_maxlv_tip') : attrTexts(this.stageAttrs(true));
    const [[itemId, need]] = stageLine.price(id);
    this.stageCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.stageCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    UIUtil.underlineByItemId(itemId, this.stageSrcLabel);
    showEnd(isTop, [this.stageCostGrp, this.stageCostImg, this.stageCostLabel, this.stageSrcLabel], [this.upStageBtn]);
    this.switchDotImg(this.upStageBtn, canRaise(stageLine, id));
  }
  /**
   * The flag picks the column: false gives the current values, true those after the next step. The
   * manager finds the stage itself, whereas starAttrs needs the star passed in.
   */
  private stageAttrs(next: boolean): AttrPair[] {
    const { auxIdSel: id, mgr } = this;
    return [
      [AttrType_Hp, mgr.getUpstageHp(id, next)],
      [AttrType_Atk, mgr.getUpstageAtk(id, next)],
      [AttrType_Defense, mgr.getUpstageDef(id, next)],
    ];
  }
  /**
   * There is no payment object here, so no auto-buy: a shortage opens the panel for getting the
   * item, and the player has to press the button again afterwards.
   */
  private upStage(): void {
    const id = this.auxIdSel;
    const [[itemId, need]] = stageLine.price(id);
    if (!this.isActive) return;
    if (stageLine.lv(id) >= stageLine.top(id) || !need) return SN.AMTK('aux_maxlv_tip');
    // With 10 needed and 4 held, missing is 6, which is the amount handed to the panel together
    // with a text that names the item. With enough in the bag the raise is sent with a fixed cost
    // type of 1.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing, BagCfg.ins().getItemName(itemId) + SN.GS('aux_item_count_not_enough'));
    else this.raise(TianxianUtil.type2UpType(Tianxian_Stage)!, 1);
  }
}

/**
 * Joins attributes into one text with a line for each, leaving out those that are 0: values of
 * 120, 0 and 30 give two lines. It may stand below the class because it is first called from
 * methods, after the module has loaded.
 */
const attrTexts = (attrs: readonly AttrPair[]): string =>
  attrs
    .filter(([, value]) => value > 0)
    .map((attr) => attrLine(attr, { sep: '+', colour: UIUtil.GREEN_COLOR1_STR }))
    .join('\n');
/** An item by its name, with what the player has of it. */
function showItem(nameLabel: Label, label: Label, itemId: number, need: number): void {
  // Holding 3 of 5 reads (3/5) in red, and holding exactly 5 already turns it green. The name is
  // coloured by the item's quality, independent of the amount.
  const held = BagMgr.ins().getItemCountByItemId(itemId);
  nameLabel.htmlText = UIUtil.getNameTextFlowByQuality(BagCfg.ins().getItemName(itemId), BagCfg.ins().getItemQuality(itemId));
  label.text = `(${held}/${need})`;
  label.textColor = held >= need ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
}
