/** What a channel's kit answers; the code may come as text. */
export interface SdkAnswer {
  code: number | string;
}

/** 0 is success. An answer with a null or empty code gives not-a-number, so it never counts as one. */
export const codeOf = ({ code }: SdkAnswer): number => parseInt(String(code), 10);
