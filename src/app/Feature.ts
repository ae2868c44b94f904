import type { ActivityTab } from '../activity/base/activityTabs';
import type { Allies, FightRules } from '../battle/fightRules';
import type { SkillSource } from '../battle/skillSources';
import type { MsgHdlr } from '../boot/MsgHdlr';
import type { Scene } from '../boot/Scene';
import type { CompanionBag } from '../common/item/companionBags';
import type { ItemSource } from '../common/item/itemSources';
import type { LookSource } from '../common/model/lookKeys';
import type { RewardSource } from '../common/reward/rewardKinds';
import type { CompanionLine } from '../growth/aux2/companions';
import type { ShopSource } from '../shop/base/shopSources';
import type { Widget } from '../platform/ui/Widget';
import type { Erased } from '../platform/untyped';
import type { SelfInfo } from '../role/UserInfo';
import type { PlayActivity } from '../task/play/playActivities';
import type { DotParts } from './dot/rows';
import type { TownIcons } from '../hud/town/townIcons';
import type { AnyPanel } from './PanelUILayer';

export type PanelClass = new (data: Erased) => AnyPanel;

/** What a feature adds to the game. */
export interface Feature {
  panels?: Record<number, PanelClass>;
  /** Those of its panels behind which the HUD stays as it is, unless `smallPanels.ts` has them. */
  smallPanels?: readonly number[];
  handlers?: (typeof MsgHdlr)[];
  /** Scenes, made once at the start. */
  scenes?: (new () => Scene)[];
  /** Its components that other skins contain, by the name of the class. */
  cells?: Record<string, new () => Widget>;
  /** What the common reward panel lists, by kind of reward. */
  rewards?: Record<number, RewardSource>;
  /** Bags that it keeps beside the main one, by their kind. */
  bags?: Record<number, CompanionBag>;
  /** Its companions, by aux type. */
  companions?: Record<number, CompanionLine>;
  /** Its numbered shops, where they differ from the others; also what unlocks the goods of a shop. */
  shops?: Record<number, ShopSource>;
  /** How its things look in cells and tips, by equipment source (`common/item/equipSrc.ts`); others are plain items. */
  items?: Record<number, ItemSource>;
  /** What it puts into the slots of figures, by slot. */
  looks?: Record<number, LookSource>;
  /** What it adds to the player's own `UserInfo`. */
  selfInfo?: SelfInfo;
  /** Its pages in the hubs of activities. */
  activityTabs?: readonly ActivityTab[];
  /** How the player reaches it from the town's upper rows; `icon` makes one. */
  townIcons?: TownIcons;
  /** Its daily events, by activity. */
  playActivities?: Record<number, PlayActivity>;
  /** Its badges: `import * as dots from '../dot/rules/pet'`, whose `Dot_...` are rules and `reg_...` builders; or several such modules. */
  dots?: DotParts | DotParts[];
  /** What its skills answer in battle, by the number of the system that owns them (`src/battle/skillOwners.ts`). */
  skills?: Record<number, SkillSource>;
  /** Its kinds of fight, by base fight type. */
  fights?: Record<number, FightRules>;
  /** Who of it fights beside the player where the client computes the fight. */
  allies?: Allies;
  /** Runs once when the main module has its tables. */
  start?: () => void;
}
