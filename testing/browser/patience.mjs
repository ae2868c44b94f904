/** Milliseconds for any one wait. A busy machine without a graphics card draws a few frames a second; only a test that fails waits this long. */
export const PATIENCE = 120_000;
