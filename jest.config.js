const esmOnly = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@react-navigation/.*',
  '@apollo/client',
  '@noble/.*',
  '@gorhom/.*',
  '@shopify/.*',
  'react-native-.*',
  'jose',
  'hono',
  '@hono/.*',
].join('|');

const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  // Generated projects and what was built repeat the names of ours.
  modulePathIgnorePatterns: ['<rootDir>/(android|build|ios)/'],
  transformIgnorePatterns: [`/node_modules/(?!(${esmOnly}))`],
};

/** A project that takes this also names its `id`: Jest would name its cache after the checkout. */
const compiledFor = (platform, more) => ({
  transform: {
    '\\.[jt]sx?$': [
      '<rootDir>/scripts/jest-transform.js',
      { caller: { name: 'metro', bundler: 'metro', platform, ...more } },
    ],
  },
});

/** The whole app on a phone's bodies, compiled as for that phone, against the local back end. */
function phone(platform) {
  return {
    ...shared,
    ...compiledFor(platform, { supportsReactCompiler: true }),
    id: `kestova-${platform}`,
    displayName: platform,
    preset: `jest-expo/${platform}`,
    moduleNameMapper: {
      // As Metro takes it: the worklets of its prebuilt files hold on to whole modules.
      '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/src/index.ts',
      ...shared.moduleNameMapper,
    },
    testMatch: ['<rootDir>/e2e/phone/**/*.test.{ts,tsx}'],
    testEnvironment: '<rootDir>/e2e/phone/support/environment.js',
    setupFiles: ['<rootDir>/scripts/jest-setup.js'],
    setupFilesAfterEnv: ['device', 'entry', 'each-test'].map(
      (name) => `<rootDir>/e2e/phone/support/${name}.ts`,
    ),
  };
}

/** Code that runs on Node alone (back end, tools) is tested without the app framework's set-up. */
module.exports = {
  // Starting a back end or the app takes many times as long on a busy machine with a cold cache.
  testTimeout: 60_000,
  maxWorkers: '25%',
  projects: [
    {
      ...shared,
      ...compiledFor('ios'),
      id: 'kestova-app',
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/scripts/jest-setup.js'],
    },
    {
      ...shared,
      displayName: 'node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{backend,tools,scripts}/**/*.test.{ts,tsx}'],
    },
    phone('android'),
    phone('ios'),
  ],
};
