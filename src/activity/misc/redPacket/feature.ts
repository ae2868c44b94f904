/*
 * Registers the panel for recharge packets and candies, and declares the payloads of the two local
 * messages that clear packets. Both name a packet by its id; the declarations merge into
 * LocalPayloads, so senders and listeners are checked against them.
 */
import type { Feature } from '../../../app/Feature';
import type { LocalMsg_FESTIVALREDPACKET_Clear, LocalMsg_RECHARGEREDPACKET_Clear } from '../../../ids/localMessages';
import { Panel_RechargeRedPacketUI } from '../../../ids/panels';
import { RechargeRedPacketUI } from './RechargeRedPacketUI';

declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The packet that was taken; `deleteAll`: none stays. */
    [LocalMsg_RECHARGEREDPACKET_Clear]: { id: number; deleteAll?: boolean };
    [LocalMsg_FESTIVALREDPACKET_Clear]: { id: number };
  }
}

export const redPacketRain = {
  panels: { [Panel_RechargeRedPacketUI]: RechargeRedPacketUI },
  smallPanels: [Panel_RechargeRedPacketUI],
} satisfies Feature;
