/*
 * Shows the present enchantment of the selected ring beside the one last rolled, and lets the
 * player lock parts, roll again or take the new one. refreshFumo draws all of it from LingjieMgr,
 * so both requests end there once they are answered. Locks live only in this panel, one set for
 * each ring, and reach the server with the next roll. A subclass supplies selIndex and refreshFc;
 * initFumo binds the taps, and refreshFumo has to run after selIndex changes, or the old ring
 * stays on view.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import { StepPayment } from '../../../common/growth/payment';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { askOnce, confirm } from '../../../common/tip/confirm';
import { openPanel } from '../../../common/openPanel';
import { getQualityColorDCBGStr } from '../../../common/uiQuality';
import { fontTag } from '../../../common/uiRichText';
import * as Net from '../../../ids/netMessages';
import { Panel_LingjieAttrViewUI } from '../../../ids/panels';
import type { Button, CheckBox, Group, Image, Label } from '../../../platform/ui/controls';
import { LingjieCfg } from './LingjieCfg';
import { type Enchantment, LingjieMgr } from './LingjieMgr';
import { fumoItemOf } from './lines';
import { showCost } from './showCost';
import { GREEN, LINGJIE_FUMO_CNT, MAX_ATTR_LOCK_CNT } from './values';

/** What can be kept while a ring is enchanted: its two attributes, or its effect. */
const ATTRS = [0, 1];
/**
 * Shares one numbering with ATTRS and the order of lockImgs: 0 and 1 are attributes and 2 is the
 * effect, in the lock sets as well as in the taps.
 */
const EFFECT = 2;
const LOCKED = '88suo1';
const OPEN = '88suo2';
/**
 * The kind under which getFumoLockCost prices the effect; kinds 1 and 2 are the number of locked
 * attributes. Not to be mixed up with the lock index EFFECT.
 */
const Kind_Effect = 3;

/** The part of the rings' page that enchants one (fumo): the present enchantment, and the new one that the player may take. */
export abstract class LingjieFumoPanel<Data> extends PanelUILayer<Data> {
  declare fumoGrp: Group;
  declare fumoLingjieComp: ItemCell;
  declare fumoAttr1Label: Label;
  declare fumoAttr2Label: Label;
  declare nextFumoAttr1Label: Label;
  declare nextFumoAttr2Label: Label;
  declare fumoSkillLabel: Label;
  declare fumoSkillDescLabel: Label;
  declare nextFumoSkillLabel: Label;
  declare nextFumoSkillDescLabel: Label;
  declare fumoLockImg1: Image;
  declare fumoLockImg2: Image;
  declare fumoLockImg3: Image;
  declare lockCostLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare fumoBtn: Button;
  declare changeBtn: Button;
  /** Leads to the list of what enchanting can bring. */
  declare attrViewBtn: Button;
  /** The selected ring. */
  abstract selIndex: number;
  private readonly payment = new StepPayment(this);
  /** What is locked of each ring, as long as the panel is open. */
  private readonly locks = new Map<number, ReadonlySet<number>>();

  protected abstract refreshFc(): void;

  /**
   * A ring without an entry gives a new empty set that is not stored; setLocks alone writes the
   * map.
   */
  private get lockIndexs(): ReadonlySet<number> {
    return this.locks.get(this.selIndex) ?? new Set();
  }
  private get lockImgs(): readonly Image[] {
    return [this.fumoLockImg1, this.fumoLockImg2, this.fumoLockImg3];
  }

  protected initFumo(): void {
    this.bindTap(this.fumoBtn, () => this.onFumoBtnTab());
    this.bindTap(this.changeBtn, () => this.onChangeBtnTab());
    this.bindTap(this.attrViewBtn, () => this.openAttrView());
    this.lockImgs.forEach((img, i) => this.bindTap(img, () => this.tapLock(i), false));
    this.payment.bindAutoBuy(this.autoBuyCheck);
  }
  private openAttrView(): void {
    openPanel(Panel_LingjieAttrViewUI, { lingjieId: this.selIndex });
  }

  protected refreshFumo(): void {
    const now = LingjieMgr.ins().getLingjieEnchantInfo1(this.selIndex);
    showCost(this.fumoLingjieComp, [fumoItemOf(this.selIndex), LINGJIE_FUMO_CNT]);
    showAttrs([this.fumoAttr1Label, this.fumoAttr2Label], now);
    showEffect(this.fumoSkillLabel, this.fumoSkillDescLabel, now);
    const next = LingjieMgr.ins().getLingjieEnchantInfo2(this.selIndex);
    showAttrs([this.nextFumoAttr1Label, this.nextFumoAttr2Label], next);
    showEffect(this.nextFumoSkillLabel, this.nextFumoSkillDescLabel, next);
    show(!!now?.attrs[0]?.ck, this.fumoLockImg1);
    show(false, this.fumoLockImg2); // both attributes are locked with the first
    show(!!now?.effectId, this.fumoLockImg3);
    // Comes last because the present enchantment may have changed: locks without a counterpart
    // drop out, and setLocks redraws images and price from what is left.
    this.setLocks(stillThere(this.lockIndexs, now));
  }

