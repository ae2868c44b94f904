/*
 * Prepares one auction of an hour with four lots, which both panels use.
 */
import { NetTimer } from '../../src/app/NetTimer';
import * as Panel from '../../src/ids/panels';
import { RoleMgr } from '../../src/role/RoleMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function bidders(): void {
  playRole();
  const now = NetTimer.ins().getServerTime();
  const item = (auctionItemId: number, gold: number, owner: number, left: number): object => ({ auctionItemId, gold, owner, endTime: now + left });
  // The lots differ in who leads: nobody at 0 gold, the player on the second, and role 77 on the
  // others. The id is read after `playRole`, which sets up the role.
  const items = [item(1, 0, 0, 3000), item(2, 90, RoleMgr.ins().getRoleId(), 2000), item(3, 500, 77, 400), item(4, 40, 77, 1500)];
  server.push('AuctionTimeNty', { startTime: now, endTime: now + 3600 });
  server.push('AuctionItemListNty', { items: items as never });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_PaimaiUI]: { prepare: bidders },
  [Panel.Panel_PaimaiLogUI]: { prepare: bidders },
};
