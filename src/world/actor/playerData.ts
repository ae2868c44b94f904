import { AuxType_change } from '../../ids/auxTypes';
import { Look_SceneTitle, Look_SpModel, Look_SpTopInfo, partnerSlots, petSlots, playerSlots } from './lookSlots';
import { Partner } from './Partner';
import { Pet } from './Pet';
import type { PlayerAllData, ServerLooks } from './records';

type Looks = Readonly<Record<number, number>>;

/** The looks of a map, by the names that they have in an actor's init data. */
function fields<Field extends string>(slots: Readonly<Record<number, { field: Field }>>, looks: Looks): Record<Field, number> {
  const entries = Object.entries(slots).map(([slot, { field }]) => [field, looks[Number(slot)] ?? 0]);
  return Object.fromEntries(entries);
}
/** A figure in place of the player's own, a mark over its head and a title of the event. */
export function serverLooks(looks: Looks): ServerLooks {
  const type = [Look_SpModel, AuxType_change].find((slot) => looks[slot]);
  return {
    spmodel_type: type ?? 0,
    spmodel_id: type ? looks[type] : 0,
    sptopinfo_id: looks[Look_SpTopInfo] ?? 0,
    scene_title_id: looks[Look_SceneTitle] ?? 0,
  };
}

/** All that an actor of a role and those of its companions begin with. A negative pet id is the pet's fly form. */
export function genPlayerAllData(
  id: number,
  name: string,
  career: number,
  lv: number,
  skins: Looks,
  mapId: number,
  x: number,
  y: number,
  petId: number,
  partnerId: number,
  teamMemberIds: number[],
  guild_id: number,
  teamId: number,
  dan: number,
): PlayerAllData {
  const player = { entityId: id, name, protoId: career, lv, mapId, x, y, teamMemberIds, guild_id, teamId, dan };
  const pet = fields(petSlots, skins);
  const partner = fields(partnerSlots, skins);
  return {
    playerData: { ...player, ...fields(playerSlots, skins), ...serverLooks(skins) },
    petData: petId ? Pet.genData(-1, '', petId, mapId, x, y, pet.shouhun_id, pet.fazhen_id, pet.neidan_id) : null,
    partnerData: partnerId > 0 ? Partner.genData(-1, '', partnerId, mapId, x, y, partner.fazhen_id, partner.title_id) : null,
  };
}
