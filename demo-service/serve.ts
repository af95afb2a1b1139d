import { createServer, type Server } from 'node:http';
import { join, resolve } from 'node:path';
import express from 'express';
import { createDemoService } from './app';

interface Options {
  /** 0 takes any free one. */
  port: number;
  /** Where the exported web build lies. */
  dist: string;
  log?: (line: string) => void;
}

/** Serves the web build and a fresh demo service from one origin. */
export async function serve({ port, dist, log }: Options): Promise<Server> {
  const app = createDemoService({ log });
  const page = join(resolve(dist), 'index.html');
  app.use(express.static(resolve(dist), { index: false }));
  // Every other address is a place inside the app; a missing file is none.
  app.get(/^[^.]*$/, (_request, response) => {
    response.set('Content-Security-Policy', "frame-ancestors 'none'").sendFile(page);
  });
  const server = createServer(app);
  await new Promise<void>((done, fail) => server.once('error', fail).listen(port, done));
  return server;
}
