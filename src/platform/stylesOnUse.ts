// A phone takes a style as it is.
export {};
