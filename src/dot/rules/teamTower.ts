/*
 * Lights the sweep dot of the tower screen and registers the row for it. Whether a sweep is
 * possible is left entirely to the tower manager.
 */
import { dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_PlayerUpgrade, DotEvent_subTeamFubenUI_challenge } from '../../ids/dotEvents';
import { FightType_Yaowangta } from '../../ids/fightTypes';
import { Func_Yaowangta } from '../../ids/functions';
import { YaowangtaMgr } from '../../pve/team/tower/YaowangtaMgr';

/** A stage of the towers can be swept. */
export const Dot_adventure_subYaowangtaUI_sweep = rule(() => ({
  func: Func_Yaowangta,
  events: [DotEvent_subTeamFubenUI_challenge, DotEvent_PlayerUpgrade],
  own: [FightType_Yaowangta],
  test: () => YaowangtaMgr.ins().isYaowangtaCanSweep(),
}));
/**
 * The badge is given here, as the rule itself names none; the string must match the export above.
 */
export const reg_adventure_subYaowangtaUI = [dot('Dot_adventure_subYaowangtaUI_sweep', Badge.YaowangtaSweep)];
