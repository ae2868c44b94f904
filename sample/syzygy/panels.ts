/*
 * Puts a test server into one rich syzygy state and lists, by panel id, how to open the panels of
 * that feature. playSyzygy pushes the messages a client would get, from items and companions to
 * the beasts with their amulets and fabaos. The samples add the data a panel is opened with and
 * name playSyzygy as the step to run first.
 */
import * as Aux from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/**
 * Pushes one companion with no passive skills, at level 5 unless told otherwise.
 */
const owned = (auxType: number, typeId: number, lv = 5): void =>
  server.push('Aux2InstanceInfoNty', { auxType, info: { typeId, lv, passiveSkillIds: [] } });
/** The supporters of the first beast by its sites, whose weakest is orange. */
export const SUPPORTERS = [6, 8001, 2, 8002];

/** The first beast is awake and has all that it can, the second is new and nobody supports it, the third is missing. */
export function playSyzygy(supporters: readonly number[] = SUPPORTERS): void {
  for (const itemId of [13401, 13402, 13403, 13404, 13413, 13421, 13422, 13423]) server.push('BagItemChangeNty', { id: itemId, itemId, count: 20 });
  for (const typeId of [1, 2, 3, 6]) owned(Aux.AuxType_pet, typeId);
  for (const typeId of [4, 5]) owned(Aux.AuxType_partner, typeId);
  // The type id serves as the level too, so 1 is at level 1 and 2 at level 2.
  for (const typeId of [1, 2]) owned(Aux.AuxType_xiantong, typeId, typeId);
  for (const typeId of [8001, 8002, 8011]) owned(Aux.AuxType_xingjun, typeId, 2);
  // The place in assists stands for the site, so the order of the supporters matters. The plate
  // carries its own site numbers and is not in their order; its third skill belongs to the missing
  // beast and has level 0.
  server.push('HetiNty', {
    haveActivateId: [1, 2],
    haveAwakeId: [1],
    skinId: 1,
    skinIds: [1, 2],
    assists: [{ hetiId: 1, assists: supporters.map((idx) => ({ idx })) }],
    hetiSkillPlate: [
      { site: 2, skillId: 10102, lv: 0 },
      { site: 1, skillId: 10101, lv: 3 },
      { site: 3, skillId: 10103, lv: 0 },
    ],
  });
  const slots = [
    { HufuSite: 1, HufuAttrId: 1, HufuAttrValue: 4000, HufuQuality: 4 },
    { HufuSite: 2, HufuAttrId: 11, HufuAttrValue: 1250, HufuQuality: 5 },
  ];
  server.push('HufuNty', {
    hufuInfos: [
      { hetiId: 1, lv: 6, slots },
      { hetiId: 2, lv: 1 },
    ],
  });
  server.push('FaobaoNty', {
    fabaoInfos: [
      { hetiId: 1, lv: 2, exp: 20 },
      { hetiId: 2, lv: 1, exp: 30 },
    ],
  });
}

/**
 * The given data is spread last and may replace hetiId. The arrow passes no arguments on, so the
 * default supporters hold however prepare is called.
 */
const ofFirst = (data: object = {}): Sample => ({ data: { hetiId: 1, ...data }, prepare: () => playSyzygy() });

/**
 * The confirmation needs no prepare, as its text and item come with its data.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_SyzygyUI]: { prepare: () => playSyzygy() },
  [Panel.Panel_SyzygyAssistSelUI]: ofFirst({ site: 1 }),
  [Panel.Panel_SyzygySkinUI]: ofFirst(),
  [Panel.Panel_SyzygySkillSettingUI]: { prepare: () => playSyzygy() },
  [Panel.Panel_SyzygySkillTipUI]: ofFirst({ skillId: 10101 }),
  [Panel.Panel_SyzygyWeiYaSkillTipUI]: ofFirst({ skillId: 10201 }),
  [Panel.Panel_SyzygyDiKangWeiYaSkillTipUI]: ofFirst({ skillId: 10211 }),
  [Panel.Panel_SyzygySkinSkillTipUI]: ofFirst({ skillId: 10351, isZhudong: false, isSkin: true }),
  [Panel.Panel_SyzygyHufuPreviewUI]: ofFirst(),
  [Panel.Panel_SyzygyConfirmUI]: { data: { msg: '重置护符？', itemId: 13402, itemSrcType: 9, title: '', noTipFunc: () => {} } },
};
