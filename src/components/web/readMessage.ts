/** What a page has posted, field by field; null for anything but a JSON object. */
export function readMessage(posted: string): Readonly<Record<string, unknown>> | null {
  try {
    const message: unknown = JSON.parse(posted);
    return typeof message === 'object' && !Array.isArray(message) ? (message as Record<string, unknown> | null) : null;
  } catch {
    return null;
  }
}
