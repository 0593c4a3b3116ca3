// Runs before `npm start`, `npm test` and their like. Any Node.js can read this file, and say so when it is too old.
const [major, minor] = process.versions.node.split('.').map(Number);
const oldest = { 20: 19, 22: 13, 24: 3 };

if (major >= 25 || minor >= oldest[major]) import('./install.mjs');
else {
  console.error(`\nMi Halbo needs Node.js 20.19, 22.13, 24.3 or newer; this is ${process.versions.node}.\n`);
  process.exitCode = 1;
}
