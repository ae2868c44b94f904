import type { Fields } from '../sandbox/data/fields';
import { protocolTables } from '../sandbox/data/protocol';
import type { Messages } from '../src/ids/messages';
import { H5MsgHdlr } from '../src/boot/H5MsgHdlr';
import { H5NetMgr } from '../src/boot/H5NetMgr';
import { PbUtil, readSchema } from '../src/boot/PbUtil';
import type { Untyped } from '../src/platform/untyped';
import { withProps } from '../src/platform/withProps';

type Name = keyof Messages;
interface Sent {
  name: Name;
  message: Untyped;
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
  push<N extends Name>(name: N, fields?: Fields<Messages[N]>): void {
    const handler = H5MsgHdlr.getRegHdlr(name);
    if (!handler) throw new Error(`nobody handles ${name}`);
    handler(0, travelled(name, fields));
  },
};

/** How often the client has sent this request. */
export const sent = (name: Name): number => server.sent.filter((one) => one.name === name).length;

/** Tells the client that the role has so many of an item. */
export const hold = (itemId: number, count: number): void => server.push('BagItemChangeNty', { id: itemId, itemId, count });

/** Read once for all tests. */
const schema = readSchema(protocolTables().protos);

/** A message as it arrives: what was not sent holds its default, what the schema lacks is gone. */
function travelled<N extends Name>(name: N, fields: object = {}): object {
  return PbUtil.decode(name, PbUtil.encode(name, fields as Messages[N])) ?? {};
}

/** Takes the place of the socket. */
export function connectTestServer(): void {
  server.sent.length = 0;
  PbUtil.useSchema(schema);
  H5NetMgr.ins().sendPbObj = (name, message, callback, refused) => {
    server.sent.push({
      name,
      message,
      reply: (fields = {}) => callback?.(0, withProps(travelled(name.replace(/Req$/, 'Res') as Name, fields), { status: true })),
      refuse: (status = 1) => {
        if (H5NetMgr._invalid_status_callback.has(name)) callback?.(status, undefined);
        refused?.(status);
      },
    });
  };
}
