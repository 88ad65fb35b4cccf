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

/** Code that runs on Node alone (back end, tools) is tested without the app framework's set-up. */
module.exports = {
  projects: [
    {
      ...shared,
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
  ],
};
