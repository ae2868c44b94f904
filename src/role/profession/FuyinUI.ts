/*
 * Shows the active runes in slots, details of the selected one, and buttons that raise one rune or
 * as many as the items allow. Slots start closed in initCommon, and refresh opens those that have
 * an active rune. The selection is an index into runes, not a rune id; select stores it and saves
 * it as a system option. Upgrades go out as requests, and their callbacks redraw from the levels
 * that FuyinMgr holds at that time.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { flash } from '../../common/growth/flash';
import { StepPayment } from '../../common/growth/payment';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import * as UIUtil from '../../common/UIUtil';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { Panel_FuyinSettingUI } from '../../ids/panels';
import type { Button, CheckBox, Image, Label, Parts } from '../../platform/ui/controls';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { RoleMgr } from '../RoleMgr';
import { FuyinCfg } from './FuyinCfg';
import { FuyinMgr } from './FuyinMgr';
import type { FuyinSlotCell } from './FuyinSlotCell';

/** The system option that holds the selected place. */
const OPTION_SELECTED = 10;
const SLOT_DOT = [-45, 23] as const;

/** The runes of the role's skills, which rise with items up to the role's level. */
export class FuyinUI extends PanelUILayer {
  readonly pskinName = 'fuyinUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange, Net.NetMsg_FUYIN_onFuyinInfoNty, Net.NetMsg_PLAYER_onPlayerUpgrade];
  declare bgComp?: BgComp;
  declare skillCompList: Parts<FuyinSlotCell, 8>;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare descLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare upBtn: Button;
  declare upAllBtn: Button;
  declare settingBtn: Button;
  /**
   * Starting at -1 lets the first select(0) differ from the current index; with 0 it would return
   * at once and mark nothing.
   */
  private selIdx = -1;
  private readonly payment = new StepPayment(this);

  /** The runes in the order of their slots. */
  private get runes(): number[] {
    // Cut to the number of slots, so that an index into this list has a slot to go with it.
    return FuyinMgr.ins().getActSkillList().slice(0, this.skillCompList.length);
  }
  /** The selected one, 0 for a role without runes. */
  private get rune(): number {
    return this.runes[this.selIdx] ?? 0;
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.initSlots();
    this.payment.bindAutoBuy(this.autoBuyCheck);
    this.bindTap(this.upBtn, () => this.upgrade());
    this.bindTap(this.upAllBtn, () => this.upgradeAll());
    this.bindPanel(this.settingBtn, Panel_FuyinSettingUI);
    this.addDotImg(this.upBtn);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(FuyinMgr.ins().getUpItemId());
    const saved = SysSettingMgr.ins().getOptionVal(OPTION_SELECTED);
    // The saved value is an index that may have no rune now, for example after the list became
    // shorter; the first slot is taken then.
    this.select(this.runes[saved] ? saved : 0);
  }
  private initSlots(): void {
    const all = FuyinMgr.ins().getAllFuyinList();
    this.skillCompList.forEach((slot, i) => {
      // Closed slots are filled from all runes of the race, not just the active ones, so that a
      // locked rune can name its unlock level. Places beyond the list get 0.
      slot.showClosed(all[i] ?? 0);
      this.addDotImg(slot, ...SLOT_DOT);
      this.bindTap(slot.iconImg, () => this.select(i), false);
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.FuyinUpAllSkill, this.upAllBtn);
  }

  select(index: number): void {
    // Choosing the same slot again or one without an active rune does nothing, so neither reaches
    // the option that is saved below.
    if (index === this.selIdx || !this.runes[index]) return;
    this.selIdx = index;
    this.skillCompList.forEach((slot, i) => (slot.selImg.visible = i === index));
    this.refreshSelected();
    this.refreshCost();
    SysSettingMgr.ins().reqSetSysOption(index, OPTION_SELECTED);
  }
  protected override refresh(): void {
    // Only slots with an active rune are touched; the others keep the closed look from initSlots.
    this.runes.forEach((rune, i) => {
      this.skillCompList[i].show(rune);
      this.switchDotImg(this.skillCompList[i], FuyinMgr.ins().isCanUp(rune));
    });
    this.refreshSelected();
    this.refreshCost();
  }
  private refreshSelected(): void {
    // With no rune selected the labels keep their text.
    if (!this.rune) return;
    const lv = FuyinMgr.ins().getSkillLv(this.rune);
    this.nameLabel.text = FuyinCfg.ins().getSkillName(this.rune);
    this.lvLabel.text = lv + SN.GS('ji');
    this.descLabel.text = FuyinCfg.ins().getSkillDesc(this.rune, lv);
  }
  private refreshCost(): void {
    const mgr = FuyinMgr.ins();
    if (mgr.isAllSkillMaxLv()) {
      this.costLabel.text = SN.GS('skill_max_lv');
      this.costLabel.textColor = UIUtil.BROWN_COLOR1;
    } else showHeld(this.costLabel, mgr.getUpItemCount(), this.cost);
    this.switchDotImg(this.upBtn, mgr.isCanUp(this.rune));
    // Centred last, because the width of the label depends on the text set above.
    UIUtil.centerHorzImgAndLabels([this.costImg, this.costLabel]);
  }
  private get cost(): number {
    // Where the table knows no further step the cost counts as 0.
    return FuyinCfg.ins().getSkillUpCost(this.rune, FuyinMgr.ins().getSkillLv(this.rune)) ?? 0;
  }

  upgrade(): void {
    const { rune, selIdx } = this;
    if (!rune) return;
    // A rune may not rise above the role's own level. The check stands before the payment, so that
    // nothing is settled for a step that cannot be taken.
    if (FuyinMgr.ins().getSkillLv(rune) >= RoleMgr.ins().getLv())
      return SN.AMT(FuyinCfg.ins().getSkillName(rune) + SN.GS('skill_lv_must_lt_role_lv'));
    const bill = { itemId: FuyinMgr.ins().getUpItemId(), need: this.cost, have: FuyinMgr.ins().getUpItemCount() };
    // When settle returns false the upgrade stops here. The callback it gets runs upgrade from the
    // start, so levels, cost and held items are read afresh.
    if (!this.payment.settle(bill, () => this.upgrade())) return;
    flash(this.skillCompList[selIdx].iconImg);
    this.requestOnce(
      Net.NetMsg_FUYIN_Upgrade,
      { fuyinId: rune, costType: this.payment.kind },
      () => {
        this.refresh();
        // The selection moves on to the next rune and wraps around: with 8 runes index 7 leads to
        // (7 + 1) % 8 = 0. With a single rune the index stays the same and select returns at once,
        // which is why refresh has to run before it.
        this.select((this.selIdx + 1) % this.runes.length);
      },
      `rune ${rune}`,
    );
  }
  /** Raises the runes as far as the items reach; a player who lacks them sees where they come from. */
  private upgradeAll(): void {
    const mgr = FuyinMgr.ins();
    const fuyinList = mgr.getUpAllSkillData();
    // An empty plan means that no step is left or that the very first one is too dear. The missing
    // amount is taken from the selected rune: a cost of 30 with 12 held asks for 18. That rune may
    // be affordable while the first planned step is not, so the amount is kept at 1 or more.
    if (fuyinList.length) this.requestOnce(Net.NetMsg_FUYIN_UpgradeAll, { fuyinList }, () => this.refresh());
    else if (mgr.isAllSkillMaxLv()) SN.AMTK('skill_max_lv');
    else ShopUtil.openItemSrcOrBuyUI(mgr.getUpItemId(), Math.max(this.cost - mgr.getUpItemCount(), 1));
  }
}
