import { GlobalUtil } from '../common/GlobalUtil';
import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

const STAGE = 'guanqia';
const GROUP = 'guanqia_monster';

/** Which monsters come: [1, id, count], or [2, n, id 1 to id n, count] for so many picked at random. */
export type MonsterEntry = readonly number[];

/** The stages of the main line, and the monster groups of idle fights. */
export class GuanqiaCfg extends TableCfg {
  static ins = single(() => new GuanqiaCfg());

  getMapId = (stageId: number): number => this.col(STAGE, stageId, 'map_id', 0);
  /** The chapter, and the stage's number in it. */
  getGuanqia1 = (stageId: number): number => this.col(STAGE, stageId, 'guanqia1', 0);
  getGuanqia2 = (stageId: number): number => this.col(STAGE, stageId, 'guanqia2', 0);
  /** Stages of its chapter. */
  getGuanqia2CntByGuanqiaId(stageId: number): number {
    const chapter = this.getGuanqia1(stageId);
    return chapter ? this.ids(STAGE).filter((id) => this.getGuanqia1(id) === chapter).length : 0;
  }
  /** What the chapter gives. */
  getStageRewardFallItemData(stageId: number): { itemId: number; count: number } | undefined {
    const item = this.col<[number, number]>(STAGE, stageId, 'fall_item');
    return item && { itemId: item[0], count: item[1] };
  }
  getBossMonsterId = (stageId: number): number => this.col(STAGE, stageId, 'boss_id', 0);
  getGuanqiaTitle = (stageId: number): string => this.col(STAGE, stageId, 'title', '');
  getTuituGuanQiaMonList = (stageId: number): MonsterEntry[] => this.col(STAGE, stageId, 'monsters', []);

  getNorGuanQiaMonList = (monsterGroup: number): MonsterEntry[] => this.col(GROUP, monsterGroup, 'monsters', []);
  /** Row of "normal_reward". */
  getNorGuanQiaRewardId = (monsterGroup: number): number => this.col(GROUP, monsterGroup, 'reward_id', 0);

  /** How often the role may ask for help, and give it. */
  getMaxSeekHelpCnt = (): number => GlobalUtil.ins().getValue('guanqia_seek_help_cnt');
  getMaxAssistCnt = (): number => GlobalUtil.ins().getValue('guanqia_assist_cnt');
}
