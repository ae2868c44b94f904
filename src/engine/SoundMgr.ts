/** pending: playing */
export class SoundMgr {
  playEffect(_id: number): void {}
  playBGMusic(_id: number): void {}
}
