import { GlobalUtil } from '../../common/GlobalUtil';
import { Look_Lingjie, selfLook } from '../../common/model/lookKeys';
import type { Looks } from '../../common/roleLooks';
import { calcCompSkinId, Look_Skin, Look_Stage } from '../../growth/aux1/auxTypes';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import * as Aux from '../../ids/auxTypes';
import * as Func from '../../ids/functions';
import { RoleMgr } from '../../role/RoleMgr';
import { SysForenoticeCfg } from './SysForenoticeCfg';

/** The role with what it wears now of these slots. */
const role = (...slots: readonly number[]): Looks => ({
  [Aux.AuxType_role]: RoleMgr.ins().getProfession(),
  ...Object.fromEntries([Aux.AuxType_fashion, Aux.AuxType_mount, ...slots].map((slot) => [slot, selfLook(slot)])),
});
const companion = (auxType: number): Looks => ({ [auxType]: Aux2Mgr.ins().getMgr(auxType).getBattleId1st() });
/** A growth line as it begins. */
const first = (slot: number): Looks => ({ [slot]: calcCompSkinId(Look_Stage, 1) });

/** What functions look like whose rows name no model. */
const figures: Readonly<Record<number, (funcId: number) => Looks>> = {
  [Func.Func_Mount]: () => first(Aux.AuxType_mount),
  [Func.Func_Tiannv]: () => first(Aux.AuxType_tiannv),
  [Func.Func_Xianqi]: () => first(Aux.AuxType_xianqi),
  [Func.Func_Huanian]: () => first(Aux.AuxType_huanian),
  [Func.Func_PartnerBtn]: () => ({ [Aux.AuxType_partner]: GlobalUtil.ins().getValue('sys_forenotice_partner_id') }),
  [Func.Func_Fashion]: (funcId) => ({ ...role(Aux.AuxType_shenbing), [Aux.AuxType_fashion]: SysForenoticeCfg.ins().getModelId(funcId) }),
  [Func.Func_Shenbing]: () => ({ ...role(), ...first(Aux.AuxType_shenbing) }),
  [Func.Func_Wing]: () => ({ ...role(Aux.AuxType_shenbing), ...first(Aux.AuxType_wing) }),
  [Func.Func_Jingling]: () => ({ ...role(Aux.AuxType_shenbing), ...first(Aux.AuxType_jingling) }),
  [Func.Func_Lingjie]: () => ({ ...role(Aux.AuxType_shenbing, Aux.AuxType_wing), [Look_Lingjie]: calcCompSkinId(Look_Skin, 1) }),
  [Func.Func_Tongling]: () => ({ ...companion(Aux.AuxType_pet), ...first(Aux.AuxType_tongling) }),
  [Func.Func_Shouhun]: () => ({ ...companion(Aux.AuxType_pet), ...first(Aux.AuxType_shouhun) }),
  [Func.Func_Fazhen]: () => ({ ...companion(Aux.AuxType_partner), ...first(Aux.AuxType_fazhen) }),
  [Func.Func_Xianwei]: () => ({ ...companion(Aux.AuxType_partner), ...first(Aux.AuxType_xianwei) }),
};

/** The model of the function's row, else what belongs to the function. */
export function looksOf(funcId: number): Looks {
  const cfg = SysForenoticeCfg.ins();
  const slot = cfg.getModelFirstType(funcId);
  const look = cfg.getModelId(funcId);
  if (!slot || !look) return figures[funcId]?.(funcId) ?? {};
  const wearer = slot === Aux.AuxType_magic && role(Aux.AuxType_wing, Aux.AuxType_shenbing);
  return { ...wearer, [slot]: look };
}
