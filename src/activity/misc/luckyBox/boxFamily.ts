import { Activity_KaifuLBNTerRecharge, Activity_KaifuLuckyBoxNew } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_LuckyBoxNewUI } from '../../../ids/panels';
import type { RankFamily } from '../../kaifu/rank/RankFamily';

/** The lucky boxes, and the recharge beside them. */
export const boxFamily = {
  hub: Panel_LuckyBoxNewUI,
  title: 'lucky_box_new_title',
  actIds: [Activity_KaifuLuckyBoxNew, Activity_KaifuLBNTerRecharge],
  tabs: [613, 614],
  dots: { [Activity_KaifuLuckyBoxNew]: Badge.LuckyBoxNew, [Activity_KaifuLBNTerRecharge]: Badge.LuckyBoxNewVisit },
} satisfies RankFamily;
