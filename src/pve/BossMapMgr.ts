/** What the managers of boss maps share: the player's switches there, and the wait after a death. */
export class BossMapMgr {
  private autoChallenge = false;
  private autoRevive = false;
  private hideBoss = false;
  private hidePlayer = false;
  /** Seconds. */
  private reviveCountdown = 0;

  getAutoChallenge(): boolean {
    return this.autoChallenge;
  }
  setAutoChallenge(on: boolean): void {
    this.autoChallenge = on;
  }
  getAutoRevive(): boolean {
    return this.autoRevive;
  }
  setAutoRevive(on: boolean): void {
    this.autoRevive = on;
  }
  getHideBoss(): boolean {
    return this.hideBoss;
  }
  setHideBoss(on: boolean): void {
    this.hideBoss = on;
  }
  getHidePlayer(): boolean {
    return this.hidePlayer;
  }
  setHidePlayer(on: boolean): void {
    this.hidePlayer = on;
  }
  protected clearSwitches(): void {
    this.autoChallenge = this.autoRevive = this.hideBoss = this.hidePlayer = false;
  }

  /** Before the dead role may fight again. */
  getReviveCountdown(): number {
    return this.reviveCountdown;
  }
  setReviveCountdown(seconds: number): void {
    this.reviveCountdown = seconds;
  }
  clearReviveCountdown(): void {
    this.reviveCountdown = 0;
  }
  update_1s(dt: number): void {
    this.reviveCountdown = Math.max(this.reviveCountdown - dt, 0);
  }
}
