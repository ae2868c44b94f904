/*
 * Fills in for partners what CompanionPanel leaves open: the tabs, the buttons to other panels,
 * the messages that cause a redraw, and the contents of the detail and skill groups. The selected
 * partner, auxIdSel, is the state they share. Handlers are bound once and read it when they run,
 * so they follow the selection. Values flow from the cfg, the manager and the intimacy helpers
 * into labels and dots on refresh, while a tap opens another panel or raises the skill star
 * through skillStarLine.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { FuncCfg } from '../../app/FuncCfg';
import { FuncUtil } from '../../app/FuncUtil';
import { SN } from '../../boot/SN';
import { canRaise } from '../../common/growth/Line';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { openPanel } from '../../common/openPanel';
import { GlobalUtil } from '../../common/GlobalUtil';
import * as UIUtil from '../../common/UIUtil';
import { AuxFazhenUI } from '../../growth/aux1/AuxFazhenUI';
import { AuxXianweiUI } from '../../growth/aux1/AuxXianweiUI';
import { markRewardedLine } from '../../growth/aux1/eventMarks';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { Aux2SkillTip2UI } from '../../growth/aux2/Aux2SkillTip2UI';
import { CompanionPanel, type CompanionTab } from '../../growth/aux2/CompanionPanel';
import { sharedLevels } from '../../growth/aux2/levels';
import { showStarItem } from '../../growth/aux2/starItem';
import { AuxType_fazhen, AuxType_partner, AuxType_xianwei } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import { LocalMsg_PARTNERJIBAN_GotoPartner } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Shop_Partner } from '../../ids/shops';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import type { Aux2PartnerCfg } from './Aux2PartnerCfg';
import type { Aux2PartnerMgr } from './Aux2PartnerMgr';
import { Dot_Partner, Dot_PartnerSkillStar } from './dotKinds';
import { skillStarLine } from './lines';
import { PartnerIntimacyMgr } from './PartnerIntimacyMgr';
import { PartnerIntimacyUtil } from './PartnerIntimacyUtil';
import { PartnerItem_IR } from './PartnerItem_IR';
import type { PartnerSkillCell } from './PartnerStarCell';
import { Tab_Fazhen, Tab_JibanPartner, Tab_PartnerSkill, Tab_PartnerUp, Tab_Xianwei } from './tabs';

/** Messages that change the panel, beside those that change any companion. */
const CHANGES = [Net.NetMsg_INTIMACY_UpIntimacy, Net.NetMsg_INTIMACY_BreakUpIntimacy, Net.NetMsg_INTIMACY_onIntimacyInfoNty];

/** The partners, of whom two fight beside the role. They rise in level and in the star of their skill; two more tabs raise what they wear. */
export class PartnerUI extends CompanionPanel {
  readonly pskinName = 'partnerUISkin';
  declare upBtn: Button;
  declare skillBtn: Button;
  declare fazhenBtn: Button;
  declare xianweiBtn: Button;
  declare detailBtn: Button;
  declare totalAttrBtn: Button;
  declare qiyuanBtn: Button;
  declare intimacyBtn: Button;
  declare jibanBtn: Button;
  declare detailSkillComp: PartnerSkillCell;
  declare detailSkillNameLabel: Label;
  declare totalFcLabel: Label;
  declare actCntLabel: Label;
  declare skillGrp: Group;
  declare curSkillComp: PartnerSkillCell;
  declare nextSkillComp: PartnerSkillCell;
  declare skillArrowImg: Image;
  declare skillDescLabel: Label;
  declare starItemComp: ItemCell;
  declare starItemNameLabel: Label;
  declare starCostLabel: Label;
  declare starHeldLabel: Label;
  declare starSrcLabel: Label;
  declare upStarBtn: Button;

  protected readonly auxType = AuxType_partner;
  protected readonly levels = sharedLevels(AuxType_partner);
  protected override readonly stopsAtTop = false;
  protected override readonly sideBtnsClick = false;
  protected override readonly battlePanel = Panel.Panel_PartnerBattleUI;
  protected readonly cell = { ir: PartnerItem_IR, irsn: 'partner_item02' };

  private get mgr(): Aux2PartnerMgr {
    return Aux2Mgr.ins().getMgr(AuxType_partner);
  }
  private get cfg(): Aux2PartnerCfg {
    return Aux2Mgr.ins().getCfg(AuxType_partner);
  }

