/*
 * Marks a role on a small map with a picture in the colour of its camp, larger for the player's
 * own role. `init` can be called again on the same node: it moves the mark and swaps the picture
 * if the camp has changed. `updateMove` alone is enough for a mere change of place.
 */
import { sameId } from '../../../engine/ids';
import { Activity_KuafuFight } from '../../../ids/activities';
import { SceneNode } from '../../../platform/SceneNode';
import { Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { RoleMgr } from '../../../role/RoleMgr';
import { PlayActivityUtil } from '../../../task/play/PlayActivityUtil';

export interface MiniPlayerData {
  roleId: number;
  /** The camp, which colours the mark; 0 shows nothing. */
  campId: number;
  x: number;
  y: number;
  activityId?: number;
}

/** Where a role is on an event's small map. */
export class MiniPlayer extends SceneNode {
  private campImg: Image | null = null;
  private campId = 0;

  init({ roleId, campId, x, y, activityId = Activity_KuafuFight }: MiniPlayerData): void {
    this.updateMove(x, y);
    // The position is set before this, so a role that has kept its camp still moves.
    if (campId === this.campId) return;
    this.removeCampImg();
    this.campId = campId;
    if (!campId) return;
    const isOwn = sameId(roleId, RoleMgr.ins().getRoleId());
    const [width, height] = isOwn ? [20, 27] : [10, 10];
    const source = isOwn
      ? PlayActivityUtil.getMiniMapSelfPlayerImgStr(activityId, campId)
      : PlayActivityUtil.getMiniMapPlayerImgStr(activityId, campId);
    // Shifted by half its size, so that its centre lies on the position: the own mark of 20 by 27
    // starts at -10, -13.5.
    this.campImg = this.addChild(withProps(new Image(), { source, width, height, x: -width / 2, y: -height / 2, touchEnabled: false }));
  }
  updateMove(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }
  removeCampImg(): void {
    this.campImg?.removeSelf();
    this.campImg = null;
  }
}
