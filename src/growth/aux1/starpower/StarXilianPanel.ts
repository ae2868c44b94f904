/*
 * Runs the drawing of parts for the selected position of a star and the placing of them. A tap or
 * the automatic loop enters xilian, which checks the position and the payment and sends the
 * request; onXilian takes the reply, redraws, reports to the loop and, on a hit, places the part
 * by itself. Without a hit the drawn part waits until the player replaces it by hand. The subclass
 * keeps starIdSel and starPartIdxSel current and supplies refreshAll, and initXilianGrp has to run
 * before the buttons do anything.
 */
import { SN } from '../../../boot/SN';
import { AutoUpgrade } from '../../../common/growth/AutoUpgrade';
import { payCheck, StepPayment } from '../../../common/growth/payment';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Cost_AutoBuyGoldBind } from '../../../ids/costs';
import { LocalMsg_TNSP_TargetChange, LocalMsg_TNSP_TargetReset } from '../../../ids/localMessages';
import { NetMsg_TIANNVSTARPOWER_Astrology, NetMsg_TIANNVSTARPOWER_ReplaceXingtuPart } from '../../../ids/netMessages';
import { Panel_TiannvStarPowerSelUI } from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import type { Button, CheckBox, Group, Image, Label } from '../../../platform/ui/controls';
import { TiannvUtil } from '../tiannv/TiannvUtil';
import { drawPrice } from './starLines';
import { StarMapPanel } from './StarMapPanel';
import { XINGTU_ID } from './starTabs';
import { TiannvStarPowerCfg } from './TiannvStarPowerCfg';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

/** Draws parts for a position of the star, one by one or until the wanted one comes, and places them. */
export abstract class StarXilianPanel extends StarMapPanel {
  declare xilianGrp: Group;
  declare targetImg: Image;
  declare targetNameLabel: Label;
  declare xilianImg: Image;
  declare xilianNameLabel: Label;
  declare xilianItemImg: Image;
  declare xilianItemCostLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare autoXilianCheck: CheckBox;
  declare xilianBtn: Button;
  declare autoXilianBtn: Button;
  declare cancelXilianBtn: Button;
  declare replaceBtn: Button;
  /** The chosen star, or `XINGTU_ID` for the star maps. */
  protected starIdSel = -1;
  /** A position of the star, from 0. */
  protected starPartIdxSel = 0;
  /**
   * 0 means that no part is wanted. Changes go through setTarget, which keeps the check box and
   * the automatic run in step with it.
   */
  private targetPartId = 0;
  private readonly xilianPayment = new StepPayment(this, true);
  protected readonly autoXilian = new AutoUpgrade({
    step: () => this.xilian(true),
    panel: this,
    changed: () => this.refreshAutoXilianBtn(),
  });

  protected abstract refreshAll(): void;

  /**
   * Gives 0 for a position past the end of the list: with parts 11, 12 and 13, index 1 gives 12
   * and index 3 gives 0.
   */
  protected get neededPartId(): number {
    return TiannvStarPowerCfg.ins().getStarPartIds(this.starIdSel)[this.starPartIdxSel] ?? 0;
  }
  private get drawnPartId(): number {
    return TiannvStarPowerMgr.ins().getXingtuXilianPartId(this.starIdSel, this.starPartIdxSel);
  }

