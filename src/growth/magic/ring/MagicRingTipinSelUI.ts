/*
 * Lets the player pick by hand what a ring shall eat and shows which quality the choice would
 * reach. The choice itself is kept in MagicMgr, and LocalMsg_MAGICRING_SELCHANGE tells listeners,
 * among them the feeding panel, to read it again. The panel opens with a choice made by chooseAll;
 * confirming feeds it, and leaving by the frame drops it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { followLabel } from '../../../common/uiLayout';
import { LocalMsg_MAGICRING_SELCHANGE } from '../../../ids/localMessages';
import { NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { MagicMgr } from '../magic/MagicMgr';
import { chooseAll, feed } from './feeding';
import { foodsOf } from './lines';
import { MagicRingUpgradeItem_IR } from './MagicRingUpgradeItem_IR';
import { qualityName } from './showRing';

/** All that a ring can eat, unit by unit; what is chosen here stands in the panel below. */
export class MagicRingTipinSelUI extends PanelUILayer<{ typeId: number }> {
  readonly pskinName = 'magicRingTipinSelUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare magicScroller: Scroller;
  declare curQualityLabel: Label;
  declare upImg: Image;
  declare nextQualityLabel: Label;
  declare cntLabel: Label;
  declare confirmBtn: Button;
  private readonly rows = new ArrayCollection<MagicRingUpgradeItem_IR['data']>();

  protected override initCommon(): void {
    // The frame closes through leave, so that an abandoned choice does not linger in MagicMgr.
    this.bindFrame(this.bgComp, () => this.leave());
    this.bindTap(this.confirmBtn, () => this.confirm());
    this.bindList(this.magicScroller, { dp: this.rows, ir: MagicRingUpgradeItem_IR, irsn: 'magicring_upgradeitem02' });
    this.magicScroller.scrollPolicyH = 'off';
    chooseAll(this.data.typeId);
    SN.DLM(LocalMsg_MAGICRING_SELCHANGE);
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MAGICRING_SELCHANGE, () => this.refreshSummary());
  }
  protected override refresh(): void {
    const { typeId } = this.data;
    // Each row carries the ring's id beside the item, because the row gets nothing but its data.
    this.rows.source = foodsOf(typeId).map((item) => ({ item, typeId }));
    this.refreshSummary();
  }
  private refreshSummary(): void {
    const mgr = MagicMgr.ins();
    const { typeId } = this.data;
    this.cntLabel.htmlText = fillWords(SN.GS('xiantong_miji_exp_tip'), { NUM: mgr.getSelCount(), EXP: mgr.getSelExp() });
    this.curQualityLabel.htmlText = qualityName(mgr.getMagicRingQuality(typeId));
    // The forecast adds the chosen experience to what the ring has already: 80 gained and 50
    // chosen ask for the quality at 130.
    this.nextQualityLabel.htmlText = qualityName(mgr.getRingQualityByExp(mgr.getRingTotalExp(typeId) + mgr.getSelExp()));
    followLabel(this.curQualityLabel, this.upImg, 3);
    // The arrow has to be placed first, since this reads its x: at 100 with a width of 40 the
    // label lands at 126.
    this.nextQualityLabel.x = this.upImg.x + 0.6 * this.upImg.width + 2;
  }

  private leave(): void {
    // The reset comes before the message, because listeners read the choice as soon as they are
    // told.
    MagicMgr.ins().resetUpgradeSelIds();
    SN.DLM(LocalMsg_MAGICRING_SELCHANGE);
    this.close();
  }
  private confirm(): void {
    // The choice is handed over before closing, and close is called directly because leave would
    // wipe it.
    feed(this.data.typeId, MagicMgr.ins().getUpgradeSelItems());
    this.close();
  }
}
