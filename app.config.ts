import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = { name: 'Kestova', slug: 'kestova', scheme: 'vantora', platforms: ['android', 'ios', 'web'], experiments: { reactCompiler: true }, web: { bundler: 'metro', output: 'single' } };

export default config;
