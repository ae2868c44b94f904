/*
 * Fills the group in the middle of the town with the champion's figure, or shows the other group
 * while the function is closed. Each refresh empties the group and builds it anew: particles
 * first, then the figure, then plate and name, so that later ones lie on top.
 */
import { serverName } from '../../common/rank/person';
import { GlobalUtil } from '../../common/GlobalUtil';
import { McCompGrp } from '../../common/McCompGrp';
import * as UIUtil from '../../common/UIUtil';
import { Func_KFBZ } from '../../ids/functions';
import { type Group, Image, Label } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { KfbzMgr } from '../../pvp/crossserver/kfbz/KfbzMgr';
import type { UserInfo } from '../../role/UserInfo';
import { FuncMgr } from '../../app/FuncMgr';

const NAME = { size: 20, bold: true, textColor: 0xffde00, stroke: 1, strokeColor: 0x2e2e2e } satisfies Partial<Label>;
const PLATE = { source: 'mingzidikuang', scale9Grid: { x: 7, y: 5, width: 17, height: 18 } } satisfies Partial<Image>;

export const hasStatue = (): boolean => FuncMgr.ins().isFuncOpen(Func_KFBZ);

/** In the middle of the town stands the overlord of all servers, once that title can be fought for. */
export function refreshBzMcGrp(bzMcGrp: Group, displayGrp: Group): void {
  bzMcGrp.visible = hasStatue();
  displayGrp.visible = !bzMcGrp.visible;
  if (!bzMcGrp.visible) return;
  bzMcGrp.removeChildren();
  UIUtil.addParticleToGrp(bzMcGrp, 'UI_430');
  const winner = KfbzMgr.ins().getBzInfo();
  // Without a winner the career comes from the configuration, and the figure stands there with no
  // name.
  const statue = new McCompGrp(winner?.career ?? GlobalUtil.ins().getValue('kfbz_maintown_role_role_career_id'));
  statue.x = bzMcGrp.width / 2;
  statue.y = bzMcGrp.height;
  statue.refresh(KfbzMgr.ins().getBzInfoDatas());
  bzMcGrp.addChild(statue);
  if (winner) addName(bzMcGrp, winner);
}

/** Under the feet, on a plate. */
function addName(group: Group, { name, id }: UserInfo): void {
  const label = withProps(new Label(), { ...NAME, text: serverName(name, id) });
  // The text must be set before its width is read. A name 100 wide gets a plate of 110; in a group
  // 200 wide the plate then starts at 45 and the name at 50.
  const plate = withProps(new Image(), { ...PLATE, width: label.textWidth + 10 });
  plate.anchorOffsetX = plate.width / 2;
  plate.x = group.width / 2;
  plate.y = group.height - 6;
  label.x = (group.width - label.textWidth) / 2;
  label.y = group.height;
  group.addChild(plate);
  group.addChild(label);
}
