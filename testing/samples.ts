/** What a panel needs to open in a test: its open data, and the state of its managers. */
export interface Sample {
  data?: object;
  prepare?: () => void;
}

/** From each feature's `panels.ts`: `export const samples: Record<number, Sample>`. */
export const sampleFiles = import.meta.glob<{ samples: Record<number, Sample> }>('../sample/*/panels.ts', { eager: true });
export const samples: Record<number, Sample> = Object.assign({}, ...Object.values(sampleFiles).map((file) => file.samples));
