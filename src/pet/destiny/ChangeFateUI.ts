/*
 * Shows the present and the pending fate values with their locks and prices, and sends three
 * operations: change, save and break. A tap first checks the data held by `ChangeFateMgr` and, if
 * that allows it, goes on to `request`. The new values are drawn when the info message arrives,
 * which redraws everything but the locks. Those are kept by the manager on the client and are
 * redrawn by each toggle.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import type { BgComp } from '../../boot/ui/BgComp';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { AuxType_devilring80 } from '../../ids/auxTypes';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../ids/costs';
import * as Net from '../../ids/netMessages';
import { Panel_ChangeFateSkillTipUI } from '../../ids/panels';
import { Shop_Gold } from '../../ids/shops';
import { Ev_Change } from '../../platform/events';
import type { Button, CheckBox, Group, Image, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { ShopMgr } from '../../shop/base/ShopMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { payGold } from '../../shop/pay';
import { ChangeFateCfg, SUPER_FATE, TOP_VALUE } from './ChangeFateCfg';
import { ChangeFateMgr, MAX_LOCKS } from './ChangeFateMgr';
import type { FateCell } from './FateCell';
import { PetDestinyUtil } from './PetDestinyUtil';

/**
 * The length of one row. Labels, locks and bars come in two rows, so `i % FATES` finds the fate of
 * either: index 6 belongs to the third fate, as index 2 does.
 */
const FATES = 4;
const LOCKED = '67suoding';
const UNLOCKED = '67weisuoding';
const Op_Change = 1;
const Op_Save = 2;
const Op_Break = 3;

/** Changes the four fates: the player keeps the better values, and breaks through when all are high enough. */
export class ChangeFateUI extends PanelUILayer {
  readonly pskinName = 'changeFateUISkin';
  declare bgComp?: BgComp;
  /** The fates at their present values, and last the super fate. */
  declare fateCompList: Parts<FateCell, 5>;
  /** Two rows of four: the present values, then those that wait to be saved. */
  declare fateNameLabelList: Parts<Label, 8>;
  declare lockImgList: Parts<Image, 8>;
  declare fateBarList: Parts<ProgressBar, 8>;
  declare fcComp: FcCell;
  declare pointLabel: Label;
  /** What the next break takes and gives; `maxImg` stands in its place at the top level. */
  declare breakGrp: Group;
  declare condLabel: Label;
  declare energyLabel: Label;
  declare addPointLabel: Label;
  declare breakBtn: Button;
  declare maxImg: Image;
  declare lockTipLabel: Label;
  declare upgradeCostImg: Image;
  declare upgradeCostLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare changeBtn: Button;
  declare saveBtn: Button;

