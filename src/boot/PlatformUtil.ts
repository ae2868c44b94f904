/** Where the client runs: what the host page, the remote version reply and the channel say, and how to reach them. */
export * as PlatformUtil from './platform/all';
