import { Scene_LoadingWX, Scene_Main } from '../../../ids/scenes';
import { BaseParam } from '../../BaseParam';
import { BCUtil } from '../../BCUtil';
import { gaproxy, MainMod_Loaded } from '../../gaproxy';
import { SceneMgr } from '../../SceneMgr';
import { PhpStatisticsUtil } from '../../stat/PhpStatisticsUtil';

/** Loads the main script module if need be, starts it and goes on. */
function withMainMod(then: () => void): void {
  PhpStatisticsUtil.post_StartLoadMainMod();
  const isLoaded = gaproxy().getMainModState() === MainMod_Loaded;
  const loaded = (): void => {
    PhpStatisticsUtil.post_FinishLoadMainMod();
    if (isLoaded) gaproxy().initMainMod();
    then();
  };
  if (isLoaded) loaded();
  else SceneMgr.ins().loadMainMod(loaded);
}

/** Hands the chosen role to the main module, which lets it into the world. */
export function LMMAndLoginClient(roleId: number | string): void {
  console.log('LoginLogic.LMMAndLoginClient', BCUtil.getLocalTimeInMs());
  withMainMod(() => gaproxy().loginClient(roleId));
}

/** While the player still makes a role, behind that screen. */
export function LMMAndLoadMainScene(): void {
  console.log('LoginLogic.LMMAndLoadMainScene1', BCUtil.getLocalTimeInMs());
  withMainMod(() => {
    console.log('LoginLogic.LMMAndLoadMainScene2', BCUtil.getLocalTimeInMs());
    if (BaseParam.RUNNING_SCENE_TYPE !== Scene_LoadingWX) gaproxy().loadScene(Scene_Main, null, true);
  });
}
