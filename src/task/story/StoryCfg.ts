/*
 * Reads stories, their steps and their actors from three tables. A story row holds only step ids;
 * the two data lists look up each id in the step table and keep the order, in which the steps are
 * then played.
 */
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'story';
const STEP = 'storystep';
const ACTOR = 'storyactor';

/** The code of an action, and what it needs. */
export type StoryStep = readonly [code: number | string, ...args: (number | string)[]];

/** Stories, their steps and who takes part. */
export class StoryCfg extends TableCfg {
  static ins = single(() => new StoryCfg());

  /**
   * The lists fall back to an empty one, so a story without a row has no steps and isn't played.
   */
  getActorList = (storyId: number): readonly number[] => this.col(TABLE, storyId, 'actor_list', []);
  getInitStepList = (storyId: number): readonly number[] => this.col(TABLE, storyId, 'init_step_list', []);
  getStepList = (storyId: number): readonly number[] => this.col(TABLE, storyId, 'step_list', []);
  /**
   * An id without a step row stays in the list as undefined, which StoryMgr.doAction passes over.
   */
  getInitStepDataList = (storyId: number): (StoryStep | undefined)[] => this.getInitStepList(storyId).map((id) => this.getStoryStepData(id));
  getStepDataList = (storyId: number): (StoryStep | undefined)[] => this.getStepList(storyId).map((id) => this.getStoryStepData(id));
  getStoryStepData = (stepId: number): StoryStep | undefined => this.col(STEP, stepId, 'step');

  getStoryActorName = (actorId: number): string => this.col(ACTOR, actorId, 'name', '');
  getStoryActorType = (actorId: number): number => this.col(ACTOR, actorId, 'type', 0);
  /** The clip of an actor's figure. */
  getStoryActorModel = (actorId: number): string => this.col(ACTOR, actorId, 'model', '');
}
