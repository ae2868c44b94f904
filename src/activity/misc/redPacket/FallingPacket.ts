import { NetTimer } from '../../../app/NetTimer';
import { requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { bindTap } from '../../../boot/touch';
import { LocalMsg_RECHARGEREDPACKET_Clear } from '../../../ids/localMessages';
import { NetMsg_ACTIVITY_RechargeHongbaoGet, NetMsg_FESTIVALREDPACKET_Rob } from '../../../ids/netMessages';
import { withProps } from '../../../platform/withProps';
import { Group, Image, Label } from '../../../platform/ui/controls';
import { RedPacket_Festival, RedPacket_WeddingCandy, RedPacketUtil } from './RedPacketUtil';

export interface PacketRecord {
  redPacketId: number;
  /** Who sent the packet; empty for candies. */
  name?: string;
  /** Server seconds at which it goes away. */
  endTime: number;
  redbagType: number;
  y_speed?: number;
  /** The area in which the packet flies about. */
  range?: readonly [fromX: number, toX: number, fromY: number, toY: number];
  isRotation?: boolean;
}
/** Steps a second: a packet falls `y_speed` pixels with each. */
const STEPS = 10;
const DEF_Y_SPEED = 20;
/** Pixels a second of one that flies about. */
const DRIFT = 40;
/** Degrees to each side, and seconds of a swing. */
const SWING = 18;
const SWING_TIME = 2;
/** Where a packet comes to rest and where a candy vanishes, in pixels below the top of the screen. */
const REST_Y = 460;
const END_Y = 1200;
const SCALE = { packet: 0.5, candy: 0.8 };

const NAME = { size: 18, textColor: 0xffe9b0, stroke: 2, strokeColor: 0x5a1410, y: 118, width: 100, textAlign: 'center' } as const;

const random = (from: number, to: number): number => from + Math.random() * (to - from);

/** A packet on the screen. A tap takes it from the server. */
export class FallingPacket extends Group {
  private readonly img: Image;
  private isReleased = false;
  private time = 0;
  private speed = { x: DRIFT, y: DRIFT / 2 };

  constructor(readonly record: PacketRecord) {
    super();
    const { redbagType, range, name } = record;
    const scale = redbagType === RedPacket_WeddingCandy ? SCALE.candy : SCALE.packet;
    this.img = this.addChild(withProps(new Image(), { source: RedPacketUtil.getPacketImgStr(redbagType), scaleX: scale, scaleY: scale }));
    if (name) this.addChild(withProps(new Label(), { ...NAME, text: name }));
    if (range) {
      this.x = random(range[0], range[1]);
      this.y = random(range[2], range[3]);
    }
    bindTap(this, () => this.take());
  }
  /** Turns about the middle of its picture. */
  centerRedPacketImg(): void {
    withProps(this.img, { anchorOffsetX: this.img.width / 2, anchorOffsetY: this.img.height / 2 });
  }

  update(dt: number): void {
    this.time += dt;
    if (this.record.isRotation) this.rotation = SWING * Math.sin((this.time / SWING_TIME) * 2 * Math.PI);
    if (NetTimer.ins().getServerTime() >= this.record.endTime) this.removeSelf();
  }
  updateMove(dt: number): void {
    const { range, redbagType, y_speed = DEF_Y_SPEED } = this.record;
    if (range) return this.drift(dt, range);
    this.y += y_speed * STEPS * dt;
    if (redbagType !== RedPacket_WeddingCandy) this.y = Math.min(this.y, REST_Y);
    else if (this.y > END_Y) this.removeSelf();
  }
  /** Flies to and fro between the edges of the packet's area. */
  private drift(dt: number, [fromX, toX, fromY, toY]: NonNullable<PacketRecord['range']>): void {
    const { speed } = this;
    this.x = Math.min(Math.max(this.x + speed.x * dt, fromX), toX);
    this.y = Math.min(Math.max(this.y + speed.y * dt, fromY), toY);
    if (this.x === fromX || this.x === toX) speed.x = this.x === fromX ? DRIFT : -DRIFT;
    if (this.y === fromY || this.y === toY) speed.y = (this.y === fromY ? DRIFT : -DRIFT) / 2;
  }
  isMoving = (): boolean => !this.isReleased;
  /** The packet was taken, or its time is over. */
  isRelease = (): boolean => this.isReleased;
  override removeSelf(): void {
    this.isReleased = true;
    super.removeSelf();
  }

  /** Asks for the packet; after a refusal it can be tapped again. */
  private take(): void {
    const { redPacketId: id, redbagType: type } = this.record;
    if (type === RedPacket_Festival) requestOnce(NetMsg_FESTIVALREDPACKET_Rob, { id });
    else requestOnce(NetMsg_ACTIVITY_RechargeHongbaoGet, { id, type }, () => this.taken());
  }
  /** Candies have a limit, which clears the others away; packets of other players have none. */
  private taken(): void {
    const { redPacketId: id, redbagType } = this.record;
    if (redbagType === RedPacket_WeddingCandy) SN.DLM(LocalMsg_RECHARGEREDPACKET_Clear, { id });
    else this.removeSelf();
  }
}
