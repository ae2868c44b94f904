import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { calcCompSkinId, Look_Stage } from '../growth/aux1/auxTypes';
import * as Aux from '../ids/auxTypes';
import type { Messages } from '../ids/messages';
import { PetExcNeidanMgr } from '../pet/neidan/PetExcNeidanMgr';
import { getServerIdPart } from '../boot/serverIdPart';
import { SN } from '../boot/SN';
import { kv2SkinDatas } from './idSets';
import { Look_ExcNeidan, Look_Lingjie } from './model/slots';

export { getServerIdPart };
/** The server that the role is on now. The table has a row for each server that was merged into another. */
export function getMergeServerIdPart(roleId: number | string): number {
  const origin = getServerIdPart(roleId);
  return SN.CNFVAL('server_merge', origin, 'server_id') ?? origin;
}

/** What a model group shows: look slot to look id. */
export type Looks = Record<number, number>;
type Shown = Pick<Messages['UserInfo'], 'skins'> & { career?: number };

/** Looks of the role itself; the others are those of its pet and partner. */
const ROLE_SLOTS = [
  Aux.AuxType_mount,
  Aux.AuxType_wing,
  Aux.AuxType_jingling,
  Aux.AuxType_shenbing,
  Aux.AuxType_fashion,
  Aux.AuxType_title,
  Look_Lingjie,
  Aux.AuxType_change,
  Aux.AuxType_magic,
  Aux.AuxType_the_kun_skin,
];
function pick({ skins }: Shown, slots: readonly number[]): Looks {
  const all = kv2SkinDatas(skins);
  return Object.fromEntries(slots.flatMap((slot) => (slot in all ? [[slot, all[slot]]] : [])));
}

export const userInfo2RoleSkinDatas = (info: Shown): Looks => ({ [Aux.AuxType_role]: info.career ?? 0, ...pick(info, ROLE_SLOTS) });
export const userInfo2MountSkinDatas = (info: Shown): Looks => pick(info, [Aux.AuxType_mount]);
export const userInfo2WingSkinDatas = (info: Shown): Looks => pick(info, [Aux.AuxType_wing]);
export const userInfo2ShenbingSkinDatas = (info: Shown): Looks => pick(info, [Aux.AuxType_shenbing]);
export const userInfo2JinglingSkinDatas = (info: Shown): Looks => pick(info, [Aux.AuxType_jingling]);

/** A companion with one of its growth looks, in the stage that a ranking gives when the role's own record lacks it. */
function companion(info: Shown, base: number, slot: number, ranked?: { param1?: number }): Looks {
  const stage = calcCompSkinId(Look_Stage, ranked?.param1 ?? 0);
  return { [slot]: stage, ...pick(info, [base, slot]) };
}
export const userInfo2PetSkinDatas = (info: Shown, ranked: { param1?: number } | undefined, slot: number): Looks =>
  companion(info, Aux.AuxType_pet, slot, ranked);
export const userInfo2PartnerSkinDatas = (info: Shown, ranked: { param1?: number } | undefined, slot: number): Looks =>
  companion(info, Aux.AuxType_partner, slot, ranked);

/** A pet as it is seen now: an exclusive neidan changes its figure. In its fly look the id is negated. */
export function getPetModelData(petId: number): Looks {
  const neidanId = PetExcNeidanMgr.ins().getExcNeidanId(petId);
  const [slot, id] = neidanId > 0 ? [Look_ExcNeidan, neidanId] : [Aux.AuxType_pet, petId];
  return { [slot]: Aux2Mgr.ins().getMgr(Aux.AuxType_pet).isSkinHuanhuaByTypeId(petId) ? -id : id };
}

/** A `model` column: the look slot and the look id. */
type Model = readonly [slot: number, id: number] | null | undefined;
export const getModelFirstType = (model: Model): number => model?.[0] ?? 0;
export const getModelId = (model: Model): number => model?.[1] ?? 0;
