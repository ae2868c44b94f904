import { FuncMgr } from '../../../app/FuncMgr';
import * as Activity from '../../../ids/activities';
import { Func_AnimalsAwake } from '../../../ids/functions';
import { KaifuActivityMgr } from '../../kaifu/KaifuActivityMgr';

const ACTIVITIES = [
  Activity.Activity_KaifuAnimalsAwake,
  Activity.Activity_KaifuHuaKunRecharge,
  Activity.Activity_KaifuAnimalsShop,
  Activity.Activity_KaifuHuaKunTarget,
];

/** The hub of the awakening of the animals. pending: its tabs */
export class AnimalsAwakeUtil {
  static checkOpen(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_AnimalsAwake) && ACTIVITIES.some((id) => KaifuActivityMgr.ins().isActivityOpen(id));
  }
}
