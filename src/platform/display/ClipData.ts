import type { Texture } from '../res/Texture';

/** The frames of one action, as its data file has them. Frames count from 1. */
export interface ClipSet {
  /** 24 when missing. */
  frameRate?: number;
  /** `res` names a part of the sheet, (x, y) is where it lies; it stays for `duration` frames, 1 when missing. */
  frames: { res?: string; x?: number; y?: number; duration?: number }[];
  labels?: { name: string; frame: number; end?: number }[];
  events?: { name: string; frame: number }[];
  /** The parts of the sheet. */
  res: Record<string, { x: number; y: number; w: number; h: number }>;
}

export interface ClipFrame {
  texture: Texture | null;
  x: number;
  y: number;
}

/** What one clip plays: the frames of an action, drawn as soon as the sheet's texture is in. */
export class ClipData {
  /** Called when the texture has come or gone. */
  onTexture: (() => void) | null = null;
  #texture: Texture | null = null;

  constructor(readonly set: ClipSet | null) {}

  get texture(): Texture | null {
    return this.#texture;
  }
  set texture(value: Texture | null) {
    this.#texture = value;
    this.onTexture?.();
  }
  get numFrames(): number {
    return this.set?.frames.length ?? 0;
  }
  /** There are frames to play. */
  get valid(): boolean {
    return this.numFrames > 0;
  }
}

/** Makes the clip data of one action; a texture that comes later reaches all that were made before. */
export class ClipDataFactory {
  set: ClipSet | null = null;
  #texture: Texture | null = null;
  #built: ClipData[] = [];

  get texture(): Texture | null {
    return this.#texture;
  }
  set texture(value: Texture | null) {
    this.#texture = value;
    for (const data of this.#built) data.texture = value;
  }
  build(): ClipData {
    const data = new ClipData(this.set);
    data.texture = this.#texture;
    this.#built.push(data);
    return data;
  }
}
