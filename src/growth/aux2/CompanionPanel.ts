import { FuncCfg } from '../../app/FuncCfg';
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { SN } from '../../boot/SN';
import { actParts, bindActivation, showActivation } from '../../common/growth/activation';
import { isBelowTop, type Line } from '../../common/growth/Line';
import type { Bill } from '../../common/growth/payment';
import { showEnd } from '../../common/growth/showEnd';
import { showHeld } from '../../common/growth/showHeld';
import { StepRun } from '../../common/growth/StepRun';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { IconStrip } from '../../common/lists/IconStrip';
import { sortBy } from '../../common/lists/sortBy';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import { UnlockNewFormUI } from '../../common/UnlockNewFormUI';
import * as UIUtil from '../../common/UIUtil';
import { LocalMsg_AUX2_BattleChange } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Panel_ArmourUI, Panel_CoinNotEnough, Panel_UnlockNewFormUI } from '../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, ProgressBar, Scroller } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { Armour_Stage } from '../aux1/armour/armourKinds';
import { ArmourUtil } from '../aux1/armour/ArmourUtil';
import { askForUpgradePill, heldUpgradePill } from '../aux1/pills';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import type { Aux2BaseMgr } from './Aux2BaseMgr';
import { Aux2Mgr } from './Aux2Mgr';
import { Aux2Util } from './Aux2Util';
import type { CompanionCell, CompanionData } from './CompanionCell';
import { genAuxSortOrder } from './genAuxSortOrder';
import type { LevelLine } from './levels';

export interface CompanionTab extends Tab {
  /** What badges call the tab; 0 where there are none. */
  kind: number;
  /** The function of the game that opens the tab. A tap before that tells what is missing; without the function the button is hidden. */
  func?: number;
  /** The word in the panel's title while the tab is open; without it the skin's title stays. */
  title?: string;
  /** The group that the tab shows for a companion that the player owns, in place of the detail group. */
  grp?: Group;
  refresh?: () => void;
  /** The detail group stays beside the tab's own. */
  withDetail?: true;
  /** The strip gives way to the tab's own group. */
  noStrip?: boolean;
  /** A change of these items redraws the tab. */
  items?: () => readonly number[];
}

/** Milliseconds after a change until the strip is sorted anew. */
const SETTLED = 500;

/**
 * The hub of a companion line: a strip of all its members, and of the chosen one the figure, its activation,
 * its place in the line-up and its level. What else it can be raised in has tabs of its own.
 */
export abstract class CompanionPanel extends TabHubUI<{ tabType?: number } | void, CompanionTab> {
  declare titleLabel?: Label;
  /** The strip with its arrows. */
  declare auxScrollerGrp: Group;
  declare auxScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  /** The figure with its name; tabs with a page of their own go without. */
  declare figureGrp?: Group;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare detailGrp: Group;
  /** What a subclass adds to the detail group. */
  declare ownDetailGrp?: Group;
  declare fcComp: FcCell;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare showBtn?: Button;
  declare battleBtn?: Button;
  declare restBtn?: Button;
  /** Only lines that wear armour have it. */
  declare armourBtn?: Button;
  declare actGrp: Group;
  declare actItemComp: ItemCell;
  declare actItemNameLabel: Label;
  declare actItemCostLabel: Label;
  declare activeBtn: Button;
  declare getSrcLabel?: Label;
  declare srcLabel: Label;
  declare upgradeGrp: Group;
  declare expBar: ProgressBar;
  /** Lies behind `expBar` and adds the extra exp. */
  declare extraExpBar?: ProgressBar;
  /** All that the next level costs; some skins have no group for it. */
  declare upgradeCostGrp?: Group;
  declare upgradeCostImg: Image;
  declare upgradeCostLabel: Label;
  /** A link to where more of the upgrade item comes from. */
  declare upgradeSrcLabel?: Label;
  declare upgradeCoinLabel?: Label;
  declare autoBuyCheck: CheckBox;
  declare upgradeBtn: Button;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;
  /** Uses a pill that raises the level. */
  declare auxUpgradeDanBtn?: Button;