  protected initXilianGrp(): void {
    this.xilianItemImg.source = BagCfg.ins().getMoneyIconUrl(drawPrice()[0]);
    this.xilianPayment.bindAutoBuy(this.autoBuyCheck);
    this.autoXilianCheck.on(Ev_Change, () => this.onAutoXilianCheck());
    // The callback reads the star and position when it runs, so the chooser opens for the
    // selection of that moment.
    this.targetImg.aett(() => openPanel(Panel_TiannvStarPowerSelUI, { starId: this.starIdSel, partIdx: this.starPartIdxSel }));
    this.bindTap(this.xilianBtn, () => this.xilian());
    this.bindTap(this.autoXilianBtn, () => this.autoXilian.start());
    this.bindTap(this.cancelXilianBtn, () => this.autoXilian.stop());
    this.bindTap(this.replaceBtn, () => this.replace());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_TNSP_TargetChange, ({ id }) => this.setTarget(id));
    this.addLocalMsgListener(LocalMsg_TNSP_TargetReset, () => this.setTarget(0));
  }

  private onAutoXilianCheck(): void {
    // Unticking leaves targetPartId alone here; it drops to 0 in setTarget when
    // LocalMsg_TNSP_TargetReset arrives.
    if (!this.autoXilianCheck.selected) return TiannvUtil.resetXilianTargetId();
    const partId = this.neededPartId;
    TiannvStarPowerMgr.ins().setTargetPartId(partId);
    this.setTarget(partId);
    // replace gets a function, so a $ in a part name is put in literally and not read as a
    // replacement pattern.
    SN.AMT(SN.GS('tiannv_star_auto_sel_tip').replace('NAME', () => TiannvStarPowerCfg.ins().getPartName(partId)));
  }
  /** The automatic draw needs a wanted part; without one it stops. */
  private setTarget(partId: number): void {
    this.targetPartId = partId;
    this.autoXilianCheck.selected = partId > 0;
    // Going from one wanted part to another does not stop a run; its next reply is compared with
    // the new part.
    if (!partId) this.autoXilian.stop();
    this.refreshXilianGrp();
  }

  protected refreshXilianGrp(): void {
    const [itemId, need] = drawPrice();
    showHeld(this.xilianItemCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    this.refreshStarDetail();
    this.refreshAutoXilianBtn();
  }
  private refreshStarDetail(): void {
    const cfg = TiannvStarPowerCfg.ins();
    this.targetImg.source = this.targetPartId ? '209shierxingci4' : '209xinglibeimian';
    this.targetNameLabel.text = cfg.getPartName(this.targetPartId);
    this.xilianImg.source = this.drawnPartId ? '209shierxingci3' : '209dangqianmeixilian';
    this.xilianNameLabel.text = cfg.getPartName(this.drawnPartId);
  }
  private refreshAutoXilianBtn(): void {
    // Without a target just the single draw button shows; with one, it gives way to cancel during
    // a run and to start otherwise.
    const byItself = this.targetPartId > 0 && this.autoXilianCheck.selected;
    this.xilianBtn.visible = !byItself;
    this.cancelXilianBtn.visible = byItself && this.autoXilian.running;
    this.autoXilianBtn.visible = byItself && !this.autoXilian.running;
  }

  /** One draw; false when nothing was sent, and the player was told why. */
  private xilian(auto = false): boolean {
    const starId = this.starIdSel;
    const position = this.starPartIdxSel;
    const [itemId, need] = drawPrice();
    if (starId === XINGTU_ID || !need) return false;
    if (this.autoXilian.makesWait) return false; // its part will replace the last drawn one
    // No draw is paid for when the needed part is already drawn or placed. This refuses the steps
    // of an automatic run as well, even of one aimed at a different part.
    if ([this.drawnPartId, TiannvStarPowerMgr.ins().getXingtuPartId(starId, position)].includes(this.neededPartId)) {
      SN.AMTK('tiannv_star_get_needed_tip');
      return false;
    }
    const { xilianPayment: payment } = this;
    const bill = { itemId, need, backToBound: 'never' } as const;
    // This line only tells the player about a shortage; whether the draw goes ahead is decided
    // below.
    if (payCheck(bill, payment.kind).answer === 'itemShort') SN.AMTK(auto ? 'tiannv_star_xilian_not_enough' : 'item_not_enough');
    // whether bound gold is enough is left to the server
    if (payment.kind !== Cost_AutoBuyGoldBind && !payment.settle(bill, () => this.xilian())) return false;
    const replied = this.autoXilian.awaitReply();
    const params = { xingtuId: starId, partIndex: position, costType: payment.kind };
    // replied gets true just for a successful draw that missed the target; a hit, a zero status
    // and a failed request all give false.
    this.requestMsg(
      NetMsg_TIANNVSTARPOWER_Astrology,
      params,
      ({ status }) => this.onXilian(starId, position, (hit) => replied(!!status && !hit)),
      () => replied(false),
    );
    this.autoXilian.tick = UIUtil.AUTO_UPGRADE_INTERVAL;
    return true;
  }
  private onXilian(starId: number, position: number, replied: (hit: boolean) => void): void {
    this.refreshAll();
    const isStillSel = starId === this.starIdSel && position === this.starPartIdxSel;
    // The player may have closed the panel or moved on while the reply was under way. Then nothing
    // is placed, since place works on the current selection. drawnPartId comes from the manager,
    // which has to hold the new part by now.
    const hit = this.shown && isStillSel && this.targetPartId > 0 && this.drawnPartId === this.targetPartId;
    replied(hit);
    if (hit) {
      this.place(() => {
        SN.AMTK('tiannv_star_auto_replace');
        // Asked after the reply, since the part just placed may be the one that completes the
        // suit.
        if (TiannvStarPowerMgr.ins().isSuitActive(starId)) SN.AMTK('tiannv_star_active_suit');
      });
    }
    this.replaceStarScroller();
  }

  private replace(): void {
    const starId = this.starIdSel;
    if (this.autoXilian.makesWait) return; // the part that the player sees is about to go
    if (!this.drawnPartId) return SN.AMTK('tiannv_star_replace_none');
    this.place(() => SN.AMTK(TiannvStarPowerMgr.ins().isSuitActive(starId) ? 'tiannv_star_active_suit' : 'tiannv_star_replace_success'));
  }
  /** Puts the drawn part onto the position. */
  private place(tell: () => void): void {
    this.requestOnce(NetMsg_TIANNVSTARPOWER_ReplaceXingtuPart, { xingtuId: this.starIdSel, partIndex: this.starPartIdxSel }, () => {
      this.refresh();
      tell();
    });
  }
}
