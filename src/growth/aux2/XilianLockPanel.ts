import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { Selection } from '../../common/lists/Selection';
import { openPanel } from '../../common/openPanel';
import { askOnce, askWhile, confirm } from '../../common/tip/confirm';
import * as UIUtil from '../../common/UIUtil';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../ids/costs';
import * as Net from '../../ids/netMessages';
import { Panel_Aux2SkillTipUI } from '../../ids/panels';
import { forThisLogin, singlePerRole } from '../../platform/single';
import type { Button, CheckBox, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { VipUtil } from '../../shop/recharge/VipUtil';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import { Aux2BaseMgr } from './Aux2BaseMgr';
import { Aux2Mgr } from './Aux2Mgr';
import { Aux2SkillTipUI, Skill_Passive } from './Aux2SkillTipUI';
import { Aux2Util } from './Aux2Util';
import type { XilianSkillCell } from './XilianSkillCell';

const TIP_COLOUR = 'ff7800';
/** The places that the player has locked, by companion; kept when the panel closes. */
const savedLocks = singlePerRole(() => new Map<string, readonly number[]>());

/** Rolls the passive skills of a companion anew. The player keeps the old ones or takes the new, and can lock some of them before. */
export abstract class XilianLockPanel extends PanelUILayer<{ typeId: number }> {
  protected override readonly redrawsOn = [Net.NetMsg_AUX2_onAux2InstanceInfoNty];
  /** Items of one reroll. */
  static readonly ITEM_COST_CNT = 1;
  /** From this grade on a skill is not rolled away without a question; for the highest one the question comes each time. */
  static readonly XILIAN_TIP_SKILL_LV = 5;
  static readonly XILIAN_SKILL_MAX_LV = 7;

  declare bgComp?: BgComp;
  declare skillCompList: Parts<XilianSkillCell, 6>;
  declare nextSkillCompList: Parts<XilianSkillCell, 6>;
  declare lockTipLabel: Label;
  declare itemImg: Image;
  declare itemCntLabel: Label;
  declare advItemImg: Image;
  declare advItemCntLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare xilianBtn: Button;
  declare advXilianBtn: Button;
  declare changeBtn: Button;
  /** Shows how often the skills were rerolled. */
  declare xilianStarComp: Group;
  declare xilianCntLabel: Label;
  /** The stars that the number of rerolls is worth. */
  declare xilianStarLabel?: Label;

  protected abstract readonly auxType: number;
  /** Tells of the number of rerolls. */
  protected abstract readonly countPanel: number;
  protected readonly lockIndexs = new Selection();
  /** A reroll has no answer yet. */
  private isRolling = false;

  protected get mgr(): Aux2BaseMgr {
    return Aux2Mgr.ins().getMgr(this.auxType);
  }
  protected get cfg(): Aux2BaseCfg {
    return Aux2Mgr.ins().getCfg(this.auxType);
  }
  protected get skillIds(): readonly number[] {
    return this.mgr.getPassiveSkillIds(this.data.typeId);
  }
  /** What the last reroll gave, until the player takes it. */
  protected get nextSkillIds(): readonly number[] {
    return this.mgr.getPassiveAvailableSkillIds(this.data.typeId);
  }
  /** Places that can have a skill. */
  protected get openCount(): number {
    return this.skillIds.length;
  }
  /** The gold that keeps the locked skills. */
  protected getXilianCost(): number {
    return this.cfg.getXilianLockGold(this.lockIndexs.size);
  }

  protected override initCommon(): void {
    this.restoreLockIndexs();
    this.onClose(forThisLogin(() => savedLocks().set(this.lockKey, this.lockIndexs.ids)));
    this.bindFrame(this.bgComp);
    const { mgr } = this;
    const ways = [
      [this.xilianBtn, mgr.getXilianItemId(), mgr.getXilianItemGoldCost()],
      [this.advXilianBtn, mgr.getAdvXilianItemId(), mgr.getAdvXilianItemGoldCost()],
    ] as const;
    for (const [button, itemId, price] of ways) {
      this.bindTap(button, () => this.checkXilian(() => this._xilian(itemId, price)));
      this.addDotImg(button);
    }
    this.bindTap(this.changeBtn, () => this.askChange());
    this.xilianStarComp.aett(() => openPanel(this.countPanel, { xilianCnt: mgr.getSkillXiLianCnt(this.data.typeId), auxType: this.auxType }));
    this.initCells();
  }
  private initCells(): void {
    this.skillCompList.forEach((cell, place) => {
      cell.lockImg.aett(() => this.toggleLock(place));
      cell.iconImg.aett(() => this.openSkillTip(cell.skillId));
    });
    for (const cell of this.nextSkillCompList) cell.iconImg.aett(() => this.openSkillTip(cell.skillId));
  }
  private openSkillTip(skillId: number): void {
    if (skillId) openPanel(Panel_Aux2SkillTipUI, Aux2SkillTipUI.genTipData(this.data.typeId, this.auxType, Skill_Passive, skillId));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshItemCost());
  }
  protected override refresh(): void {
    this.refreshSkillCompList();
    this.refreshNextSkillCompList();
    this.refreshSkillXilianLockTip();
    this.refreshItemCost();
    this.refreshSkillGrpXilianStar();
  }
  private refreshSkillGrpXilianStar(): void {
    const count = this.mgr.getSkillXiLianCnt(this.data.typeId);
    this.xilianCntLabel.text = count + SN.GS('ci');
    if (this.xilianStarLabel) this.xilianStarLabel.text = String(this.cfg.getXilianStar(count));
  }
  private refreshSkillCompList(): void {
    this.fillCells(this.skillCompList, this.skillIds);
  }
  private refreshNextSkillCompList(): void {
    this.fillCells(this.nextSkillCompList, this.nextSkillIds);
    this.nextSkillCompList.forEach((cell, place) => this.skillIds[place] || (cell.lockImg.visible = false)); // nothing to keep there
  }
  private fillCells(cells: readonly XilianSkillCell[], skillIds: readonly number[]): void {
    cells.forEach((cell, place) => {
      if (skillIds[place]) cell.showSkill(this.cfg, skillIds[place], this.isSkillLock(place));
      else cell.showEmpty(place < this.openCount);
    });
  }
  protected refreshSkillXilianLockTip(): void {
    const values: Record<string, number> = { LOCKCNT: this.getLockCnt(), GOLDCOST: this.getXilianCost() };
    this.lockTipLabel.htmlText = SN.GS('skill_xilian_lock_tip').replace(/LOCKCNT|GOLDCOST/g, (word) =>
      UIUtil.fontTag(TIP_COLOUR, String(values[word])),
    );
  }
  private refreshItemCost(): void {
    const { mgr } = this;
    const items = [
      [mgr.getXilianItemId(), this.itemImg, this.itemCntLabel, this.xilianBtn],
      [mgr.getAdvXilianItemId(), this.advItemImg, this.advItemCntLabel, this.advXilianBtn],
    ] as const;
    for (const [itemId, img, label, button] of items) {
      const held = BagMgr.ins().getItemCountByItemId(itemId);
      const isEnough = held >= XilianLockPanel.ITEM_COST_CNT;
      img.source = BagCfg.ins().getItemIconUrl(itemId);
      label.text = `${held}/${XilianLockPanel.ITEM_COST_CNT}`;
      label.textColor = isEnough ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
      this.switchDotImg(button, isEnough);
    }
  }

  protected isSkillLock(place: number): boolean {
    return this.lockIndexs.has(place);
  }
  protected getLockCnt(): number {
    return this.lockIndexs.size;
  }
  protected toggleLock(place: number): void {
    if (this.isSkillLock(place)) this.lockIndexs.del(place);
    else if (this.getLockCnt() >= Aux2BaseMgr.MAX_SKILL_LOCK_CNT) return SN.AMTK('skill_xilian_lock_max_cnt');
    else this.lockIndexs.add(place);
    this.refresh();
  }
  private get lockKey(): string {
    return `${this.auxType}_${this.data.typeId}`;
  }
  /** Locks only places that have a skill: others could not be unlocked. */
  private restoreLockIndexs(): void {
    for (const place of savedLocks().get(this.lockKey) ?? []) if (this.skillIds[place]) this.lockIndexs.add(place);
  }

  /** The highest grade that a reroll would throw away. */
  protected getUnlockNextPSkillMaxLv(): number {
    const open = this.nextSkillIds.filter((_id, place) => !this.isSkillLock(place));
    return Math.max(0, ...open.map((skillId) => this.cfg.getPassiveSkillLv(skillId)));
  }
  /** Asks first where something good would be lost. */
  protected checkXilian(confirmFunc: () => void): void {
    const grade = this.getUnlockNextPSkillMaxLv();
    if (grade < XilianLockPanel.XILIAN_TIP_SKILL_LV) return confirmFunc();
    const word = UIUtil.fontTag(Aux2Util.getPassiveLvColorStr(grade), Aux2Util.getPassiveLvStr(grade));
    const question = { msg: SN.GS('pet_xilian_adv_skill_tip').replace('COLOR', word), confirmFunc };
    if (grade === XilianLockPanel.XILIAN_SKILL_MAX_LV) confirm(question);
    else askOnce(`skill_xilian_${grade}`, question);
  }
  /** Nothing can be bought in place of an item without a price. */
  private _xilian(itemId: number, itemGold: number | undefined): void {
    const costType = this.autoBuyCheck.selected ? Cost_AutoBuyGold : Cost_ItemOnly;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    if (held < XilianLockPanel.ITEM_COST_CNT && (costType === Cost_ItemOnly || !itemGold)) return ShopUtil.openItemSrcOrBuyUI(itemId);
    const gold = this.getXilianCost() + (costType === Cost_AutoBuyGold ? (itemGold ?? 0) : 0);
    if (gold > RoleMgr.ins().getGold()) return VipUtil.openGoldNotEnougthTip();
    const locked = this.getLockCnt();
    if (locked === this.skillIds.length && locked === this.openCount) return SN.AMTK('pet_all_skill_lock');
    if (this.isRolling) return this.onTooQuick();
    this.isRolling = true;
    const answered = (): void => void (this.isRolling = false);
    const done = (): void => {
      answered();
      this.refresh();
      if (gold > 0 && !held) SN.AMT(SN.GS('pet_xilian_success_cost_gold').replace('GOLD', String(gold)));
    };
    const lockIndexes = this.lockIndexs.ids.toSorted((a, b) => a - b);
    this.requestMsg(Net.NetMsg_AUX2_XiLian, { auxType: this.auxType, typeId: this.data.typeId, costType, itemId, lockIndexes }, done, answered);
  }
  /** Called when the player taps again before a reroll was answered. */
  protected onTooQuick(): void {}

  /** Asks about the very skills that the player sees: another reroll may be on its way. */
  private askChange(): void {
    if (this.isRolling) return this.onTooQuick();
    if (!this.nextSkillIds.length) return SN.AMTK('skill_xilian_plz_xilian');
    const seen = this.nextSkillIds.join();
    const question = { msg: SN.GS('pet_xilian_change_tip'), confirmFunc: () => this.change() };
    askWhile(this, () => (this.nextSkillIds.join() === seen ? question : undefined));
  }
  private change(): void {
    const taken = this.watchChange();
    this.requestOnce(Net.NetMsg_AUX2_UpdateXiLian, { auxType: this.auxType, typeId: this.data.typeId }, () => {
      this.refresh();
      taken();
    });
  }
  /** Called before the new skills are taken; the function that it returns runs afterwards. */
  protected watchChange(): () => void {
    return () => {};
  }
}
