/*
 * Draws a header and a web view for each test page. What a page posts arrives in onMessage as
 * text; judgeMessage turns it into a title and a verdict, and a system alert shows the two.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/webView';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { showSystemAlert } from '../parts/showSystemAlert';
import { judgeMessage } from './judgeMessage';
import { TEST_PAGES, type TestPage } from './samples';
import { BUTTON_HEIGHT, writePage } from './writePage';

/** Pages that send the app every message there is, and tell how it reads them. */
export const WebBridgeEvents = () => (
  <MenuPage>
    {TEST_PAGES.map((page) => (
      <MessageButtons key={page.title} page={page} />
    ))}
  </MenuPage>
);

function MessageButtons({ page }: { page: TestPage }) {
  // The page is needed beside the text, because its samples decide which schema the data is
  // checked against.
  const tellVerdict = useCallback<NonNullable<WebViewProps['onMessage']>>(
    ({ nativeEvent }) => showSystemAlert(...judgeMessage(nativeEvent.data, page)),
    [page],
  );
  // A web view does not grow with its content, so the height is reckoned as one BUTTON_HEIGHT per
  // message. Scrolling is off, so a smaller box would cut off the last buttons.
  return (
    <>
      <SectionHeader title={page.title} />
      <View style={{ height: page.messages.length * BUTTON_HEIGHT }}>
        <WebView
          source={{ html: writePage(page) }}
          title={page.title}
          scrollEnabled={false}
          startValues={IN_APP}
          onMessage={tellVerdict}
        />
      </View>
    </>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const IN_APP = { isYeltoApp: true };
