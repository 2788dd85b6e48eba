import type { Audio, Sound } from './types';

let context: AudioContext | undefined;

const wakeSpeaker = (): AudioContext => {
  if (!context) {
    context = new AudioContext();
    // Without this, an iPhone in silent mode doesn't play the sounds of a page.
    Object.assign((navigator as { audioSession?: object }).audioSession ?? {}, { type: 'playback' });
  }
  void context.resume();
  return context;
};

const load = async (url: string, options?: RequestInit): Promise<Sound> => {
  // Must run before anything slow, because browsers let a page play sounds only in response to a press.
  const speaker = wakeSpeaker();
  const response = await fetch(url, options);
  if (!response.ok) {
    throw new Error(`The sound was refused with status ${response.status}`);
  }
  const recording = await speaker.decodeAudioData(await response.arrayBuffer());
  let playing: AudioBufferSourceNode | undefined;

  return {
    duration: recording.duration,
    play: ({ start, length } = { start: 0, length: recording.duration }) => {
      playing?.stop();
      playing = wakeSpeaker().createBufferSource();
      playing.buffer = recording;
      playing.connect(speaker.destination);
      playing.start(0, start, length);
    },
    release: () => {
      playing?.stop();
      void speaker.suspend();
    },
  };
};

export const audio: Audio = {
  download: ({ url, headers, signal }) => load(url, { headers, credentials: 'include', signal }),
  open: (asset) => load(String(asset)),
};
