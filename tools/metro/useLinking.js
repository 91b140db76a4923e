/**
 * Replaces the navigation's module that keeps a browser's address and history. The app has only one address, so it is
 * always disabled.
 */
// biome-ignore lint/suspicious/noThenProperty: settled at once, unlike a promise
const nothing = { then: (take) => take() };
exports.useLinking = () => ({ getInitialState: () => nothing });
