import type { Feature } from '../app/Feature';
import { Panel_MapConfirmUI, Panel_MapUI } from '../ids/panels';
import { MapConfirmUI } from './map/MapConfirmUI';
import { MapMsgHdlr } from './map/MapMsgHdlr';
import { MapUI } from './map/MapUI';
import { GuildWarMonsterComp } from './overlay/GuildWarMonsterComp';
import { HeadComp } from './overlay/HeadComp';
import { TownComp } from './overlay/TownComp';
import { specialMaps } from './scene/specialMaps';
import { SpecialMapScene } from './scene/SpecialMapScene';

export const world = {
  panels: { [Panel_MapUI]: MapUI, [Panel_MapConfirmUI]: MapConfirmUI },
  handlers: [MapMsgHdlr],
  cells: { GuildWarMonsterComp, HeadComp, TownComp },
  scenes: specialMaps.map(
    (map) =>
      class extends SpecialMapScene {
        protected readonly map = map;
      },
  ),
} satisfies Feature;
