/*
 * Shows the floors as a scrolling list, with the number of resets left and a button that asks for
 * other opponents. `initCommon` binds the controls, fills the list through `refresh` and then
 * scrolls to the floor of the current stage. Later calls of `refresh` keep the scroll position
 * instead. The panel stores only the floor ids; counts and the current stage are read from
 * `JZWDMgr` whenever they are needed.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { FightType_JZWD } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import { NetMsg_DRAGONDUNGEON_BuyDungeonChallenge, NetMsg_JZWD_onJiuzhouInfoNty, NetMsg_JZWD_ResetJiuzhouOpponent } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { JZWDCfg } from './JZWDCfg';
import { JZWDMgr } from './JZWDMgr';
import { JZWDTowerItem_IR } from './JZWDTowerItem_IR';

/** Pixels from one floor to the next. */
const FLOOR_HEIGHT = 300;

/** The tower of the nine provinces. Another player holds each floor. */
export class SubJZWDUI extends PanelUILayer {
  readonly pskinName = 'subJZWDUISkin';
  protected override readonly redrawsOn = [NetMsg_JZWD_onJiuzhouInfoNty, NetMsg_DRAGONDUNGEON_BuyDungeonChallenge];
  declare floorScroller: Scroller;
  declare resetCountLabel: Label;
  declare resetBtn: Button;
  private readonly floors = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindList(this.floorScroller, { dp: this.floors, ir: JZWDTowerItem_IR, irsn: 'jzwd_item01' });
    this.bindTap(this.resetBtn, () => askWhile(this, () => this.nextReset()));
    this.refresh();
    // Has to follow `refresh`: with `floors` still empty, the room to scroll would be 0 and the
    // list would stay at the top.
    this.scrollToCurrent();
  }
  private scrollToCurrent(): void {
    const { viewport, height } = this.floorScroller;
    const floor = JZWDCfg.ins().getBigId(JZWDMgr.ins().getCurGuanqiaId());
    // The furthest scroll that still fills the view: 10 floors in a height of 800 give 10 * 300 -
    // 800 = 2200. A list shorter than the view gives 0.
    const room = Math.max(this.floors.length * FLOOR_HEIGHT - height, 0);
    // An unknown floor has index -1, which counts as 0. In the example above, index 8 asks for
    // 2400 and gets 2200.
    if (viewport) viewport.scrollV = Math.min(Math.max(this.floors.source.indexOf(floor), 0) * FLOOR_HEIGHT, room);
  }
  protected override refresh(): void {
    const { viewport } = this.floorScroller;
    // Read before the source is replaced and written back after it, so that a redraw leaves the
    // player where he was.
    const { scrollV = 0 } = viewport ?? {};
    this.floors.source = JZWDCfg.ins().getBigGuanqiaIds();
    if (viewport) viewport.scrollV = scrollV;
    this.resetCountLabel.text = String(Math.max(JZWDMgr.ins().getHasCount(), 0));
  }
  private nextReset(): Question | void {
    // With no resets left, a tip takes the place of the question and nothing is requested.
    if (JZWDMgr.ins().getHasCount() <= 0) return SN.AMTK('vip_no_buy_cnt');
    return { msg: SN.GS('jzwd_reset_tip'), confirmFunc: () => this.requestOnce(NetMsg_JZWD_ResetJiuzhouOpponent, undefined) };
  }

  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_JZWD]));
  }
}
