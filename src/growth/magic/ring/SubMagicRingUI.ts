/*
 * Runs the panel on which the player picks a ring, activates it with an item and raises its level.
 * The strip holds the picked ring, and details, prices and requests read it through lineId, so the
 * strip has to be filled before they are used. A refresh shows either the activation part or the
 * upgrade part, depending on what MagicMgr knows of the ring. Level steps go out through send,
 * which serves the stepping of the base class, while an activation is a single request of its own.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { isBelowTop } from '../../../common/growth/Line';
import { StepPanel } from '../../../common/growth/StepPanel';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { IconStrip } from '../../../common/lists/IconStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { UnlockNewFormUI } from '../../../common/UnlockNewFormUI';
import { AuxType_devilring } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { MagicUtil } from '../magic/MagicUtil';
import { Dot_Ring } from './dotKinds';
import { canActivate, canFeed, canLight, ringLine } from './lines';
import { MagicRingItem_IR } from './MagicRingItem_IR';
import { ringName, standRing } from './showRing';
import { RingUp_Level } from './upgradeTypes';

/** Active rings come before all others. */
const ACTIVE = 100;

/** The magic rings: the player activates and raises them, and goes from here to their lights, their quality and the chips. */
export class SubMagicRingUI extends StepPanel {
  readonly pskinName = 'subMagicRingUISkin';
  /**
   * Held counts, the price display and the badges are read from the bag, so they go stale when an
   * item comes or goes.
   */
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange];
  declare descBtn: Button;
  declare alertBtn: Button;
  declare detailBtn: Button;
  declare composeBtn: Button;
  declare tipinBtn: Button;
  declare lightUpBtn: Button;
  declare auxScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare totalFcLabel: Label;
  declare actCntLabel: Label;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare fcComp: FcCell;
  declare skillComp: Aux2SkillCell;
  declare actGrp: Group;
  declare actItemComp: ItemCell;
  declare actItemNameLabel: Label;
  declare actItemCostLabel: Label;
  declare activeBtn: Button;
  declare upgradeGrp: Group;
  declare costGrp?: Group;
  declare upgradeItemImg: Image;
  declare upgradeItemCostLabel: Label;
  /** Stands in place of the cost at the top. */
  declare maxLvLabel?: Label;
  protected override readonly descKey = 'flytrail_lightup_desc';
  protected override readonly descSound = Sound_BtnTap;
  protected override readonly buying = { buy: 'gold' } as const;
  protected readonly line = ringLine;
  private strip!: IconStrip<MagicRingItem_IR['data']>;

  /**
   * The strip's selection is the one record of the ring in view; its type id serves as the id for
   * ringLine.
   */
  protected get lineId(): number {
    return this.strip.selected;
  }
  protected get costParts(): { label: Label; img: Image } {
    return { label: this.upgradeItemCostLabel, img: this.upgradeItemImg };
  }
  private get actItemId(): number {
    return MagicUtil.getMagicRingActItemId(this.lineId);
  }
  /**
   * The skill depends on the quality reached by feeding, not on rarity, so it can change while the
   * same ring stays selected. Without a row for that quality the id is 0.
   */
  private get skillId(): number {
    return MagicCfg.ins().getMagicRingPSSkillId(this.lineId, MagicMgr.ins().getMagicRingQuality(this.lineId));
  }

  protected override initCommon(): void {
    super.initCommon();
    this.strip = new IconStrip(this, {
      scroller: this.auxScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: MagicRingItem_IR,
      irsn: 'magic_ring_item01',
      gap: 9,
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isMagicDotActive(id, Dot_Ring),
    });
    // Starts with the first ring of the order. An active ring of quality 3 sorts by -103 and an
    // inactive one of quality 5 by -5, so the active one comes first.
    this.strip.show(sortedRings(), sortedRings()[0]);
    this.initButtons();
    standRing(this.mcGrp, this.lineId);
  }
  private initButtons(): void {
    // A function, so that a tap opens the panel for the ring selected at that moment and not for
    // the one selected at set-up.
    const ofRing = (): { typeId: number } => ({ typeId: this.lineId });
    this.bindPanel(this.alertBtn, Panel.Panel_SysDescUI, { key: 'sub_magic_ring_desc' });
    this.bindPanel(this.composeBtn, Panel.Panel_MagicRingComposeUI);
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_MagicRingDetailUI, ofRing()));
    this.bindTap(this.tipinBtn, () => openPanel(Panel.Panel_MagicRingTipinUI, ofRing()));
    this.bindTap(this.lightUpBtn, () => openPanel(Panel.Panel_MagicRingLightUpUI, ofRing()));
    this.bindTap(this.activeBtn, () => this.activate());
    this.skillComp.iconImg.aett(() => {
      const quality = MagicMgr.ins().getMagicRingQuality(this.lineId);
      openPanel(Panel.Panel_MagicRingSkillTipUI, { quality, skillId: this.skillId });
    });
    this.actItemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.actItemId));
    for (const button of [this.activeBtn, this.tipinBtn, this.lightUpBtn]) this.addDotImg(button);
  }
  protected override regDots(): void {
    this.regDot(Badge.MagicRingCompose, this.composeBtn);
  }
  protected override regNetMsgHdlrs(): void {
    // An activation moves a ring ahead of the inactive ones, so the strip gets the new order
    // before the details are drawn.
    const redraw = (): void => {
      this.strip.show(sortedRings());
      this.refresh();
    };
    this.addNetMsgHdlr(Net.NetMsg_MAGIC_onMagicRingInfoNty, redraw);
    this.addNetMsgHdlr(Net.NetMsg_MAGIC_RingActive, redraw);
  }
  /**
   * The marks on the strip's rings come from its lit callback, so the strip is shown again when
   * badges change.
   */
  protected override onDotsChanged(): void {
    this.strip.show(sortedRings());
  }
  /** A run raises the ring for which it was begun. */
  private select(id: number): void {
    // Picking the ring already in view must not stop its run.
    if (id === this.lineId) return;
    // Each request takes its ring from the selection, so a run that went on would spend its steps
    // on the newly picked ring.
    this.steps.auto.stop();
    // The selection has to change first because refresh reads it. The figure is set here since
    // refresh does not touch it.
    this.strip.selected = id;
    standRing(this.mcGrp, id);
    this.refresh();
  }

  protected override refresh(): void {
    const active = MagicMgr.ins().isMagicRingActive(this.lineId);
    show(active, this.upgradeGrp, this.lvGrp, this.tipinBtn, this.lightUpBtn);
    show(!active, this.actGrp, this.inactImg);
    this.refreshDetail();
    if (active) this.refreshUpgradeGrp();
    else this.refreshActGrp();
  }
  private refreshUpgradeGrp(): void {
    // At the highest level no further step can be bought, so the cost and the auto-buy choice give
    // way to the label.
    const below = isBelowTop(ringLine, this.lineId);
    show(below, this.costGrp, this.autoBuyCheck);
    show(!below, this.maxLvLabel);
    this.refreshCost();
  }
  private refreshDetail(): void {
    const cfg = MagicCfg.ins();
    const mgr = MagicMgr.ins();
    const { lineId: id } = this;
    this.nameLabel.htmlText = ringName(id);
    this.lvLabel.text = String(mgr.getMagicRingLv(id));
    // Adds level, lights and quality: 1000, 200 and 50 show 1250. An inactive ring gets a figure
    // here too, but the total further down counts active rings only.
    UIUtil.setFcComp(this.fcComp, mgr.getMagicRingFc(id) + mgr.getMagicRingLightUpFc(id) + mgr.getMagicRingQualityFc(id));
    this.skillComp.showSkill({ icon: cfg.getMagicRingSkillIconUrl(this.skillId), frame: MagicUtil.getPassiveBg(mgr.getMagicRingQuality(id)) });
    this.totalFcLabel.text = String(mgr.getMagicRingTotalFc());
    this.actCntLabel.text = String(mgr.getMagicRingActiveCnt());
  }
  private refreshActGrp(): void {
    const { actItemId: itemId } = this;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    const quality = BagCfg.ins().getItemQuality(itemId);
    UIUtil.initBagMagicRingItem2(this.actItemComp, itemId, quality);
    this.actItemNameLabel.htmlText = MagicUtil.getNameTextFlow(BagCfg.ins().getItemName(itemId), quality);
    // One unit is enough: 3 held units read (3/1) in green, none reads (0/1) in red.
    this.actItemCostLabel.text = `(${held}/1)`;
    this.actItemCostLabel.textColor = held ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.refreshUpBtns();
  }
  protected override refreshUpBtns(): void {
    super.refreshUpBtns();
    const id = this.lineId;
    // While a run is going the three badges stay off, even if their actions are possible.
    // Otherwise the activation badge excludes the other two, as it needs an inactive ring and they
    // need an active one.
    const rests = this.steps.running;
    this.switchDotImg(this.activeBtn, !rests && canActivate(id));
    this.switchDotImg(this.tipinBtn, !rests && canFeed(id));
    this.switchDotImg(this.lightUpBtn, !rests && canLight(id));
  }

  private activate(): void {
    const { lineId: id, actItemId: itemId } = this;
    // Without the item no request goes out; the player is led to its source or to a purchase
    // instead.
    if (!BagMgr.ins().getItemCountByItemId(itemId)) return ShopUtil.openItemSrcOrBuyUI(itemId);
    // The ring's id was taken before the request, so the celebration names the right ring even if
    // another is selected when the reply arrives.
    this.requestOnce(Net.NetMsg_MAGIC_RingActive, { typeId: itemId }, () => celebrate(id));
  }
  protected send(_buysMissing: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    const params = { typeId: this.lineId, costType: this.steps.payment.kind, upgradeType: RingUp_Level };
    // The panel is redrawn before the reply is handed on, so the caller continues with an
    // up-to-date display. A refusal is passed on without a redraw.
    const done = (reply: { status?: unknown }): void => {
      this.refresh();
      replied(reply);
    };
    this.requestMsg(Net.NetMsg_MAGIC_RingUp, params, done, refused);
  }
}

/** Active rings first, then the rarest. */
const sortedRings = (): number[] =>
  sortBy(MagicCfg.ins().getMagicRingIds(), (id) => -MagicCfg.ins().getMagicRingQuality(id) - (MagicMgr.ins().isMagicRingActive(id) ? ACTIVE : 0));

/**
 * Shows a short success text and opens the panel for new forms. The name takes its colour from the
 * ring's rarity in the table, not from the quality reached by feeding.
 */
function celebrate(id: number): void {
  const cfg = MagicCfg.ins();
  const colour = UIUtil.getPetQualityColorLCBGStr(cfg.getMagicRingQuality(id));
  const desc = SN.GS('magic_act_contribute_tip') + UIUtil.fontTag(colour, cfg.getMagicRingName(id));
  SN.AMTK('aux_active_success');
  openPanel(
    Panel.Panel_UnlockNewFormUI,
    UnlockNewFormUI.genData(UnlockNewFormUI.COMMON, desc, RoleMgr.ins().getProfession(), { [AuxType_devilring]: id }),
  );
}
