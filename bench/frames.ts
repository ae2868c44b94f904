export const FRAME_MS = 1000 / 60;
export const pause = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

const drawing = ['bufferData', 'bufferSubData', 'bindTexture', 'activeTexture', 'drawElements', 'clear'] as const;
const screen = (): WebGL2RenderingContext => document.querySelector('canvas')!.getContext('webgl2')!;

/** Nothing is painted: both sides send the same, and a software renderer takes it when it has time, which is not ours. */
export function mute(gl = screen()): void {
  for (const call of drawing) gl[call] = () => {};
}
/** Nor are pictures sent: one that a fight shows late would take as long as twenty of its frames. */
export function mutePictures(gl = screen()): void {
  mute(gl);
  gl.texImage2D = () => {};
}
