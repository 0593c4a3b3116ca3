// For tests that draw a part of the app and let it ask a running backend: begin them with /** @jest-environment ./backend/server/jestEnvironment.js */
const { TestEnvironment } = require('jest-environment-jsdom');

module.exports = class extends TestEnvironment {
  constructor(...given) {
    super(...given);
    const { fetch, Request, Response, Headers, ReadableStream, TextEncoder, TextDecoder, AbortController } = globalThis;
    Object.assign(this.global, { fetch, Request, Response, Headers, ReadableStream, TextEncoder, TextDecoder });
    Object.assign(this.global, { AbortController });
  }
};
