import type { Button, Group, Image, Label, Scroller } from '../../platform/ui/controls';
import { HudPanel } from '../HudPanel';

/** What the skin of the town is made of, by which the guide also finds it. */
export abstract class TownParts extends HudPanel {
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
  // their name plates, which carry the badges
  declare bossNameGrp?: Group;
  declare fubenNameGrp?: Group;
  declare arenaNameGrp?: Group;
  declare adventureNameGrp?: Group;
  declare activityNameGrp?: Group;
  declare kuafuNameGrp?: Group;
  /** The overlord of all servers, and what stands in his place as long as there can be none. */
  declare bzMcGrp: Group;
  declare displayGrp: Group;

  /** The activity icons; `townIcons` has their names. */
  declare topSysGrp: Group;
  /** Around them, where there can be more than the screen has room for. */
  declare topSysScroller?: Scroller;
  /** Unfolds the rows when they would cover the town, and what then lies behind them. */
  declare topSysMoreBtn?: Button;
  declare topSysBgImg?: Image;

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
}
