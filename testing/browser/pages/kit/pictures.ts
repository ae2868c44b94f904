/*
 * Draws small pictures on a canvas and wraps them as textures, so that their users need no image
 * files. `face` and `frame` make a new canvas and texture at each call.
 */
import { BitmapData, Texture } from '../../../../src/platform/res/Texture';

/** A picture that is drawn on the spot. */
export function picture(width: number, height: number, draw: (pen: CanvasRenderingContext2D) => void): Texture {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  draw(canvas.getContext('2d')!);
  return new Texture(new BitmapData(canvas, width, height));
}

/** A round face whose colours tell up from down. */
export const face = (): Texture =>
  picture(48, 48, (pen) => {
    const sky = pen.createLinearGradient(0, 0, 0, 48);
    sky.addColorStop(0, '#ffe9a0');
    sky.addColorStop(1, '#e0782c');
    pen.fillStyle = sky;
    // An angle of 7 is more than a full turn of about 6.28, so the circle closes.
    pen.arc(24, 24, 23, 0, 7);
    pen.fill();
    pen.fillStyle = '#402000';
    pen.fillRect(14, 15, 5, 7);
    pen.fillRect(29, 15, 5, 7);
    pen.fillRect(15, 32, 18, 3);
  });

/** A frame with 12 pixels of border. */
export const frame = (): Texture =>
  picture(40, 40, (pen) => {
    pen.fillStyle = '#2b5f8a';
    pen.fillRect(0, 0, 40, 40);
    pen.fillStyle = '#8fd0ff';
    // The squares lie wholly within the border, so nine-part scaling with a grid of 12 leaves them
    // square.
    for (const [x, y] of [
      [2, 2],
      [30, 2],
      [2, 30],
      [30, 30],
    ])
      pen.fillRect(x, y, 8, 8);
    pen.strokeStyle = '#e8f6ff';
    // The half pixels put the thin line exactly on pixels 11 and 28, where whole numbers would
    // spread it over two.
    pen.strokeRect(11.5, 11.5, 17, 17);
  });
