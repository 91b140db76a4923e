// Only needed in browsers, see `stylesOnUse.web.ts`.
export {};
