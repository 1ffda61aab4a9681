// Stands for `import()` in the compiled app. In the browser's build, what several later screens share is a script of
// its own, which the bundler would load before the first screen: `scripts/ready.mjs` leaves only its address in the
// page, and it comes with the first of those screens. A phone has no such address.
const load = require('expo/internal/async-require-module');

const address = globalThis.document?.querySelector('link[data-shared-script]')?.href;
let shared;

const sharedScript = () => {
  shared ??= new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = resolve;
    script.onerror = () => {
      shared = undefined; // the next screen tries again
      script.remove();
      reject(new TypeError('Network request failed'));
    };
    document.head.append(script);
  });
  return shared;
};

const asyncRequire = (...module) => (address ? sharedScript().then(() => load(...module)) : load(...module));

module.exports = Object.assign(asyncRequire, load);
