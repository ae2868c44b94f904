/*
 * Runs the main destiny tab: a strip to choose from, the figure and numbers of the chosen destiny,
 * and below them either an activation or an upgrade section. selectId ties these together; a pick
 * in the strip sets it and redraws. A push of destiny info rebuilds the strip as well, while
 * pushes of the side systems touch just the total capacity. Activating and raising use the same
 * message, so which of the two is meant has to be settled here from the active state before it is
 * sent.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { actParts, bindActivation, showActivation } from '../../common/growth/activation';
import { isCovered } from '../../common/growth/Line';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { IconStrip } from '../../common/lists/IconStrip';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { type Button, type Group, type Image, Label, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { FcCell } from '../../role/FcCell';
import { ChangeFateMgr } from './ChangeFateMgr';
import { ConnectMgr } from './ConnectMgr';
import { Dot_Destiny } from './dotKinds';
import { destinyLine } from './lines';
import { NodeUpUI } from './NodeUpUI';
import { PetDestinyCfg } from './PetDestinyCfg';
import { PetDestinyItem_IR } from './PetDestinyItem_IR';
import { PetDestinyMgr } from './PetDestinyMgr';
import { SoulFireMgr } from './SoulFireMgr';
import { CRIT, CRIT_MS, FRAME_RATE } from './values';

const CLIP = 'destiny';
const SIDE_PUSHES = [Net.NetMsg_PETDESTINY_onTmHunhuoInfoNty, Net.NetMsg_PETDESTINY_onTmChangeFateInfoNty, Net.NetMsg_PETDESTINY_onTmGangedInfoNty];

/** Activates and raises the destinies of the pets, and leads to the three systems beside them. */
export class SubPetDestinyUI extends NodeUpUI {
  readonly pskinName = 'subPetDestinyUISkin';
  /**
   * The destiny push is not listed, because regNetMsgHdlrs handles it together with the strip.
   */
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange];
  declare auxScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare fcComp: FcCell;
  /** The capacity of all four systems. */
  declare totalFcComp: FcCell;
  declare activeCntLabel: Label;
  declare energyLabel: Label;
  declare soulFireBtn: Button;
  declare changeFateBtn: Button;
  declare connectBtn: Button;
  declare detailBtn: Button;
  declare upgradeGrp: Group;
  declare expBar: ProgressBar;
  declare actGrp: Group;
  declare actItemComp: ItemCell;
  declare actItemNameLabel: Label;
  declare actItemCostLabel: Label;
  declare getSrcLabel: Label;
  declare srcLabel: Label;
  declare activeBtn: Button;

  protected readonly line = destinyLine;
  protected readonly stepMsg = Net.NetMsg_PETDESTINY_TmUpgrade;
  /**
   * -1 while nothing is selected, as with an empty strip.
   */
  private selectId = -1;
  /** The destiny whose clip plays. */
  private shownClip = -1;
  private strip!: IconStrip<{ id: number; sel: boolean }>;

  /** The destiny that can be raised: the same request would activate one that is not active yet. */
  protected get lineId(): number {
    // If the player picks an inactive destiny during an automatic run, this turns to -1 and the
    // run ends, instead of spending an item on an activation nobody asked for.
    return PetDestinyMgr.ins().isPetDestinyActive(this.selectId) ? this.selectId : -1;
  }

  protected override initCommon(): void {
    super.initCommon();
    this.initAuxScroller();
    // Passed as a function, so that the one binding follows every later selection.
    bindActivation(actParts(this), () => PetDestinyCfg.ins().getActiveCostItemId(this.selectId));
    this.bindTap(this.activeBtn, () => this.onActiveBtnTab());
    this.addDotImg(this.activeBtn);
    this.bindPanel(this.soulFireBtn, Panel.Panel_SoulFireUI);
    this.bindPanel(this.changeFateBtn, Panel.Panel_ChangeFateUI);
    this.bindTap(this.connectBtn, () => this.openConnect());
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_PetDestinyDetailUI, { typeId: this.selectId }));
  }
  private initAuxScroller(): void {
    this.strip = new IconStrip(this, {
      scroller: this.auxScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: PetDestinyItem_IR,
      irsn: 'destiny_item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.onAuxListChange(id),
      lit: (id) => DotUtil.isPetDestinyDotActive(id, Dot_Destiny),
    });
    this.refreshAuxScroller();
    // Needs the strip filled by the line above. The first id is the one with the highest weight,
    // and the strip's own selection must match selectId.
    this.selectId = this.strip.selected = this.strip.ids[0] ?? -1;
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_PETDESTINY_onUpgradeInfoNty, () => {
      // An activation changes a destiny's place in the list as well as its greying, so redrawing
      // the detail alone would not do.
      this.refreshAuxScroller();
      this.refresh();
    });
    // The side systems add to nothing here but the sum of capacities, so the rest of the tab is
    // left alone.
    for (const id of SIDE_PUSHES) this.addNetMsgHdlr(id, () => this.refreshTotalFc());
  }
  protected override regDots(): void {
    this.regDot(Badge.PetDestinyConnect, this.connectBtn);
    this.regDot(Badge.PetDestinyChangeFate, this.changeFateBtn);
    this.regDot(Badge.PetDestinySoulFire, this.soulFireBtn);
  }
  /**
   * The cells read their badges when they are drawn, so this also puts out a badge for something
   * that can no longer be paid.
   */
  protected override onDotsChanged(): void {
    this.refreshAuxScroller(); // the bag may hold what a hidden one waits for
  }

  private refreshAuxScroller(): void {
    const ids = PetDestinyCfg.ins().getAuxIds().filter(isShown);
    // Negated, because the highest weight has to come first.
    this.strip.show(sortBy(ids, (id) => -genAuxSortOrder(id)));
  }
  private onAuxListChange(id: number): void {
    // Both copies of the selection change before the redraw, which reads selectId.
    this.selectId = this.strip.selected = id;
    this.refresh();
  }

  protected override refresh(): void {
    const active = PetDestinyMgr.ins().isPetDestinyActive(this.selectId);
    show(active, this.upgradeGrp);
    show(!active, this.actGrp);
    // Only the visible section is filled; the other one catches up when the active state changes.
    if (active) this.refreshUpgradeGrp();
    else this.refreshActGrp();
    this.refreshDetail();
  }
  private refreshUpgradeGrp(): void {
    const cfg = PetDestinyCfg.ins();
    const lv = PetDestinyMgr.ins().getDestinyLv(this.selectId);
    // Experience and top level are asked without an id: the destinies share one scale of levels,
    // whereas each soul fire has its own.
    this.expBar.maximum = cfg.getDestinyExp(lv);
    this.expBar.value = PetDestinyMgr.ins().getDestinyExp(this.selectId);
    UIUtil.maxProgress(this.expBar, lv >= cfg.getDestinyMaxLv());
    this.refreshCost();
  }
  private refreshActGrp(): void {
    // showActivation fills the section and returns what switches the badge, so both rest on the
    // same reading of the cost.
    this.switchDotImg(this.activeBtn, showActivation(actParts(this), PetDestinyCfg.ins().getActiveConsume(this.selectId)));
  }
  private refreshDetail(): void {
    const { selectId: id } = this;
    const cfg = PetDestinyCfg.ins();
    const mgr = PetDestinyMgr.ins();
    const active = mgr.isPetDestinyActive(id);
    // A redraw also follows each change in the bag. The comparison keeps a running clip from being
    // added again while the same destiny stays selected.
    if (id > 0 && this.shownClip !== id) this.showClip(id);
    this.nameLabel.text = cfg.getName(id);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(cfg.getQuality(id));
    this.lvLabel.text = String(mgr.getDestinyLv(id));
    this.activeCntLabel.text = String(mgr.getDestinyActiveCnt());
    this.energyLabel.text = StrUtil.ins().getParamStr('pet_destiny_active_get_energy', cfg.getEnergy(id));
    UIUtil.setFcComp(this.fcComp, mgr.getDestinyFc(id));
    show(active, this.lvGrp);
    // The energy text tells what an activation would give, so it goes away together with the
    // inactive mark.
    show(!active, this.inactImg, this.energyLabel);
    this.refreshTotalFc();
  }
  private showClip(id: number): void {
    this.shownClip = id;
    UIUtil.addMcToGrp(this.mcGrp, PetDestinyCfg.ins().getPetDestinyResKey(id), 0, 0, CLIP, -1, true, FRAME_RATE);
  }
  private refreshTotalFc(): void {
    // The four totals are asked anew each time and none is kept, so the pushes may arrive in any
    // order.
    const fcs = [
      PetDestinyMgr.ins().getDestinyTotalFc(),
      ChangeFateMgr.ins().getChangeFateTotalFc(),
      ConnectMgr.ins().getConnectTotalFc(),
      SoulFireMgr.ins().getSoulFireTotalFc(),
    ];
    UIUtil.setFcComp(
      this.totalFcComp,
      fcs.reduce((sum, fc) => sum + fc, 0),
    );
  }

  private onActiveBtnTab(): void {
    // idx is fixed at the tap; the request keeps it even if the player picks another destiny
    // before the reply.
    const { selectId: idx, auxType, steps } = this;
    // For an active destiny the same message would raise it, and an uncovered cost sends nothing.
    // Both cases end without a tip.
    if (PetDestinyMgr.ins().isPetDestinyActive(idx) || !isCovered([PetDestinyCfg.ins().getActiveConsume(idx)])) return;
    const done = (): void => {
      SN.AMTK('aux_active_success');
      this.refreshAuxScroller();
    };
    // The last argument names the destiny, so a second tap on it before the reply sends nothing
    // more.
    this.requestOnce(this.stepMsg, { auxType, costType: steps.payment.kind, idx }, done, `activate ${idx}`);
  }
  private openConnect(): void {
    // With no active destiny there is nothing to connect, so a tip takes the place of the panel.
    if (PetDestinyMgr.ins().getDestinyActiveCnt() > 0) openPanel(Panel.Panel_ConnectUI);
    else SN.AMTK('pet_destiny_no_active');
  }

  protected override onStep(times: number): void {
    // A step that counts once shows nothing; one that counts three times shows x3.
    if (times > 1) this.playCritEff(times);
  }
  private playCritEff(times: number): void {
    const { expBar } = this;
    // The start above the bar. Both later heights are counted from this same y, not from where the
    // tween before has ended.
    const y = expBar.y - CRIT.above;
    const text = `${SN.GS('attr_type_7')}x${times}`;
    const label = withProps(new Label(), { text, textColor: CRIT.color, size: CRIT.size, touchEnabled: false, y });
    label.x = expBar.x + expBar.width / 2 - CRIT.left;
    // The label goes beside the bar under the same parent, because its position is worked out in
    // the bar's coordinates. Without a parent it is not shown.
    expBar.parent?.addChild(label);
    // Each critical step has a label of its own, which grows, waits, fades and then removes
    // itself, so quick steps may overlap.
    this.tween(label)
      .to({ y: y - CRIT.rise, scaleX: 1.1, scaleY: 1.1 }, CRIT_MS.grow)
      .wait(CRIT_MS.wait)
      .to({ y: y - CRIT.end, alpha: 0 }, CRIT_MS.fade)
      .call(() => label.removeSelf());
  }
}