  /**
   * Each entry uses its tab id as its kind too. The skill tab brings its own group with a refresh
   * and the item it spends; fazhen and xianwei instead name a func and a page that is built by a
   * function.
   */
  protected createTabs(): readonly CompanionTab[] {
    return [
      { id: Tab_PartnerUp, button: this.upBtn, dot: Badge.PartnerUp, kind: Tab_PartnerUp, descKey: 'partner_up' },
      {
        id: Tab_PartnerSkill,
        button: this.skillBtn,
        dot: Badge.PartnerUpstar,
        kind: Tab_PartnerSkill,
        descKey: 'partner_skill',
        grp: this.skillGrp,
        withDetail: true,
        refresh: () => this.refreshSkillGrp(),
        // A function and not a fixed list, because the item depends on the partner that is
        // selected at the time of the call.
        items: () => [this.cfg.getStarItemId(this.auxIdSel)],
      },
      {
        id: Tab_Fazhen,
        button: this.fazhenBtn,
        dot: Badge.Fazhen,
        func: Func.Func_Fazhen,
        kind: Tab_Fazhen,
        descKey: 'partner_fazhen',
        // Wrapped in a function so that no page is built while the list of tabs is being made.
        page: () => new AuxFazhenUI({ auxType: AuxType_fazhen }),
      },
      {
        id: Tab_Xianwei,
        button: this.xianweiBtn,
        dot: Badge.Xianwei,
        func: Func.Func_Xianwei,
        kind: Tab_Xianwei,
        descKey: 'partner_xianwei',
        page: () => new AuxXianweiUI({ auxType: AuxType_xianwei }),
      },
    ];
  }

