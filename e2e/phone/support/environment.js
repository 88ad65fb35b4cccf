const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

let backendModule;

/**
 * Gives each test file a back end of its own. It runs outside Jest's sandbox, where Node's built-ins
 * are still Node's and not the phone's.
 */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  timers = new Set();
  noteRejection = (reason) => this.global.console.error('Unhandled rejection:', reason);

  async setup() {
    await super.setup();
    backendModule ??= require('tsx/cjs/api').require('../../../backend', __filename);
    this.backend = backendModule.createBackend();
    // Compiling holds this process up for long, and a connection must not run out meanwhile.
    this.backend.server.keepAliveTimeout = 0;
    this.global.backendOrigin = await this.backend.listen();
    process.on('unhandledRejection', this.noteRejection);

    // The app never ends by itself, and its timers would outlive the sandbox that they call into.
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
