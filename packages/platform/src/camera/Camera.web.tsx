/*
 * Shows the camera's picture in a browser and searches it for codes. The first effect obtains the
 * stream, and the others wait for it: they attach it to the video, set the light and run the
 * reading loop.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useLatest } from '../useLatest';
import type { CameraProps } from './types';

const LOOK_EVERY_MS = 150;
/** Large enough to read a code, and small enough to search the picture quickly. */
const LONGEST_SIDE = 640;

export const Camera = ({ isTorchOn, onRead, onRefused, style }: CameraProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();
  // Keeps the newest callbacks within reach of the effects, so that new functions at a render
  // don't reopen the camera.
  const latest = useLatest({ onRead, onRefused });
  // The loop depends on this boolean and not on `onRead` itself, or a parent that passes a new
  // function at each render would restart it.
  const isReading = onRead !== undefined;

  useEffect(() => {
    let isOpen = true;
    let opened: MediaStream | undefined;
    const open = async () => {
      // A page that came over an insecure connection has no `mediaDevices`.
      opened = await navigator.mediaDevices?.getUserMedia({ video: { facingMode: 'environment' } });
      // The customer may answer the prompt after the component has gone. The cleanup then found no
      // stream to close, so it must be closed here, or the camera would stay on.
      if (isOpen) {
        setStream(opened);
      } else {
        close(opened);
      }
    };
    open().catch((error: unknown) => {
      if (isOpen && (error as Error).name === 'NotAllowedError') {
        latest.current.onRefused?.();
      }
    });
    return () => {
      isOpen = false;
      close(opened);
    };
  }, [latest]);

  useEffect(() => {
    if (video.current && stream) {
      video.current.srcObject = stream;
    }
  }, [stream]);

  useEffect(() => {
    const light = { advanced: [{ torch: isTorchOn } as MediaTrackConstraintSet] };
    // Few devices let a page turn on their light, so a failure is ignored.
    stream
      ?.getVideoTracks()[0]
      ?.applyConstraints(light)
      .catch(() => {});
  }, [stream, isTorchOn]);

  useEffect(() => {
    if (!stream || !isReading) {
      return undefined;
    }
    let next: ReturnType<typeof setTimeout> | undefined;
    let isWanted = true;
    const look = async () => {
      // If `jsqr` can't be loaded, the next look tries again.
      const text = await readCode(video.current).catch(() => undefined);
      if (isWanted) {
        // Set only after a look has ended, so two looks never overlap, and before `onRead` runs,
        // so that a cleanup which it triggers can still cancel the timer.
        next = setTimeout(look, LOOK_EVERY_MS);
        if (text) {
          latest.current.onRead?.(text);
        }
      }
    };
    void look();
    return () => {
      isWanted = false;
      clearTimeout(next);
    };
  }, [latest, stream, isReading]);

  return (
    <View style={style}>
      <video ref={video} autoPlay muted playsInline aria-hidden style={pictureStyle} />
    </View>
  );
};

const close = (stream?: MediaStream) => stream?.getTracks().forEach((track) => track.stop());

const readCode = async (video: HTMLVideoElement | null): Promise<string | undefined> => {
  const { default: findCode } = await import('jsqr');
  // The width is 0 until the video knows its size, and a canvas without an area can't be read.
  if (!video?.videoWidth) {
    return undefined;
  }
  // A picture of 1920 × 1080 gets the scale 1/3 and becomes 640 × 360. The limit of 1 keeps
  // smaller pictures as they are.
  const scale = Math.min(1, LONGEST_SIDE / Math.max(video.videoWidth, video.videoHeight));
  const width = Math.round(video.videoWidth * scale);
  const height = Math.round(video.videoHeight * scale);
  const picture = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d', {
    willReadFrequently: true,
  })!;
  picture.drawImage(video, 0, 0, width, height);
  const { data } = picture.getImageData(0, 0, width, height);
  // Skips the second search for light codes on a dark ground, which saves time at each look.
  return findCode(data, width, height, { inversionAttempts: 'dontInvert' })?.data;
};

const pictureStyle = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
