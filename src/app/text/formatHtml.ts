/**
 * Makes a whole page of a fragment from the server. The fragment's own escaped tags come back to
 * life, so the page forbids every script. Its links ask for a window of their own.
 */
export const formatHtml = ({
  html,
  style = '',
}: {
  html: string;
  style?: string;
}) => `<!DOCTYPE html>
<html>
  <head>
    <meta http-equiv="Content-Security-Policy" content="script-src 'none'; object-src 'none'">
    <meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
    <base target="_blank">
    <style>${style}</style>
  </head>
  <body>${html.replaceAll('&lt;', '<').replaceAll('&gt;', '>')}</body>
</html>`;
