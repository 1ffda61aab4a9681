// Metro's runtime for `import()`. On the web, code shared by lazy-loaded chunks goes into a common chunk,
// which Metro would load before the first screen. `scripts/ready.mjs` leaves only its URL in the page, and
// this loads it with the first chunk. Native builds have no such URL.
const load = require('expo/internal/async-require-module');

const address = globalThis.document?.querySelector('link[data-shared-script]')?.href;
let shared;

const sharedScript = () => {
  shared ??= new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = resolve;
    script.onerror = () => {
      shared = undefined; // the next import retries
      script.remove();
      reject(new TypeError('Network request failed'));
    };
    document.head.append(script);
  });
  return shared;
};

const asyncRequire = (...module) => (address ? sharedScript().then(() => load(...module)) : load(...module));

module.exports = Object.assign(asyncRequire, load);
