import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { XiuchanCfg } from '../../growth/magic/xiuchan/XiuchanCfg';

export const reg_mainTownUI_xiuchanUI_subXiuchanUI_tizhiUI = (): DotRow[] => {
  const tizhi = XiuchanCfg.ins().getAllTizhiIds();
  return [
    ...tizhi.map((id) => dot('Dot_xiuchanUI_subXiuchanUI_tizhiUI_active', DotUtil.genXiuchanDotType(4, 3, id), id)),
    ...tizhi.map((id) => dot('Dot_xiuchanUI_subXiuchanUI_tizhiUI_upgrade', DotUtil.genXiuchanDotType(4, 4, id), id)),
  ];
};
