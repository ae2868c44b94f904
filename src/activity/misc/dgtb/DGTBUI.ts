/*
 * Runs the board of the underground: the player taps a neighbouring cell, the figure steps there,
 * and the server's answer brings the true state. Taps are checked against DGTBMgr and then become
 * a request to step, to clear a stone or to go to the next layer. Manager updates reach the screen
 * through redraw(), which goes by way of the playback so as not to disturb a step under way. The
 * figure moves ahead of the answer and is put right by the next redraw. Layer rewards, counters
 * and the shop hang on the same panel.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { canDungeonChallenge } from '../../../battle/challenge';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { fillWords } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { openPanel } from '../../../common/openPanel';
import { confirm } from '../../../common/tip/confirm';
import { FightType_DGTB } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start, LocalMsg_DGTB_Move } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_DGTBBoxUI, Panel_DGTBPowerBuyUI, Panel_DGTBShopUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Label, type Parts, type ProgressBar, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { RoleMgr } from '../../../role/RoleMgr';
import { sellWhile } from '../../../shop/pay';
import { Playback } from '../../base/draw/Playback';
import { segmentValue } from '../../base/progress';
import { DGTBCfg } from './DGTBCfg';
import { DGTBItem_IR } from './DGTBItem_IR';
import { type BoardCell, DGTBMgr } from './DGTBMgr';
import { DGTBPlayer, MOVE_DIS } from './DGTBPlayer';
import type { DGTBRewardCell } from './DGTBRewardCell';
import { passRewards } from './passRewards';
import { COLUMN_NUM, Find_Ambush, Find_Monster, Find_Stone, placeOf, wayTo } from './board';

/** The player goes from cell to cell through a layer of the underground, and on through its door. */
export class DGTBUI extends PanelUILayer {
  readonly pskinName = 'dgtbUISkin';
  protected override readonly descKey = 'dgtb_desc';
  declare bgComp: BgComp;
  declare layerLabel: Label;
  /** The number of the layer alone, on the bar. */
  declare layerNumLabel: Label;
  declare layerBar: ProgressBar;
  declare rewardCompList: Parts<DGTBRewardCell>;
  declare cellScroller: Scroller;
  /** The group of the figure over the board; its corner is where the figure stands on the first cell. */
  declare playerGrp: Group;
  declare powerLabel: Label;
  declare shovelLabel: Label;
  declare keyLabel: Label;
  declare powerAddBtn: Button;
  declare shopBtn: Button;
  declare enterBtn: Button;
  private readonly cells = new ArrayCollection<BoardCell>();
  private readonly figure = new DGTBPlayer();
  /** Runs from a step until its answer. */
  private readonly playback = new Playback(this, () => this.redraw());
  /**
   * The full width from the skin, kept because refreshRewards() shortens the bar and would
   * otherwise shrink it further with each call.
   */
  private barWidth = 0;

