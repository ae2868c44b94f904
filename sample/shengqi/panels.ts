/*
 * Prepares the artifact panels for viewing by pushing a bag and a set of artifacts and pearls from
 * the test server. The samples share that one preparation and differ in the artifact or skill they
 * open with. The treasure panel starts its activity as well.
 */
import { Activity_KaifuShengqiTreasure } from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

type Rows = Messages['CommonKV1'][];
/**
 * Turns short pairs into the records of the messages: [11, 2] becomes { ck: 11, cv: 2 }.
 */
const rows = (...pairs: [number, number][]): Rows => pairs.map(([ck, cv]) => ({ ck, cv }));

/** The first artifact is grown, the second new and the third missing; the green pearls and one blue one are awake. */
export function playShengqis(): void {
  for (const itemId of [13301, 13302, 13303, 13304, 13305, 13311, 13313, 13321, 13322])
    server.push('BagItemChangeNty', { id: itemId, itemId, count: 20 });
  // Kept attributes and a waiting roll are both filled, with different values, so that a panel can
  // show the two side by side.
  const xilianAttrs = rows([1, 2800], [2, 120], [7, 50], [3, 30]);
  const updateAttrs = rows([1, 2800], [4, 70], [5, 95], [8, 15]);
  // Artifact 2 leaves out several fields, and artifact 3 is not in the list at all. The pearl
  // levels are given by place: the second, 12, gets index 2.
  server.push('ShengqiInfoNty', {
    infos: [
      { id: 1, active: true, lv: 5, exp: 20, skills: rows([11, 2], [12, 1]), shengheLv: 1, shengheExp: 40, keyinLv: 3, xilianAttrs, updateAttrs },
      { id: 2, active: true, lv: 2, exp: 10, skills: rows([21, 1], [22, 0]), shengheExp: 100 },
    ],
    lingzhu: [30, 12, 8, 30, 5].map((lv, i) => ({ index: i + 1, active: true, lv })),
  });
}

/**
 * Shared by the panels that open on a single artifact; the first is the one with all its fields
 * filled.
 */
const ofFirst = { data: { id: 1 }, prepare: playShengqis };

export const samples: Record<number, Sample> = {
  [Panel.Panel_ShengqiComposeUI]: { prepare: playShengqis },
  [Panel.Panel_ShengqiDetailUI]: ofFirst,
  [Panel.Panel_ShengqiJulingUI]: { prepare: playShengqis },
  [Panel.Panel_ShengqiKeyinUI]: ofFirst,
  [Panel.Panel_ShengqiKeyinXilianUI]: ofFirst,
  [Panel.Panel_ShengqiLingzhuUI]: { prepare: playShengqis },
  [Panel.Panel_ShengqiShengheUI]: ofFirst,
  [Panel.Panel_ShengqiSkillTipUI]: { data: { id: 1, skillId: 11 }, prepare: playShengqis },
  [Panel.Panel_ShengqiTreasureUI]: {
    prepare: () => {
      playShengqis();
      runActivities(Activity_KaifuShengqiTreasure);
    },
  },
};
