/*
 * Feeds a ring to raise its quality, with food picked automatically or in the selection panel. The
 * choice is shared state in MagicMgr: the pickers write it, refreshSlots draws it and feed takes
 * it. A meal first plays its effect for FEED_SHOW and is sent afterwards, and mayEat keeps a
 * second one from starting in between. When the server reports the meal, the choice is renewed and
 * the whole panel redrawn.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { flash } from '../../../common/growth/flash';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { LocalMsg_MAGICRING_SELCHANGE } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_MagicRingTipinSelUI } from '../../../ids/panels';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { chooseAll, chooseBest, feed, isFeeding } from './feeding';
import { canFeed, isFullyFed } from './lines';
import type { RingFoodCell } from './RingFoodCell';
import { attrTexts, qualityName, ringName, standRing } from './showRing';
import { FEED_SHOW } from './values';

/** Raises the quality of a ring (tipin) by feeding it with other rings and their materials. */
export class MagicRingTipinUI extends PanelUILayer<{ typeId: number }> {
  readonly pskinName = 'magicRingTipinUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange, Net.NetMsg_MAGIC_onMagicRingInfoNty];
  declare bgComp?: BgComp;
  declare nameLabel: Label;
  declare mcGrpList: Parts<Group, 2>;
  declare curQualityLabel: Label;
  declare nextQualityLabel: Label;
  declare curAttrsLabel: Label;
  declare nextAttrsLabel: Label;
  declare maxLvLabel: Label;
  declare luckDescLabel: Label;
  declare magicCompList: Parts<RingFoodCell, 6>;
  declare oneKeyAddBtn: Button;
  declare oneKeyUpgradeBtn: Button;
  declare upBtn: Button;
  /** The particles of a meal play, before it is sent. */
  private showing = false;

  private get ring(): number {
    return this.data.typeId;
  }
  protected override initCommon(): void {
    // The choice outlives panels, so it is emptied on opening and again on closing; otherwise food
    // picked for one ring could show up at another.
    MagicMgr.ins().resetUpgradeSelIds();
    this.onClose(() => MagicMgr.ins().resetUpgradeSelIds());
    this.bindFrame(this.bgComp);
    this.bindTap(this.oneKeyAddBtn, () => this.chooseBest());
    // Feeding follows only if choosing was allowed. At the top, chooseBest returns false, so the
    // player is told once and not a second time by feed.
    this.bindTap(this.oneKeyUpgradeBtn, () => this.chooseBest() && this.feed());
    this.bindTap(this.upBtn, () => this.feed());
    for (const cell of this.magicCompList) this.bindTap(cell, () => this.chooseByHand());
    for (const button of [this.oneKeyAddBtn, this.oneKeyUpgradeBtn]) this.addDotImg(button);
    for (const area of this.mcGrpList) standRing(area, this.ring);
    this.luckDescLabel.text = SN.GS('magic_ring_tipin_desc');
  }
  protected override regNetMsgHdlrs(): void {
    // The reply to a meal needs more than a redraw, which is why it has its own handler and is not
    // listed in redrawsOn.
    this.addNetMsgHdlr(Net.NetMsg_MAGIC_RingTipin, () => this.onFed());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MAGICRING_SELCHANGE, () => this.refreshSlots());
  }

  protected override refresh(): void {
    const mgr = MagicMgr.ins();
    const { ring } = this;
    const quality = mgr.getMagicRingQuality(ring);
    const top = MagicCfg.ins().getMagicRingMaxQuality();
    // Capped at the top: with a highest quality of 5, a ring at 5 gets 5 again and not 6, for
    // which nothing need be configured. The next attributes are then hidden behind the label for
    // the top.
    const next = Math.min(quality + 1, top);
    this.nameLabel.htmlText = ringName(ring);
    this.curQualityLabel.htmlText = qualityName(quality);
    this.nextQualityLabel.htmlText = qualityName(next);
    this.curAttrsLabel.htmlText = attrTexts(mgr.getMagicRingQualityAttrs(ring, quality));
    this.nextAttrsLabel.htmlText = attrTexts(mgr.getMagicRingQualityAttrs(ring, next));
    show(isFullyFed(ring), this.maxLvLabel);
    show(!isFullyFed(ring), this.nextAttrsLabel);
    for (const button of [this.oneKeyAddBtn, this.oneKeyUpgradeBtn]) this.switchDotImg(button, canFeed(ring));
    this.refreshSlots();
  }
  /** Fills the places with what is chosen. All of it is eaten, also what has no place here. */
  private refreshSlots(): void {
    const ids = MagicMgr.ins().getUpgradeSelIds();
    this.magicCompList.forEach((cell, i) => {
      // A place stays empty when fewer things are chosen than there are cells, and also when a
      // chosen id is no longer found in the bag.
      const food = i < ids.length ? BagMgr.ins().getItemById(ids[i]!) : undefined;
      if (food) cell.showFood(food.itemId, MagicMgr.ins().getUpgradeSelCnt(food.id));
      else cell.showEmpty();
    });
  }

  /** Whether food can be chosen: not while a meal is on its way, nor at the top, which the player is told. */
  private get mayEat(): boolean {
    if (this.showing || isFeeding()) return false;
    // Reading this getter has a side effect, the message to the player, so an action should read
    // it once and keep to the answer.
    if (isFullyFed(this.ring)) SN.AMTK('xiantong_miji_max_lv');
    return !isFullyFed(this.ring);
  }
  private chooseByHand(): void {
    if (this.mayEat) openPanel(Panel_MagicRingTipinSelUI, { typeId: this.ring });
  }
  private chooseBest(): boolean {
    if (!this.mayEat) return false;
    chooseBest(this.ring);
    // This picker draws the places itself instead of relying on the local message.
    this.refreshSlots();
    return true;
  }
  private feed(): void {
    const items = MagicMgr.ins().getUpgradeSelItems();
    // An empty choice ends it before mayEat is read, so pressing the button with nothing chosen
    // brings up no message.
    if (!items.length || !this.mayEat) return;
    this.showing = true;
    // Cells flash by the number of items: two items flash the first two cells, eight flash all
    // six.
    for (const cell of this.magicCompList.slice(0, items.length)) flash(cell);
    // The items were taken before the wait, so the meal sent is the list fetched at the press. The
    // flag falls just before feed is called, and from there on isFeeding is what mayEat relies on.
    this.after(FEED_SHOW, () => {
      this.showing = false;
      // The answer may come after the panel was closed; its cells are then left alone, and the
      // choice was already emptied by the close handler.
      feed(this.ring, items, () => this.closed || this.clearSlots());
    });
  }
  /** The ring has eaten. After a meal that was confirmed in the list the next one is chosen at once. */
  private onFed(): void {
    // The eaten food has to leave the choice before a new one is made; refresh comes last so that
    // the places show the new choice.
    MagicMgr.ins().resetUpgradeSelIds();
    chooseAll(this.ring);
    this.refresh();
  }
  private clearSlots(): void {
    MagicMgr.ins().resetUpgradeSelIds();
    // The reset sends no local message here, so the places are redrawn by hand.
    this.refreshSlots();
  }
}
