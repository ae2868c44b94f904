/*
 * Shows a red packet to a prepared role. Its end lies 60 seconds after the current server time, so
 * the packet is still open when the panel appears.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { Panel_RechargeRedPacketUI } from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function play(): void {
  playRole();
  server.push('RechargeHongbaoNty', { id: 1, name: '云中鹤', endTime: NetTimer.ins().getServerTime() + 60, type: 0 });
}
export const samples: Record<number, Sample> = { [Panel_RechargeRedPacketUI]: { prepare: play } };
