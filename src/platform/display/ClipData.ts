import { Texture } from '../res/Texture';

/** The frames of one action, as its data file has them. */
export interface ClipSet {
  /** Frames a second; 24 when missing. */
  frameRate?: number;
  /** `res` names a part of the sheet, (x, y) is where it lies; it stays for `duration` frames, 1 when missing. */
  frames: { res?: string; x?: number; y?: number; duration?: number }[];
  /** `frame` counts from 1, with the durations; `end` is the last one, where missing the one before the next label. */
  labels?: { name: string; frame: number; end?: number }[];
  events?: { name: string; frame: number }[];
  /** The parts of the sheet. */
  res: Record<string, { x: number; y: number; w: number; h: number }>;
}
export interface ClipFrame {
  /** Null for an empty frame, and until the sheet is in. */
  texture: Texture | null;
  x: number;
  y: number;
}
export interface ClipLabel {
  name: string;
  frame: number;
  end: number;
}

/** What a clip plays: the frames of an action, drawn as soon as the sheet's texture is in. */
export class ClipData {
  static readonly DEF_FRAME_RATE = 24;
  readonly numFrames: number;
  /** There are frames to play. */
  readonly valid: boolean;
  readonly frameRate: number;
  /** Texts by frame number. */
  readonly events: string[] = [];
  /** The clip that plays it hears of a texture that comes or goes. */
  onTexture: (() => void) | null = null;
  readonly #labels: ClipLabel[] = [];
  readonly #frames: ClipSet['frames'] = [];
  /** As they are drawn from the present sheet, by frame number. */
  #cut: ClipFrame[] = [];
  #texture: Texture | null = null;

  /** `parts`: what was cut out of the sheet so far, shared by all clips that play the same. */
  constructor(
    readonly set: ClipSet | null,
    private readonly parts = new Map<string, Texture>(),
  ) {
    for (const frame of set?.frames ?? []) for (let i = 0; i < (frame.duration ?? 1); i++) this.#frames.push(frame);
    this.numFrames = this.#frames.length;
    this.valid = this.numFrames > 0;
    this.frameRate = set?.frameRate || ClipData.DEF_FRAME_RATE;
    const labels = (set?.labels ?? []).toSorted((a, b) => a.frame - b.frame);
    this.#labels = labels.map(({ name, frame, end }, i) => ({ name, frame, end: end ?? (labels[i + 1]?.frame ?? this.numFrames + 1) - 1 }));
    for (const { name, frame } of set?.events ?? []) this.events[frame] = name;
  }

  get texture(): Texture | null {
    return this.#texture;
  }
  set texture(value: Texture | null) {
    if (value === this.#texture) return;
    this.#texture = value;
    this.#cut = [];
    this.onTexture?.();
  }
  label(name: string): ClipLabel | undefined {
    return this.#labels.find((label) => label.name === name);
  }
  labelAt(frame: number): ClipLabel | undefined {
    return this.#labels.findLast((label) => label.frame <= frame && frame <= label.end);
  }
  frame(number: number): ClipFrame {
    return (this.#cut[number] ??= this.#cutFrame(number));
  }

  #cutFrame(number: number): ClipFrame {
    const { res = '', x = 0, y = 0 } = this.#frames[number - 1] ?? {};
    return { texture: this.#part(res), x, y };
  }
  #part(name: string): Texture | null {
    const place = this.set?.res?.[name];
    const sheet = this.#texture;
    if (!place || !sheet) return null;
    let part = this.parts.get(name);
    if (part?.bitmapData !== sheet.bitmapData)
      this.parts.set(name, (part = new Texture(sheet.bitmapData, sheet.x + place.x, sheet.y + place.y, place.w, place.h)));
    return part;
  }
}

/** Makes the clip data of one action; a texture that comes later reaches all that were made before. */
export class ClipDataFactory {
  set: ClipSet | null = null;
  #texture: Texture | null = null;
  #built: ClipData[] = [];
  readonly #parts = new Map<string, Texture>();

  get texture(): Texture | null {
    return this.#texture;
  }
  set texture(value: Texture | null) {
    this.#texture = value;
    for (const data of this.#built) data.texture = value;
  }
  build(): ClipData {
    const data = new ClipData(this.set, this.#parts);
    data.texture = this.#texture;
    this.#built.push(data);
    return data;
  }
}
