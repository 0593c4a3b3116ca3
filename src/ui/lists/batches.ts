// A phone draws the next rows of a list without being told.
export {};
