import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { PetDestinyCfg } from '../../pet/destiny/PetDestinyCfg';

export const reg_destinyUI_subPetDestinyUI = (): DotRow[] => [
  ...PetDestinyCfg.ins()
    .getAuxIds()
    .map((id) => comp(DotUtil.genPetDestinyDotType(id, 1), 'reg_DestinyUI_petDestinyUI_comp', id)),
  comp(1365, 'reg_petDestinyUI_connectUI'),
  comp(1366, [dot('Dot_petDestinyUI_changeFateUI_upgrade')]),
  comp(1367, [dot('Dot_petDestinyUI_soulFireUI_upgrade')]),
];
export const reg_DestinyUI_petDestinyUI_comp = (id: number): DotRow[] => [
  dot('Dot_destinyUI_subPetDestinyUI_active', DotUtil.genPetDestinyDotType(id, 2), id),
  dot('Dot_destinyUI_subPetDestinyUI_upgrade', DotUtil.genPetDestinyDotType(id, 3), id),
];
export const reg_petDestinyUI_connectUI = (): DotRow[] =>
  PetDestinyCfg.ins()
    .getAuxIds()
    .map((id) => dot('Dot_petDestinyUI_connectUI_upgrade', DotUtil.genPetDestinyDotType(id, 4), id));
