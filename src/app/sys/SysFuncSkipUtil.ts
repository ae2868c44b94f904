import { BagCfg } from '../../common/item/BagCfg';
import * as Func from '../../ids/functions';
import { Scene_GuildBarbecue } from '../../ids/scenes';
import * as Skip from '../../ids/skips';
import { FuncUtil } from '../FuncUtil';
import { GameApp } from '../GameApp';
import { UILayerMgr } from '../UILayerMgr';
import { skipRoutes } from './skipRoutes';
import { SysFuncSkipCfg } from './SysFuncSkipCfg';

const skipOfFunc: Readonly<Record<number, number>> = {
  [Func.Func_Tongling]: Skip.Skip_Tongling,
  [Func.Func_Huanian]: Skip.Skip_Huanian,
  [Func.Func_Shouhun]: Skip.Skip_Shouhun,
  [Func.Func_Tiannv]: Skip.Skip_Tiannv,
  [Func.Func_Lingqi]: Skip.Skip_Lingqi,
  [Func.Func_Xiantong]: Skip.Skip_Xiantong,
  [Func.Func_Xianqi]: Skip.Skip_Xianqi,
};

/** The way from where a thing is mentioned to where it can be had. */
export class SysFuncSkipUtil {
  /** The target hears which item the player was looking at. */
  static sysFuncSkipToUILayer(skipType: number, itemId?: number): void {
    if (skipType === Skip.Skip_PlayActivity30010) return enterBarbecue();
    const route = skipRoutes[skipType];
    if (!route || (route.func && !FuncUtil.checkFuncOpen(route.func))) return;
    const data = itemId ? { ...route.data, itemId } : route.data;
    UILayerMgr.ins().loadUILayer(route.panel, data);
  }

  static skipByItemId(itemId: number, passItem: boolean): void {
    const [source] = BagCfg.ins().getItemSrc(itemId);
    if (!source || !SysFuncSkipCfg.ins().getIsSkip(source)) return;
    SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(source), passItem ? itemId : undefined);
  }

  static funcIdToUILayer(funcId: number): void {
    if (skipOfFunc[funcId]) SysFuncSkipUtil.sysFuncSkipToUILayer(skipOfFunc[funcId]);
  }
}

function enterBarbecue(): void {
  if (FuncUtil.checkFuncOpen(Func.Func_GuildBarbecue)) GameApp.ins().loadScene(Scene_GuildBarbecue);
}
