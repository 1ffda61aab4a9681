// Under `npm run dev` Metro proxies the sandbox, so that the app and its services share one origin.
const { request: httpRequest } = require('node:http');

/** Also false while the sandbox restarts, so that Metro keeps serving the app. */
const servesRequest = (sandbox, { method, url }) =>
  fetch(`${sandbox}/serves?${new URLSearchParams({ method, path: url.split('?')[0] })}`)
    .then(response => response.json())
    .catch(() => false);

/** For Metro's `enhanceMiddleware`. */
const sandboxProxy = sandbox => metro => async (request, response, next) => {
  if (!(await servesRequest(sandbox, request))) return metro(request, response, next);
  const { method, headers, url } = request;
  // A connection of its own: while Metro is busy bundling, the sandbox closes idle ones unnoticed.
  const forwarded = httpRequest(sandbox + url, { method, headers, agent: false }, reply => {
    response.writeHead(reply.statusCode, reply.headers);
    reply.pipe(response);
  });
  forwarded.on('error', next);
  request.pipe(forwarded);
};

module.exports = { sandboxProxy };
