/*
 * Gives a component the source of a picture: an address on the device passes straight through,
 * while one of the server is first fetched with a token header. Each outcome is kept with the
 * address and attempt it belongs to, and raising the attempt, through `retry` or on reconnection
 * after a failure, runs the fetch again.
 */
import { useEffect, useState } from 'react';
import type { ImageURISource } from 'react-native';
import { fetchPrivatePicture } from '@/platform/privatePicture';
import { noop } from '../helpers/functions';
import { useReconnectionEffect } from '../internet/useReconnectionEffect';
import { isRemote } from './remoteFile';
import { getTokenHeader } from './tokenHeader';

type Progress = { uri: string; attempt: number; source?: ImageURISource; hasFailed: boolean };

/** A picture of the server, which only its owner gets, or of the device: ready to be drawn. */
export function usePicture(uri: string) {
  const [attempt, setAttempt] = useState(0);
  const [progress, setProgress] = useState<Progress>();
  const isOfServer = isRemote({ uri });

  useEffect(() => {
    if (!isOfServer) return;
    let isOver = false;
    let release: () => void = noop;
    const fetchPicture = async () => fetchPrivatePicture(uri, await getTokenHeader(uri));
    fetchPicture().then(
      (picture) => {
        // The cleanup has already run and found only `noop` to call, so a picture that comes this
        // late is released here.
        if (isOver) return picture.release();
        release = picture.release;
        setProgress({ uri, attempt, source: picture.source, hasFailed: false });
      },
      () => !isOver && setProgress({ uri, attempt, hasFailed: true }),
    );
    return () => {
      isOver = true;
      release();
    };
  }, [uri, isOfServer, attempt]);

  // Outcomes of another address or attempt don't count: when a retry goes from 0 to 1, a failure
  // of attempt 0 is ignored at once.
  const isCurrent = progress?.uri === uri && progress.attempt === attempt;
  const hasFailed = isCurrent && progress.hasFailed;
  const retry = () => setAttempt((count) => count + 1);
  useReconnectionEffect(() => {
    if (hasFailed) retry();
  });

  return {
    source: isOfServer ? (isCurrent ? progress.source : undefined) : { uri },
    hasFailed,
    /** For the image: phones fetch the picture only while they draw it. */
    onError: () => setProgress({ uri, attempt, hasFailed: true }),
    retry,
  };
}

export type Picture = ReturnType<typeof usePicture>;
