import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_KaifuAnimalsAwake } from '../../../ids/activities';
import { Func_AnimalsAwake } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../kaifu/KaifuActivityMgr';

type Info = Messages['AnimalsAwakeUpNty'];

/** The awakening of the animals. pending: all but whether it runs and what the server last said */
export class AnimalsAwakeMgr {
  static ins = singleState(() => new AnimalsAwakeMgr());
  private info: Info | undefined;

  clear(): void {
    this.info = undefined;
  }
  initInfo(info: Info): void {
    this.info = info;
  }
  /** In yuan. */
  getCurRechargeRMB = (): number => this.info?.rmb ?? 0;
  isOpen(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_AnimalsAwake) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuAnimalsAwake);
  }
}
