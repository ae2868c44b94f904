import type { Point } from '../NodeLook';
import { Touches } from '../Touches';

/** Fingers and the mouse on the canvas; `locate` turns a point of the page into one of the stage. */
export function followFingers(canvas: HTMLCanvasElement, locate: (x: number, y: number) => Point): void {
  canvas.style.touchAction = 'none'; // or the browser scrolls and zooms with them
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  const listen = (type: string, tell: (finger: number, x: number, y: number) => void): void =>
    canvas.addEventListener(type, (event) => {
      const { pointerId, clientX, clientY } = event as PointerEvent;
      const { x, y } = locate(clientX, clientY);
      tell(pointerId, x, y);
    });
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button) event.stopImmediatePropagation(); // only the left button of a mouse taps
    else canvas.setPointerCapture(event.pointerId);
  });
  listen('pointerdown', (...at) => Touches.ins().begin(...at));
  listen('pointermove', (...at) => Touches.ins().move(...at));
  listen('pointerup', (...at) => Touches.ins().end(...at));
  listen('pointercancel', (finger) => Touches.ins().cancel(finger));
}
