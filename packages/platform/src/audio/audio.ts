import { requireOptionalNativeModule } from 'expo';
import { AppState, Image } from 'react-native';
import { files } from '../files/files';
import { uuidv4 } from '../random/uuidv4';
import type { Audio, Sound, SoundPart } from './types';

type NativePlayer = {
  readonly duration: number;
  play: () => void;
  pause: () => void;
  seekTo: (seconds: number, toleranceBefore: number, toleranceAfter: number) => Promise<void>;
  release: () => void;
};

type NativeAudio = {
  setAudioModeAsync: (mode: {
    playsInSilentMode: boolean;
    interruptionMode: 'mixWithOthers';
  }) => Promise<void>;
  AudioPlayer: new (
    source: { uri: string },
    updateInterval: number,
    keepAudioSessionActive: boolean,
    preferredForwardBufferDuration: number,
  ) => NativePlayer;
};

const nativeAudio = () => requireOptionalNativeModule<NativeAudio>('ExpoAudio');

export const audio: Audio = {
  download: async ({ url, headers, fileName, signal }) => {
    const native = nativeAudio();
    if (!native) {
      return undefined;
    }
    // The name is unique, so that a sound can't overwrite or delete another one.
    const path = `${files.cacheFolder}/${uuidv4()}-${fileName}`;
    const remove = () => void files.remove(path).catch(() => {});
    try {
      const { status } = await files.download({ url, headers, path, signal });
      if (status !== 200) {
        throw new Error(`The sound was refused with status ${status}`);
      }
      return await openPlayer(native, `file://${path}`, remove);
    } catch (error) {
      remove();
      throw error;
    }
  },
  open: async (asset) => {
    const native = nativeAudio();
    return native ? openPlayer(native, Image.resolveAssetSource(asset).uri) : undefined;
  },
};

const openPlayer = async (native: NativeAudio, uri: string, onRelease = () => {}): Promise<Sound> => {
  await native.setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' });
  // If the audio session didn't stay active, an iPhone would end it a moment after each pause, and could cut off the
  // part that plays next.
  const player = new native.AudioPlayer({ uri }, 1000, true, 0);
  let newest: SoundPart | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;

  const stop = () => {
    newest = undefined;
    clearTimeout(pause);
    player.pause();
  };
  // If the customer leaves while a part plays, the library goes on when they return, up to the end of the sound.
  const changes = AppState.addEventListener('change', stop);

  const playPart = async (part: SoundPart) => {
    newest = part;
    await player.seekTo(part.start, 0, 0);
    // Another part may have been requested in the meantime.
    if (newest === part) {
      player.play();
      pause = setTimeout(() => player.pause(), 1000 * part.length);
    }
  };

  return {
    get duration() {
      return player.duration;
    },
    play: (part = { start: 0, length: player.duration }) => {
      stop();
      playPart(part).catch(() => {});
    },
    release: () => {
      changes.remove();
      stop();
      player.release();
      onRelease();
    },
  };
};
