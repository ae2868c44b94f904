import { AttrType_Coin, AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { NetMsg_ACTIVITY_RechargeHongbaoGet, NetMsg_FESTIVALREDPACKET_Rob } from '../../../ids/netMessages';

/** Kinds of what falls. Any other kind is the red packet of somebody who has recharged. */
export const RedPacket_Festival = 7;
export const RedPacket_WeddingCandy = 8;

const moneyImgs: Readonly<Record<number, string>> = {
  [AttrType_GoldBind]: '103hongbao4',
  [AttrType_Gold]: '103hongbao5',
  [AttrType_Coin]: '103hongbao6',
};

export class RedPacketUtil {
  /** The picture of the money that was in the packet. */
  static getMoneyImgUrl = (attrType: number): string => moneyImgs[attrType] ?? '358baoxiang';
  /** The request that takes a packet of this kind. */
  static getReqId = (redbagType: number): number =>
    redbagType === RedPacket_Festival ? NetMsg_FESTIVALREDPACKET_Rob : NetMsg_ACTIVITY_RechargeHongbaoGet;
  static getPacketImgStr = (redbagType: number): string => (redbagType === RedPacket_WeddingCandy ? '358xitang02' : '103hongbao1');
}
