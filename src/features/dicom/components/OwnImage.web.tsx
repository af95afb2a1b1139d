import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { fetchFile } from '../../../core/http/fetchFile';
import type { OwnImageProps } from './OwnImageProps';

/** Browsers keep what the toolkit fetches, for whoever comes next. So the picture is fetched here. */
export function OwnImage({ source, onError, ...props }: OwnImageProps) {
  const [uri, setUri] = useState<string>();
  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    const request = new AbortController();
    let address: string | undefined;
    const load = async () => {
      try {
        const picture = await fetchFile(source.uri ?? '', request.signal);
        if (request.signal.aborted) return;
        address = URL.createObjectURL(new Blob([picture]));
        setUri(address);
      } catch {
        if (!request.signal.aborted) fail();
      }
    };
    void load();
    return () => {
      request.abort();
      if (address) URL.revokeObjectURL(address);
    };
  }, [source]);
  return <Image accessibilityLabel="" source={uri && { uri }} onError={onError} {...props} />;
}
