import { DOMAdapter } from 'pixi.js';

/** For a picture of its own, beside the screen. */
export const makePen = (width: number, height: number): CanvasRenderingContext2D =>
  DOMAdapter.get().createCanvas(width, height).getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