  protected abstract readonly auxType: number;
  /** The level that the detail group raises. */
  protected abstract readonly levels: LevelLine;
  /** The `type` that the request for a level has. */
  protected readonly levelType: number = 0;
  /** Past the last row the panel sends nothing; otherwise the server says where levels end. */
  protected readonly stopsAtTop: boolean = true;
  /** The panel that chooses a place in the line-up; 0 for a line that has slots of its own. */
  protected readonly battlePanel: number = 0;
  /** The cells of the strip of companions. */
  protected abstract readonly cell: { ir: new () => CompanionCell; irsn: string };
  protected override readonly tabSound = false;
  /** Whether the buttons that show a companion to others and that use a pill click when tapped. */
  protected readonly sideBtnsClick: boolean = true;
  /** The chosen companion; -1 while none is. */
  protected auxIdSel = -1;
  protected strip!: IconStrip<CompanionData>;
  protected readonly level = new StepRun({
    panel: this,
    bill: () => this.levelBill(),
    send: (costType, replied) => this.raise(this.levelType, costType, replied),
    changed: () => this.refreshUpgradeGrp(),
    useGold: this.levelTakesGold,
  });
  private readonly mcCompGrp = new McCompGrp(RoleMgr.ins().getProfession());
  private sorting?: { running: boolean };
  /** Companions whose activation was asked for and not answered yet. */
  private readonly activating = new Set<number>();

  protected get aux2BaseMgr(): Aux2BaseMgr {
    return Aux2Mgr.ins().getMgr(this.auxType);
  }
  protected get aux2BaseCfg(): Aux2BaseCfg {
    return Aux2Mgr.ins().getCfg(this.auxType);
  }
  protected get isActive(): boolean {
    return this.aux2BaseMgr.isActive(this.auxIdSel);
  }
  /** Missing level items are bought with gold from the start, not with bound gold. */
  protected get levelTakesGold(): boolean {
    return false;
  }
  protected get tab(): CompanionTab {
    return this.tabs.find(({ id }) => id === this.tabType)!;
  }
  protected get firstTab(): number {
    return this.tabs.find(({ id }) => id === this.data?.tabType)?.id ?? this.tabs[0].id;
  }

  /** The badge of a member on the present tab, as far as its rules say; the arrows show it for those out of sight. */
  protected abstract isMemberLit(typeId: number): boolean;

