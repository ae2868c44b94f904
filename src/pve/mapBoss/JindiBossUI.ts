/*
 * Shows the hall of the forbidden land: a list of bosses with their rewards and return times, the
 * ownerships left today, and ways to buy more or choose reminders. The panel fills the list with
 * ids, and each row looks up the rest in the table and the manager. Server messages redraw the
 * panel, while a tick each second moves the countdowns. Entering a map closes the hall.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetTimer } from '../../app/NetTimer';
import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { rewardStrip } from '../../common/item/rewardStrip';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { Map_JindiBoss } from '../../ids/maps';
import * as Net from '../../ids/netMessages';
import { Panel_JindiBossMentionUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { type Sale, sellWhile } from '../../shop/pay';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { BossRow, tickRows } from '../BossRow';
import { JindiBossCfg, Privilege_JindiBossOwner } from './JindiBossCfg';
import { JindiBossMgr } from './JindiBossMgr';

/** Its data is the boss. */
export class JindiBossItem_IR extends BossRow<number> {
  declare rewardScroller: Scroller;
  /** Says that the boss is alive, or when it comes back. */
  declare stateLabel: Label;
  declare enterBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.enterBtn, () => this.enter());
  }
  /**
   * A closed event is told before the battle check is made. The boss id travels as the layer of
   * the shared map, which is how the server learns which boss was chosen.
   */
  private enter(): void {
    if (!JindiBossMgr.ins().getBossState()) SN.AMTK('activity_no_open_tip');
    else if (BattleUtil.checkCanBattle()) this.requestOnce(Net.NetMsg_MAP_EnterScene, { sceneId: Map_JindiBoss, layer: this.data });
  }
  /**
   * The button and the state are shown only for a boss that is open to the role. The tick at the
   * end sets the text at once, or it would wait for the next second.
   */
  override dataChanged(): void {
    const cfg = JindiBossCfg.ins();
    const id = this.data;
    const lv = cfg.getMonsterLv(id);
    const isOpen = this.showBoss(`${cfg.getMonsterName(id)} ${lv}${SN.GS('ji')}`, cfg.getMonsterId(id), lv);
    this.enterBtn.visible = this.stateLabel.visible = isOpen;
    rewardStrip(this.rewardScroller, cfg.getDisplayReward(id), { irsn: 'reward_item04', gap: 6 });
    this.tick();
  }
  /**
   * A living boss has a revive time of 0, so the difference is negative and the text says it is
   * there. With a return at 1000 and a server time of 940 the row counts 60 seconds; at 1000 it
   * changes by itself, without a message.
   */
  override tick(): void {
    const left = JindiBossMgr.ins().getReviveTick(this.data) - NetTimer.ins().getServerTime();
    this.stateLabel.text = left > 0 ? SN.GS('boss_revive_in').replace('TIME', toCountDownTimeStr(left)) : SN.GS('wildboss_refreshed');
  }
}

/** The hall before the forbidden land. Whoever owns a boss when it falls gets its treasure, a few times a day. */
export class JindiBossUI extends PanelUILayer {
  readonly pskinName = 'jindiBossUISkin';
  /**
   * State changes the return times, while personal info and the answer to a purchase change the
   * ownerships left.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_JINDIBOSS_onJindiBossStateNty,
    Net.NetMsg_JINDIBOSS_onJindiBossPersonalInfoNty,
    Net.NetMsg_JINDIBOSS_JindiBossBuyCount,
  ];
  declare bgComp?: BgComp;
  declare bossScroller: Scroller;
  declare ownerCntLabel: Label;
  declare buyBtn: Button;
  declare mentionBtn: Button;
  protected override readonly descKey = 'jindi_boss_desc';
  /**
   * Unset until the panel is initialised, which is why the tick checks it.
   */
  private list?: List;
  private readonly bosses = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.list = this.bindList(this.bossScroller, { dp: this.bosses, ir: JindiBossItem_IR, irsn: 'jindiboss_item01' });
    this.bindPanel(this.mentionBtn, Panel_JindiBossMentionUI);
    // The offer is passed as a function, so each call reads the current count and the price that
    // goes with it.
    this.bindTap(this.buyBtn, () => sellWhile(this, () => this.nextOwnership()));
    // Asks for the state on opening; the push that brings it redraws the rows.
    this.requestMsg(Net.NetMsg_JINDIBOSS_JindiBossState, undefined);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_MAP_onEnterSceneNty, () => this.close());
  }
  protected override refresh(): void {
    this.bosses.replaceAll(JindiBossCfg.ins().getBossIds());
    this.ownerCntLabel.text = String(JindiBossMgr.ins().getOwnerCnt());
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (this.list) tickRows(this.list);
  }

  /**
   * Works out the next purchase: with 2 bought it is the third, and a privilege of 2 ends in a tip
   * and no sale. The limit is that of the role's own privilege, while the price table is capped by
   * the highest VIP level. A missing price leaves a blank in the question.
   */
  private nextOwnership(): Sale | void {
    const next = JindiBossMgr.ins().getOwnerBuyCnt() + 1;
    if (next > VipUtil.getPrivilegeParam(Privilege_JindiBossOwner)) return SN.AMTK('jindi_boss_owner_max_tip');
    const price = JindiBossCfg.ins().getOwnerBuyCost(next);
    const ask = SN.GS('jindi_boss_owner_buy_tip').replace('GOLD', String(price ?? ''));
    return { ask, price, send: () => this.requestOnce(Net.NetMsg_JINDIBOSS_JindiBossBuyCount, undefined) };
  }
}
