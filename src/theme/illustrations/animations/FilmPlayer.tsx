/*
 * Plays a film with one shared clock: the player runs the time from 0 to the film's end, and each
 * actor works out its pose from that time. Nothing is rendered again per frame, as only the
 * animated styles follow the clock.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { type Film, poseAt, type Role, STAGE } from './film';

/** Plays a film once, in a square, and stays on its last picture. */
export function FilmPlayer({ film, size }: { film: Film; size: number }) {
  const time = useSharedValue(0);

  useEffect(() => {
    // Rewinds first, since the clock keeps its end value when another film is handed in.
    time.value = 0;
    // Linear over the film's own length, so the value is the elapsed time in seconds, as poseAt
    // expects.
    time.value = withTiming(film.seconds, {
      duration: film.seconds * 1000,
      easing: Easing.linear,
    });
  }, [film, time]);

  return (
    <View style={{ width: size, height: size }}>
      {film.cast.map((role, index) => (
        <Actor key={index} role={role} time={time} zoom={size / STAGE} />
      ))}
    </View>
  );
}

type ActorProps = { role: Role; time: SharedValue<number>; zoom: number };

function Actor({ role: { thing, ...moves }, time, zoom }: ActorProps) {
  // The shifts come before the turn and the scaling, so they run along the axes of the stage
  // however the thing is turned.
  const movement = useAnimatedStyle(() => {
    const { x, y, scale, scaleX, turn, opacity } = poseAt(moves, time.value);
    return {
      opacity,
      transform: [
        { translateX: x * zoom },
        { translateY: y * zoom },
        { rotate: `${turn}deg` },
        { scaleX: scale * scaleX },
        { scaleY: scale },
      ],
    };
  });
  const width = thing.width * zoom;
  const height = thing.height * zoom;
  // A thing's x and y are its centre: at a size of 175 the zoom is 0.5, so x 100 and width 40 give
  // left 50 - 10 = 40.
  const place = {
    position: 'absolute',
    left: thing.x * zoom - width / 2,
    top: thing.y * zoom - height / 2,
    width,
    height,
  } as const;

  return <Animated.View style={[place, movement]}>{thing.drawing}</Animated.View>;
}
