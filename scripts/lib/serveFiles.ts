/*
 * Starts a small HTTP server over one folder and hands back its address with a way to stop it.
 * Each request reads its file afresh from disk and gets the bytes with a type picked by extension,
 * or an empty 404 when the read fails.
 */
import {readFile} from 'node:fs/promises';
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {extname, join, resolve, sep} from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** Serves a folder on a free port of this machine, as any web server would. */
export async function serveFiles(folder: string) {
  const root = resolve(folder);
  const server = createServer((request, response) => {
    const path = decodeURIComponent(new URL(request.url ?? '', 'http://localhost').pathname);
    const file = join(root, path.endsWith('/') ? `${path}index.html` : path);
    // A path outside the folder falls back to the folder itself, which cannot be read as a file
    // and so ends in the 404 below.
    readFile(file.startsWith(root + sep) ? file : root).then(
      (bytes) =>
        response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream').end(bytes),
      () => response.writeHead(404).end(),
    );
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const {port} = server.address() as AddressInfo;
  return {
    url: `http://localhost:${port}/`,
    close() {
      server.close();
      // Closing the server only stops new connections; those still in use would otherwise hold it
      // open.
      server.closeAllConnections();
    },
  };
}
