/** Libraries that the start loads for one function each. The bundler would ship them whole. */
const wanted = {
  '@noble/ciphers/aes.js': ['cfb'],
  '@noble/hashes/legacy.js': ['md5'],
};

/** What such a library no longer exports, the minifier drops. */
const trimLibraries = () => ({
  visitor: {
    Program(program, { filename }) {
      const library = Object.keys(wanted).find((name) => filename.endsWith(`/${name}`));
      for (const statement of program.get('body')) {
        const { source, specifiers, declaration } = statement.node;
        if (statement.isImportDeclaration() && Object.hasOwn(wanted, source.value)) {
          if (specifiers.every(({ imported }) => wanted[source.value].includes(imported?.name)))
            continue;
          throw statement.buildCodeFrameError('Name what this imports in babel.config.cjs.');
        }
        if (!library || !statement.isExportNamedDeclaration() || !declaration) continue;
        const names = Object.keys(statement.getOuterBindingIdentifiers());
        if (!names.some((name) => wanted[library].includes(name)))
          statement.replaceWith(declaration);
      }
    },
  },
});

module.exports = { presets: ['babel-preset-expo'], plugins: [trimLibraries] };
