/*
 * Serves pages and article pictures through `open` and attachments through `signedIn`; with
 * `redirect: false`, a directory path without its slash isn't redirected but falls through.
 */
import { join } from 'node:path';
import express from 'express';
import { FILES } from '../data/companies';
import type { Feature } from '../service';

export const feature: Feature = ({ open, signedIn }) => {
  // Web views open the pages without a token.
  open.use(express.static(join(__dirname, '../pages'), { redirect: false }));
  open.use('/articlePictures', express.static(join(__dirname, '../../src/images/article'), { redirect: false }));
  signedIn.use('/attachments', express.static(join(FILES, 'attachments'), { redirect: false }));
};
