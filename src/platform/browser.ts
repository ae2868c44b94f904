/*
 * Connects the client to the browser: `openBrowser` hands one object of functions and values to
 * `setOutside`, and then opens the sound. The helpers below it wrap storage, file saving, image
 * decoding and sockets, so callers deal in plain strings, bytes and callbacks.
 */
import { load, post } from './net/browserHttp';
import { makeSound, openSound } from './net/browserSound';
import { alone, type Picture, setOutside, type Socket, type SocketEvents, type Store } from './outside';
import { withProps } from './withProps';

/** The client in a browser's page: to be called once, before anything else. */
export function openBrowser(): void {
  setOutside({
    random: () => Math.random(),
    deviceTime: () => Date.now(),
    store: openStore(),
    post,
    load,
    decodeImage,
    makeSound,
    connect,
    page: window,
    reload: () => location.reload(),
    saveFile,
  });
  openSound();
}

/** The device's storage; where it is forbidden or full, values live as long as the page. */
function openStore(): Store {
  const memory = alone().store;
  // `localStorage` is named only inside the callbacks, because merely reading it can throw where
  // storage is forbidden.
  const guard = <T>(use: () => T, instead: () => T): T => {
    try {
      return use();
    } catch {
      return instead();
    }
  };
  return {
    get: (key) =>
      memory.get(key) ??
      guard(
        () => localStorage.getItem(key),
        () => null,
      ),
    set: (key, value) =>
      guard(
        () => {
          localStorage.setItem(key, value);
          // Comes after the write, so a failed write leaves the memory alone. A copy left here
          // would hide the stored value, as `get` asks the memory first.
          memory.remove(key);
        },
        () => memory.set(key, value), // newer than what the full storage still has
      ),
    remove: (key) => {
      // Stands outside the guard, so the value in memory goes even when the storage throws.
      memory.remove(key);
      guard(
        () => localStorage.removeItem(key),
        () => {},
      );
    },
  };
}

function saveFile(name: string, text: string): void {
  const href = URL.createObjectURL(new Blob([text]));
  withProps(document.createElement('a'), { href, download: name }).click();
  URL.revokeObjectURL(href);
}

async function decodeImage(file: Uint8Array): Promise<Picture> {
  const source = await createImageBitmap(new Blob([file as BlobPart]));
  return { source, width: source.width, height: source.height };
}

function connect(url: string, events: SocketEvents): Socket {
  const socket = new WebSocket(url);
  // Without this, binary messages arrive as a `Blob`, from which `Uint8Array` can't take the
  // bytes.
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
