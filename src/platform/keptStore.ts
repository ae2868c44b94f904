import { alone, type Store } from './outside';

/** A device's storage; where it is forbidden or full, values live as long as the client runs. */
export function keptStore(device: Store): Store {
  const memory = alone().store;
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
        () => device.get(key),
        () => null,
      ),
    set: (key, value) =>
      guard(
        () => {
          device.set(key, value);
          memory.remove(key);
        },
        () => memory.set(key, value), // newer than what the full storage still has
      ),
    remove: (key) => {
      memory.remove(key);
      guard(
        () => device.remove(key),
        () => {},
      );
    },
  };
}
