/*
 * Lets the player browse the skins of one type and act on the selected one. A subclass supplies
 * the line, the words and the list items; the line answers every question about state and price
 * and also builds the requests. The selected id is the shared state: the strip, the figure, the
 * buttons and the price are all drawn from it. Taps go through send, which redraws the panel once
 * the reply is in and only then runs the follow-up step.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import * as CommonUtil from '../../common/CommonUtil';
import { showHeld } from '../../common/growth/showHeld';
import type { ItemCell } from '../../common/item/ItemCell';
import { McCompGrp } from '../../common/McCompGrp';
import { IconStrip } from '../../common/lists/IconStrip';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_mount, AuxType_role } from '../../ids/auxTypes';
import * as Net from '../../ids/netMessages';
import { Panel_AuxDetailSkinUI } from '../../ids/panels';
import type { Button, Group, ItemRenderer, Label, List, Scroller } from '../../platform/ui/controls';
import { ShopUtil } from '../../shop/base/ShopUtil';
import type { FcCell } from '../FcCell';
import { RoleMgr } from '../RoleMgr';
import { type Call, type SkinLine, skinLook } from './SkinLine';

export interface SkinWords {
  title: string;
  totalFc: string;
  activeCount: string;
}

/** The skins of one type: to look at, activate, wear and raise. */
export abstract class SkinPanel<Data extends { skinIdSel?: number }, Item> extends PanelUILayer<Data> {
  /**
   * The bag is in this list because the price label and the dots depend on the items held.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_SKIN_onSkinInfoNty,
    Net.NetMsg_SKIN_ActiveSkin,
    Net.NetMsg_SKIN_huanhuaSkin,
    Net.NetMsg_AUX_AuxSkinUpgrade,
    Net.NetMsg_BAG_onItemChange,
  ];
  /**
   * The parts are only declared, so no field initialiser can overwrite what was assigned to them
   * earlier. Those marked optional may be absent from a layout and are tested before use.
   */
  declare titleLabel?: Label;
  declare totalFcTitleLabel: Label;
  declare totalFcLabel: Label;
  declare actCntTitleLabel: Label;
  declare actCntLabel: Label;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel?: Label;
  declare fcComp: FcCell;
  declare timeLabel: Label;
  declare itemComp: ItemCell;
  declare costLabel: Label;
  declare srcLabel: Label;
  declare activeBtn: Button;
  declare huanhuaBtn: Button;
  declare cancelHuanhuaBtn: Button;
  declare upBtn: Button;
  declare detailBtn: Button;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare skinScroller: Scroller;
  declare skinList: List<Item>;
  /**
   * Stays -1 when the type has no skins at all; the activate button is hidden for it.
   */
  protected skinIdSel = -1;
  /**
   * Made in initList, so refresh and onUIComplete must not run before initCommon.
   */
  private strip!: IconStrip<Item>;
  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());

  /**
   * A subclass sets its own fields only after this class's constructor has finished, so these
   * members are first read in initCommon and not in a field initialiser here.
   */
  protected abstract readonly line: SkinLine;
  protected abstract get words(): SkinWords;
  protected abstract readonly ir: new () => ItemRenderer<Item>;
  protected abstract toItem(skinId: number, sel: boolean): Item;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.strip.scrollTo(this.skinIdSel);
  }
  protected override initCommon(): void {
    this.initTitles();
    this.initList();
    this.initDetail();
    this.figure.standIn(this.mcGrp);
  }
  private initTitles(): void {
    const { title, totalFc, activeCount } = this.words;
    if (this.titleLabel) this.titleLabel.text = title;
    this.totalFcTitleLabel.text = totalFc;
    this.actCntTitleLabel.text = activeCount;
  }
  private initList(): void {
    this.strip = new IconStrip(this, {
      scroller: this.skinScroller,
      list: this.skinList,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: this.ir,
      irsn: 'skin_item01',
      gap: 6,
      // Called through an arrow so that toItem keeps its this.
      item: (id, sel) => this.toItem(id, sel),
      picked: (id) => this.selSkin(id),
    });
    // An id given by the opener wins; 0 or none falls back to the first of the sorted line, and an
    // empty line gives -1. As skins that can be activated sort first, the panel tends to open on
    // one of those.
    this.skinIdSel = this.data.skinIdSel || (this.line.sorted()[0] ?? -1);
  }
  /**
   * The handlers are bound once but read the selected id at the time of the tap, so a new
   * selection needs no new binding.
   */
  protected initDetail(): void {
    this.bindTap(this.activeBtn, () => this.activate());
    this.bindTap(this.huanhuaBtn, () => this.send(this.line.wear(this.skinIdSel)));
    this.bindTap(this.cancelHuanhuaBtn, () => this.send(this.line.takeOff()));
    this.bindTap(this.upBtn, () => this.raise());
    this.bindTap(this.detailBtn, () => this.openDetail());
    this.itemComp.aett(() => UIUtil.loadCommonItemTip(this.itemId));
    // Without an item there is no source to open, and the label then only carries a text.
    if (this.line.needsItem) this.bindTap(this.srcLabel, () => ShopUtil.openItemSrcOrBuyUI(this.itemId));
    // The dots are attached here once; refreshDetailGrp merely switches them on and off.
    for (const button of [this.activeBtn, this.huanhuaBtn, this.upBtn]) this.addDotImg(button);
  }

  protected override refresh(): void {
    // The line is sorted anew each time, because activating a skin can move it to another place in
    // the strip.
    this.strip.show(this.line.sorted(), this.skinIdSel);
    this.totalFcLabel.text = UIUtil.getFcValueStr(this.line.getTotalFc());
    this.actCntLabel.text = String(this.line.activeCount);
    this.refreshDetailGrp();
  }
  selSkin(skinId: number): void {
    // Must be set before the redraw, since every part of refresh reads it.
    this.skinIdSel = skinId;
    this.refresh();
  }

  protected refreshDetailGrp(): void {
    const { line, skinIdSel: skinId } = this;
    const active = line.isActive(skinId);
    const worn = line.isWorn(skinId);
    this.nameLabel.text = line.cfg.getSkinName(skinId);
    // A type whose skins have a single level shows none: with a top level of 1 the label stays
    // empty even for an active skin.
    if (this.lvLabel) this.lvLabel.text = active && line.cfg.getSkinUpgradeMaxLv() > 1 ? `Lv.${line.getLv(skinId)}` : '';
    UIUtil.setFcComp(this.fcComp, line.getFc(skinId));
    // The selected skin is drawn whether or not the role owns it, so the player can see it before
    // paying.
    this.figure.refresh(this.looks());
    // The test for a positive id keeps the button away when nothing is selected (-1), which would
    // otherwise count as a skin not yet active.
    this.activeBtn.visible = skinId > 0 && !active;
    // Wear and take off exclude each other through worn, and both stay hidden for a skin that is
    // neither active nor worn.
    this.huanhuaBtn.visible = active && !worn;
    this.cancelHuanhuaBtn.visible = worn;
    this.upBtn.visible = line.rises(skinId);
    this.switchDotImg(this.activeBtn, line.canActivate(skinId));
    this.switchDotImg(this.huanhuaBtn, line.callsToWear(skinId));
    this.switchDotImg(this.upBtn, line.canRaise(skinId));
    this.refreshCost();
    this.refreshTimeTick();
  }
  protected refreshTimeTick(): void {
    // The end time is passed as a function, so it is looked up for the skin that is selected when
    // it is asked for.
    this.countdown(this.timeLabel, () => this.line.getEndTime(this.skinIdSel), CommonUtil.toDayTimeStr);
  }
  /** The skin on the role; a fashion rides the role's own mount. */
  protected looks(): CommonUtil.Looks {
    // The line's own entry must come last: when its type is the mount, the selected skin replaces
    // the mount that the role rides now.
    return {
      [AuxType_role]: RoleMgr.ins().getProfession(),
      [AuxType_mount]: AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId(),
      [this.line.firstType]: skinLook(this.skinIdSel),
    };
  }
  protected get itemId(): number {
    return this.line.cfg.getSkinItemId(this.skinIdSel);
  }
  /** Shows the price of the activation or of the next level; a finished skin has none. */
  private refreshCost(): void {
    const { line, skinIdSel: skinId } = this;
    this.itemComp.visible = line.needsItem;
    UIUtil.initRewardItem1(this.itemComp, this.itemId, 1);
    this.costLabel.visible = !line.isActive(skinId) || line.rises(skinId);
    // Written as held and needed: 1 item for a price of 2 reads 1/2.
    showHeld(this.costLabel, line.held(skinId), line.nextCost(skinId));
    if (line.needsItem) UIUtil.underlineByItemId(this.itemId, this.srcLabel);
    else this.srcLabel.text = SN.GS('magic_skin_unlock');
  }

  /** Activates the skin, which is put on at once. */
  private activate(): void {
    // Kept in a local, because the player may select another skin before the reply arrives, and
    // the one just activated must be worn.
    const skinId = this.skinIdSel;
    if (this.line.needsItem && !this.line.held(skinId)) return SN.AMTK('bag_item_not_enough');
    // The wish to wear is sent from the callback of the activation, as the skin is not owned
    // before that. The hook runs last, after the second reply.
    this.send(this.line.activate(skinId), () => this.send(this.line.wear(skinId), () => this.activityTip()));
  }
  /** A hook for what the player is told when a new skin is worn. */
  protected activityTip(): void {}
  private raise(): void {
    // With a price of 2 and 1 item held, 1 is missing and the shop is opened for that one; with 2
    // held nothing is missing and the request goes out.
    const missing = this.line.nextCost(this.skinIdSel) - this.line.held(this.skinIdSel);
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(this.itemId, missing);
    else this.send(this.line.raise(this.skinIdSel));
  }
  private send([request, params]: Call, done?: () => void): void {
    // A second tap while the first request is unanswered sends nothing more. The redraw comes
    // before done, so a follow-up step starts from an up-to-date panel.
    this.requestOnce(request, params, () => {
      this.refresh();
      done?.();
    });
  }
  private openDetail(): void {
    openPanel(Panel_AuxDetailSkinUI, { auxType: this.line.firstType, skinIdSel: this.skinIdSel });
  }
}
