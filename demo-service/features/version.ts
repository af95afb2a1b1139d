import type { Feature } from '../service';

export const feature: Feature = ({ open }) => {
  // Older than every build, so that the app never asks for an update.
  open.get('/appVersion/:store', (_request, response) => {
    response.json({ versionInfo: { version: '1.73.5', modifyDate: '2026-04-01T09:00:00+08:00', content: '' } });
  });
};
