const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Replaces a text in the code of an installed package, each time the project of this platform is created. Fails
 * if a new version of the package no longer has the text. `question` says what to look for then.
 */
module.exports = (config, { platform, name, file, from, to, question }) =>
  withDangerousMod(config, [
    platform,
    (project) => {
      const path = join(dirname(require.resolve(`${name}/package.json`)), file);
      const code = readFileSync(path, 'utf8');
      if (!code.includes(to)) {
        if (!code.includes(from)) {
          throw new Error(`${name} has changed: see ${question}, in ${file}`);
        }
        // Writes a new file, because other projects may share the old one.
        rmSync(path);
        writeFileSync(path, code.replace(from, to));
      }
      return project;
    },
  ]);
