import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import type { RewardList } from '../../common/item/records';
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
  mgr: { getScore(): number; getCurAwardId(): number; hasAllRewardDraw(): boolean };
  cfg: { getScore(id: number): number; getScoreReward(id: number): RewardList; getMaxScoreRewardId(): number };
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
    const { mgr, cfg } = this.event;
    const { taskStateLabel } = this.parts;
    const [score, need] = [mgr.getScore(), cfg.getScore(this.nextId())];
    if (mgr.hasAllRewardDraw()) this.showReward(SN.GS(this.event.allTaken));
    else this.showReward(`${SN.GS(this.event.reward)}：`, cfg.getScoreReward(this.nextId())[0]);
    taskStateLabel.text = `${score}/${need}`;
    taskStateLabel.textColor = score >= need ? UIUtil.GREEN_COLOR2 : UIUtil.RED_COLOR2;
    this.set_UI_118_Particle_visible(!mgr.hasAllRewardDraw() && score >= need);
  }
  onTaskGrpTab(): void {
    const { mgr, cfg, claim } = this.event;
    if (mgr.hasAllRewardDraw()) return;
    if (cfg.getScore(this.nextId()) > mgr.getScore()) SN.AMTK('score_not_enough');
    else claim(this.nextId());
  }

  private set_UI_118_Particle_visible(visible: boolean): void {
    const { taskGrp } = this.parts;
    if (!visible) UIUtil.removeParticleFromGrp(taskGrp, CLAIM_PARTICLE);
    else if (!UIUtil.hasParticleInGrp(taskGrp, CLAIM_PARTICLE)) UIUtil.addParticleToGrp(taskGrp, CLAIM_PARTICLE, 0, 0, CLAIM_PARTICLE);
  }
  private nextId(): number {
    return Math.min(this.event.mgr.getCurAwardId() + 1, this.event.cfg.getMaxScoreRewardId());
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