/**
 * Asks for at least one item in the bag, not for the whole cost.
 */
const canActivate = (id: number): boolean => BagMgr.ins().getItemCountByItemId(PetDestinyCfg.ins().getActiveCostItemId(id)) > 0;
/**
 * A destiny marked as hidden still appears once it is active or its item is in the bag.
 */
const isShown = (id: number): boolean => !PetDestinyCfg.ins().getHiden(id) || PetDestinyMgr.ins().isPetDestinyActive(id) || canActivate(id);

/** Weights, each above all that the next ones can add. */
const ACTIVE = 1e8;
/**
 * Multiplied by the quality, so among active destinies one step of quality outweighs any usual
 * difference in order.
 */
const QUALITY = 1e7;
const CAN_BE_ACTIVATED = 1e6;
/**
 * Holds while orders differ by less than 100 and ids by less than 10000: 99 * 10000 + 9999 =
 * 999999, just below CAN_BE_ACTIVATED.
 */
const ORDER = 1e4;
/** The order of the list: active ones by quality, then those that can be activated, then the others. */
function genAuxSortOrder(id: number): number {
  // A smaller order comes first, then a smaller id. An active destiny of quality 3, order 2 and id
  // 5 weighs 1e8 + 3e7 - 20000 - 5 = 129979995; one that can be activated, with order 1 and id 2,
  // weighs 989998; an idle one with order 1 and id 3 weighs -10003.
  const weight = -ORDER * PetDestinyCfg.ins().getOrder(id) - id;
  if (PetDestinyMgr.ins().isPetDestinyActive(id)) return weight + ACTIVE + QUALITY * PetDestinyCfg.ins().getQuality(id);
  return canActivate(id) ? weight + CAN_BE_ACTIVATED : weight;
}
