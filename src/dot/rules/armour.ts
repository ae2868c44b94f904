import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow, type DotRule } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { canRaisePart } from '../../growth/aux1/armour/armourLine';
import * as Kinds from '../../growth/aux1/armour/armourKinds';
import { ArmourGemCfg } from '../../growth/aux1/armour/ArmourGemCfg';
import { ArmourMgr } from '../../growth/aux1/armour/ArmourMgr';
import { ArmourUtil } from '../../growth/aux1/armour/ArmourUtil';
import { canMakeGem, GemSites, isSiteReady } from '../../growth/aux1/armour/gemSites';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import * as Event from '../../ids/dotEvents';

/** The companion is there, and both it and this side of its armour are unlocked. */
const funcsOf = (auxType: number, kind: number): number[] => [AuxUtil.auxType2FuncId(auxType), ArmourUtil.ArmourType2FuncId(auxType, kind)!];
const isOwned = (auxType: number, typeId: number): boolean => Aux2Mgr.ins().getMgr(auxType).isActive(typeId);
const companionEvents = [Event.DotEvent_PlayerUpgrade, Event.DotEvent_Aux2Upgrade, Event.DotEvent_Aux2Change, Event.DotEvent_ArmourInfo];

/** Some part can be raised. */
const partsOf = (kind: Kinds.ArmourLineKind): DotRule =>
  rule((auxType: number, typeId: number) => {
    const mgr = ArmourMgr.ins().getMgr(auxType);
    return {
      func: funcsOf(auxType, kind),
      events: companionEvents,
      items: [kind === Kinds.Armour_Star ? mgr.getArmourUpstarItemId() : mgr.getArmourFragItemId()],
      test: () => isOwned(auxType, typeId) && Kinds.ArmourTypeList.some((part) => canRaisePart(auxType, typeId, kind, part)),
    };
  });
export const Dot_armour_upstage = partsOf(Kinds.Armour_Stage);
export const Dot_armour_upstar = partsOf(Kinds.Armour_Star);
export const Dot_armour_cuilian = partsOf(Kinds.Armour_Cuilian);

/** Some site of the part has something to do. */
export const Dot_armour_gem_comp = rule((auxType: number, typeId: number, partType: number = 1) => ({
  func: funcsOf(auxType, Kinds.Armour_Gem),
  events: [...companionEvents, Event.DotEvent_ArmourGem],
  test: () => isOwned(auxType, typeId) && GemSites.some((site) => isSiteReady({ auxType, typeId, partType, site })),
}));
/** Some gem can be made; this opens with tempering, and its button stands beside the gems. */
export const Dot_armour_gem_compose = rule((auxType: number, typeId: number) => ({
  func: [Kinds.Armour_Cuilian, Kinds.Armour_Gem].flatMap((kind) => funcsOf(auxType, kind)),
  events: [...companionEvents, Event.DotEvent_ArmourGem],
  test: () => {
    const cfg = ArmourGemCfg.ins();
    return isOwned(auxType, typeId) && cfg.getAllType().some((type) => cfg.getIdsByType(type).some(canMakeGem));
  },
}));

/** The armour of one member of xiantong, xingjun or tianxian. */
export const reg_armourUI = (auxType: number, typeId: number): DotRow[] =>
  ['reg_armourUI_equip', 'reg_armourUI_star', 'reg_armourUI_cuilian', 'reg_armourUI_gem'].map((builder, i) =>
    comp(DotUtil.genArmourDotType(auxType, typeId, i + 1), builder, auxType, typeId),
  );
export const reg_armourUI_equip = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_upstage', DotUtil.genArmourDotType(auxType, typeId, Kinds.Armour_StageDot), auxType, typeId),
];
export const reg_armourUI_star = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_upstar', DotUtil.genArmourDotType(auxType, typeId, Kinds.Armour_StarDot), auxType, typeId),
];
export const reg_armourUI_cuilian = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_cuilian', DotUtil.genArmourDotType(auxType, typeId, Kinds.Armour_CuilianDot), auxType, typeId),
];
/** The gems of each part, and making them. */
export const reg_armourUI_gem = (auxType: number, typeId: number): DotRow[] => [
  ...Kinds.ArmourTypeList.map((part) => dot('Dot_armour_gem_comp', DotUtil.genArmourGemDotType(auxType, typeId, part, 1), auxType, typeId, part)),
  dot('Dot_armour_gem_compose', DotUtil.genArmourDotType(auxType, typeId, Kinds.Armour_ComposeDot), auxType, typeId),
];
