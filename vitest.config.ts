import { defineConfig } from 'vitest/config';

export default defineConfig({
  // Widgets are tested as the browser draws them.
  resolve: {
    alias: {
      'react-native': 'react-native-web',
      '@': `${import.meta.dirname}/src`,
      '@assets': `${import.meta.dirname}/assets`,
    },
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
  },
  plugins: [
    {
      // Only the app's bundler can `require` a picture: here its path stands for it.
      name: 'pictures',
      transform: (code) => code.replace(/require\((['"]@assets\/[^'"]+['"])\)/g, '$1'),
    },
  ],
  test: {
    include: ['{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
    silent: 'passed-only',
    // A busy machine takes its time to start a sandbox.
    hookTimeout: 240_000,
    testTimeout: 120_000,
  },
});
