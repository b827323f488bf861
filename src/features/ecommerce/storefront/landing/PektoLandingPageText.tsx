/*
 * Shows a text block, which comes as HTML, in an HtmlView under its title. Links in it are handed
 * to openUrl.
 */
import { View } from 'react-native';
import { APP_USER_AGENT } from '@/app/configuration/appConstants';
import { openUrl } from '@/app/links/openUrl';
import { formatHtml } from '@/app/text/formatHtml';
import { HtmlView } from '@/platform/htmlView';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BlockTitle } from './BlockTitle';

const INITIAL_HEIGHT = 380;

export function PektoLandingPageText({ title, text }: { title: string; text: string }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The HTML doesn't take over the styles of the app, so font and text colour are written into it.
  // The colour comes from the theme and changes along with it.
  const style = `body{font-family:"Trebuchet MS",sans-serif;color:${theme.colors.colorNeutral900}}`;
  return (
    <View>
      <BlockTitle title={title} />
      <View style={styles.page}>
        <HtmlView
          html={formatHtml({ html: text, style })}
          title={title}
          initialHeight={INITIAL_HEIGHT}
          onOpenLink={(link) => void openUrl(link)}
          userAgent={APP_USER_AGENT}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  /** It brings as much again itself. */
  page: { paddingHorizontal: spacing.s },
}));
