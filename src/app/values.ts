/** Seconds that the server's day is ahead of universal time. */
export const SERVER_ZONE = 8 * 3600;

/** Seconds between two heartbeats of the game connection, and without an answer until the network counts as weak. */
export const HEARTBEAT_INTERVAL = 10;
export const WEAK_NET_AFTER = 3;
/** Seconds of silence before the chat connection is asked whether it lives. */
export const CHAT_SILENCE = 30;

/** Milliseconds after the server's midnight until the daily badges light again. */
export const ZERO_POINT_DELAY = 5000;
