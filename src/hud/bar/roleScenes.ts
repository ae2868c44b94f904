/*
 * Decides whether the role group may show: in the town view it may in any scene, in other views
 * only while none of the listed scene tests holds.
 */
import { SceneUtil } from '../../world/scene/SceneUtil';
import { Main_Town } from '../../app/values';

/** Events whose own HUD needs the place of the role. */
const events = [
  SceneUtil.isInKuafuBossScene,
  SceneUtil.isInGuildBossScene,
  SceneUtil.isInGuildWarScene,
  SceneUtil.isInKuafuFightScene,
  SceneUtil.isInXLSLScene,
  SceneUtil.isInKuafuFisheryScene,
  SceneUtil.isInHJXBScene,
  SceneUtil.isInLingjieBossScene,
  SceneUtil.isInJindiBossScene,
  SceneUtil.isInTTBZScene,
  SceneUtil.isInGuildEliteScene,
  SceneUtil.isInBLCXScene,
];
/**
 * The tests run anew on each call, so the answer follows the current scene.
 */
export const canShowRoleGrp = (view: number): boolean => view === Main_Town || !events.some((isIn) => isIn());
