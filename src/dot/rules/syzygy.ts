/*
 * Builds the dot rows of the syzygy screens from the configured beasts and supplies the rules
 * those rows name. A row carries the beast id, and for skins the skin id too, which the rule of
 * that name takes as its arguments. The rules share one frame that fixes the feature and the
 * common event, and differ in items, test and extra events.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import * as Kind from '../../growth/tianming/syzygy/dotKinds';
import * as lines from '../../growth/tianming/syzygy/lines';
import { SyzygyCfg } from '../../growth/tianming/syzygy/SyzygyCfg';
import { DotEvent_Aux2Change, DotEvent_Faobao, DotEvent_HetiChange, DotEvent_Hufu } from '../../ids/dotEvents';
import { Func_Heti } from '../../ids/functions';

const cfg = (): SyzygyCfg => SyzygyCfg.ins();

/**
 * Returns a function rather than the rows, so the config is read when the rows are asked for and
 * not while the module loads. The parameter hides the imported rule function inside this body.
 */
const beasts = (rule: string, kind: number) => (): DotRow[] =>
  cfg()
    .getBeastIds()
    .map((id) => dot(rule, DotUtil.genHetiDotType(id, kind), id));
/**
 * Beast rows come first, then one row per skin of each beast: two beasts with 3 skins each give 2
 * + 6 = 8 rows.
 */
export const reg_roleUI_subEquipUI_syzygyUI_mainBtn = (): DotRow[] => [
  ...beasts('Dot_syzygyUI_subMainUI_draw', Kind.Dot_Beast)(),
  ...cfg()
    .getBeastIds()
    .flatMap((id) =>
      cfg()
        .getBeastSkinIdsById(id)
        .map((skin) => dot('Dot_syzygyUI_subMainUI_skinBtn_draw', DotUtil.genHetiDotType(id, Kind.Dot_Skin, skin), id, skin)),
    ),
];
export const reg_roleUI_subEquipUI_syzygyUI_hufuBtn = beasts('Dot_syzygyUI_subHufuUI_draw', Kind.Dot_Hufu);
export const reg_roleUI_subEquipUI_syzygyUI_fabaoBtn = beasts('Dot_syzygyUI_subFabaoUI_draw', Kind.Dot_Fabao);

/**
 * The items arrive as a finished array, so they are looked up when the rule is built for an id,
 * whereas the test runs later against current state.
 */
const about = (items: readonly number[], test: () => boolean, ...events: number[]): Rule => ({
  func: Func_Heti,
  events: [DotEvent_HetiChange, ...events],
  items,
  test,
});
/**
 * One dot covers both stages of a beast: activating it, or filling any part of it.
 */
export const Dot_syzygyUI_subMainUI_draw = rule((id: number) =>
  about([cfg().getBeastActiveCostById(id)[0]], () => lines.canActivate(id) || lines.canFillAny(id), DotEvent_Aux2Change),
);
export const Dot_syzygyUI_subMainUI_skinBtn_draw = rule((id: number, skinId: number) =>
  about([cfg().getSkinActiveCostBySkinId(skinId)[0]], () => lines.canActivateSkin(id, skinId)),
);
export const Dot_syzygyUI_subHufuUI_draw = rule((id: number) => about([cfg().getHufuUpgradeItemId()], () => lines.canRaiseHufu(id), DotEvent_Hufu));
export const Dot_syzygyUI_subFabaoUI_draw = rule((id: number) =>
  about([cfg().getFabaoUpgradeItemId(), cfg().getFabaoTupoItemId()], () => lines.canStepFabao(id), DotEvent_Faobao),
);
