export interface FilePageProps {
  html: string;
  /** The file, as Base64 or bytes. */
  data: string | ArrayBuffer;
  /** What a screen reader calls the page. */
  title: string;
  /** Takes "shown" or "failed", and "tap" or "drag" for each touch. */
  onMessage: (message: string) => void;
}
