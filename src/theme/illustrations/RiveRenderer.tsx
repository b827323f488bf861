import { type ComponentType, lazy, Suspense } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { noop } from '@/app/helpers/functions';
import type { Film } from './animations/film';

type PlayerProps = { size: number };

/** Without a connection a film may not come; the screen does without it. */
const player = (load: () => Promise<{ film: Film }>) =>
  lazy(async (): Promise<{ default: ComponentType<PlayerProps> }> => {
    const fetched = await Promise.all([load(), import('./animations/FilmPlayer')]).catch(noop);
    if (!fetched) return { default: () => null };
    const [{ film }, { FilmPlayer }] = fetched;
    return { default: ({ size }) => <FilmPlayer film={film} size={size} /> };
  });

const players: Partial<Record<string, ComponentType<PlayerProps>>> = {
  ingredients_to_pekto_basket: player(() => import('./animations/ingredientsToPektoBasket')),
  ingredients_to_dkm_basket: player(() => import('./animations/ingredientsToDkmBasket')),
  transversal_to_dkm_list: player(() => import('./animations/transversalToDkmList')),
};

type RiveRendererProps = {
  resourceName: string;
  style: StyleProp<ViewStyle>;
};

/**
 * Plays one of the app's animations by its name, once, as large as its box allows.
 * The animations are scenes of our own: no open tool writes the binary format of vector animations.
 */
export function RiveRenderer({ resourceName, style }: RiveRendererProps) {
  const Player = players[resourceName];
  const { width = 0, height = 0 } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={style}>
      <Suspense fallback={null}>
        {Player && <Player size={Math.min(Number(width), Number(height))} />}
      </Suspense>
    </View>
  );
}
