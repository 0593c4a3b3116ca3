// The backend beside the hot-reloading app. The two stand on ports of their own, so each is told where the other is.
import { spawn } from 'node:child_process';

const backend = process.env.PORT ?? '4000';
const app = '8081';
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
