/** Of a server frame, in bytes. */
const HeaderSize = 8;
const StatusPos = 4;
const LengthPos = 6;

/** One server frame: opcode, sequence, status and body length in two bytes each, then the body. Its buffer is used again. */
export class Frame {
  #bytes = new Uint8Array(512);
  #held = 0;
  #size = HeaderSize;

  get complete(): boolean {
    return this.#held === this.#size;
  }
  get opcode(): number {
    return this.#field(0);
  }
  get sequence(): number {
    return this.#field(2);
  }
  get status(): number {
    return this.#field(StatusPos);
  }
  /** Valid until the buffer is used again. */
  get body(): Uint8Array {
    return this.#bytes.subarray(HeaderSize, this.#size);
  }

  clear(): void {
    this.#held = 0;
    this.#size = HeaderSize;
  }
  /** Takes what it still lacks, and says how much that was. */
  take(data: Uint8Array, from: number): number {
    const part = data.subarray(from, from + this.#size - this.#held);
    this.#bytes.set(part, this.#held);
    this.#held += part.length;
    if (this.#held === HeaderSize && this.#size === HeaderSize) this.#expectBody();
    return part.length;
  }

  /** A refusal is the header alone, whatever its length field says. */
  #expectBody(): void {
    this.#size = HeaderSize + (this.status ? 0 : this.#field(LengthPos));
    if (this.#size <= this.#bytes.length) return;
    const wider = new Uint8Array(this.#size);
    wider.set(this.#bytes.subarray(0, HeaderSize));
    this.#bytes = wider;
  }
  #field(at: number): number {
    return (this.#bytes[at] << 8) | this.#bytes[at + 1];
  }
}

/** Puts frames together from socket messages that may join and split them anywhere. */
export class FrameReader {
  /** The frame being assembled. */
  private _rawData: Frame | null = null;
  #pool: Frame[] = [];

  read(data: Uint8Array): Frame[] {
    const complete: Frame[] = [];
    for (let at = 0; at < data.length;) {
      const frame = (this._rawData ??= this.#pool.pop() ?? new Frame());
      at += frame.take(data, at);
      if (!frame.complete) continue;
      complete.push(frame);
      this._rawData = null;
    }
    return complete;
  }
  recycle(frame: Frame): void {
    frame.clear();
    this.#pool.push(frame);
  }
  clear(): void {
    if (this._rawData) this.recycle(this._rawData);
    this._rawData = null;
  }
}

/** What the client sends: opcode, sequence, body length, body. */
export function requestFrame(opcode: number, sequence: number, body: Uint8Array): Uint8Array {
  const frame = new Uint8Array(6 + body.length);
  [opcode, sequence, body.length].forEach((field, i) => {
    frame[i * 2] = field >> 8;
    frame[i * 2 + 1] = field;
  });
  frame.set(body, 6);
  return frame;
}
