/*
 * Gathers what the world part hands to the app: panels, a message handler, cells and scenes, along
 * with the payload types of its local messages. The declare module block merges those types into
 * LocalPayloads and leaves nothing at run time, while the world object carries the classes
 * themselves.
 */
import type { Feature } from '../app/Feature';
import type {
  LocalMsg_ActorTopInfoUI_Challenge_Cancel,
  LocalMsg_ActorTopInfoUI_Challenge_Confirm,
  LocalMsg_COLLECT_Complete,
  LocalMsg_COLLECT_Start,
  LocalMsg_CreateAoiPlayer,
  LocalMsg_SelActor,
} from '../ids/localMessages';
import { Panel_MapConfirmUI, Panel_MapUI } from '../ids/panels';
import type { EntityRef } from './actor/records';
import { MapConfirmUI } from './map/MapConfirmUI';
import { MapMsgHdlr } from './map/MapMsgHdlr';
import { MapUI } from './map/MapUI';
import { GuildWarMonsterComp } from './overlay/GuildWarMonsterComp';
import { HeadComp } from './overlay/HeadComp';
import { TownComp } from './overlay/TownComp';
import { specialMaps } from './scene/specialMaps';
import { SpecialMapScene } from './scene/SpecialMapScene';

declare module '../app/localPayloads' {
  interface LocalPayloads {
    /** Who was tapped on the map. */
    [LocalMsg_SelActor]: EntityRef;
    /** A role's id. */
    [LocalMsg_CreateAoiPlayer]: number;
    [LocalMsg_ActorTopInfoUI_Challenge_Confirm]: EntityRef;
    [LocalMsg_ActorTopInfoUI_Challenge_Cancel]: EntityRef;
    /** With the time in seconds. */
    [LocalMsg_COLLECT_Start]: { entity_id: number; collect_time: number };
    [LocalMsg_COLLECT_Complete]: { entity_id: number };
  }
}

export const world = {
  panels: { [Panel_MapUI]: MapUI, [Panel_MapConfirmUI]: MapConfirmUI },
  handlers: [MapMsgHdlr],
  cells: { GuildWarMonsterComp, HeadComp, TownComp },
  scenes: specialMaps.map(
    (map) =>
      class extends SpecialMapScene {
        /**
         * The callback closes over one map per pass, so each entry of specialMaps gets a class of
         * its own. A subclass field is set only after super() returns, so the base constructor
         * cannot read it yet.
         */
        protected readonly map = map;
      },
  ),
} satisfies Feature;
