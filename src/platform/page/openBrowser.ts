import { keptStore } from '../keptStore';
import { type HeldFile, type Picture, setOutside, type Socket, type SocketEvents } from '../outside';
import { withProps } from '../withProps';
import { readAside, startReader } from './groupReader';
import { load, loadFile, post } from './http';
import { makeSound, openSound } from './sound';

/** The client in a browser's page: to be called once, before anything else. */
export function openBrowser(): void {
  setOutside({
    store: keptStore({
      get: (key) => localStorage.getItem(key),
      set: (key, value) => localStorage.setItem(key, value),
      remove: (key) => localStorage.removeItem(key),
    }),
    post,
    load,
    loadFile,
    readGroup: readAside,
    decodeImage,
    makeSound,
    connect,
    page: window,
    reload: () => location.reload(),
    saveFile,
    copy,
  });
  openSound();
  void startReader();
}

function saveFile(name: string, text: string): void {
  const href = URL.createObjectURL(new Blob([text]));
  withProps(document.createElement('a'), { href, download: name }).click();
  URL.revokeObjectURL(href);
}

/** The old way, since the new one is closed to pages without encryption and to those in a channel's frame. */
function copy(text: string): boolean {
  const field = withProps(document.createElement('textarea'), { value: text, readOnly: true }); // it raises no keyboard
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}

async function decodeImage(file: HeldFile): Promise<Picture> {
  const source = await createImageBitmap(file instanceof Blob ? file : new Blob([file as BlobPart]));
  return { source, width: source.width, height: source.height };
}

function connect(url: string, events: SocketEvents): Socket {
  const socket = new WebSocket(url);
  socket.binaryType = 'arraybuffer';
  socket.onopen = () => events.open();
  socket.onmessage = ({ data }) => events.data(new Uint8Array(data as ArrayBuffer));
  socket.onclose = () => events.close();
  socket.onerror = () => events.error();
  return {
    send: (bytes) => socket.send(bytes as BufferSource),
    close: () => socket.close(),
  };
}
