import { setOutside, type SocketEvents } from '../src/platform/outside';

/** One connection that the client has opened, from the server's side. */
export interface TestSocket extends SocketEvents {
  url: string;
  sent: Uint8Array[];
  closed: boolean;
}

/** From now on the client's connections end here, the latest last. */
export function openTestSockets(): TestSocket[] {
  const sockets: TestSocket[] = [];
  setOutside({
    connect: (url, events) => {
      const socket: TestSocket = { ...events, url, sent: [], closed: false };
      sockets.push(socket);
      return { send: (bytes) => void socket.sent.push(bytes), close: () => void (socket.closed = true) };
    },
  });
  return sockets;
}
