import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_KaifuAnimalsAwake } from '../../../ids/activities';
import { Func_AnimalsAwake } from '../../../ids/functions';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../kaifu/KaifuActivityMgr';

/** The awakening of the animals. pending: all but whether it runs */
export class AnimalsAwakeMgr {
  static ins = singleState(() => new AnimalsAwakeMgr());

  clear(): void {}
  isOpen(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_AnimalsAwake) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuAnimalsAwake);
  }
}
