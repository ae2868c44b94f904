/*
 * Registers a single visit badge for the boss activity, tied to its function and activity ids.
 */
import { visit } from '../../app/dot/rows';
import { Activity_HefuBoss } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Func_HefuActivity } from '../../ids/functions';

export const reg_hefuActivityUI_subHefuBoss = [visit(Badge.HefuBossVisit, Func_HefuActivity, Activity_HefuBoss, false)];
