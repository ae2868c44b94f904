import * as Scenes from '../../ids/scenes';
import { CQZDMapLayer } from '../../pvp/crossserver/cqzd/CQZDMapLayer';
import { MainBLCXUI } from '../overlay/MainBLCXUI';
import { MainCQZDUI } from '../overlay/MainCQZDUI';
import { MainGuildBarbecueUI } from '../overlay/MainGuildBarbecueUI';
import { MainGuildBossUI } from '../overlay/MainGuildBossUI';
import { MainGuildEliteUI } from '../overlay/MainGuildEliteUI';
import { MainGuildUI } from '../overlay/MainGuildUI';
import { MainGuildWar1UI } from '../overlay/MainGuildWar1UI';
import { MainGuildWar2UI } from '../overlay/MainGuildWar2UI';
import { MainGuildWar3UI } from '../overlay/MainGuildWar3UI';
import { MainHJXBUI } from '../overlay/MainHJXBUI';
import { MainJindiBossUI } from '../overlay/MainJindiBossUI';
import { MainKuafuBossUI } from '../overlay/MainKuafuBossUI';
import { MainKuafuFightUI } from '../overlay/MainKuafuFightUI';
import { MainKuafuFisheryUI } from '../overlay/MainKuafuFisheryUI';
import { MainKuafuMarry1UI } from '../overlay/MainKuafuMarry1UI';
import { MainKuafuMarry2UI } from '../overlay/MainKuafuMarry2UI';
import { MainLingjieBossUI } from '../overlay/MainLingjieBossUI';
import { MainTTBZUI } from '../overlay/MainTTBZUI';
import { MainXLSL1UI } from '../overlay/MainXLSL1UI';
import { MainXLSL2UI } from '../overlay/MainXLSL2UI';
import { MainZQZDUI } from '../overlay/MainZQZDUI';
import { GuildBossMapLayer, JindiBossMapLayer, KuafuBossMapLayer, LingjieBossMapLayer } from './bossMapLayers';
import { GuildBarbecueMapLayer } from './GuildBarbecueMapLayer';
import { GuildEliteMapLayer } from './GuildEliteMapLayer';
import { GuildMapLayer } from './GuildMapLayer';
import { GuildWar1MapLayer, GuildWar2MapLayer, GuildWar3MapLayer } from './guildWarMapLayers';
import { HJXB1MapLayer, HJXB2MapLayer, HJXB3MapLayer } from './hjxbMapLayers';
import { KuafuFisheryMapLayer } from './KuafuFisheryMapLayer';
import { KuafuMarryMapLayer } from './KuafuMarryMapLayer';
import { BLCXMapLayer, KuafuFightMapLayer } from './siegeMapLayers';
import type { SpecialMap } from './SpecialMapScene';
import { TTBZMapLayer } from './TTBZMapLayer';
import { XLSL1MapLayer, XLSL2MapLayer } from './xlslMapLayers';
import { ZQZD1MapLayer, ZQZD2MapLayer } from './zqzdMapLayers';

const hjxb = { overlay: (mapLayer) => new MainHJXBUI(mapLayer), z: 17 } satisfies Partial<SpecialMap>;
const zqzd = { overlay: () => new MainZQZDUI(), z: 7 } satisfies Partial<SpecialMap>;
const blcx = (scene: number, layer: number): SpecialMap => ({
  scene,
  layer: () => new BLCXMapLayer({ layer }),
  overlay: (mapLayer) => new MainBLCXUI({ mapLayer, layer }),
  z: 22,
});

// oxfmt-ignore
export const specialMaps: readonly SpecialMap[] = [
  { scene: Scenes.Scene_Guild, layer: () => new GuildMapLayer(), overlay: () => new MainGuildUI(), z: 5 },
  { scene: Scenes.Scene_CQZD, layer: () => new CQZDMapLayer(), overlay: () => new MainCQZDUI(), z: 6 },
  { scene: Scenes.Scene_ZQZD1, layer: () => new ZQZD1MapLayer(), ...zqzd },
  { scene: Scenes.Scene_ZQZD2, layer: () => new ZQZD2MapLayer(), ...zqzd },
  { scene: Scenes.Scene_KuafuBoss, layer: () => new KuafuBossMapLayer(), overlay: () => new MainKuafuBossUI(), z: 5 },
  { scene: Scenes.Scene_GuildBoss, layer: () => new GuildBossMapLayer(), overlay: () => new MainGuildBossUI(), z: 9 },
  { scene: Scenes.Scene_GuildWar1, layer: () => new GuildWar1MapLayer(), overlay: () => new MainGuildWar1UI(), z: 10 },
  { scene: Scenes.Scene_GuildWar2, layer: () => new GuildWar2MapLayer(), overlay: () => new MainGuildWar2UI(), z: 11 },
  { scene: Scenes.Scene_GuildWar3, layer: () => new GuildWar3MapLayer(), overlay: () => new MainGuildWar3UI(), z: 12 },
  { scene: Scenes.Scene_KuafuFight, layer: () => new KuafuFightMapLayer(), overlay: (mapLayer) => new MainKuafuFightUI(mapLayer), z: 13 },
  { scene: Scenes.Scene_XLSL1, layer: () => new XLSL1MapLayer(), overlay: () => new MainXLSL1UI(), z: 14 },
  { scene: Scenes.Scene_XLSL2, layer: () => new XLSL2MapLayer(), overlay: () => new MainXLSL2UI(), z: 15 },
  { scene: Scenes.Scene_KuafuFishery, layer: () => new KuafuFisheryMapLayer(), overlay: (mapLayer) => new MainKuafuFisheryUI(mapLayer), z: 16 },
  { scene: Scenes.Scene_HJXB1, layer: () => new HJXB1MapLayer(), ...hjxb },
  { scene: Scenes.Scene_HJXB2, layer: () => new HJXB2MapLayer(), ...hjxb },
  { scene: Scenes.Scene_HJXB3, layer: () => new HJXB3MapLayer(), ...hjxb },
  { scene: Scenes.Scene_LingjieBoss, layer: () => new LingjieBossMapLayer(), overlay: () => new MainLingjieBossUI(), z: 18 },
  { scene: Scenes.Scene_JindiBoss, layer: () => new JindiBossMapLayer(), overlay: () => new MainJindiBossUI(), z: 19 },
  { scene: Scenes.Scene_TTBZ, layer: () => new TTBZMapLayer(), overlay: () => new MainTTBZUI(), z: 20 },
  { scene: Scenes.Scene_GuildElite, layer: () => new GuildEliteMapLayer(), overlay: () => new MainGuildEliteUI(), z: 21 },
  blcx(Scenes.Scene_BLCX1, 1),
  blcx(Scenes.Scene_BLCX2, 2),
  { scene: Scenes.Scene_GuildBarbecue, layer: () => new GuildBarbecueMapLayer(), overlay: () => new MainGuildBarbecueUI(), z: 23 },
  { scene: Scenes.Scene_KuafuMarry1, layer: () => new KuafuMarryMapLayer({ layer: 1 }), overlay: () => new MainKuafuMarry1UI(), z: 24 },
  { scene: Scenes.Scene_KuafuMarry2, layer: () => new KuafuMarryMapLayer({ layer: 2 }), overlay: () => new MainKuafuMarry2UI(), z: 25 },
];
