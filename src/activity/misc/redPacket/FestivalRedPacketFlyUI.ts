import { SubLayer_RedPackets } from '../../../hud/values';
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { LocalMsg_FESTIVALREDPACKET_Clear, LocalMsg_MainTopUI_CloseSubUILayer } from '../../../ids/localMessages';
import { NetMsg_FESTIVALREDPACKET_festivalRedPacketDispatch } from '../../../ids/netMessages';
import type { TweenOf } from '../../../platform/Tween';
import type { Group } from '../../../platform/ui/controls';
import { FestivalRedPacketMgr } from '../../festival/redPacket/FestivalRedPacketMgr';
import { FallingPacket } from './FallingPacket';
import { RedPacket_Festival } from './RedPacketUtil';

const WAVES = 4;
const COLUMNS = 4;
/** Pixels between two columns of packets. */
const STEP = 125;
/** Seconds; the very first packet waits for who is slow. */
const LASTS = 30;
const FIRST_LASTS = 60;
/** How long a taken packet takes to fade, in milliseconds. */
const FADE = 500;

/** Each red packet of the festival flies over the screen as sixteen; whoever taps one takes it. The HUD's bar holds the panel. */
export class FestivalRedPacketFlyUI extends PanelUILayer {
  readonly pskinName = 'festivalRedPacketFlyUISkin';
  declare flyGrp: Group;
  /** Milliseconds between two waves. */
  private readonly Time = 3000;
  private readonly batches = new Map<number, FallingPacket[]>();
  /** The batch whose waves are still to come; 0 for none. */
  private creatingId = 0;
  private waves?: TweenOf<Group>;

  private get packets(): FallingPacket[] {
    return [...this.batches.values()].flat();
  }
  protected override initCommon(): void {
    this.touchEnabled = false;
    this.refreshRedPacket();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_FESTIVALREDPACKET_festivalRedPacketDispatch, () => this.refreshRedPacket());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_FESTIVALREDPACKET_Clear, ({ id }) => this.fadeOut(id));
  }

  /** Starts the next batch, one at a time. */
  refreshRedPacket(): void {
    if (this.creatingId) return;
    const id = FestivalRedPacketMgr.ins().getOneNewRedPacketId();
    if (!id) return this.tryClose();
    const now = NetTimer.ins().getServerTime();
    this.creatingId = id;
    this.batches.set(id, []);
    this.createWave(id, now, true);
    this.waves = this.tween(this.flyGrp);
    for (let wave = 1; wave < WAVES; wave++)
      this.waves.wait(this.Time).call(() => {
        this.createWave(id, now);
        if (wave === WAVES - 1) this.creatingId = 0;
      });
  }
  private createWave(redPacketId: number, now: number, first = false): void {
    for (let n = 0; n < COLUMNS; n++) {
      const endTime = now + (first && !n ? FIRST_LASTS : LASTS);
      const range = [-230 + STEP * n, -145 + STEP * n, -100, 100] as const;
      const packet = this.flyGrp.addChild(new FallingPacket({ redPacketId, endTime, redbagType: RedPacket_Festival, range, isRotation: true }));
      packet.centerRedPacketImg();
      packet.alpha = 0;
      this.tween(packet).to({ alpha: 1 }, FADE);
      this.batches.get(redPacketId)?.push(packet);
    }
  }

  override update(dt: number): void {
    super.update(dt);
    for (const packet of this.packets) {
      packet.update(dt);
      packet.updateMove(dt);
      packet.updateMove(dt); // twice as fast as the others
    }
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (this.isStill()) this.refreshRedPacket();
    this.tryClose();
  }
  private isStill = (): boolean => !this.packets.some((packet) => packet.isMoving());
  private tryClose(): void {
    if (this.creatingId || !this.packets.every((packet) => packet.isRelease())) return;
    this.batches.clear();
    SN.DLM(LocalMsg_MainTopUI_CloseSubUILayer, { id: SubLayer_RedPackets });
  }

  /** Lets a packet fade that the player has taken. */
  private fadeOut(id: number): void {
    for (const packet of this.batches.get(id) ?? [])
      this.tween(packet)
        .to({ alpha: 0 }, FADE)
        .call(() => packet.removeSelf());
    this.batches.delete(id);
    if (id !== this.creatingId) return;
    this.waves?.stop();
    this.creatingId = 0;
    if (this.isStill()) this.refreshRedPacket();
  }
}
