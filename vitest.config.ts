import { defineConfig } from 'vitest/config';

export default defineConfig({
  // Widgets are tested as the browser draws them.
  resolve: { alias: { 'react-native': 'react-native-web' } },
  test: {
    include: ['{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
    silent: 'passed-only',
  },
});
