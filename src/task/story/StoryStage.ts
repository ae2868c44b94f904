import { ActorDlg } from '../../battle/stage/ActorDlg';
import { SceneMgr } from '../../boot/SceneMgr';
import { SN } from '../../boot/SN';
import { DEF_ANIM } from '../../common/uiValues';
import { EntityUtil } from '../../engine/map/EntityUtil';
import { SceneNode } from '../../platform/SceneNode';
import { withProps } from '../../platform/withProps';
import { StoryActor } from '../../world/actor/StoryActor';
import type { MapLayerImpl } from '../../world/map/MapLayerImpl';
import { StoryCfg } from './StoryCfg';

/** Over the map and its fights, under the HUD. */
const SCREEN_ZORDER = 24;
const BUBBLE_ZORDER = 30;

/** The map while a story plays there: its actors, its camera, and what lies over the screen for a while. */
export class StoryStage {
  private readonly screen = withProps(new SceneNode(), { zorder: SCREEN_ZORDER, touchEnabled: false, touchChildren: false });
  private passing: { node: SceneNode; left: number }[] = [];

  /** The actors wait, unseen, in the middle of the picture. */
  constructor(
    readonly map: MapLayerImpl,
    private readonly actorIds: readonly number[],
  ) {
    const cfg = StoryCfg.ins();
    const { _story_camera_pos_x: x, _story_camera_pos_y: y } = map;
    for (const id of actorIds) {
      const data = StoryActor.genData(id, cfg.getStoryActorName(id), cfg.getStoryActorModel(id), map.getMapId(), x, y);
      map.createStoryActor(id, data).visible = false;
    }
    SceneMgr.ins().getRunningScene()?.addChild(this.screen);
  }
  clear(): void {
    for (const id of this.actorIds) this.map.removeStoryActor(id);
    this.screen.removeSelf();
    this.passing = [];
  }
  update(dt: number): void {
    for (const one of this.passing) if ((one.left -= dt) <= 0) one.node.removeSelf();
    this.passing = this.passing.filter(({ left }) => left > 0);
  }

  /** Shows a bubble above the actor's head; it takes the place of the former one. */
  say(actor: StoryActor, text: string, seconds: number): void {
    for (const child of actor.children.slice()) if (child instanceof ActorDlg) child.removeSelf();
    const bubble = actor.addChild(withProps(new ActorDlg(), { y: -actor.getTitleY(), zorder: BUBBLE_ZORDER }));
    bubble.setMsg(text);
    this.passing.push({ node: bubble, left: seconds });
  }
  /** Plays a clip once, where the actor stands. */
  playOn(actor: StoryActor, clipKey: string, seconds: number): void {
    const clip = actor.addChild(withProps(SN.MCC(clipKey), { zorder: BUBBLE_ZORDER, touchEnabled: false }));
    clip.playAnimation(DEF_ANIM, 1);
    this.passing.push({ node: clip, left: seconds });
  }
  /** Shows a node over the whole picture, at a place of the screen. */
  show(node: SceneNode, x: number, y: number, seconds: number): void {
    this.screen.addChild(withProps(node, { x, y }));
    this.passing.push({ node, left: seconds });
  }

  /** Figures are drawn looking to the east. */
  turn(actor: StoryActor, dir: number): void {
    actor.setDir(dir);
    actor.setFlipX(!EntityUtil.isEast(dir));
  }
  /** The camera glides there; with 0 seconds it jumps. */
  lookAt(x: number, y: number, seconds: number): void {
    const { map } = this;
    const distance = Math.hypot(x - map._story_camera_pos_x, y - map._story_camera_pos_y);
    withProps(map, { _story_camera_pos_tar_x: x, _story_camera_pos_tar_y: y, _story_camera_tick: seconds });
    if (seconds > 0) map._story_camera_speed = distance / seconds;
    else withProps(map, { _story_camera_pos_x: x, _story_camera_pos_y: y });
  }
}
