import type { Messages } from '../src/ids/messages';
import { H5MsgHdlr } from '../src/boot/H5MsgHdlr';
import { H5NetMgr } from '../src/boot/H5NetMgr';

type Name = keyof Messages;
interface Sent {
  name: Name;
  message: any;
  /** Answers as the server would; a request that wanted no reply takes none. */
  reply(fields?: object): void;
  refuse(status?: number): void;
}

/** The other side of the game connection. */
export const server = {
  sent: [] as Sent[],
  /** The latest request of this name. */
  last(name: Name): Sent {
    const found = server.sent.findLast((one) => one.name === name);
    if (!found) throw new Error(`no ${name} was sent, but ${server.sent.map((one) => one.name).join(', ') || 'nothing'}`);
    return found;
  },
  push<N extends Name>(name: N, fields: Partial<Messages[N]> = {}): void {
    const handler = H5MsgHdlr.getRegHdlr(name);
    if (!handler) throw new Error(`nobody handles ${name}`);
    handler(0, fields);
  },
};

/** Takes the place of the socket. */
export function connectTestServer(): void {
  server.sent.length = 0;
  H5NetMgr.ins().sendPbObj = (name, message, callback, refused) => {
    server.sent.push({
      name,
      message,
      reply: (fields = {}) => callback?.(0, { status: true, ...fields }),
      refuse: (status = 1) => refused?.(status),
    });
  };
}
