import { PanelUILayer } from '../../../app/PanelUILayer';
import { LocalMsg_RECHARGEREDPACKET_Clear } from '../../../ids/localMessages';
import { NetMsg_ACTIVITY_RechargeHongbaoNty } from '../../../ids/netMessages';
import type { Group } from '../../../platform/ui/controls';
import { KuafuMarryCfg } from '../../../social/kuafuMarry/KuafuMarryCfg';
import { KuafuMarryMgr } from '../../../social/kuafuMarry/KuafuMarryMgr';
import { FallingPacket, type PacketRecord } from './FallingPacket';
import { RechargeRedPacketMgr } from './RechargeRedPacketMgr';
import { RedPacket_WeddingCandy } from './RedPacketUtil';

/** Seconds that a shower of candies lasts, how many fall each second, and how fast. */
const TICK_NUM = 20;
const SUGER_NUM = 2;
const SUGER_Y_SPEED = 30;
/** The HUD's buttons at both sides, which would take the taps, and the width of a packet. */
const MARGIN = 220;
const WIDTH = 100;

const sugerState = (): number => Math.max(KuafuMarryMgr.ins().getSugerStateLast(), 1);

/** The packet of somebody who has recharged, or a shower of wedding candies, over the world. It closes when nothing is left on the screen. */
export class RechargeRedPacketUI extends PanelUILayer {
  readonly pskinName = 'rechargeRedPacketUISkin';
  declare packetGrp: Group;
  private readonly packets = new Map<number, FallingPacket>();
  private startCreate = false;
  private sugerCount = 0;
  private redPacketId = 0;
  private endTime = 0;
  private tick = 0;

  protected override initCommon(): void {
    this.touchEnabled = false;
    this.parent?.setChildIndex(this, 0); // below the panels that are open: they keep their taps
    this.showPacket();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_ACTIVITY_RechargeHongbaoNty, () => this.showPacket());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_RECHARGEREDPACKET_Clear, ({ id, deleteAll }) => this.clearPackets(id, deleteAll));
  }

  private showPacket(): void {
    const mgr = RechargeRedPacketMgr.ins();
    const redPacketId = mgr.getRedPacketId();
    const endTime = mgr.getEndTime();
    const redbagType = mgr.getRedbagType();
    if (redbagType !== RedPacket_WeddingCandy) return this.create({ redPacketId, name: mgr.getName(), endTime, redbagType });
    this.redPacketId = redPacketId;
    this.endTime = endTime;
    this.sugerCount = KuafuMarryCfg.ins().getSugerCount(sugerState());
    this.tick = TICK_NUM;
    this.startCreate = true;
  }
  private create(record: PacketRecord): void {
    if (this.packets.has(record.redPacketId)) return;
    const packet = this.packetGrp.addChild(new FallingPacket(record));
    packet.x = MARGIN + Math.random() * (this.packetGrp.width - 2 * MARGIN - WIDTH);
    this.packets.set(record.redPacketId, packet);
  }

  override update(dt: number): void {
    super.update(dt);
    for (const [id, packet] of this.packets) {
      packet.update(dt);
      packet.updateMove(dt);
      if (packet.isRelease()) this.packets.delete(id);
    }
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (this.startCreate) this.rain(dt);
    else if (!this.packets.size) this.close();
  }
  private rain(dt: number): void {
    this.tick -= dt;
    for (let i = 0; i < SUGER_NUM && this.sugerCount > 0; i++) {
      const redPacketId = this.redPacketId + this.sugerCount--;
      this.create({ redPacketId, endTime: this.endTime, redbagType: RedPacket_WeddingCandy, y_speed: SUGER_Y_SPEED });
    }
    if (this.tick <= 0 || this.sugerCount <= 0) this.startCreate = false;
  }

  /** Removes candies, so that no more stay than the player may take in this state of the wedding. */
  private clearPackets(id: number, deleteAll = false): void {
    const limit = KuafuMarryCfg.ins().getSugerDrawCount(sugerState());
    const all = deleteAll || KuafuMarryMgr.ins().getSugerDrawCount() >= limit;
    if (all) this.startCreate = false;
    else this.remove(id);
    const left = [...this.packets.keys()].sort((a, b) => a - b);
    for (const one of all ? left : left.slice(0, Math.max(left.length - limit, 0))) this.remove(one);
  }
  private remove(id: number): void {
    this.packets.get(id)?.removeSelf();
    this.packets.delete(id);
  }
}
