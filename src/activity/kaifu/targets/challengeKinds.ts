/*
 * Ties each challenge activity to the manager that knows the player's progress, the words for a
 * value, the way to the fight and the rule for reaching a goal. ChallengeGuanqiaMgr, the goal line
 * and the tab all look kinds up by activity id and put up with a missing one. Managers are fetched
 * inside the functions, so loading this table does not touch them.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { GuanqiaCfg } from '../../../battle/GuanqiaCfg';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import * as Activity from '../../../ids/activities';
import { AuxType_partner } from '../../../ids/auxTypes';
import { Panel_GuanqiaGo } from '../../../ids/panels';
import * as Skip from '../../../ids/skips';
import { DungeonMgr } from '../../../pve/dungeon/DungeonMgr';
import { LongWangMgr } from '../../../pve/dungeon/LongWangMgr';
import { ArenaMgr } from '../../../pvp/arena/arena/ArenaMgr';

interface Kind {
  /** How far the player has come. */
  have(): number;
  /**
   * Serves both a goal's limit and the player's own progress, so it must cope with either.
   */
  text(value: number): string;
  go(): void;
  /** A goal is reached beyond it, or at a place that is no worse; the others at the very value. */
  reached?: 'beyond' | 'place';
}
/**
 * Makes a function that puts a value into a text: for 12, the first NUM becomes 12. Later ones
 * would stay, since replace with a string changes just the first match.
 */
const words =
  (key: string, word = 'NUM') =>
  (value: number): string =>
    SN.GS(key).replace(word, String(value));
/**
 * Returns a function, so that building the table below opens nothing; the jump happens when go is
 * called.
 */
const skip = (type: number) => (): void => SysFuncSkipUtil.sysFuncSkipToUILayer(type);

/** A stage in words: "长安 3-2". */
function stageText(stage: number): string {
  const cfg = GuanqiaCfg.ins();
  // A stage whose map has no name gives an empty text instead of a broken one.
  const map: string | undefined = SN.CNFVAL('city', cfg.getMapId(stage), 'name');
  return map ? `${map} ${cfg.getGuanqia1(stage)}-${cfg.getGuanqia2(stage)}` : '';
}

/** What each activity looks at. */
export const challengeKinds: Readonly<Record<number, Kind | undefined>> = {
  [Activity.Activity_KaifuChallengeGuanqia]: {
    // A goal of one stage is reached when the current stage id is greater, so standing at the
    // goal's own stage is not enough.
    have: () => DungeonMgr.ins().getCurGuanQiaId(),
    text: stageText,
    go: () => openPanel(Panel_GuanqiaGo),
    reached: 'beyond',
  },
  [Activity.Activity_KaifuChallengeLongwangLayer]: {
    have: () => LongWangMgr.ins().getCurGuanqiaId(),
    text: words('kaifu_longwang_cur_layer'),
    go: skip(Skip.Skip_Challenge1027),
    reached: 'beyond',
  },
  [Activity.Activity_KaifuChallengeArena]: {
    // A rank, where smaller is better and 0 stands for none; challengeText words the 0 itself, so
    // it does not get as far as the text here.
    have: () => ArenaMgr.ins().getTopRank(),
    text: words('kaifu_athletic_cur_layer'),
    go: skip(Skip.Skip_TeacherTask7),
    reached: 'place',
  },
  [Activity.Activity_KaifuChallengeXiaoleiyinsi]: {
    // Has no rule of its own, so a goal of layer 20 is reached at 20.
    have: () => DungeonMgr.ins().getTempleCurLayer(),
    text: words('kaifu_xiaoleiyinsi_cur_layer'),
    go: skip(Skip.Skip_Challenge1029),
  },
  [Activity.Activity_KaifuChallengeMaterialDungeon]: {
    have: () => DungeonMgr.ins().getMaterialFubenTotalCnt(),
    text: words('kaifu_source_win_count'),
    go: skip(Skip.Skip_TeacherTask8),
  },
  [Activity.Activity_KaifuChallengeLongwangStar]: {
    // Leads to the same place as the layer activity of this fight, but adds up stars and is
    // reached at the very number.
    have: () => LongWangMgr.ins().getSumStar(),
    text: words('kaifu_longwang_get_star'),
    go: skip(Skip.Skip_Challenge1027),
  },
  [Activity.Activity_KaifuChallengeEightyOne]: {
    have: () => DungeonMgr.ins().getEightyOnePassLayer(),
    text: words('kaifu_eightyone_cur_layer'),
    go: skip(Skip.Skip_Challenge1032),
  },
  [Activity.Activity_KaifuChallengePartnerLv]: {
    // Looks at a total level and not at a fight; its text marks the value with LV, hence the
    // second argument below.
    have: () => Aux2Mgr.ins().getMgr(AuxType_partner).getTotalLv(),
    text: words('kaifu_xianlv_total_lv', 'LV'),
    go: skip(Skip.Skip_Partner),
  },
};
