/*
 * Declares the town icons of five rank families, each tying a family config to its ranking
 * activity and a function id. The shenqi entry passes no dot, and its config already maps the
 * ranking activity to a badge. TianxianConfig has no badge for its ranking, so that one is given
 * here.
 */
import type { TownIcons } from '../../../hud/town/townIcons';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import { ChangeProConfig } from './changepro/ChangeProConfig';
import { FlyConfig } from './fly/FlyConfig';
import { raceIcon } from './raceIcon';
import { ShenqiConfig } from './shenqi/ShenqiConfig';
import { TianxianConfig } from './tianxian/TianxianConfig';
import { XingjunConfig } from './xingjun/XingjunConfig';

/**
 * The raceIcon calls run while this module loads, so the configs must be initialised by then; an
 * import cycle back to here could break that.
 */
export const townIcons: TownIcons = {
  ranks: [
    raceIcon('shenqiRankGrp', ShenqiConfig, Act.Activity_KaifuShenqiRank, Func.Func_KaifuShenqi),
    raceIcon('changeProRankGrp', ChangeProConfig, Act.Activity_KaifuChangeProRank, Func.Func_ChangeProRank, { dot: Badge.ChangeProRank }),
    raceIcon('xingjunRankGrp', XingjunConfig, Act.Activity_KaifuXingjunRank, Func.Func_XingjunRank, { dot: Badge.XingjunRank }),
    raceIcon('flyRankGrp', FlyConfig, Act.Activity_KaifuFlyRank, Func.Func_FlyRank, { dot: Badge.FlyRank }),
    raceIcon('tianxianRankGrp', TianxianConfig, Act.Activity_KaifuTianxianRank, Func.Func_TianxianRank, { dot: Badge.TianxianRank }),
  ],
};
