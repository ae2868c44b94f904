/** The type of requests that only ask whether the role may do something: the panel opens on the reply. */
export const Ask_May = 1;
