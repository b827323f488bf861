import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { PICTURE_WIDTH } from '@/theme/column';
import { useThemedStyles } from '@/theme/themedStyles';

const WIDTH = PICTURE_WIDTH;
const HEIGHT = (WIDTH * 315) / 375;

/** A picture as wide as a phone's screen whose lower edge is an arc. The page's own colour covers what lies below the arc. */
export function CurvedImage({ source }: { source: ImageSourcePropType }) {
  const { colors } = useThemedStyles().theme;
  return (
    <View style={[styles.box, styles.centred]}>
      <Image source={source} resizeMode="cover" style={styles.box} />
      <Svg
        aria-hidden
        width={WIDTH}
        height={HEIGHT}
        viewBox="0 0 328 375"
        style={StyleSheet.absoluteFill}
      >
        <Path d={AROUND_ELLIPSE} fillRule="evenodd" fill={colors.colorNeutral000} />
      </Svg>
    </View>
  );
}

/** All around, but for an ellipse with its centre at 275, 102 and the radii 475 and 242. */
const AROUND_ELLIPSE =
  'M-999,-999H999V999H-999Z M-200,102a475,242 0 1,0 950,0a475,242 0 1,0 -950,0Z';

const styles = StyleSheet.create({
  box: { width: WIDTH, height: HEIGHT, overflow: 'hidden' },
  centred: { alignSelf: 'center' },
});
