/*
 * Fills the friend panel with six people in differing relations, after the role itself has been
 * played.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

const names = ['陆长庚', '柳如是', '云中鹤', '花想容', '苏小小', '沈星河'];

export function playFriends(): void {
  playRole();
  // The first, third and fifth are followed and follow back; the last is blocked. The first and
  // fourth are offline.
  const info = names.map((name, i) => ({
    id: 901 + i,
    name,
    career: (i % 4) + 1,
    lv: 70 - 4 * i,
    fighting: 184_600 - 9000 * i,
    online: i % 3 ? 1 : 0,
    isAttention: i < 5,
    isFans: i % 2 === 0,
    isBlack: i === 5,
  }));
  server.push('BuddyInfoNty', { info, sendList: [902], receiveList: [903], receiveQueue: [901] });
}
export const samples: Record<number, Sample> = { [Panel.Panel_FriendUI]: { prepare: playFriends } };
