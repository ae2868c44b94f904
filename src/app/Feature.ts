import type { MsgHdlr } from '../boot/MsgHdlr';
import type { Scene } from '../boot/Scene';
import type { CompanionBag } from '../common/item/companionBags';
import type { Widget } from '../platform/ui/Widget';
import type { DotParts } from './dot/rows';
import type { PanelUILayer } from './PanelUILayer';

export type PanelClass = new (data: any) => PanelUILayer<any>;

/** What a feature adds to the game. */
export interface Feature {
  panels?: Record<number, PanelClass>;
  handlers?: (typeof MsgHdlr)[];
  /** Scenes, made once at the start. */
  scenes?: (new () => Scene)[];
  /** Its components that other skins contain, by the name of the class. */
  cells?: Record<string, new () => Widget>;
  /** Bags that it keeps beside the main one, by their kind. */
  bags?: Record<number, CompanionBag>;
  /** Its badges: `import * as petDots from '../dot/rules/pet'`, whose `Dot_...` are rules and `reg_...` builders. */
  dots?: DotParts;
  /** Runs once when the main module has its tables. */
  start?: () => void;
}
