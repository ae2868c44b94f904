/*
 * Shows the hunt for ordinary mingge: the stars, the rare finds, what was found lately, the log
 * and the price. The lists are bound once to collections, and refresh then changes the collections
 * from what MinggeMgr and MinggeBagMgr hold. A hunt is sent after the price has been checked
 * against the coin, and its reply may lead to the offer to take finds apart. Poor finds can also
 * be taken apart straight from here, after which they are dropped from the hunted ones.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { confirm } from '../../../common/tip/confirm';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import * as Net from '../../../ids/netMessages';
import { Panel_CoinNotEnough, Panel_MinggeFenjieSelUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout, TileLayout } from '../../../platform/ui/layouts';
import { RoleMgr } from '../../../role/RoleMgr';
import { redMinggeIds } from './compose';
import { MinggeHuntLogItem_IR, MinggeItem_IR, MinggeStarLvItem_IR, RareMinggeItem_IR } from './huntItems';
import { Mingge_Ordinary, MinggeBagMgr } from './MinggeBagMgr';
import { MinggeCfg } from './MinggeCfg';
import { MinggeMgr } from './MinggeMgr';

const STARS = [1, 2, 3, 4, 5];
const MANY = 10;
/** The quality of mingge that are only good for fragments. */
const Quality_Poor = 1;

/** The hunt for ordinary mingge. With luck it climbs from star to star, and finds finer ones there. */
export class SubNimingUI extends PanelUILayer {
  readonly pskinName = 'subNimingUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MINGGE_onMinggeHuntNty, Net.NetMsg_MINGGE_onMinggeBagNty, Net.NetMsg_MINGGE_onMinggeEquipNty];
  declare starScroller: Scroller;
  declare huntScroller: Scroller;
  declare noneLabel: Label;
  declare rareScroller: Scroller;
  declare logScroller: Scroller;
  declare costLabel: Label;
  declare fenjieBtn: Button;
  declare huntBtn: Button;
  declare tenBtn: Button;
  private readonly stars = new ArrayCollection(STARS);
  private readonly hunted = new ArrayCollection<{ itemId: number; lv: number; type: number }>();
  private readonly records = new ArrayCollection<{ name: string; cfgId: number }>();

  protected override initCommon(): void {
    const row = new HorizontalLayout({ gap: 14 });
    // The catalogue is read once, here; refresh does not renew the list of rare ones.
    const rare = new ArrayCollection(redMinggeIds().map((itemId) => ({ itemId })));
    this.bindList(this.starScroller, { dp: this.stars, ir: MinggeStarLvItem_IR, irsn: 'mingge_staritem', layout: row });
    this.bindList(this.rareScroller, { dp: rare, ir: RareMinggeItem_IR, irsn: 'mingge_rareitem', layout: row });
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 18, verticalGap: 8 });
    this.bindList(this.huntScroller, { dp: this.hunted, ir: MinggeItem_IR, irsn: 'mingge_huntitem', layout });
    this.bindList(this.logScroller, { dp: this.records, ir: MinggeHuntLogItem_IR, irsn: 'mingge_logitem' });
    this.bindTap(this.huntBtn, () => this.hunt(1));
    this.bindTap(this.tenBtn, () => this.hunt(MANY));
    this.bindTap(this.fenjieBtn, () => this.takePoorApart());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onCoinChange, () => this.refreshCost());
  }
  protected override refresh(): void {
    const mgr = MinggeMgr.ins();
    // An id that the bag has no record for adds nothing, so mingge that are gone drop out of the
    // list.
    const hunted = mgr.getHuntMinggeIds().flatMap((id) => MinggeBagMgr.ins().getItemById(id) ?? []);
    // The five numbers stay the same, but each row compares its own with the current star while
    // drawing, so the rows must be drawn again.
    this.stars.refresh();
    this.hunted.source = hunted.map(({ itemId, lv }) => ({ itemId, lv, type: Mingge_Ordinary }));
    this.records.source = [...mgr.getHuntRecordsInfo()];
    show(!hunted.length, this.noneLabel);
    this.fenjieBtn.enabled = this.poor.length > 0;
    this.refreshCost();
  }
  private refreshCost(): void {
    const cost = MinggeMgr.ins().getHuntCost();
    this.costLabel.text = String(cost);
    // Coin equal to the price is green, in step with hunt, which refuses when the price is higher
    // than the coin.
    this.costLabel.textColor = RoleMgr.ins().getCoin() >= cost ? GREEN_COLOR1 : RED_COLOR1;
  }

  private hunt(count: number): void {
    const cost = MinggeMgr.ins().getHuntCost();
    if (cost > RoleMgr.ins().getCoin()) return openPanel(Panel_CoinNotEnough);
    // A price of 0 sends nothing.
    if (cost) this.requestOnce(Net.NetMsg_MINGGE_Hunt, { count }, () => this.offerTakingApart(), 'hunt');
  }
  private offerTakingApart(): void {
    const mgr = MinggeMgr.ins();
    if (!mgr.getIsPopFenjieTip()) return;
    // The mark is taken away before asking, so whatever the answer, the offer does not return
    // until the mark is set again.
    mgr.setIsPopFenjieTip(false);
    confirm({ msg: SN.GS('mingge_fenjie_tip'), confirmFunc: () => openPanel(Panel_MinggeFenjieSelUI) });
  }

  /** Found just now, and neither worn nor raised since. */
  private get poor(): number[] {
    // Worked out anew at each reading, so a request carries what is spare at the time of the tap.
    const found = new Set(MinggeMgr.ins().getHuntMinggeIds());
    const spare = MinggeBagMgr.ins().getUnequipedMinggeList(Mingge_Ordinary);
    return spare.filter(({ id, itemId, lv }) => found.has(id) && lv === 1 && MinggeCfg.ins().getQuality(itemId) === Quality_Poor).map(({ id }) => id);
  }
  private takePoorApart(): void {
    this.requestOnce(
      Net.NetMsg_MINGGE_DecomposeMingge,
      { ids: this.poor },
      () => {
        // The finds are forgotten before the redraw, or those that the bag still has a record of
        // would be listed again.
        MinggeMgr.ins().refreshHuntMinggeIds(Quality_Poor);
        this.refresh();
      },
      'poor',
    );
  }
}
