/*
 * Turns the events of a configuration load into a promise, settled by the first success or
 * failure, which also takes both listeners off.
 */
import { Ev_ConfigComplete, Ev_ConfigError, Resources } from '../../platform/res/Resources';

/** Loads a resource configuration file; fails when it can't be had. */
export function loadConfig(file: string, folder: string): Promise<void> {
  const resources = Resources.ins();
  return new Promise((done, fail) => {
    const stop = (): void => {
      resources.off(Ev_ConfigComplete, complete);
      resources.off(Ev_ConfigError, failed);
    };
    const complete = (): void => {
      stop();
      done();
    };
    const failed = (): void => {
      stop();
      fail(new Error(`no resource configuration ${file}`));
    };
    // Listening starts before the request, so an early answer is not missed. The events are not
    // matched against the file, so one configuration should load at a time.
    resources.on(Ev_ConfigComplete, complete);
    resources.on(Ev_ConfigError, failed);
    resources.loadConfig(file, folder);
  });
}
