import { SN } from '../../boot/SN';
import type { ScoreLadder } from '../../common/event/ScoreLadder';
import { BagCfg } from '../../common/item/BagCfg';
import * as UIUtil from '../../common/UIUtil';
import { escapeText } from '../../platform/text/markup';
import type { Group, Image, Label } from '../../platform/ui/controls';
import type { SpecialMapOverlay } from './SpecialMapOverlay';

/** An overlay with the group's parts. */
interface Parts extends SpecialMapOverlay<unknown> {
  taskGrp: Group;
  taskRewardLabel: Label;
  taskStateLabel: Label;
  /** With these two the reward shows as icon and count, without them as its coloured name. */
  taskRewardImg?: Image;
  taskRewardCntLabel?: Label;
}
/** Rewards for a score that rises during an event, one after the other. */
export interface ScoreEvent {
  ladder: ScoreLadder;
  /** String keys: the text once all rewards are taken, and the caption of the next reward. */
  allTaken: string;
  reward: string;
  claim: (awardId: number) => void;
}

const CLAIM_PARTICLE = 'UI_118';

/** An overlay's task group: the next score reward and the progress towards it. */
export class ScoreTask {
  constructor(
    private readonly parts: Parts,
    private readonly event: ScoreEvent,
  ) {
    parts.bindTap(parts.taskGrp, () => this.onTaskGrpTab(), false);
  }

  refreshTaskGrp(): void {
    const { ladder, allTaken, reward } = this.event;
    const { taskStateLabel } = this.parts;
    const { next, score } = ladder;
    if (ladder.allTaken) this.showReward(SN.GS(allTaken));
    else this.showReward(`${SN.GS(reward)}：`, next.reward[0]);
    taskStateLabel.text = `${score}/${next.score}`;
    taskStateLabel.textColor = score >= next.score ? UIUtil.GREEN_COLOR2 : UIUtil.RED_COLOR2;
    this.set_UI_118_Particle_visible(ladder.canTake);
  }
  onTaskGrpTab(): void {
    const { ladder, claim } = this.event;
    if (ladder.allTaken) return;
    if (ladder.canTake) claim(ladder.next.id);
    else SN.AMTK('score_not_enough');
  }

  private set_UI_118_Particle_visible(visible: boolean): void {
    const { taskGrp } = this.parts;
    if (!visible) UIUtil.removeParticleFromGrp(taskGrp, CLAIM_PARTICLE);
    else if (!UIUtil.hasParticleInGrp(taskGrp, CLAIM_PARTICLE)) UIUtil.addParticleToGrp(taskGrp, CLAIM_PARTICLE, 0, 0, CLAIM_PARTICLE);
  }
  private showReward(text: string, reward?: readonly number[]): void {
    const { taskRewardLabel, taskRewardImg, taskRewardCntLabel } = this.parts;
    const [itemId, count] = reward ?? [];
    const bag = BagCfg.ins();
    const withIcon = !!taskRewardImg;
    const name = itemId && !withIcon ? UIUtil.fontTag(bag.getItemQualityColorDCBGStr(itemId), `${escapeText(bag.getItemName(itemId))}X${count}`) : '';
    taskRewardLabel.htmlText = text + name;
    if (taskRewardImg) taskRewardImg.source = itemId ? bag.getItemIconUrl(itemId) : '';
    if (taskRewardCntLabel) taskRewardCntLabel.text = itemId ? String(count) : '';
  }
}
