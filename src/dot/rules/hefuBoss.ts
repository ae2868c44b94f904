import { visit } from '../../app/dot/rows';
import { Activity_HefuBoss } from '../../ids/activities';
import { Func_HefuActivity } from '../../ids/functions';

export const reg_hefuActivityUI_subHefuBoss = [visit(1124, Func_HefuActivity, Activity_HefuBoss, false)];
