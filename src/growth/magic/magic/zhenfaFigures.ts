import { McCompGrp } from '../../../common/McCompGrp';
import { getPetModelData, type Looks } from '../../../common/roleLooks';
import * as Aux from '../../../ids/auxTypes';
import type { Group } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { AuxMgr } from '../../aux1/AuxMgr';
import { figureWith } from '../../aux1/figure';
import { calcCompSkinId, Look_Skin, Look_Stage } from '../../aux1/auxTypes';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';

const SCALE = 0.8;

/** What a member of the formation looks like; `undefined` for one that the player lacks. */
type Seen = Looks | undefined;
const companion = (auxType: number, at = 0): Seen => {
  const id = Aux2Mgr.ins().getMgr(auxType).getBattleIds()[at];
  return id ? { [auxType]: id } : undefined;
};
function tiannv(): Looks {
  const mgr = AuxMgr.ins().getMgr(Aux.AuxType_tiannv);
  const look = mgr.getSkinType() === Look_Skin ? calcCompSkinId(Look_Skin, mgr.getSkinId()) : calcCompSkinId(Look_Stage, 1);
  return { [Aux.AuxType_tiannv]: look };
}
function pet(): Seen {
  const petId = Aux2Mgr.ins().getMgr(Aux.AuxType_pet).getBattleId1st();
  return petId ? getPetModelData(petId) : undefined;
}
const members: readonly (() => Seen)[] = [
  () => figureWith(['role', 'mount', 'shenbing']),
  () => companion(Aux.AuxType_partner),
  () => companion(Aux.AuxType_partner, 1),
  tiannv,
  () => companion(Aux.AuxType_tianxian),
  () => companion(Aux.AuxType_xiantong),
  pet,
  () => companion(Aux.AuxType_xingjun),
];

/** Puts the role and its companions onto their places in the formation; what it returns draws them as they look now. Who has left stays as last seen. */
export function standFormation(places: readonly Group[]): () => void {
  const figures = places.map((place) => {
    const figure = new McCompGrp(RoleMgr.ins().getProfession());
    figure.standIn(place, SCALE);
    return figure;
  });
  return () =>
    figures.forEach((figure, i) => {
      const looks = members[i]();
      if (looks) figure.refresh(looks);
    });
}
