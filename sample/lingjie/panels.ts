/*
 * Puts the client in a state that shows the rings at different stages of growth, together with
 * materials and coins to raise them. `playLingjie` pushes the bag, the coins and the ring
 * messages, and the samples open their panels on that.
 */
import { AttrType_Coin } from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

const MATERIALS = [13602, 13605, 13606, 13607, 13608, 13609, 13610, 13621, 13622, 13623, 13624, 13631, 13632, 13634];

/** The first ring is raised along all lines and has a new enchantment; the second is at the top, the third new, the fourth missing. */
export function playLingjie(count = 20): void {
  // Each material gets one stack that uses the item id as its own id, so calling this again with
  // another `count` names the same stacks.
  for (const itemId of MATERIALS) server.push('BagItemChangeNty', { id: itemId, itemId, count });
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Coin, cv: 20_000 }] });
  server.push('LingjieStatusNty', {
    pieces: [
      {
        id: 1,
        stage: 2,
        lv: 1,
        cuilianLv: 2,
        effectId: 4102,
        newEffectId: 4103,
        attrs: [
          { ck: 1, cv: 900 },
          { ck: 2, cv: 60 },
        ],
        newAttrs: [{ ck: 7, cv: 40 }],
      },
      { id: 2, stage: 4, lv: 5, cuilianLv: 5 },
      { id: 3, stage: 1 },
    ],
  });
  server.push('LingjieMingkeNty', {
    pieces: [
      { id: 1, lv: 2, exp: 20 },
      { id: 2, lv: 2 },
    ],
  });
  // No resonance yet, the same level at which the sandbox server starts a role.
  server.push('LingjieMingkeGongmingNty', { lv: 0 });
  server.push('LingjieDouqiNty', { id: 1 });
}

/**
 * The wrapping function calls `playLingjie` without arguments, so the default count holds whatever
 * `prepare` is called with.
 */
const shown = (data?: object): Sample => ({ data, prepare: () => playLingjie() });
export const samples: Record<number, Sample> = {
  [Panel.Panel_LingjieUI]: shown(),
  [Panel.Panel_LingjieMakeUI]: shown(),
  [Panel.Panel_LingjieAttrViewUI]: shown({ lingjieId: 1 }),
  [Panel.Panel_LingjieDetailedTipUI]: shown({
    id: 1,
    fc: 3200,
    attrs: [
      [1, 2600],
      [2, 260],
      [3, 70],
      [7, 64],
      [8, 24],
    ],
    effectId: 4102,
  }),
};
