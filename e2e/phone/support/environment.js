const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

let backendModule;

/**
 * A Jest environment with a back end for each test file. The back end runs outside Jest's sandbox,
 * because it needs Node's own modules.
 */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  timers = new Set();
  noteRejection = (reason) => this.global.console.error('Unhandled rejection:', reason);

  async setup() {
    await super.setup();
    backendModule ??= require('tsx/cjs/api').require('../../../backend', __filename);
    this.backend = backendModule.createBackend();
    // Compiling blocks the process for a long time, in which connections must not time out.
    this.backend.server.keepAliveTimeout = 0;
    this.global.backendOrigin = await this.backend.listen();
    process.on('unhandledRejection', this.noteRejection);

    // The app's timers never end, and would call into the sandbox after the tests.
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...given) => {
        const timer = start(...given);
        this.timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    for (const timer of this.timers) clearTimeout(timer);
    await this.backend?.close();
    process.off('unhandledRejection', this.noteRejection);
    await super.teardown();
  }
};
