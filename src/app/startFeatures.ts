import { activityTabs } from '../activity/base/activityTabs';
import { regFights } from '../battle/fightRules';
import { regSkillSources } from '../battle/skillSources';
import { SceneMgr } from '../boot/SceneMgr';
import { companionBags } from '../common/item/companionBags';
import { itemSources } from '../common/item/itemSources';
import { lookSources } from '../common/model/lookKeys';
import { rewardSources } from '../common/reward/rewardKinds';
import { companionLines } from '../growth/aux2/companions';
import { partTypes } from '../platform/ui/plainSkin';
import { withProps } from '../platform/withProps';
import { selfInfos } from '../role/UserInfo';
import { regShops } from '../shop/base/shopSources';
import { playActivities } from '../task/play/playActivities';
import { regDotParts } from './dot/DotTree';
import type { Feature } from './Feature';
import { iconsOfFeatures } from '../hud/town/townIcons';
import { UILayerMgr } from './UILayerMgr';

/** Enters what the features say about themselves where it is looked up. */
export function registerFeatures(features: readonly Feature[]): void {
  for (const feature of features) {
    UILayerMgr.ins().register(feature);
    for (const handler of feature.handlers ?? []) handler.init();
    for (const Scene of feature.scenes ?? []) SceneMgr.ins().regScene(new Scene());
    withProps(partTypes, feature.cells ?? {});
    withProps(companionBags(), feature.bags ?? {});
    withProps(companionLines(), feature.companions ?? {});
    withProps(rewardSources(), feature.rewards ?? {});
    regShops(feature.shops);
    activityTabs().push(...(feature.activityTabs ?? []));
    iconsOfFeatures().push(feature.townIcons ?? {});
    withProps(playActivities(), feature.playActivities ?? {});
    withProps(itemSources(), feature.items ?? {});
    withProps(lookSources(), feature.looks ?? {});
    if (feature.selfInfo) selfInfos().push(feature.selfInfo);
    regSkillSources(feature.skills);
    regFights(feature.fights, feature.allies);
    for (const parts of [feature.dots ?? []].flat()) regDotParts(parts);
  }
}

/** The tables are there: whoever prepares something from them does it now. */
export function startFeatures(features: readonly Feature[]): void {
  for (const feature of features) feature.start?.();
}
