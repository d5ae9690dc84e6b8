const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

/** The names of the settings that a build hands to the app: those that .env.example lists. */
exports.settingNames = Object.keys(
  parseEnv(readFileSync(join(__dirname, '../.env.example'), 'utf8')),
);
