import { visit } from '../../app/dot/rows';
import { Activity_KaifuLBNTerRecharge } from '../../ids/activities';
import { Func_LuckyBoxNew } from '../../ids/functions';

/** A first look at the recharge beside the boxes. */
export const reg_luckyBoxNewUI = [visit(1345, Func_LuckyBoxNew, Activity_KaifuLBNTerRecharge)];
