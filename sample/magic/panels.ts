/*
 * Supplies the magic panels with one well-grown state. playMagic sets up the role, puts materials
 * into the bag and pushes the levels, the skins and the power as separate messages. The samples
 * share this state and differ in the data they open with, such as the kage or the zhenfa to show.
 */
import * as Panel from '../../src/ids/panels';
import type { Messages } from '../../src/ids/messages';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

const pairs = (...all: [number, number][]): Messages['CommonKV1'][] => all.map(([ck, cv]) => ({ ck, cv }));

/** Some levels of everything: six balls are awake, and the first kage has learnt its skill. */
export function playMagic(): void {
  playRole();
  for (const itemId of [13701, 13702, 13703, 13704, 13705]) server.push('BagItemChangeNty', { id: itemId, itemId, count: 20 });
  server.push('MagicInfoNty', { lv: 6, exp: 40, zhenfas: [5, 3, 4, 4, 6, 4].map((lv, i) => ({ typeId: i + 1, lv, exp: 10 * i })) });
  // Skin 1 is owned but not worn, as skinId is 0.
  server.push('MagicSkinInfoNty', { skinIds: [1], skinId: 0, wornOnce: [] });
  // Six balls stand above the stage of 1 that is pushed below. The seventh has 10 exp, so it is
  // the one being raised, and the last three are untouched at level 1.
  const photosphereInfo = Array.from({ length: 10 }, (_, i) => ({ index: i + 1, lv: i < 6 ? 2 : 1, exp: i === 6 ? 10 : 0 }));
  const kageInfo = [
    { kageId: 1, skillInfo: pairs([1, 1]), cultivateInfo: pairs([1, 3], [2, 2], [3, 4], [4, 2], [5, 2], [6, 5]) },
    { kageId: 2, skillInfo: pairs([2, 0]), cultivateInfo: pairs([1, 1], [2, 3]) },
  ];
  server.push('MagicPowerInfoNty', { info: { lv: 1, photosphereInfo, kageInfo } });
}

const ofFirstKage = { data: { kageId: 1 }, prepare: playMagic };

export const samples: Record<number, Sample> = {
  [Panel.Panel_MagicDetailUI]: { prepare: playMagic },
  [Panel.Panel_MagicPowerAttrDetailUI]: { prepare: playMagic },
  [Panel.Panel_MagicPowerKageAttrDetailUI]: ofFirstKage,
  [Panel.Panel_MagicPowerKageSkillUI]: ofFirstKage,
  [Panel.Panel_MagicPowerKageUI]: { prepare: playMagic },
  [Panel.Panel_MagicPowerKageUpgradeUI]: ofFirstKage,
  [Panel.Panel_MagicUI]: { prepare: playMagic },
  [Panel.Panel_MagicZhenfaDetailUI]: { data: { typeId: 1 }, prepare: playMagic },
};
