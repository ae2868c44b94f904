import { TableCfg } from '../../../common/TableCfg';
import { HOUR, MINUTE } from '../../../common/timeUnits';
import { AttrType_Coin, AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { single } from '../../../platform/single';

const TABLE = 'ganen_red_packet_party';
/** The money in a packet, by its column `type`. */
const moneys: Readonly<Record<number, number>> = { 1: AttrType_Gold, 2: AttrType_GoldBind, 3: AttrType_Coin };

/** The red packets of a festival's days: when each comes, and what it holds. */
export class FestivalRedPacketCfg extends TableCfg {
  static ins = single(() => new FestivalRedPacketCfg());

  /** The time of day at which the packet opens: "12:30". */
  getTime = (id: number): string => this.col(TABLE, id, 'time', '');
  getType = (id: number): number => this.col(TABLE, id, 'type', 0);
  /** How many players get a share. */
  getNum = (id: number): number => this.col(TABLE, id, 'up_limit', 0);
  getMoney = (id: number): number => this.col(TABLE, id, 'total_money', 0);
  getDesc = (id: number): string => this.col(TABLE, id, 'desc', '');
  /** The time at which the packet opens, in seconds since midnight. */
  getTimestamp(id: number): number {
    const parts = this.getTime(id).split(':').map(Number);
    return parts.length === 2 ? parts[0] * HOUR + parts[1] * MINUTE : 0;
  }
  getAttrType = (id: number): number => moneys[this.getType(id)] ?? AttrType_GoldBind;
}
