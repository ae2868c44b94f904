/*
 * Registers the scratch cards with the app: message handler, badge rules and one page in the hub.
 * Both activities share that page, and its tab and dot are looked up under Activity_KaifuGuaGuaLe
 * even when the other one runs.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/scratch';
import { Activity_BgGuaGuaLe, Activity_KaifuGuaGuaLe } from '../../../ids/activities';
import { Panel_MinggeRankUI } from '../../../ids/panels';
import { MinggeConfig } from '../../kaifu/themes/MinggeConfig';
import { dotOf, tabTypeOf } from '../../kaifu/rank/RankFamily';
import { GuaGuaLeMsgHdlr } from './GuaGuaLeMsgHdlr';
import { SubGuaGuaLeUI } from './SubGuaGuaLeUI';

export const scratch = {
  handlers: [GuaGuaLeMsgHdlr],
  activityTabs: [
    {
      hub: Panel_MinggeRankUI,
      tab: tabTypeOf(MinggeConfig, Activity_KaifuGuaGuaLe),
      acts: [Activity_KaifuGuaGuaLe, Activity_BgGuaGuaLe],
      dot: dotOf(MinggeConfig, Activity_KaifuGuaGuaLe),
      page: () => new SubGuaGuaLeUI(),
    },
  ],
  dots,
} satisfies Feature;
