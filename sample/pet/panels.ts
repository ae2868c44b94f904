/*
 * Feeds the pet panels with invented server pushes and pairs panel ids with the data they open
 * with. playPets lays down the role and the bag, then the pet instances, then the flying state,
 * and the samples name it as their preparation. Panel_PetXilianTipUI does without it and takes a
 * bare count.
 */
import { AuxType_pet } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** Four pets, one of them in the fight and one that can fly; the last two can be activated. */
export function playPets(): void {
  playRole();
  fillBag();
  // Type 2 alone carries passiveAvailableSkillIds, rolled skills not yet taken over, and the
  // Xilian panel opens on it. Types 3 and 4 leave out most fields, which covers pets without
  // progress.
  const instances = [
    { typeId: 1, lv: 12, exp: 30, extraExp: 10, ziZhiPromoteCnt: 2, skillXiLianCnt: 13, passiveSkillIds: [6001, 6009, 6005, 6003] },
    { typeId: 2, lv: 5, passiveSkillIds: [6009, 6002, 6010], passiveAvailableSkillIds: [6007, 6002, 6010] },
    { typeId: 3, lv: 1, passiveSkillIds: [6001, 6002] },
    { typeId: 4, lv: 2, name: '小火' },
  ];
  server.push('Aux2InfoNty', { lines: [{ auxType: AuxType_pet, instances, battles: [1, 2, 0, 0] }] });
  server.push('FlyInfoNty', { infos: [{ auxType: AuxType_pet, flyId: 1, lv: 2, exp: 10 }] });
}

const pet = { typeId: 1 };
/**
 * Spread into the rename sample as well, so a change here reaches two panels.
 */
const ofLine = { auxType: AuxType_pet, typeId: 1 };
export const samples: Record<number, Sample> = {
  [Panel.Panel_PetBattleUI]: { data: { auxType: AuxType_pet, typeId: 3, battles: [1, 2, 0, 0] }, prepare: playPets },
  [Panel.Panel_PetDetailTipUI]: { data: { typeId: 6 }, prepare: playPets },
  [Panel.Panel_PetDetailUI]: { data: pet, prepare: playPets },
  [Panel.Panel_PetFlyDetailUI]: { data: pet, prepare: playPets },
  [Panel.Panel_PetFlyUI]: { data: ofLine, prepare: playPets },
  [Panel.Panel_PetJipinAttr]: { data: { petId: 2 }, prepare: playPets },
  [Panel.Panel_PetRenameUI]: { data: { ...ofLine, name: '灵狐' }, prepare: playPets },
  [Panel.Panel_PetSkillXilianUI]: { data: { typeId: 2 }, prepare: playPets },
  [Panel.Panel_PetTotalAttrUI]: { data: pet, prepare: playPets },
  [Panel.Panel_PetTujianUI]: { prepare: playPets },
  [Panel.Panel_PetUI]: { prepare: playPets },
  [Panel.Panel_PetXilianTipUI]: { data: { xilianCnt: 13 } },
};
