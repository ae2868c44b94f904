import { middleOfGame } from '../middleOfGame';
import { Stage } from '../Stage';
import { withProps } from '../withProps';

/** A picture of the page itself over the game: something to be scanned by a phone, or kept by a long press. */
export class PictureOverlay {
  private readonly img = document.createElement('img');

  /** The size and the offset from the middle of the game count in its own pixels. */
  showCode(src: string, width: number, height: number, right: number, down: number): void {
    const game = document.querySelector('canvas')!.getBoundingClientRect();
    const scale = game.height / Stage.ins().height;
    const { x, y } = middleOfGame();
    withProps(this.img, { src, alt: '' });
    withProps(this.img.style, {
      position: 'fixed',
      width: `${width * scale}px`,
      height: `${height * scale}px`,
      left: `${game.left + (x + right - width / 2) * scale}px`,
      top: `${game.top + (y + down - height / 2) * scale}px`,
    });
    document.body.append(this.img);
  }
  hideCode(): void {
    this.img.remove();
  }
}
