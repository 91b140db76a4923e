const minify = require('metro-minify-terser');

const FIRST = 'etnoslcupfhbvykwxjqzEATNSROLICDPMFUHGBVYKWXJQZ$_';
const LATER = `${FIRST}0123456789`;

/** Names variables in the same order in each module: compressed scripts are 2 % smaller than with the shortest names. */
const nth_identifier = {
  get(at) {
    let name = FIRST[at % FIRST.length];
    for (let rest = Math.floor(at / FIRST.length); rest > 0; rest = Math.floor(rest / LATER.length)) {
      rest -= 1;
      name += LATER[rest % LATER.length];
    }
    return name;
  },
};

/** Metro's own minifier. It isn't configured in `metro.config.js` because functions don't reach Metro's workers. */
module.exports = ({ config, ...job }) =>
  minify({ ...job, config: { ...config, mangle: { ...config.mangle, nth_identifier } } });
