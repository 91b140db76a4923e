const { default: Sequencer } = require('@jest/test-sequencer');

const isWholeApp = ({ path }) => path.includes('/src/app/');

/** Tests of the whole app take longest. Jest would know only after a first run, and leave some for the end. */
module.exports = class extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => isWholeApp(other) - isWholeApp(one));
  }
};