  private setLocks(locked: ReadonlySet<number>): void {
    this.locks.set(this.selIndex, locked);
    this.lockImgs.forEach((img, i) => (img.source = locked.has(i) ? LOCKED : OPEN));
    // Attributes are priced by their number, not one by one: {0, 1} costs price(2), {2} costs
    // price(3), and no lock costs 0.
    const attrs = ATTRS.filter((index) => locked.has(index)).length;
    const price = (kind: number): number => LingjieCfg.ins().getFumoLockCost(kind);
    this.lockCostLabel.text = String((attrs ? price(attrs) : 0) + (locked.has(EFFECT) ? price(Kind_Effect) : 0));
  }
  private tapLock(index: number): void {
    const { lockIndexs } = this;
    // Attributes and effect exclude each other. With the effect locked a tap on 0 is refused, and
    // with an attribute locked a tap on 2 is refused until that lock is taken off.
    const other = index === 0 ? lockIndexs.has(EFFECT) : ATTRS.some((attr) => lockIndexs.has(attr));
    const isPair = index === 0 && (LingjieMgr.ins().getLingjieEnchantInfo1(this.selIndex)?.attrs.length ?? 0) > 1;
    if (other) return SN.AMTK('lingjie_fumo_lock_max_tip');
    const locked = new Set(lockIndexs);
    // Toggles, as delete returns false for an index that was not there. With two attributes a tap
    // on 0 turns {} into {0, 1}, and the next tap turns it back into {}.
    for (const one of isPair ? ATTRS : [index]) if (!locked.delete(one)) locked.add(one);
    // The limit is tested on a copy, so a refused tap leaves the stored locks as they were.
    if (locked.size > MAX_ATTR_LOCK_CNT) SN.AMTK('lingjie_fumo_lock_max_tip');
    else this.setLocks(locked);
  }

  onFumoBtnTab(): void {
    const itemId = fumoItemOf(this.selIndex);
    // Without an item for this ring the tap ends here silently, and settle is not called.
    const isPaid = itemId > 0 && this.payment.settle({ itemId, need: LINGJIE_FUMO_CNT, backToBound: 'never' }, () => {});
    if (!isPaid) return;
    // Only a new effect still waiting to be taken brings up the question; without one the roll
    // goes out directly and reports its success.
    if (!LingjieMgr.ins().getLingjieEnchantInfo2(this.selIndex)?.effectId) return this.enchant(true);
    let asked = false; // who is spared the question hears at once that it went well
    // The callback reads asked at the moment it runs: called from inside askOnce it finds false
    // and success is told, called later from the dialog it finds true and the message is left out.
    askOnce('lingjie_fumo', { msg: SN.GS('lingjie_is_continue_fumo_tip'), confirmFunc: () => this.enchant(!asked) });
    asked = true;
  }
  private enchant(tellsSuccess: boolean): void {
    const { lockIndexs, selIndex: id } = this;
    if (!this.shown) return; // the question outlives the panel
    // The effect travels as a flag of its own, so {0, 1} becomes lockIndex [0, 1] with lockEffect
    // false, and {2} becomes an empty lockIndex with lockEffect true.
    const locks = { lockEffect: lockIndexs.has(EFFECT), lockIndex: ATTRS.filter((index) => lockIndexs.has(index)) };
    const done = (): void => {
      if (tellsSuccess) SN.AMTK('lingjie_fumo_success');
      this.refreshFumo();
    };
    // once: a second roll would throw the first away unseen
    this.requestOnce(Net.NetMsg_LINGJIE_Fumo, { id, autoBuy: this.autoBuyCheck.selected, ...locks }, done, 'enchantment');
  }
  onChangeBtnTab(): void {
    const id = this.selIndex;
    // Taking the new enchantment alters what the ring has now, so the capacity is redrawn too; a
    // roll leaves it alone.
    const changed = (): void => {
      this.refreshFc();
      this.refreshFumo();
    };
    // Uses the id read at the tap, so the answer applies to the ring the question was about even
    // if another has been selected since.
    const change = (): void => {
      if (this.shown) this.requestOnce(Net.NetMsg_LINGJIE_Change, { id }, changed, 'enchantment');
    };
    if (!LingjieMgr.ins().getLingjieEnchantInfo2(id)) SN.AMTK('lingjie_have_not_new_effect');
    else confirm({ msg: SN.GS('lingjie_is_change_tip'), confirmFunc: change });
  }
}

/** Locks of what the ring no longer has are gone; both attributes go together. */
function stillThere(locked: ReadonlySet<number>, { attrs, effectId }: Enchantment = { attrs: [], effectId: 0 }): Set<number> {
  // An attribute lock needs a place in attrs, the effect lock an effectId above 0. For a ring
  // without enchantment the default argument applies and every lock goes.
  const kept = [...locked].filter((index) => (index === EFFECT ? effectId > 0 : index < attrs.length));
  // Restores the pair: {0} with two attributes becomes {0, 1}, while {0, 1} with one attribute has
  // already shrunk to {0}.
  return new Set(kept.includes(0) && attrs.length > 1 ? [...kept, 1] : kept);
}
function showAttrs(labels: readonly Label[], enchantment?: Enchantment): void {
  // Labels without an attribute, or with ck 0, are emptied so that no text of the ring shown
  // before remains.
  labels.forEach((label, i) => {
    const { ck, cv } = enchantment?.attrs[i] ?? { ck: 0, cv: 0 };
    label.htmlText = ck ? attrLine([ck, cv], { sep: '+', colour: GREEN }) : '';
  });
}
function showEffect(nameLabel: Label, descLabel: Label, { effectId }: Enchantment = { attrs: [], effectId: 0 }): void {
  const cfg = LingjieCfg.ins();
  // The colour is taken one step above the effect's level: level 1 is drawn in the colour of
  // quality 2.
  nameLabel.htmlText = effectId ? fontTag(getQualityColorDCBGStr(cfg.getEffectLv(effectId) + 1), cfg.getEffectName(effectId)) : '';
  descLabel.text = effectId ? cfg.getEffectDesc(effectId) : '';
}