  protected override initCommon(): void {
    this.initPanelBtns();
    this.initSkillGrp();
    super.initCommon();
  }
  /**
   * The arrows read auxIdSel at the tap. Taken out here like auxType, it would stay at the partner
   * that was selected when the buttons were bound.
   */
  private initPanelBtns(): void {
    const { auxType } = this;
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_PartnerDetailUI, { typeId: this.auxIdSel }));
    this.bindTap(this.totalAttrBtn, () => openPanel(Panel.Panel_PartnerTotalAttrUI, { auxType, typeId: this.auxIdSel }));
    this.bindPanel(this.qiyuanBtn, Panel.Panel_PartnerQiyuanTipUI);
    this.bindTap(this.intimacyBtn, () => this.openIntimacy());
    // The check stands left of &&, so the hub is not opened when it returns false.
    this.bindTap(this.jibanBtn, () => FuncUtil.checkFuncOpen(Func.Func_Jiban) && openPanel(Panel.Panel_JibanUI, { tabType: Tab_JibanPartner }));
    this.addDotImg(this.intimacyBtn);
  }
  /**
   * The checks run from the general to the particular: first whether the function is open, then
   * whether this partner has come far enough. Who has not is told the level needed, which is put
   * in place of PARAM1. With a needed level of 5, a partner at level 4 brings the message and one
   * at level 5 the panel.
   */
  private openIntimacy(): void {
    if (!FuncUtil.checkFuncOpen(Func.Func_PartnerIntimacy)) return;
    if (PartnerIntimacyMgr.ins().isActiveIntimacy(this.auxIdSel)) return openPanel(Panel.Panel_PartnerIntimacyUI, { selId: this.auxIdSel });
    SN.AMT(SN.GS('partner_intimacy_lv_limit').replace('PARAM1', String(GlobalUtil.ins().getValue('partner_intimacy_open_lv'))));
  }
  /**
   * The detail cell and the current cell explain the present star, the next cell the one after it.
   * The dot of the upgrade button is only added here; refreshSkillGrp switches it.
   */
  private initSkillGrp(): void {
    const tip = (cell: PartnerSkillCell, next: number): void => cell.iconImg.aett(() => this.openSkillTip(next));
    tip(this.detailSkillComp, 0);
    tip(this.curSkillComp, 0);
    tip(this.nextSkillComp, 1);
    this.starItemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.cfg.getStarItemId(this.auxIdSel)));
    this.bindLink(this.starSrcLabel, () => openPanel(Panel.Panel_ItemShop, { shopId: Shop_Partner }), false);
    this.bindTap(this.upStarBtn, () => this.raiseSkillStar(skillStarLine));
    this.addDotImg(this.upStarBtn);
  }
  /** `next`: so many stars above the present one. */
  private openSkillTip(next: number): void {
    const { auxType, auxIdSel: id } = this;
    // The star is read at the tap: with a partner at star 3, the current cell opens the tip for 3
    // + 0 and the next cell the tip for 3 + 1.
    openPanel(Panel.Panel_Aux2SkillTip2UI, Aux2SkillTip2UI.genTipData(auxType, this.cfg.getActSkillId(id), this.mgr.getUpSkillStarLv(id) + next, id));
  }

  /**
   * The reactions differ in weight. Messages of intimacy and bonds run changed(), a change of coin
   * redraws the upgrade group alone, and a change of items adds only the dot of the intimacy
   * button to what the base class does.
   */
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    for (const id of CHANGES) this.addNetMsgHdlr(id, () => this.changed());
    this.addNetMsgHdlr(Net.NetMsg_PARTNERJIBAN_ActivityPartnerJiban, () => this.changed());
    // Skipped while the group is hidden, so coin that comes in on another tab costs no redraw.
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onCoinChange, () => this.upgradeGrp.visible && this.refreshUpgradeGrp());
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshIntimacyBtn());
  }
  protected override regLocalMsgHdlrs(): void {
    super.regLocalMsgHdlrs();
    this.addLocalMsgListener(LocalMsg_PARTNERJIBAN_GotoPartner, ({ typeId }) => this.showMember(typeId));
  }
  protected override regDots(): void {
    super.regDots();
    // This dot belongs to a badge and does not depend on the selection. That of the intimacy
    // button does, so refreshIntimacyBtn switches it by hand.
    this.regDot(Badge.PartnerJiban, this.jibanBtn);
  }
  /**
   * The same partner can be lit on one tab and dark on another: the skill tab asks for the star
   * alone, the upgrade tab for Dot_Partner. On the tabs of fazhen and xianwei the result is false
   * for each partner.
   */
  protected isMemberLit(typeId: number): boolean {
    if (this.tabType === Tab_PartnerSkill) return DotUtil.isPartnerDotActive(typeId, Dot_PartnerSkillStar);
    return this.tabType === Tab_PartnerUp && DotUtil.isPartnerDotActive(typeId, Dot_Partner);
  }

  /** Also redraws for the items that raise intimacy, since these light the strip too. */
  protected override concerns(itemId: number): boolean {
    return super.concerns(itemId) || itemId === PartnerIntimacyUtil.getUpItemId() || itemId === PartnerIntimacyUtil.getBreakItemId();
  }

  protected override refresh(): void {
    super.refresh();
    // The keys are the aux types and the values the tab buttons that stand for them; a further
    // worn line with its own tab would need its pair here.
    markRewardedLine({ [AuxType_fazhen]: this.fazhenBtn, [AuxType_xianwei]: this.xianweiBtn });
  }
  /**
   * Runs the base class first, so that what is written here stays, above all the fc with the share
   * of intimacy added.
   */
  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    const { auxIdSel: id, cfg, mgr } = this;
    const skillId = cfg.getActSkillId(id);
    // A partner that is not active is drawn at star 0, whatever the manager holds for it.
    this.detailSkillComp.showSkill(id, this.isActive ? mgr.getUpSkillStarLv(id) : 0);
    this.detailSkillNameLabel.text = cfg.getActSkillName(skillId);
    // Intimacy is kept apart from the manager's fc, so it is added both here for the one partner
    // and below for the total. Adding it in only one place would make the two labels disagree.
    UIUtil.setFcComp(this.fcComp, mgr.getFc(id) + PartnerIntimacyUtil.calOneFc(id));
    this.totalFcLabel.text = UIUtil.getFcValueStr(mgr.getTotalFc() + PartnerIntimacyUtil.calAllFc());
    // Active partners over configured ones: 3 active of 12 read 3/12.
    this.actCntLabel.text = `${mgr.getActiveCount()}/${cfg.getAllBaseCnfIds().length}`;
    // Being visible and being open are separate checks. The button may be seen before the function
    // opens, and then checkFuncOpen in initPanelBtns stops the tap.
    show(FuncCfg.ins().isVisible(Func.Func_Jiban), this.jibanBtn);
    this.refreshIntimacyBtn();
  }
  /**
   * Has its own method because it must follow two things: the selection, through refreshDetailGrp,
   * and the bag, through the item message.
   */
  private refreshIntimacyBtn(): void {
    this.switchDotImg(this.intimacyBtn, PartnerIntimacyUtil.isShowDot(this.auxIdSel));
  }
  private refreshSkillGrp(): void {
    const { auxIdSel: id, cfg } = this;
    const star = skillStarLine.lv(id);
    // With >= a star above the top counts as the top as well.
    const isTop = star >= skillStarLine.top(id);
    this.curSkillComp.showSkill(id, star);
    // Drawn at the top too, with a star beyond it; the next line then hides the cell together with
    // the arrow.
    this.nextSkillComp.showSkill(id, star + 1);
    show(!isTop, this.nextSkillComp, this.skillArrowImg);
    this.skillDescLabel.htmlText = cfg.getActSkillDescByStarLv(cfg.getActSkillId(id), star);
    // The price is a list of pairs of item and count, and skillStarLine gives exactly one pair. At
    // the top the item is still shown, but with 0 in place of the count.
    const [[itemId, need]] = skillStarLine.price(id);
    // The panel passes itself, since it carries the cell and the labels for the star item.
    showStarItem(this, [itemId, isTop ? 0 : need], cfg.getQuality(id));
    this.switchDotImg(this.upStarBtn, canRaise(skillStarLine, id));
  }
}
