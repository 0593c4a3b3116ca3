// The backend beside the hot-reloading app. The two stand on ports of their own, so each is told where the other is.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';

const backend = process.env.PORT || '4000';
const app = '8081';

const isTaken = (port) =>
  new Promise((resolve) => {
    const probe = createServer().once('error', ({ code }) => resolve(code === 'EADDRINUSE'));
    probe.listen(Number(port), '127.0.0.1', () => probe.close(() => resolve(false)));
  });
const refuse = (reason) => {
  console.error(reason);
  process.exit(1);
};
// Neither of the two would stop by itself: the watcher waits for a change, and Expo moves to a port that the backend doesn't know.
if (await isTaken(backend)) refuse(`Port ${backend} is taken. Choose another one: PORT=${Number(backend) + 1}`);
if (await isTaken(app)) refuse(`Port ${app} is taken. Stop what runs there: the app needs it.`);

const children = [
  ['tsx/dist/cli.mjs', ['watch', 'backend/main.ts', '--dev-app', `http://localhost:${app}`], { PORT: backend }],
  ['expo/bin/cli', ['start', '--web', '--port', app], { EXPO_PUBLIC_SERVER_URL: `http://localhost:${backend}` }],
].map(([program, args, env]) =>
  spawn(process.execPath, [`node_modules/${program}`, ...args], { stdio: 'inherit', env: { ...process.env, ...env } }),
);
const stop = () => {
  for (const child of children) child.kill();
};
for (const child of children) child.on('exit', stop);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
