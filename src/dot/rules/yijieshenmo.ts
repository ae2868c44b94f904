import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_yijieshenmo } from '../../ids/auxTypes';
import { members } from '../members';

export const reg_yijieshenmoUI = (): DotRow[] => [
  ...members(AuxType_yijieshenmo).flatMap((id) => [
    comp(DotUtil.genYijieshenmoDotType(id, 1), 'reg_yijieshenmo_up', id),
    comp(DotUtil.genYijieshenmoDotType(id, 2), [dot('Dot_yijieshenmo_skill_up', DotUtil.genYijieshenmoDotType(id, 6), AuxType_yijieshenmo, id)]),
    comp(DotUtil.genYijieshenmoDotType(id, 7), 'reg_yijieshenmo_yinghun_dots', id),
  ]),
  dot('Dot_aux2_pillBtn', 1239, AuxType_yijieshenmo),
];
export const reg_yijieshenmo_up = (id: number): DotRow[] => [
  dot('Dot_yijieshenmo_up', DotUtil.genYijieshenmoDotType(id, 4), AuxType_yijieshenmo, id),
  dot('Dot_aux2_active', DotUtil.genYijieshenmoDotType(id, 3), AuxType_yijieshenmo, id),
  dot('Dot_yijieshenmo_break', DotUtil.genYijieshenmoDotType(id, 5), AuxType_yijieshenmo, id),
];
export const reg_yijieshenmo_yinghun_dots = (id: number): DotRow[] => [
  ...Aux2Mgr.ins()
    .getCfg(AuxType_yijieshenmo)
    .getAllYingHunIds()
    .map((soul) => dot('Dot_yijieshenmo_yinghun_up', DotUtil.genYijieshenmoDotType(id, 8, soul), AuxType_yijieshenmo, id, soul)),
  comp(DotUtil.genYijieshenmoDotType(id, 9), 'reg_yijieshenmo_tactics_up_dots', id),
];