  protected override initCommon(): void {
    this.barWidth = this.layerBar.width;
    this.bindFrame(this.bgComp);
    this.bindPanel(this.powerAddBtn, Panel_DGTBPowerBuyUI);
    this.bindPanel(this.shopBtn, Panel_DGTBShopUI);
    this.bindTap(this.enterBtn, () => this.onEnterBtnTab());
    this.initBoard();
    // The id is looked up at the tap, not when binding, because the rewards on show can change
    // with the player's progress.
    this.rewardCompList.forEach((cell, i) => this.bindTap(cell.iconImg, () => this.onRewardTap(passRewards.ids()[i])));
  }
  private initBoard(): void {
    const layout = new TileLayout({ requestedColumnCount: COLUMN_NUM, horizontalGap: 0, verticalGap: 0 });
    this.bindList(this.cellScroller, { dp: this.cells, ir: DGTBItem_IR, irsn: 'dgtb_item02', layout, picked: (cell) => this.onCellTap(cell) });
    // The whole layer lies in view, and the figure is a child of another group: a scrolled board
    // would slide away beneath it.
    this.cellScroller.scrollPolicyH = this.cellScroller.scrollPolicyV = 'off';
    // Begins at the corner of its group; the first redraw moves it to the player's real position.
    this.figure.init({ profession: RoleMgr.ins().getProfession(), x: 0, y: 0 });
    this.playerGrp.addChild(this.figure);
  }
  protected override regNetMsgHdlrs(): void {
    const changes = [Net.NetMsg_DGTB_onUndergroundTreasureMapNty, Net.NetMsg_DGTB_onUTPersonalInfoNty, Net.NetMsg_DGTB_UTNextLayer];
    // Goes through the playback instead of calling redraw() directly, since these messages can
    // arrive while a step still waits for its answer.
    for (const id of [...changes, Net.NetMsg_DGTB_UTBuyMotivePowers]) this.addNetMsgHdlr(id, () => this.playback.redraw());
    // Shovels and keys are bag items, so a change in the bag needs new counters but no new board.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshCounts());
  }
  protected override regLocalMsgHdlrs(): void {
    // Only notes the direction; the step itself happens in the figure's next update.
    this.addLocalMsgListener(LocalMsg_DGTB_Move, ({ dir }) => this.figure.moveTo(dir));
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_DGTB]));
  }
  override update(dt: number): void {
    super.update(dt);
    this.figure.update(dt);
  }

  protected override refresh(): void {
    this.playback.redraw();
  }
  private redraw(): void {
    const { column, line } = placeOf(DGTBMgr.ins().getCurPosition());
    this.figure.standAt(column * MOVE_DIS, line * MOVE_DIS);
    this.cells.replaceAll(DGTBMgr.ins().getCells());
    this.refreshCounts();
    this.refreshRewards();
  }
  private refreshCounts(): void {
    const mgr = DGTBMgr.ins();
    this.powerLabel.text = String(mgr.getPowerCnt());
    this.shovelLabel.text = String(mgr.getShovelCnt());
    this.keyLabel.text = String(mgr.getKeyCnt());
  }
  private refreshRewards(): void {
    const ids = passRewards.ids();
    const layer = DGTBMgr.ins().getCurLayer();
    this.rewardCompList.forEach((cell, i) => {
      const id = ids[i];
      // With fewer rewards than cells, the cells left over are hidden.
      show(!!id, cell);
      if (id) cell.showReward(id, passRewards.state(id));
    });
    this.layerLabel.text = `${SN.GS('dgtb_cur_layer')}：${layer}`;
    this.layerNumLabel.text = String(layer);
    // The bar covers just the rewards on show: with 3 of 4 it gets three quarters of its full
    // width.
    this.layerBar.width = (this.barWidth * ids.length) / DGTBCfg.REWARD_CNT;
    const layers = ids.map((id) => DGTBCfg.ins().getPassCnt(id) ?? 0);
    // The layer of the last reward on show is the end of the bar, or 0 if there are none.
    this.layerBar.maximum = layers.at(-1) ?? 0;
    // The layers rarely lie at even distances while the cells do, so the value is worked out by
    // segments between them.
    this.layerBar.value = segmentValue(layer, layers, this.layerBar.maximum);
  }
  private onRewardTap(id: number | undefined): void {
    if (!id) return;
    // One tap has two meanings: a ready reward is claimed, any other shows the tip of its first
    // item.
    if (passRewards.state(id) === 'ready') this.requestOnce(Net.NetMsg_DGTB_RewardDraw, { id }, () => this.refreshRewards());
    else loadCommonItemTip(DGTBCfg.ins().getReward(id)[0]?.[0] ?? 0);
  }

  private onCellTap({ id, itemId }: BoardCell): void {
    // A second tap during a step is dropped, as the position it would start from is not settled
    // yet; cells further than one step away are ignored.
    if (this.playback.busy || !DGTBMgr.ins().isInRound(DGTBMgr.ins().getCurPosition(), id)) return;
    // A stone is cleared and not walked on, so it needs neither the battle check nor power.
    if (itemId === Find_Stone) return this.askForStone(id);
    // Stepping on either of these leads to a fight, so the check comes before the step is sent and
    // before power is looked at.
    if ((itemId === Find_Monster || itemId === Find_Ambush) && !canDungeonChallenge(FightType_DGTB, 1)) return;
    if (DGTBMgr.ins().getPowerCnt() > 0) this.stepTo(id);
    else confirm({ msg: SN.GS('dgtb_your_power_is_not_enough_to_buy'), confirmFunc: () => openPanel(Panel_DGTBPowerBuyUI) });
  }
  /** The server takes shovels before gold. */
  private askForStone(positionId: number): void {
    const shovels = DGTBCfg.ins().getShovelCost();
    const gold = DGTBCfg.ins().getShovelPrice();
    // Both checks are functions, so they read the bag and the board afresh whenever the offer is
    // built.
    const hasShovels = (): boolean => DGTBMgr.ins().getShovelCnt() >= shovels;
    const isThere = (): boolean =>
      DGTBMgr.ins()
        .getCells()
        .some(({ id, itemId }) => id === positionId && itemId === Find_Stone);
    const send = (): void => this.requestOnce(Net.NetMsg_DGTB_OpenPosition, { positionId }, undefined, 'stone');
    sellWhile(this, () => {
      // No offer once the stone is gone, for example after a new board has arrived.
      if (!isThere()) return;
      // Enough shovels make the price 0, so no gold is asked for; with a cost of 2 and a single
      // shovel the gold offer below is made instead.
      if (hasShovels()) return { ask: fillWords(SN.GS('dgtb_is_use_shovel_tip'), { NUM: shovels }), price: 0, send };
      return { ask: fillWords(SN.GS('dgtb_use_gold_eradicate_stone_tip'), { NUM: gold ?? '' }), price: gold, send };
    });
  }
  private stepTo(positionId: number): void {
    // Sent before the request, so that the figure sets off at once, and while the manager still
    // holds the old position from which the direction is worked out.
    SN.DLM(LocalMsg_DGTB_Move, { dir: wayTo(DGTBMgr.ins().getCurPosition(), positionId) });
    this.playback.send(
      Net.NetMsg_DGTB_UTMobile,
      { positionId },
      {
        // There is no animation to wait for: the redraw is asked for first, and done() then ends
        // the playback.
        play: (_reply, done) => {
          this.playback.redraw();
          done();
        },
        // The box panel opens for a step that brought something; an empty list opens nothing.
        gains: ({ cfgIds }) => cfgIds.length && openPanel(Panel_DGTBBoxUI, { cfgIds }),
        // The figure has already moved, so a refusal must put it back on the cell the manager
        // knows, unless the panel has been closed meanwhile.
        refused: () => !this.closed && this.redraw(),
      },
    );
  }
  /**
   * A closed door has two reasons. The last layer is tested before the kills are mentioned, since
   * on that layer no number of kills would open it.
   */
  private onEnterBtnTab(): void {
    const mgr = DGTBMgr.ins();
    const cfg = DGTBCfg.ins();
    const layer = mgr.getCurLayer() + 1;
    if (mgr.isDoorActive()) {
      // Warns with another text while the shop still has something to sell, unlimited products
      // included.
      const msg = SN.GS(mgr.hasItemToBuy() ? 'dgtb_shop_go_to_next_layer_tip' : 'dgtb_go_to_next_layer_tip');
      confirm({ msg, confirmFunc: () => this.requestOnce(Net.NetMsg_DGTB_UTNextLayer, { layer }) });
    } else if (mgr.getCurLayer() >= cfg.getMaxLayer()) SN.AMTK('dgtb_max_layer');
    else SN.AMT(fillWords(SN.GS('dgtb_need_kill_monster_to_transmit'), { NUM: cfg.getPassKillCount() }));
  }
}
