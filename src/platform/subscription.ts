/** Something that the phone tells about, until the operation that `subscribe` gives back is called. */
export type Subscribable<T> = { subscribe(report: (now: T) => void): () => void };
