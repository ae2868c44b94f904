export const FRAME_MS = 1000 / 60;
export const pause = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

/** Nothing is painted: both sides send the same, and a software renderer takes it when it has time, which is not ours. */
export function mute(gl = document.querySelector('canvas')!.getContext('webgl2')!): void {
  for (const call of ['bufferData', 'bufferSubData', 'bindTexture', 'activeTexture', 'drawElements', 'clear'] as const) gl[call] = () => {};
}
