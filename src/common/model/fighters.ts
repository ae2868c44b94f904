import { AuxJinglingCfg } from '../../growth/aux1/AuxJinglingCfg';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Look_Stage, parseCompSkinId } from '../../growth/aux1/auxTypes';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';
import { ShenyinUtil } from '../../growth/god/shenyin/ShenyinUtil';
import * as Aux from '../../ids/auxTypes';
import { lookKey } from './lookKeys';

// What battles need from the growth systems, gathered here so that the battle code imports none of them.

/** A stage look, or a skin, which some companions don't show. */
export const isStageLook = (look: number): boolean => parseCompSkinId(look)[0] === Look_Stage;
export const stageLookKey = (slot: number, look: number): string => (isStageLook(look) ? lookKey(slot, look, { profession: 0 }) : '');
/** The circle under a companion. */
export const circleKey = (slot: number, look: number): string =>
  isStageLook(look) ? AuxMgr.ins().getCfg(slot).getResKeyXia(parseCompSkinId(look)[1]) : '';

export const companionModel = (auxType: number, protoId: number): number => Aux2Mgr.ins().getCfg(auxType).getResId(protoId);
export const modelScale = (protoId: number): number => AuxUtil.getAuxModelScale(protoId);
/** How high the mount carries its rider, and whether it has a second way to stand. */
export const mountLift = (look: number): number => AuxUtil.getMountYOffset(look);
export function standsAnotherWay(look: number): boolean {
  const [kind, id] = parseCompSkinId(look);
  const cfg = AuxMgr.ins().getCfg(Aux.AuxType_mount);
  return kind === Look_Stage ? cfg.getStandAct2(id) : cfg.getSkinStandAct2(id);
}
/** Beside a fighter of the left or of the right side. */
export const kunPlace = (side: number): readonly [x: number, y: number] =>
  side === 1
    ? [TheKunCfg.HUAKUN_OFFSET_BOG_A_X, TheKunCfg.HUAKUN_OFFSET_BOG_A_Y]
    : [TheKunCfg.HUAKUN_OFFSET_BOG_B_X, TheKunCfg.HUAKUN_OFFSET_BOG_B_Y];
/** The spirit beside a role that looks to the left (-1) or to the right (1). */
export const jinglingPlace = (looks: number): readonly [x: number, y: number] => [
  -looks * AuxJinglingCfg.JINGLING_OFFSET_X,
  -AuxJinglingCfg.JINGLING_OFFSET_Y,
];
export const shenyinImage = (shenyinId: number): string => {
  const name = ShenyinUtil.getShenyinBaseImg(shenyinId);
  return name && `resource/image/shenyinbase/${name}.png`;
};

/** What a companion may say, as ids of dialogue lines. */
export type SpeechMoment = 'getEnterDlg' | 'getAtkDlg' | 'getBeAtkedDlg' | 'getDieDlg';
export const linesOf = (auxType: number, protoId: number, moment: SpeechMoment): readonly number[] => Aux2Mgr.ins().getCfg(auxType)[moment](protoId);
export const companionLv = (auxType: number, protoId: number): number => Aux2Mgr.ins().getMgr(auxType).getLv(protoId);

/** The skill whose name a xingjun shows as it appears, and a tianxian as it is called. */
export function xingjunNameUrl(protoId: number): string {
  const cfg = Aux2Mgr.ins().getCfg(Aux.AuxType_xingjun);
  const [first] = cfg.getPassiveSkillList(protoId);
  return first ? cfg.getPSkillBattleNameUrl(first) : '';
}
export function tianxianNameUrl(protoId: number): string {
  const cfg = Aux2Mgr.ins().getCfg(Aux.AuxType_tianxian);
  return cfg.getPSkillBattleNameUrl2(cfg.getPassiveSkillId(protoId));
}
/** The side whose xingjun suppresses the other: -1 for none, 0 for the own one. */
export const xingjunSuppress = (): number => Aux2Mgr.ins().getMgr(Aux.AuxType_xingjun).getXingjunSuppress();
/** `side`: 1 is the own one, 0 none. */
export const letXingjunSuppress = (side: number): void =>
  Aux2Mgr.ins()
    .getMgr(Aux.AuxType_xingjun)
    .setXingjunSuppress(side - 1);
