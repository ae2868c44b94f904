/*
 * Puts a figure of the role's profession into the given group and dresses it in a stage look of
 * the first kind, stage 1 unless the caller names another.
 */
import { McCompGrp } from '../../../common/McCompGrp';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import type { Group } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { calcCompSkinId, Look_Stage } from '../auxTypes';

/** The tiannv as everybody gets her. */
export function showFirstTiannv(place: Group, large: boolean, stage = 1): void {
  const figure = new McCompGrp(RoleMgr.ins().getProfession());
  figure.setLarge(large);
  figure.standIn(place);
  figure.refresh({ [AuxType_tiannv]: calcCompSkinId(Look_Stage, stage) });
}
