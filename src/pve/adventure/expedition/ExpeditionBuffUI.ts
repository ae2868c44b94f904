/*
 * Lets the role take one of the buffs that a stage offers, or pay gold for other offers. The
 * offers are read from ExpeditionMgr at each redraw and each tap, by the stage the panel was
 * opened for. Replies to the requests sent here redraw the panel, as does any new user info.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import * as UIUtil from '../../../common/UIUtil';
import {
  NetMsg_EXPEDITION_onYuanzhengUserInfoNty,
  NetMsg_EXPEDITION_YuanzhengBuyBuff,
  NetMsg_EXPEDITION_YuanzhengRefreshBuff,
} from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import { payGold } from '../../../shop/pay';
import type { BuffOfferCell } from '../tslx/BuffOfferCell';
import { ExpeditionCfg } from './ExpeditionCfg';
import { ExpeditionMgr } from './ExpeditionMgr';
import { ExpeditionUtil } from './ExpeditionUtil';

/** The key that the buffs' requests share: while one is being taken, no other is paid for. */
const OFFERS = 'offers';

/** One of three buffs, for nothing; other offers cost gold. */
export class ExpeditionBuffUI extends PanelUILayer<{ guanqiaId: number }> {
  readonly pskinName = 'expeditionBuffUISkin';
  protected override readonly redrawsOn = [NetMsg_EXPEDITION_onYuanzhengUserInfoNty];
  declare bkImg: SceneNode;
  declare buffCompList: Parts<BuffOfferCell>;
  declare refreshCostLabel: Label;
  declare refreshBtn: Button;
  /**
   * Read once, while the panel is constructed, so the data has to be there before the fields are
   * set.
   */
  private readonly stage = this.data.guanqiaId;
  /** The place of the offer that was taken here, -1 before. */
  private bought = -1;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    this.buffCompList.forEach((cell, place) => this.bindTap(cell.selectBtn, () => this.buy(place)));
    this.bindTap(this.refreshBtn, () => this.askForOthers());
  }
  protected override refresh(): void {
    const offers = ExpeditionMgr.ins().getBuyBuffs(this.stage);
    // With two offers the third cell is hidden; the places of cells and offers match.
    this.buffCompList.forEach((cell, place) => {
      const offer = offers[place];
      cell.visible = !!offer;
      if (!offer) return;
      const { type, val } = ExpeditionUtil.buffAttr(offer);
      cell.show(place + 1, type, val);
      // If the buff was taken before this panel opened, bought is still -1: the cells count as
      // taken, yet none as the chosen one.
      cell.showChosen(place === this.bought, this.isTaken);
    });
    // The price of the next refresh: after two, that of the third.
    this.refreshCostLabel.text = String(ExpeditionCfg.ins().getRefreshBuffCost(this.refreshes + 1));
    tapMeans(this.refreshBtn, this.refreshes, ...offers.map(({ buffId }) => buffId)); // others replace them
    UIUtil.setGrey(this.refreshBtn, this.isTaken);
    this.refreshBtn.touchEnabled = !this.isTaken;
  }
  /** The stage gives one buff: who has it pays for no other offers. */
  private get isTaken(): boolean {
    return this.bought >= 0 || ExpeditionMgr.ins().isProcessedGuanqia(this.stage);
  }
  private get refreshes(): number {
    return ExpeditionMgr.ins().getRefreshBuffCount(this.stage);
  }

  private buy(place: number): void {
    // Looked up at the tap, since a refresh may have replaced the offers by then.
    const offer = ExpeditionMgr.ins().getBuyBuffs(this.stage)[place];
    if (!offer || this.isTaken) return;
    const done = (): void => {
      // Set before the redraw, which reads it to mark the cell and to lock the refresh button.
      this.bought = place;
      this.refresh();
    };
    this.requestOnce(NetMsg_EXPEDITION_YuanzhengBuyBuff, { buffId: offer.buffId, guanqiaId: this.stage }, done, OFFERS);
  }
  private askForOthers(): void {
    const cfg = ExpeditionCfg.ins();
    // With a maximum of 5, the fifth refresh still passes and the sixth gets the tip.
    if (this.refreshes >= cfg.getMaxRefreshBuffCount()) return SN.AMTK('expedition_max_count_tip');
    // New offers are not among the messages in redrawsOn, so the callback has to redraw.
    const ask = (): void => this.requestOnce(NetMsg_EXPEDITION_YuanzhengRefreshBuff, { guanqiaId: this.stage }, () => this.refresh(), OFFERS);
    payGold(cfg.getRefreshBuffCost(this.refreshes + 1), ask);
  }
}