  protected override initCommon(): void {
    super.initCommon();
    for (const { func, button } of this.tabs) if (func && button) button.visible = FuncCfg.ins().isVisible(func);
    this.mcCompGrp.standIn(this.mcGrp);
    this.initStrip();
    this.initDetailGrp();
    this.initUpgradeGrp();
    this.replaceAuxScroller();
    this.auxIdSel = this.strip.selected = this.strip.ids[0] ?? -1;
  }
  private initStrip(): void {
    this.strip = new IconStrip<CompanionData>(this, {
      scroller: this.auxScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ...this.cell,
      item: (id, sel) => ({ auxType: this.auxType, id, sel, kind: this.tab.kind }),
      picked: (id) => this.select(id),
      lit: (id) => this.isMemberLit(id),
    });
  }
  private initDetailGrp(): void {
    bindActivation(actParts(this), () => this.aux2BaseCfg.getActItemId(this.auxIdSel));
    this.bindTap(this.activeBtn, () => this.activate());
    this.bindTap(this.restBtn, () => this.rest());
    this.bindTap(this.battleBtn, () => this.openBattlePanel());
    this.bindTap(this.showBtn, () => this.display(), this.sideBtnsClick);
    this.bindTap(this.armourBtn, () => this.openArmour());
    for (const button of [this.activeBtn, this.battleBtn, this.armourBtn]) this.addDotImg(button);
  }
  /** Needs the function of the armour's first tab, on which its parts are composed. */
  private openArmour(): void {
    const { auxType, auxIdSel: typeId } = this;
    if (FuncUtil.checkFuncOpen(ArmourUtil.ArmourType2FuncId(auxType, Armour_Stage)!)) openPanel(Panel_ArmourUI, { auxType, typeId });
  }
  private initUpgradeGrp(): void {
    this.level.bind({ up: this.upgradeBtn, auto: this.autoUpgradeBtn, cancel: this.cancelUpgradeBtn, autoBuy: this.autoBuyCheck });
    this.bindTap(this.auxUpgradeDanBtn, () => askForUpgradePill(this.auxType, this.auxIdSel), this.sideBtnsClick);
    this.bindTap(this.upgradeSrcLabel, () => SysFuncSkipUtil.skipByItemId(this.levelCost().itemId, true), false);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.addDotImg(button);
  }
  protected override regNetMsgHdlrs(): void {
    const changes = [Net.NetMsg_AUX2_onAux2BriefInfoNty, Net.NetMsg_AUX2_onAux2InstanceInfoNty, Net.NetMsg_AUX2_onAux2ChangeBattleState];
    const limits = [Net.NetMsg_PLAYER_onPlayerUpgrade, Net.NetMsg_PLAYER_onVipChange];
    for (const id of [...changes, ...limits, Net.NetMsg_ARMOUR_onSingleArmourInfoNty]) this.addNetMsgHdlr(id, () => this.changed());
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => this.concerns(itemId) && this.changed());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_AUX2_BattleChange, () => this.delayReplaceAuxScroller());
  }
  /** A change of the item is seen on the present tab. */
  protected concerns(itemId: number): boolean {
    if (this.isActive && this.tab.items) return this.tab.items().includes(itemId);
    const pills = Object.values(BagCfg.ins().getAuxUpgradeDanItemIds(this.auxType) ?? {});
    return [this.aux2BaseCfg.getActItemId(this.auxIdSel), ...this.levelItems, ...pills].includes(itemId);
  }
  /** Badges are settled a moment after the change that caused them, so the strip is sorted once more. */
  protected override onDotsChanged(): void {
    this.refreshArmourDot();
    this.delayReplaceAuxScroller();
  }

  override selTab(tabType: number): void {
    const tab = this.tabs.find(({ id }) => id === tabType);
    if (!tab || (this.strip && tab.func && !FuncUtil.checkFuncOpen(tab.func))) return;
    super.selTab(tabType);
    if (!this.strip) return;
    this.endRuns(); // what spends by itself ends with the tab
    this.replaceAuxScroller();
    this.refresh();
  }
  /** Shows another companion. An automatic run is not stopped: it goes on with that one. */
  protected select(typeId: number): void {
    if (typeId === this.auxIdSel) return;
    this.auxIdSel = this.strip.selected = typeId;
    this.refresh();
  }
  /** Shows the companion that another panel refers to. */
  protected showMember(typeId: number): void {
    this.selTab(this.tabs[0].id);
    this.select(typeId);
    this.strip.scrollTo(typeId);
  }
  protected changed(): void {
    this.refresh();
    this.strip.redraw();
    this.delayReplaceAuxScroller();
  }
  protected replaceAuxScroller(): void {
    const ids = this.aux2BaseCfg.getAllBaseCnfIds();
    this.strip.show(sortBy(ids, (id) => -genAuxSortOrder(this.auxType, id)));
  }
  protected delayReplaceAuxScroller(): void {
    if (!this.sorting?.running) this.sorting = this.after(SETTLED, () => this.replaceAuxScroller());
  }

  protected override refresh(): void {
    const { tab, isActive } = this;
    const own = isActive && !!tab.grp;
    show(!tab.page, this.figureGrp);
    show(!tab.page && !(own && tab.noStrip), this.auxScrollerGrp);
    for (const { grp } of this.tabs) show(own && grp === tab.grp, grp);
    show(!tab.page && (!own || !!tab.withDetail), this.detailGrp, this.ownDetailGrp);
    if (tab.title && this.titleLabel) this.titleLabel.text = UIUtil.getTitleStr(tab.title);
    if (tab.page || this.auxIdSel < 0) return;
    this.refreshBaseGrp();
    if (this.detailGrp.visible) this.refreshDetailGrp();
    if (isActive) tab.refresh?.();
  }
  /** What the shown figure wears; lines with several looks override it. */
  protected get looks(): Readonly<Record<number, number>> {
    return { [this.auxType]: this.auxIdSel };
  }
  protected refreshBaseGrp(): void {
    this.mcCompGrp.refresh(this.looks);
    this.nameLabel.text = this.aux2BaseMgr.getName(this.auxIdSel);
    UIUtil.initAuxColourItemName(this.nameLabel, this.auxIdSel, this.auxType, true);
  }
  protected refreshDetailGrp(): void {
    const { auxIdSel: id, isActive, aux2BaseMgr: mgr } = this;
    const stands = mgr.isBattle(id) || mgr.isPrepare(id);
    const joins = isActive && !!this.battlePanel;
    show(isActive, this.lvGrp, this.armourBtn);
    show(joins, this.showBtn);
    this.refreshArmourDot();
    show(isActive && !this.tab.grp, this.upgradeGrp);
    show(joins && stands, this.restBtn);
    show(joins && !stands, this.battleBtn);
    show(!isActive, this.inactImg, this.actGrp);
    this.switchDotImg(this.battleBtn, mgr.hasEmptyBattlePos());
    this.lvLabel.text = String(mgr.getLv(id));
    UIUtil.setFcComp(this.fcComp, mgr.getFc(id));
    if (isActive) this.refreshUpgradeGrp();
    else this.refreshActGrp();
  }
  private refreshActGrp(): void {
    this.switchDotImg(this.activeBtn, showActivation(actParts(this), [this.aux2BaseCfg.getActItemId(this.auxIdSel), 1]));
    if (this.activating.has(this.auxIdSel)) show(false, this.activeBtn);
  }
  private refreshArmourDot(): void {
    this.switchDotImg(this.armourBtn, this.isArmourLit(this.auxIdSel));
  }
  protected isArmourLit(_typeId: number): boolean {
    return false;
  }

  protected refreshUpgradeGrp(): void {
    const { auxIdSel: id, levels } = this;
    const { itemId, need } = this.levelCost();
    const isTop = levels.lv(id) >= levels.top(id);
    const exp = this.aux2BaseMgr.getExp(id);
    const extra = this.aux2BaseMgr.getExtraExp(id);
    for (const [bar, value] of [[this.expBar, exp] as const, [this.extraExpBar, exp + extra] as const]) {
      show(!!levels.exp, bar);
      if (!bar || !levels.exp) continue;
      bar.maximum = levels.exp(id);
      bar.value = value;
      UIUtil.maxProgress(bar, isTop);
    }
    this.upgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.upgradeCostLabel, this.heldLevelItems, need);
    if (this.upgradeSrcLabel) UIUtil.underlineByItemId(itemId, this.upgradeSrcLabel);
    this.refreshCoin();
    const price = [this.upgradeCostGrp, this.upgradeCostImg, this.upgradeCostLabel, this.upgradeCoinLabel, this.upgradeSrcLabel];
    const isEnd = isTop && (this.stopsAtTop || !need);
    showEnd(isEnd, [...price, this.autoBuyCheck], [this.upgradeBtn, this.autoUpgradeBtn]);
    const ready = this.isActive && isBelowTop(levels, id) && need > 0 && this.heldLevelItems >= need && this.hasCoin && !this.level.running;
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, ready);
    show(!this.level.running, this.autoUpgradeBtn);
    show(this.level.running, this.cancelUpgradeBtn);
    show(!isEnd && !!heldUpgradePill(this.auxType), this.auxUpgradeDanBtn);
  }
  private get levelCoin(): number {
    return this.levels.coin?.(this.auxIdSel) ?? 0;
  }
  private get hasCoin(): boolean {
    return RoleMgr.ins().getCoin() >= this.levelCoin;
  }
  private refreshCoin(): void {
    if (!this.upgradeCoinLabel) return;
    this.upgradeCoinLabel.text = String(this.levelCoin);
    this.upgradeCoinLabel.textColor = this.hasCoin ? UIUtil.BROWN_COLOR1 : UIUtil.RED_COLOR1;
  }
  /** The items of the next level; a line without a limited item, or with other rules of buying, says so. */
  protected levelCost(): Bill {
    const [[itemId, need]] = this.levels.price(this.auxIdSel);
    return { itemId, extraItem: this.aux2BaseMgr.getUpgradeLimitItemId(), need };
  }
  private get levelItems(): readonly number[] {
    const { itemId, extraItem = 0 } = this.levelCost();
    return [itemId, extraItem];
  }
  private get heldLevelItems(): number {
    return this.levelItems.reduce((sum, itemId) => sum + (itemId ? BagMgr.ins().getItemCountByItemId(itemId) : 0), 0);
  }
  /** What the next level takes; nothing when there is none, and the player has been told why. */
  protected levelBill(): Bill | undefined {
    const { auxIdSel: id, levels } = this;
    if (!this.isActive) return undefined;
    const bill = this.levelCost();
    if ((this.stopsAtTop && levels.lv(id) >= levels.top(id)) || !bill.need) {
      SN.AMTK('aux_maxlv_tip');
      return undefined;
    }
    if (!this.hasCoin) {
      openPanel(Panel_CoinNotEnough);
      return undefined;
    }
    return bill;
  }
  /** One step of any line of the chosen companion, by the `type` of its request. */
  protected raise(type: number, costType: number, replied: (goOn: boolean) => void = () => {}): void {
    const done = (reply: Messages['Aux2UpgradeRes']): void => {
      if (!reply.retcode && type === this.levelType && this.levels.exp) UIUtil.playupgradeExpEff(this.expBar);
      replied(!reply.retcode && !this.endsRun(reply));
      this.changed();
    };
    const params = { auxType: this.auxType, typeId: this.auxIdSel, costType, type };
    this.requestOnce(Net.NetMsg_AUX2_Upgrade, params, done, `line ${type} of ${params.typeId}`, () => replied(false));
  }
  /** Some lines stop at each level that is gained. */
  protected endsRun(_reply: Messages['Aux2UpgradeRes']): boolean {
    return false;
  }

  /** The star that is also the level of the active skill. */
  protected raiseSkillStar(line: Line): void {
    const { auxType, auxIdSel: typeId, aux2BaseCfg: cfg } = this;
    const [[itemId, need]] = line.price(typeId);
    if (line.lv(typeId) >= line.top(typeId) || !need) return SN.AMTK('partner_skill_lv_max');
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    this.requestOnce(Net.NetMsg_AUX2_UpgradeSkill, { auxType, typeId }, () => {
      this.changed();
      SN.AMT(cfg.getActSkillName(cfg.getActSkillId(typeId)) + SN.GS('partner_up_skill_success'));
    });
  }

  private activate(): void {
    const { auxType, auxIdSel: typeId } = this;
    const answered = (): void => {
      this.activating.delete(typeId);
      this.replaceAuxScroller();
      this.refresh();
    };
    const done = (): void => {
      answered();
      const desc = this.aux2BaseCfg.getActiveContributeTip(typeId);
      openPanel(Panel_UnlockNewFormUI, UnlockNewFormUI.genData(UnlockNewFormUI.COMMON, desc, RoleMgr.ins().getProfession(), { [auxType]: typeId }));
    };
    this.activating.add(typeId);
    this.refreshActGrp();
    this.requestMsg(Net.NetMsg_AUX2_Active, { auxType, typeId }, done, answered);
  }
  private rest(): void {
    const { auxType, auxIdSel: typeId } = this;
    if (this.aux2BaseMgr.getBattlePos(typeId) < 0) return SN.AMT('invalid pos');
    const battles = this.aux2BaseMgr.getBattleIds();
    Aux2Util.rest(battles, typeId);
    this.requestOnce(Net.NetMsg_AUX2_onAux2ChangeBattleState, { auxType, battles }, undefined, 'line-up'); // the next one builds on the answer
  }
  private openBattlePanel(): void {
    openPanel(this.battlePanel, { auxType: this.auxType, typeId: this.auxIdSel, battles: this.aux2BaseMgr.getBattleIds() });
  }
  /** Shows the companion to the other players. */
  private display(): void {
    const { auxType, auxIdSel: petId } = this;
    if (this.aux2BaseMgr.isCanShow()) this.requestMsg(Net.NetMsg_AUX2_PetDisplay, { auxType, petId }, () => SN.AMTK('display_info_tip'));
  }
}
