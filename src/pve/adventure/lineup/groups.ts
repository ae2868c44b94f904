import { GameObjectTypeList, gameObjectType2AuxType } from '../../../common/gameObjects';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import { AuxType_role, AuxType_tiannv } from '../../../ids/auxTypes';

/** Types of game objects, as line-ups number them: these two have one member each, who always fights. */
export const Group_Role = 0;
export const Group_Tiannv = 13;
const hasOneMember: readonly number[] = [Group_Role, Group_Tiannv];
/** The groups of a line-up, in the order in which panels show them. */
export const LINEUP_GROUPS: readonly number[] = [Group_Role, ...GameObjectTypeList];
/** The groups that the player fills himself. */
export const EDITABLE_GROUPS: readonly number[] = LINEUP_GROUPS.filter((type) => !hasOneMember.includes(type));

const GROUP_SIZE = 4;
/** How many of a growth line a line-up takes. */
export const firstType2TeamMaxCount = (auxType: number): number => (auxType === AuxType_role || auxType === AuxType_tiannv ? 1 : GROUP_SIZE);
export const groupSize = (objectType: number): number => firstType2TeamMaxCount(gameObjectType2AuxType(objectType));

/** Whom the player could place: all that are active. */
export function candidatesOf(objectType: number): number[] {
  const auxType = gameObjectType2AuxType(objectType);
  if (!Aux2Mgr.ins().has(auxType)) return [];
  const mgr = Aux2Mgr.ins().getMgr(auxType);
  return Aux2Mgr.ins()
    .getCfg(auxType)
    .getAllBaseCnfIds()
    .filter((typeId) => mgr.isActive(typeId));
}
