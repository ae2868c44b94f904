/*
 * Answers whether the running scene is one of a given set. The static fields hold functions built
 * by `running`, so each call asks SceneMgr anew and nothing has to be updated when the scene
 * changes.
 */
import { SceneMgr } from '../../boot/SceneMgr';
import * as Scenes from '../../ids/scenes';

/**
 * The types are fixed when the class is set up, the running scene is read at the call. With
 * Scene_GuildWar2 running, isInGuildWarScene() finds it among its three types and gives true.
 */
const running =
  (...types: readonly number[]) =>
  (): boolean =>
    types.includes(SceneMgr.ins().getRunningSceneType());

/** Which scene the player is in. */
export class SceneUtil {
  static isInAccountScene = running(Scenes.Scene_Account);
  static isInMainScene = running(Scenes.Scene_Main);
  static isInGuildScene = running(Scenes.Scene_Guild);
  static isInCQZDScene = running(Scenes.Scene_CQZD);
  static isInKuafuBossScene = running(Scenes.Scene_KuafuBoss);
  static isInGuildBossScene = running(Scenes.Scene_GuildBoss);
  static isInGuildWarScene = running(Scenes.Scene_GuildWar1, Scenes.Scene_GuildWar2, Scenes.Scene_GuildWar3);
  static isInKuafuFightScene = running(Scenes.Scene_KuafuFight);
  static isInXLSLScene = running(Scenes.Scene_XLSL1, Scenes.Scene_XLSL2);
  /**
   * Narrower than the check above: in Scene_XLSL1 that one is true and this one false.
   */
  static isInXLSL2Scene = running(Scenes.Scene_XLSL2);
  static isInKuafuFisheryScene = running(Scenes.Scene_KuafuFishery);
  static isInHJXBScene1 = running(Scenes.Scene_HJXB1);
  static isInHJXBScene2 = running(Scenes.Scene_HJXB2);
  static isInHJXBScene3 = running(Scenes.Scene_HJXB3);
  /**
   * Covers the three scenes that the checks above tell apart.
   */
  static isInHJXBScene = running(Scenes.Scene_HJXB1, Scenes.Scene_HJXB2, Scenes.Scene_HJXB3);
  static isInLingjieBossScene = running(Scenes.Scene_LingjieBoss);
  static isInJindiBossScene = running(Scenes.Scene_JindiBoss);
  static isInTTBZScene = running(Scenes.Scene_TTBZ);
  static isInZQZDScene1 = running(Scenes.Scene_ZQZD1);
  static isInZQZDScene2 = running(Scenes.Scene_ZQZD2);
  static isInGuildEliteScene = running(Scenes.Scene_GuildElite);
  static isInBLCXScene = running(Scenes.Scene_BLCX1, Scenes.Scene_BLCX2);
  static isInGuildBarbecueScene = running(Scenes.Scene_GuildBarbecue);
  static isInKuafuMarryScene = running(Scenes.Scene_KuafuMarry1, Scenes.Scene_KuafuMarry2);
}
