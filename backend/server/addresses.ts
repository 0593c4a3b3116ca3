import { networkInterfaces } from 'node:os';

/** Where a browser on this computer, and where a phone on its network, finds a server that listens on `host`. */
export const addressesOf = (host: string, port: number, interfaces = networkInterfaces()) => {
  const at = (name: string) => `http://${name.includes(':') ? `[${name}]` : name}:${port}`;
  if (host !== '0.0.0.0' && host !== '::') return { address: at(host), phoneAddresses: [] };
  const outward = Object.values(interfaces)
    .flatMap((found = []) => found)
    .filter(({ family, internal }) => family === 'IPv4' && !internal);
  return { address: at('127.0.0.1'), phoneAddresses: outward.map(({ address }) => at(address)) };
};
