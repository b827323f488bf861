import { View, type StyleProp, type ViewStyle } from 'react-native';
import { DefaultSvgLoader } from '../loaders/DefaultSvgLoader';
import { SvgDrawing } from './SvgDrawing';
import { useFetchAsText } from './useFetchAsText';

type SvgUriProps = {
  /** `options` are read when the request is sent: changing them alone sends none. */
  source: { uri?: string; options?: RequestInit };
  svgStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The server can't be reached (status 520): time for a picture of your own. */
  handleSvgUriError?: () => void;
};

/** A drawing from a web server. Until it is there, and when it never comes, three dots stand in its place. */
export function SvgUri({ source, svgStyle, containerStyle, handleSvgUriError }: SvgUriProps) {
  const { value } = useFetchAsText(source.uri, source.options, handleSvgUriError);
  return (
    <View style={containerStyle}>
      {value === undefined ? (
        <DefaultSvgLoader />
      ) : (
        <SvgDrawing text={value} style={svgStyle} fallback={<DefaultSvgLoader />} />
      )}
    </View>
  );
}
