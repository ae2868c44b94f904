import * as Activity from '../../ids/activities';
import * as Aux from '../../ids/auxTypes';
import * as Func from '../../ids/functions';

interface AuxTypeRow {
  /** The names of the line's tables, globals and texts begin with it. */
  stem: string;
  funcId?: number;
  /** The activity that rewards advancing this line in the days after the server has opened. */
  peronUpId?: number;
}
export const auxTypeRows: Readonly<Record<number, AuxTypeRow>> = {
  [Aux.AuxType_role]: { stem: 'role' },
  [Aux.AuxType_mount]: { stem: 'mount', funcId: Func.Func_Mount, peronUpId: Activity.Activity_KaifuPersonUpMount },
  [Aux.AuxType_wing]: { stem: 'wing', funcId: Func.Func_Wing, peronUpId: Activity.Activity_KaifuPersonUpWing },
  [Aux.AuxType_pet]: { stem: 'pet', funcId: Func.Func_Pet },
  [Aux.AuxType_tongling]: { stem: 'tongling', funcId: Func.Func_Tongling, peronUpId: Activity.Activity_KaifuPersonUpTongling },
  [Aux.AuxType_shouhun]: { stem: 'shouhun', funcId: Func.Func_Shouhun, peronUpId: Activity.Activity_KaifuPersonUpShouhun },
  [Aux.AuxType_partner]: { stem: 'partner', funcId: Func.Func_Partner },
  [Aux.AuxType_fazhen]: { stem: 'fazhen', funcId: Func.Func_Fazhen, peronUpId: Activity.Activity_KaifuPersonUpFazhen },
  [Aux.AuxType_xianwei]: { stem: 'xianwei', funcId: Func.Func_Xianwei, peronUpId: Activity.Activity_KaifuPersonUpXianwei },
  [Aux.AuxType_tiannv]: { stem: 'tiannv', funcId: Func.Func_Tiannv },
  [Aux.AuxType_xianqi]: { stem: 'xianqi', funcId: Func.Func_Xianqi },
  [Aux.AuxType_huanian]: { stem: 'huanian', funcId: Func.Func_Huanian },
  [Aux.AuxType_lingqi]: { stem: 'lingqi', funcId: Func.Func_Lingqi },
  [Aux.AuxType_jingling]: { stem: 'jingling', funcId: Func.Func_Jingling, peronUpId: Activity.Activity_KaifuPersonUpJingling },
  [Aux.AuxType_shenbing]: { stem: 'shenbing', funcId: Func.Func_Shenbing, peronUpId: Activity.Activity_KaifuPersonUpShenbing },
  [Aux.AuxType_fashion]: { stem: '', funcId: Func.Func_Fashion },
  [Aux.AuxType_title]: { stem: '', funcId: Func.Func_Title },
  [Aux.AuxType_footprint]: { stem: 'footprint', funcId: Func.Func_Footprint },
  [Aux.AuxType_xiantong]: { stem: 'xiantong', funcId: Func.Func_Xiantong },
  [Aux.AuxType_faxiang]: { stem: 'faxiang', funcId: Func.Func_Faxiang },
  [Aux.AuxType_xingjun]: { stem: 'xingjun', funcId: Func.Func_Xingjun },
  [Aux.AuxType_tianxian]: { stem: 'tianxian', funcId: Func.Func_Tianxian },
  [Aux.AuxType_magic]: { stem: 'magic' },
  [Aux.AuxType_devilring]: { stem: 'devilring', funcId: Func.Func_Devilring },
  [Aux.AuxType_the_kun_skin]: { stem: 'the_kun_skin' },
  [Aux.AuxType_devilring80]: { stem: 'devilring' },
  [Aux.AuxType_heti]: { stem: 'heti', funcId: Func.Func_Heti },
  [Aux.AuxType_yijieshenmo]: { stem: 'yijieshenmo', funcId: Func.Func_Yijieshenmo },
};

/** These four are kinds of one figure, and their skills are active ones. */
const tiannvKinds: readonly number[] = [Aux.AuxType_tiannv, Aux.AuxType_xianqi, Aux.AuxType_huanian, Aux.AuxType_lingqi];
export const isOfTiannv = (auxType: number): boolean => tiannvKinds.includes(auxType);
const withSkinLevels: readonly number[] = [Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_jingling, Aux.AuxType_shenbing];
/** Skins of the other lines stay as they are. */
export const skinsRise = (auxType: number): boolean => withSkinLevels.includes(auxType);

export const auxType2Str = (auxType: number): string => auxTypeRows[auxType]?.stem ?? '';

/** The parts of a line's equipment. */
export const AUX_EQUIPMENT_PART_LIST = [1, 2, 3, 4] as const;

/** A composite look id says what a line shows: a skin, or the look of a stage. */
export const Look_Skin = 1;
export const Look_Stage = 2;
const LOOK_KIND = 100000;

export const calcCompSkinId = (kind: number, id: number): number => LOOK_KIND * kind + id;
export function parseCompSkinId(look: number): [kind: number, id: number] {
  const kind = Math.floor(look / LOOK_KIND);
  return [kind || Look_Stage, look - LOOK_KIND * kind];
}
