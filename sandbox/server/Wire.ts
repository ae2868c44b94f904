import type { RawData, WebSocket } from 'ws';
import { protocolTables } from '../data/protocol';
import { Schema } from '../../src/platform/net/Schema';

const REQUEST_HEADER = 6;
const REPLY_HEADER = 8;
/** The status that answers a request which can't be read. */
const DAMAGED = 1;

/** The messages of the sample game and their opcodes. */
export class Protocol {
  readonly schema = new Schema();
  readonly opcodes = new Map<string, number>();
  readonly names = new Map<number, string>();

  constructor() {
    for (const { file, text, ops } of Object.values(protocolTables().protos)) {
      this.schema.addFile(file, text);
      for (const [name, opcode] of Object.entries(ops)) this.#add(name, opcode);
    }
    this.schema.resolve();
  }
  #add(name: string, opcode: number): void {
    this.opcodes.set(name, opcode);
    this.names.set(opcode, name);
  }
}

/** One socket, seen from the server: frames of opcode, sequence, (status,) length and body, joined or cut anywhere. */
export class Wire {
  #rest = Buffer.alloc(0);

  constructor(
    private readonly socket: WebSocket,
    private readonly protocol: Protocol,
    private readonly receive: (name: string, message: object, sequence: number) => void,
  ) {
    socket.on('message', (data: RawData) => this.#take(data as Buffer));
    socket.on('error', (error) => console.warn('sandbox: a broken socket,', error.message)); // it closes by itself then
  }

  send(name: string, fields: object, sequence = 0): void {
    const body = this.protocol.schema.encode(name, fields);
    this.socket.send(Buffer.concat([this.#header(name, sequence, 0, body.length), body]));
  }
  /** A refusal is a header alone. */
  refuse(name: string, sequence: number, status: number): void {
    this.socket.send(this.#header(name, sequence, status, 0));
  }
  cut(): void {
    this.socket.terminate();
  }

  #header(name: string, sequence: number, status: number, length: number): Buffer {
    const header = Buffer.alloc(REPLY_HEADER);
    [this.protocol.opcodes.get(name) ?? 0, sequence, status, length].forEach((field, i) => header.writeUInt16BE(field, i * 2));
    return header;
  }

  #take(data: Buffer): void {
    this.#rest = Buffer.concat([this.#rest, data]);
    while (this.#rest.length >= REQUEST_HEADER) {
      const end = REQUEST_HEADER + this.#rest.readUInt16BE(4);
      if (this.#rest.length < end) return;
      const frame = this.#rest.subarray(0, end);
      this.#rest = this.#rest.subarray(end);
      this.#read(frame);
    }
  }
  #read(frame: Buffer): void {
    const name = this.protocol.names.get(frame.readUInt16BE(0));
    if (!name) return console.warn('sandbox: no message with opcode', frame.readUInt16BE(0));
    const sequence = frame.readUInt16BE(2);
    let message: object;
    try {
      message = this.protocol.schema.decode(name, frame.subarray(REQUEST_HEADER));
    } catch (error) {
      console.warn(`sandbox: a damaged ${name},`, error); // for one, from a page that was opened before its schema changed
      if (sequence) this.refuse(name.replace(/Req$/, 'Res'), sequence, DAMAGED);
      return;
    }
    this.receive(name, message, sequence);
  }
}
