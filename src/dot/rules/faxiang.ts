import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { AuxType_faxiang } from '../../ids/auxTypes';
import { members } from '../members';

/** The four tabs of the faxiang panel: level, star, stage and books. */
const faxiang = (rule: string, kind: number) => (): DotRow[] =>
  members(AuxType_faxiang).map((id) => dot(rule, DotUtil.genFaxiangDotType(id, kind), id));
export const reg_changeProfessionUI_faxiangUI_upgrade = faxiang('Dot_faxiang_upgrade', 0);
export const reg_changeProfessionUI_faxiangUI_upstar = faxiang('Dot_faxiang_upstar', 1);
export const reg_changeProfessionUI_faxiangUI_upstage = faxiang('Dot_faxiang_upstage', 2);
export const reg_changeProfessionUI_faxiangUI_upskill = faxiang('Dot_faxiang_upskill', 3);
