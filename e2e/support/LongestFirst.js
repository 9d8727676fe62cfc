const { default: Sequencer } = require("@jest/test-sequencer");

const isLong = ({ path }) => /everyPage/.test(path);

/** On a first run jest takes a short file for a quick test, and would leave the walks over every page to the end. */
module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((a, b) => isLong(b) - isLong(a));
  }
};
