import { connect as connectTcp } from 'node:net';
import WebSocket from 'ws';
import { Protocol } from '../sandbox/server/Wire';
import type { Untyped } from '../src/platform/untyped';

export const protocol = new Protocol();

interface Reply {
  name: string;
  sequence: number;
  status: number;
  message: Untyped;
}
export interface BareClient {
  /** With `cut` the frame travels in two pieces. */
  ask(name: string, fields?: object, cut?: number): Promise<Reply>;
  pushes: string[];
  socket: WebSocket;
}
interface Place {
  host: string;
  port: number;
}

/** A game server's socket without a client around it: each request gets the next sequence number. */
export async function connectBare({ host, port }: Place): Promise<BareClient> {
  const socket = new WebSocket(`ws://${host}:${port}/`);
  const waiting = new Map<number, (reply: Reply) => void>();
  const pushes: string[] = [];
  socket.on('message', (data: Buffer) => {
    const [opcode, sequence, status] = [0, 2, 4].map((at) => data.readUInt16BE(at)) as [number, number, number];
    const name = protocol.names.get(opcode)!;
    if (!sequence) pushes.push(name);
    waiting.get(sequence)?.({ name, sequence, status, message: status ? null : protocol.schema.decode(name, data.subarray(8)) });
  });
  await new Promise((done) => socket.once('open', done));
  return {
    socket,
    pushes,
    ask: (name, fields = {}, cut = 0) =>
      new Promise((done) => {
        const body = protocol.schema.encode(name, fields);
        const header = Buffer.alloc(6);
        [protocol.opcodes.get(name)!, waiting.size + 1, body.length].forEach((field, i) => header.writeUInt16BE(field, i * 2));
        waiting.set(waiting.size + 1, done);
        const frame = Buffer.concat([header, body]);
        if (cut) socket.send(frame.subarray(0, cut));
        socket.send(frame.subarray(cut));
      }),
  };
}

/** Opens a socket by hand and sends what no socket sends; over once the server has closed it. */
export async function breakSocket({ host, port }: Place): Promise<void> {
  const broken = connectTcp(port, host);
  const key = 'dGhlIHNhbXBsZSBub25jZQ==';
  broken.write(
    `GET / HTTP/1.1\r\nHost: x\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Version: 13\r\nSec-WebSocket-Key: ${key}\r\n\r\n`,
  );
  broken.once('data', () => broken.write(Buffer.from([0xff, 0xff, 0xff, 0xff])));
  await new Promise((done) => broken.once('close', done));
}