  protected override readonly descKey = 'pet_destiny_change_fate_desc';
  private readonly fateIds = ChangeFateCfg.ins().getAllFateIds();
  private readonly upgradeItemId = ChangeFateCfg.ins().getChangeFateItemId();
  /**
   * Goes out with each request and also decides in `changeFate` whether missing items may be
   * bought. It follows the check box and starts with items only.
   */
  private upCostType = Cost_ItemOnly;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.changeBtn, () => this.changeFate());
    this.bindTap(this.saveBtn, () => this.saveFate());
    this.bindTap(this.breakBtn, () => this.break());
    for (const button of [this.changeBtn, this.breakBtn]) this.addDotImg(button);
    this.autoBuyCheck.on(Ev_Change, () => (this.upCostType = this.autoBuyCheck.selected ? Cost_AutoBuyGold : Cost_ItemOnly));
    this.initFates();
    // The locks are kept outside the panel and can be set already when it opens. `refreshAll`
    // leaves them out, so they are drawn here.
    this.refreshLocks();
  }
  private initFates(): void {
    this.fateNameLabelList.forEach((label, i) => (label.text = ChangeFateCfg.ins().getName(this.fateIds[i % FATES])));
    this.fateCompList.forEach((cell, i) => {
      // The cells get the ids 1 to 5, so the last one is the super fate, which `fateIds` leaves
      // out.
      cell.init(i + 1);
      this.bindTap(cell, () => openPanel(Panel_ChangeFateSkillTipUI, { id: i + 1 }), false);
    });
    // the locks of the new values only mirror the others
    this.lockImgList.slice(0, FATES).forEach((img, i) => this.bindTap(img, () => this.toggleLock(i), false));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_PETDESTINY_onTmChangeFateInfoNty, () => this.refreshAll());
    // Other items have no part in the price, so their changes are ignored. The redraw also renews
    // the dot on the change button.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => itemId === this.upgradeItemId && this.refreshUpgradeCost());
  }
  protected override refresh(): void {
    this.refreshAll();
  }

  /**
   * The limit is tested only when a lock is added. With two locks set, a third is refused with a
   * message and nothing changes, while either of the two can still be released.
   */
  private toggleLock(index: number): void {
    const mgr = ChangeFateMgr.ins();
    const lock = !mgr.getLock(index);
    if (lock && mgr.getLockCount() >= MAX_LOCKS) return SN.AMTK('change_fate_lock_max_desu');
    mgr.setLock(index, lock);
    this.refreshLocks();
  }
  private refreshLocks(): void {
    const mgr = ChangeFateMgr.ins();
    this.lockImgList.forEach((img, i) => (img.source = mgr.getLock(i % FATES) ? LOCKED : UNLOCKED));
    const locks = mgr.getLockCount();
    // A number of locks without a price is shown as 0 here, whereas `changeFate` passes the
    // missing price on to `payGold`.
    this.lockTipLabel.htmlText = StrUtil.ins().getParamStr('change_fate_lock_tip', locks, ChangeFateCfg.ins().getLockCost(locks) ?? 0);
  }

  private refreshAll(): void {
    UIUtil.setFcComp(this.fcComp, ChangeFateMgr.ins().getChangeFateTotalFc());
    this.refreshLabels();
    this.refreshBars();
    this.refreshFateItem();
    this.refreshUpgradeCost();
  }
  private refreshLabels(): void {
    const cfg = ChangeFateCfg.ins();
    const mgr = ChangeFateMgr.ins();
    const lv = mgr.getLv();
    const isTop = lv >= cfg.getFateMaxLv();
    show(!isTop, this.breakGrp, this.breakBtn);
    show(isTop, this.maxImg);
    this.pointLabel.text = String(cfg.getPoint(lv));
    this.switchDotImg(this.breakBtn, mgr.canBreak());
    // The lines below describe the next break and read the row at `lv + 1`, so they are skipped at
    // the top level. The points and the dot above are needed at every level.
    if (isTop) return;
    this.condLabel.text = `>${cfg.getBreakCond(lv)}`;
    showHeld(this.energyLabel, mgr.getEnergy(), cfg.getEnergyCost(lv));
    // The table holds the total points of a level, so the gain is a difference: with 30 now and 50
    // at the next level the label shows 20.
    this.addPointLabel.text = String(cfg.getPoint(lv + 1) - cfg.getPoint(lv));
  }
  private refreshBars(): void {
    const now = ChangeFateMgr.ins().getCurFates();
    const next = ChangeFateMgr.ins().getNextFates();
    this.fateBarList.forEach((bar, i) => {
      bar.maximum = TOP_VALUE;
      // Bars 0 to 3 take the present values and bars 4 to 7 the pending ones, so bar 5 reads
      // `next[1]`. Both lists can be empty, and then the bars stand at 0.
      bar.value = (i < FATES ? now[i] : next[i - FATES]) ?? 0;
    });
  }
  private refreshFateItem(): void {
    const cfg = ChangeFateCfg.ins();
    const values = ChangeFateMgr.ins().getCurFates();
    this.fateCompList.forEach(({ lvLabel, attrLabel1, attrLabel2 }, i) => {
      const id = i + 1;
      const value = values[i] ?? 0;
      // The super fate has no value of its own; its level follows from the sum of all present
      // values.
      lvLabel.text = `Lv.${id === SUPER_FATE ? cfg.getSuperFateLv(cfg.getSuperFateId(values)) : cfg.getFateLv(id, value)}`;
      // The attribute labels are optional in a cell, so one without them shows only its level.
      if (attrLabel1 && attrLabel2) PetDestinyUtil.refreshAttrsLabels(cfg.getSingleAttrs(id, value), [attrLabel1, attrLabel2]);
    });
  }
  private refreshUpgradeCost(): void {
    this.upgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(this.upgradeItemId);
    showHeld(this.upgradeCostLabel, BagMgr.ins().getItemCountByItemId(this.upgradeItemId), ChangeFateCfg.ins().getChangeFateItemCost());
    this.switchDotImg(this.changeBtn, ChangeFateMgr.ins().canChange());
  }

  /** Items, and gold for what is locked; with the box ticked gold also buys the missing items. */
  private changeFate(): void {
    const { upgradeItemId: itemId } = this;
    const cfg = ChangeFateCfg.ins();
    const mgr = ChangeFateMgr.ins();
    const need = cfg.getChangeFateItemCost();
    // A price of 0 means that there is nothing to pay with, so no request is sent.
    if (!need) return;
    const buys = this.upCostType === Cost_AutoBuyGold;
    // With 5 needed and 3 held, 2 are missing; with 8 held the result is 0, not -3.
    const missing = Math.max(need - BagMgr.ins().getItemCountByItemId(itemId), 0);
    // The price stays undefined unless the box is ticked, so the next test covers two cases at
    // once: the player does not want to buy, or the gold shop has no price for the item. Both lead
    // to the window for getting the item.
    const unitPrice = buys ? ShopMgr.getCfg(Shop_Gold).getGoldCostByItemId(itemId) : undefined;
    if (missing && !unitPrice) return ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    const send = (): void => this.request(Op_Change, mgr.getLockIds());
    if (buys && !missing) return send(); // the server looks at the gold for the locks
    const lockCost = cfg.getLockCost(mgr.getLockCount());
    // With a lock price of 50 and 2 missing items at 10 each, 70 gold is asked for. Without the
    // box nothing can be missing here, so only the locks count. An undefined lock price stays
    // undefined, as 0 would mean that the locks are free.
    payGold(lockCost === undefined ? undefined : lockCost + missing * (unitPrice ?? 0), send);
  }
  /**
   * A sum of 0 stands both for an empty list and for four zeros, so one test finds that there is
   * nothing to save.
   */
  private saveFate(): void {
    const sum = ChangeFateMgr.ins()
      .getNextFates()
      .reduce((total, value) => total + value, 0);
    if (sum <= 0) SN.AMTK('no_change_fate_curr');
    else this.request(Op_Save, ChangeFateMgr.ins().getLockIds());
  }
  private break(): void {
    const cfg = ChangeFateCfg.ins();
    const mgr = ChangeFateMgr.ins();
    const cond = cfg.getBreakCond(mgr.getLv());
    // The top level is tested first because `hasEnergy` is also false where a level has no energy
    // price, which would give the wrong message. The order after that decides which single
    // shortage the player hears of.
    if (mgr.getLv() >= cfg.getFateMaxLv()) SN.AMTK('change_fate_is_max_lv');
    else if (!mgr.hasEnergy()) SN.AMTK('change_fate_energy_not_enough');
    else if (!mgr.checkFateIsEnough(cond)) SN.AMT(StrUtil.ins().getParamStr('change_fate_fate_not_enough', cond));
    else this.request(Op_Break, []);
  }
  /** Sends one request at a time: a change that comes between would spoil what the player saves. */
  private request(opType: number, lockIds: number[]): void {
    // All three operations use the same message and the same key `fate`, so they wait for one
    // another and not just for their own kind; `opType` tells them apart.
    this.requestOnce(
      Net.NetMsg_PETDESTINY_TmChangeFate,
      { auxType: AuxType_devilring80, costType: this.upCostType, lockIds, opType },
      undefined,
      'fate',
    );
  }
}
