import { parseArgs } from 'node:util';
import { start } from './server/server';

const { values } = parseArgs({
  options: {
    app: { type: 'string' },
    'dev-app': { type: 'string' },
    host: { type: 'string' },
    delay: { type: 'string', default: '150' },
  },
});

const devApp = values['dev-app'];

start({
  port: Number(process.env.PORT || 4000),
  app: values.app,
  devApp,
  host: values.host,
  delayMs: Number(values.delay),
}).then(
  ({ address, phoneAddresses }) => {
    console.log(`Mi Halbo is at ${devApp ?? address}\nSign in as Ana Ruiz Mora: 0900000001, Clave123`);
    for (const one of phoneAddresses) console.log(`For a phone on this network: EXPO_PUBLIC_SERVER_URL=${one}`);
    if (devApp) console.log(`All components are at ${devApp}/gallery`);
  },
  ({ message }) => {
    console.error(message);
    process.exitCode = 1;
  },
);
