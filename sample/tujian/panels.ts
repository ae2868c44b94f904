/*
 * Puts the card album into a fixed state by pushing server messages, and ties that state to the
 * panels that show it. The role comes first, then the cards with their stars, then the bag items,
 * one message for each. All panels share this state; the two that open on card 101 find it there
 * with two stars.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** Cards of three albums, one of them at its top; some more can be activated, and two have spare copies. */
export function playAlbum(): void {
  server.push('RoleInfoNty', { name: '云中君', career: 1, lv: 55, attrs: [] });
  const cards = [
    [101, 2],
    [102, 1],
    [103, 5],
    [106, 1],
    [201, 3],
    [202, 1],
    [301, 4],
  ].map(([cardId, star]) => ({ cardId, star }));
  server.push('TuJianInfoNty', { cards, awardIds: [2], jibanIds: [1] });
  for (const [itemId, count] of [
    [14300, 50],
    [14301, 2],
    [14302, 1],
    [14304, 1],
    [14309, 1],
  ])
    server.push('BagItemChangeNty', { id: itemId, itemId, count });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_TujianCardUI]: { prepare: playAlbum },
  [Panel.Panel_TujianCardTipUI]: { data: { id: 101 }, prepare: playAlbum },
  [Panel.Panel_TujianUpStarUI]: { data: { id: 101 }, prepare: playAlbum },
  [Panel.Panel_TujianRewardUI]: { prepare: playAlbum },
  [Panel.Panel_TujianSuitTipUI]: { data: { tujianType: 1 }, prepare: playAlbum },
  [Panel.Panel_TujianJibanUI]: { prepare: playAlbum },
};
