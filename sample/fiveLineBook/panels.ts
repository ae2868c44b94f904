/*
 * Fills the client with books by pushing the messages that a server would send, so that the book
 * panels have something to show. The bag goes first, then the chips, and last the message that
 * names the worn and locked books by the ids given in the bag. The samples tie a panel id to its
 * opening data and to the function that prepares the state.
 */
import { EquipSrc_FiveLineBook } from '../../src/common/item/equipSrc';
import { BagType_FiveLineBook } from '../../src/common/item/itemTypes';
import { Tab_BookResolve } from '../../src/growth/fly/fiveLineBook/FiveLineBookSyntheticUI';
import { Activity_KaifuTianshuTreasure } from '../../src/ids/activities';
import { AttrType_Atk, AttrType_Defense, AttrType_Exp, AttrType_Hp } from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** The role wears a book that grows, the pet a sky book; some more are in the bag, the first of them raised, the second locked. */
export function playBooks(): void {
  // Stars travel as lv and the sky state as stage 1, the same fields that record fills in
  // server/bag.ts.
  const book = (id: number, itemId: number, lv = 1, stage = 0, attrs: readonly (readonly [number, number])[] = []): object => ({
    id,
    itemId,
    lv,
    stage,
    count: 1,
    quality: 5,
    equipSrc: EquipSrc_FiveLineBook,
    advAttrs: attrs.map(([ck, cv]) => ({ ck, cv })),
  });
  const full = [
    [AttrType_Hp, 3000],
    [AttrType_Atk, 600],
    [AttrType_Defense, 300],
  ] as const;
  // Book 11 has its exp of 50 ahead of its attributes, the order in which the sandbox server sends
  // them. Book 12 is the one named in lockIds.
  const spare = [
    book(11, 12511, 3, 0, [[AttrType_Exp, 50], ...full]),
    book(12, 12512),
    book(13, 12513, 2),
    book(14, 12515),
    book(15, 12514, 4, 1, full),
  ];
  server.push('BagInfoNty', { bagType: BagType_FiveLineBook, items: [book(1, 12511, 3), book(2, 12514, 5, 1), ...spare] });
  const chips = [12501, 12502, 12506, 12507].map((itemId) => ({ id: itemId, itemId, count: 12 }));
  for (const item of chips) server.push('BagItemChangeNty', item);
  const infos = [
    { secondAttrId: AttrType_Hp, secondAttrNum: 1800 },
    { secondAttrId: AttrType_Atk, secondAttrNum: 360 },
    { secondAttrId: AttrType_Defense, secondAttrNum: 300 },
  ];
  // The stars 3 and 5 repeat the lv of books 1 and 2 in the bag, so change both places together.
  server.push('TianShuNty', {
    infos: [
      { auxType: 0, bookId: 1, bookStar: 3, StarExp: 120, infos },
      { auxType: 2, bookId: 2, bookStar: 5, infos: full.map(([secondAttrId, secondAttrNum]) => ({ secondAttrId, secondAttrNum })) },
    ],
    lockIds: [12],
  });
}

const role = { type: 0 };
export const samples: Record<number, Sample> = {
  [Panel.Panel_FiveLineBookDetailUI]: { data: role, prepare: playBooks },
  [Panel.Panel_FiveLineBookMaterialUI]: { data: { ...role, upgrade_datas: { selCipCount: 4, selIds: [11] } }, prepare: playBooks },
  [Panel.Panel_FiveLineBookSelUI]: { data: role, prepare: playBooks },
  [Panel.Panel_FiveLineBookSyntheticUI]: { data: { tabType: Tab_BookResolve }, prepare: playBooks },
  [Panel.Panel_FiveLineBookTipUI]: { data: { ...role, bookId: 11 }, prepare: playBooks },
  [Panel.Panel_FiveLineSkillTipUI]: { data: role, prepare: playBooks },
  [Panel.Panel_TianshuTreasureUI]: { prepare: () => runActivities(Activity_KaifuTianshuTreasure) },
};
