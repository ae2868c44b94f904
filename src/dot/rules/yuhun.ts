import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { members } from '../members';

export const reg_xiantongUI_yuhun = (): DotRow[] =>
  members(AuxType_xiantong).map((id) => dot('Dot_xiantong_yuhun_upgrade', DotUtil.genXiantongDotType(id, 2), id));
