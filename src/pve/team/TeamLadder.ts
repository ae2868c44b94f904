import type { TeamLadderCfg } from './TeamLadderCfg';

interface Progress {
  /** The first stage that was not won yet, 0 when all were. */
  guanqiaId: number;
  /** The stages that were won today. */
  guanqiaIds: readonly number[];
  assistTimes: number;
}

/** How far the role is on a ladder of team stages. Before the server has told, nothing is won and nothing can be swept. */
export abstract class TeamLadder<Info extends Progress = Progress> {
  protected info?: Info;
  protected abstract readonly cfg: TeamLadderCfg;

  clear(): void {
    this.info = undefined;
  }
  getMaxGuanqiaId(): number {
    return this.info?.guanqiaId ?? 0;
  }
  /** The chapter with the stage that comes next; the last when all are won. */
  getCurBigId(): number {
    return this.info ? this.cfg.getBigId(this.info.guanqiaId) : (this.cfg.getBigGuanqiaIds()[0] ?? 0);
  }
  getGuanqiaAssistTimes(): number {
    return this.info?.assistTimes ?? 0;
  }
  hasPassAllGuanqia(): boolean {
    return this.info?.guanqiaId === 0;
  }
  hasGuanqiaPassToday(id: number): boolean {
    return !!this.info?.guanqiaIds.includes(id);
  }
  hasGuanqiaPassInHistory(id: number): boolean {
    return this.hasPassAllGuanqia() || this.getMaxGuanqiaId() > id;
  }
  hasBigGuanqiaPassToday(bigId: number): boolean {
    return this.cfg.getSmallGuanqiaIds(bigId).every((id) => this.hasGuanqiaPassToday(id));
  }
  hasBigGuanqiaPassInHistory(bigId: number): boolean {
    return this.cfg.getSmallGuanqiaIds(bigId).every((id) => this.hasGuanqiaPassInHistory(id));
  }
  getGuanqiaPassCntInHistory(): number {
    return this.hasPassAllGuanqia() ? this.cfg.getAllSmallGuanqiaIds().length : this.cfg.getGuanqiaCount(this.getMaxGuanqiaId());
  }
  /** How many stages were passed, which unlocks the goods of the ladder's shop. */
  getPassCount(): number {
    return this.getGuanqiaPassCntInHistory();
  }
  canChallengeGuanqia(id: number): boolean {
    const before = this.cfg.getPreGuanqiaId(id);
    return before === -1 || this.hasGuanqiaPassInHistory(before);
  }
  /** The stage was won before, and not yet today. */
  canSweep(id: number): boolean {
    return this.canChallengeGuanqia(id) && this.hasGuanqiaPassInHistory(id) && !this.hasGuanqiaPassToday(id);
  }
  /** The stage of a chapter that is chosen at first: the one that comes next, else the first that was not won today. */
  getAutoSelGuanqiaId(bigId: number): number {
    const ids = this.cfg.getSmallGuanqiaIds(bigId);
    const next = ids.find((id) => !this.hasGuanqiaPassInHistory(id)) ?? ids.find((id) => !this.hasGuanqiaPassToday(id));
    return next ?? ids.at(-1) ?? 0;
  }
  /** The chapter to open after a fight: that of the stage, or the next when nothing is left in it today. */
  getBigIdAfter(id: number): number {
    const bigId = this.cfg.getBigId(id);
    return this.hasBigGuanqiaPassToday(bigId) && bigId < this.cfg.getMaxBigGuanqiaId() ? bigId + 1 : bigId;
  }
}
