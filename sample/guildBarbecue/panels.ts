/*
 * Prepares sample data for the two guild barbecue panels by pushing the messages a server would
 * send. Both build on playGuild, and the gift panel adds a bag of roasts to the grill scene.
 */
import { BagType_Main } from '../../src/common/item/itemTypes';
import { Panel_GuildBarbecueGiveSbUI, Panel_GuildBarbecueUI } from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { inSeconds } from '../../testing/specialMaps';
import { playGuild } from '../guild/panels';

/** The second round runs; the role has a roast on the grill, as have others. */
export function playBarbecue(): void {
  playGuild();
  // The item number follows from the quality, so quality 2 is item 16502, the same as roastItemId
  // below. Without seasoning the end time stays 0; otherwise it lies that many seconds ahead.
  const roast = (roleId: number, name: string, quality: number, seasoned = 0) => ({
    roleId,
    name,
    quality,
    itemId: 16500 + quality,
    sauceEndTime: seasoned && inSeconds(seasoned),
  });
  server.push('GuildBarbecueActInfoNty', { isOpen: true, openTime: inSeconds(-400), closeTime: inSeconds(1400), roastItemId: 16502 });
  server.push('GuildBarbecueInfoNty', {
    roasts: [roast(7, '云中君', 2), roast(8, '苏沐雪', 4), roast(9, '一剑霜寒', 1, 6), roast(10, '江湖夜雨', 3)],
  });
  server.push('GuildBarbecueUserInfoNty', { placedRound: 2, selfSauceTimes: 1 });
}
function playRoasts(): void {
  playBarbecue();
  const names = ['云中君', '江湖夜雨十年灯火', '苏沐雪'];
  // Item, count and owner vary with the index: the first stack is three of item 16502 from owner
  // 7, the last a single 16504 from owner 9.
  const items = names.map((ownerName, i) => ({ id: i + 1, itemId: 16502 + i, count: 3 - i, ownerId: 7 + i, ownerName }));
  server.push('BagInfoNty', { bagType: BagType_Main, items });
}
export const samples: Record<number, Sample> = {
  [Panel_GuildBarbecueUI]: { prepare: playBarbecue },
  [Panel_GuildBarbecueGiveSbUI]: { prepare: playRoasts },
};
