import type { MsgId } from '../../../boot/Listeners';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import type { Answer } from '../../contracts';
import { PanelUILayer } from '../../PanelUILayer';

/** What the skin of the town is made of, by which the guide also finds it, and what its sections use of the panel. */
export abstract class TownParts extends PanelUILayer {
  // behind panels that fill the screen
  declare blackBgImg: Image;
  declare townBgGrp: Group;

  // the town: each building is a hall of the game
  declare townGrp: Group;
  declare bossImg: Group;
  declare fubenImg: Group;
  declare arenaImg: Group;
  declare adventureImg: Group;
  declare kuafuImg: Group;
  declare activityImg: Group;
  /** The overlord of all servers, and what stands in his place as long as there can be none. */
  declare bzMcGrp: Group;
  declare displayGrp: Group;

  /** What runs for a time; its icons are made when they first show. */
  declare topSysGrp: Group;

  declare leftSysGrp: Group;
  declare friendBtn: Button;
  declare mailBtn: Button;
  declare mapBtn: Button;
  declare achievementBtn: Button;
  declare inviteGiftBtn: Button;
  declare exGiftBtn: Button;
  declare settingBtn: Button;
  declare preventCheatBtn: Button;

  declare bottomSysGrp: Group;
  declare guildBtn: Button;
  declare godBtn: Button;
  declare tianxianBtn: Button;
  declare tianxianActImg: Image;
  declare tujianBtn: Button;
  declare shenyinBtn: Button;
  declare marryBtn: Button;
  declare minggeBtn: Button;
  declare xiuchanGrp: Group;

  declare bossTipGrp: Group;
  declare bossTipIconImg: Image;
  declare bossTipLabel: Label;

  override bindTap(control: SceneNode | undefined, fn: () => void, sound = true): void {
    super.bindTap(control, fn, sound);
  }
  override addNetMsgHdlr<Id extends MsgId>(id: Id, fn: (data: Answer<Id>) => void): void {
    super.addNetMsgHdlr(id, fn);
  }
  override regDot(dotType: number, control: SceneNode | undefined, dx = 0, dy = 0): void {
    super.regDot(dotType, control, dx, dy);
  }
}
