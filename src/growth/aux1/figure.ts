import { getPetModelData, type Looks } from '../../common/roleLooks';
import * as Aux from '../../ids/auxTypes';
import { RoleMgr } from '../../role/RoleMgr';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { AuxMgr } from './AuxMgr';

const shown = (auxType: number): Looks => ({ [auxType]: AuxMgr.ins().getMgr(auxType).calcCompSkinId() });
const first = (auxType: number): number => Aux2Mgr.ins().getMgr(auxType).getBattleId1st();

const body = (): Looks => ({ [Aux.AuxType_role]: RoleMgr.ins().getProfession() });

/** Who wears a growth line's look or goes with it, as they are now. */
const company = {
  body,
  role: () => ({ ...body(), [Aux.AuxType_fashion]: SkinMgr.ins().getMgr(Aux.AuxType_fashion).getSkinId() }),
  mount: () => shown(Aux.AuxType_mount),
  wing: () => shown(Aux.AuxType_wing),
  shenbing: () => shown(Aux.AuxType_shenbing),
  tiannv: () => shown(Aux.AuxType_tiannv),
  /** The first pet of the line-up, in its fly look or with its neidan. */
  pet: () => getPetModelData(first(Aux.AuxType_pet)),
  /** The same pet as it was born. */
  plainPet: () => ({ [Aux.AuxType_pet]: first(Aux.AuxType_pet) }),
  partner: () => ({ [Aux.AuxType_partner]: first(Aux.AuxType_partner) }),
} satisfies Record<string, () => Looks>;
export type Company = readonly (keyof typeof company)[];

/** A model group's looks: the company, and the look that this is about. */
export const figureWith = (who: Company, look: Looks = {}): Looks => who.reduceRight((looks, one) => ({ ...company[one](), ...looks }), look);
