import { fcOfMerged } from '../../../common/growth/fcSums';
import { type AttrVal, sumByType, toAttrPairs, toAttrVals } from '../../aux2/attrVals';
import { FlyHuashenMgr } from '../huashen/FlyHuashenMgr';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';
import { hunliAttrs } from './hunli';
import { canRaiseTalent, isTalentOpen } from './talents';

/** What a target of the ascension counts. */
const Task_FlyLv = 1;
const Task_HunliStage = 2;
const COLUMNS = 5;
/** Pixels between two talents beside each other. */
const COLUMN_WIDTH = 112;

/** What the ascension gives, and what its talents need. */
export class FlyUtil {
  /** Pages of talents. */
  static readonly PAGE_COUNT = 3;
  /** Pixels between two talents below each other. */
  static readonly SKILL_COMP_ROW_HEIGHT = 148;

  /** All that the ascension gives, added up by attribute: level, soul power, talents and avatars. */
  static getAllFlyAttrs(): AttrVal[] {
    const mgr = FlyMgr.ins();
    const pairs = [...FlyCfg.ins().getFlyAttrs(mgr.getLv()), ...FlyHuashenMgr.ins().getAllAttrs()];
    return sumByType([...toAttrVals(pairs), ...hunliAttrs(), ...mgr.getFlyTalentAttrs()]).filter(({ attrVal }) => attrVal > 0);
  }
  static getAllFlyFc(): number {
    return fcOfMerged(toAttrPairs(FlyUtil.getAllFlyAttrs()));
  }

  static getFinishNumByTaskType(taskType: number): number {
    if (taskType === Task_FlyLv) return FlyMgr.ins().getLv();
    return taskType === Task_HunliStage ? FlyMgr.ins().getXianHunStage() : 0;
  }

  /** The talent can be learned, given the points. */
  static isTalentActive(page: number, talentId: number): boolean {
    return isTalentOpen(page, talentId);
  }
  /** Some talent of the page can be raised now. */
  static isTalentDotActiveByPage(page: number): boolean {
    return FlyCfg.ins()
      .getFlyTalentIds()
      .some((talentId) => canRaiseTalent(page, talentId));
  }
  /** The row of a position; both count from 1. */
  static rowOfPosition(position: number): number {
    return Math.ceil(position / COLUMNS);
  }
  /** Where a talent stands in its tree; positions count from 1. */
  static getFlySkillPosXAndY(position: number): [x: number, y: number] {
    const place = Math.max(position - 1, 0);
    return [(place % COLUMNS) * COLUMN_WIDTH, (FlyUtil.rowOfPosition(place + 1) - 1) * FlyUtil.SKILL_COMP_ROW_HEIGHT];
  }
}
