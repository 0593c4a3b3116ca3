import { parseArgs } from 'node:util';
import { start } from './server';

const { values } = parseArgs({
  options: {
    app: { type: 'string' },
    'dev-app': { type: 'string' },
    host: { type: 'string' },
    delay: { type: 'string', default: '150' },
  },
});

start({
  port: Number(process.env.PORT || 4000),
  app: values.app,
  devApp: values['dev-app'],
  host: values.host,
  delayMs: Number(values.delay),
}).then(
  ({ address }) => console.log(`Mi Halbo is at ${address}\nSign in as Ana Ruiz Mora: 0900000001, Clave123`),
  ({ message }) => {
    console.error(message);
    process.exitCode = 1;
  },
);
