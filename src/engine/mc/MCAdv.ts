import { Widget } from '../../platform/ui/Widget';

/** A movie clip from the pool: shows nothing until an action is played and its data is in. pending: playing */
export class MCAdv extends Widget {
  frameRate = 12;
  constructor(readonly key: string) {
    super();
  }
  /** -1 loops, n plays n times, 0 keeps the count. */
  playAnimation(_label: string, _times = 0): void {}
  PA(label: string, times = 0): void {
    this.playAnimation(label, times);
  }
  replayAnimation(): void {}
  gotoAndPlay(_frame: number | string, _times = 0): void {}
  gotoAndStop(_frame: number | string): void {}
  stop(): void {}
  getCurLabelName(): string {
    return '';
  }
  clearAnimData(): void {}
  isMCDataValid(_label: string): boolean {
    return false;
  }
  loadTexture(_label: string): void {}
  loadMCData(_label: string): void {}
  isTextureValid(_label: string): boolean {
    return false;
  }
  /** 0 while the data is not loaded, -1 for a label that the data lacks. */
  getAniFrmCount(_label: string): number {
    return 0;
  }
  getFrameStartEndResult(_label: string, _out: number[]): void {}
}
