/*
 * Plays a Lottie animation in a browser with a player that is loaded on first use. The first
 * Player that mounts starts the download, and the others share its promise. Once the canvas is
 * rendered, it hands over its player through a callback, and an effect then carries out the
 * current order.
 */
import type { DotLottie, DotLottieReactProps } from '@lottiefiles/dotlottie-react';
import { useEffect, useState, type ComponentType } from 'react';
import type { Order, PlayerProps } from './types';

type Canvas = ComponentType<DotLottieReactProps>;

/** Plays an animation. Stays empty until the code of the player has loaded, or if it can't be loaded. */
export const Player = ({ source, isLooping, order }: PlayerProps) => {
  const [Canvas, setCanvas] = useState<Canvas>();
  const [player, setPlayer] = useState<DotLottie | null>(null);

  useEffect(() => {
    // The component is wrapped in a function, because React would call a bare one as an updater of
    // the state.
    loadCanvas().then(
      (loaded) => setCanvas(() => loaded),
      () => {},
    );
  }, []);

  useEffect(() => {
    if (!player) {
      return undefined;
    }
    const obey = () => carryOut(order, player);
    // A loaded player obeys at once. The listener covers an order that came before the drawing was
    // ready, and repeats the order after a later load.
    if (player.isLoaded) {
      obey();
    }
    player.addEventListener('load', obey);
    return () => player.removeEventListener('load', obey);
  }, [player, order]);

  return (
    Canvas && (
      <Canvas
        data={source}
        loop={isLooping}
        renderConfig={{ autoResize: true }}
        dotLottieRefCallback={setPlayer}
      />
    )
  );
};

const carryOut = (order: Order, player: DotLottie) => {
  if (order.name === 'rest') {
    player.pause();
    // Frames count from 0. With 60 frames, progress 1 gives frame 59 and progress 0.5 gives 29.5.
    // Math.max keeps the result at 0 if there are no frames.
    player.setFrame(Math.max(0, player.totalFrames - 1) * order.progress);
  } else if (order.name === 'play') {
    player.play();
  } else {
    player.stop();
  }
};

let canvas: Promise<Canvas> | undefined;

const loadCanvas = (): Promise<Canvas> => {
  canvas ??= load().catch((error: unknown) => {
    // A failed download is forgotten, so the next Player that mounts tries again. A successful one
    // is kept for good.
    canvas = undefined;
    throw error;
  });
  return canvas;
};

/**
 * Loads the player and its engine. The player only gets an engine that has already arrived. Otherwise it
 * would request one from another host.
 */
const load = async (): Promise<Canvas> => {
  const [{ DotLottieReact, setWasmUrl }, engine] = await Promise.all([
    import('@lottiefiles/dotlottie-react'),
    fetchEngine(),
  ]);
  // Must happen before the component is returned, because a canvas that is rendered earlier would
  // look for the engine elsewhere.
  setWasmUrl(URL.createObjectURL(engine));
  return DotLottieReact;
};

const fetchEngine = async (): Promise<Blob> => {
  const response = await fetch(String(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm')));
  if (!response.ok) {
    throw new Error(`The animation engine was refused with status ${response.status}`);
  }
  // The type matters, because browsers compile WebAssembly from a stream only if it is declared as
  // application/wasm.
  return new Blob([await response.arrayBuffer()], { type: 'application/wasm' });
};
