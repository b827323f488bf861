/*
 * Builds a whole HTML page as one string, in which each message gets a script function and a
 * button that calls it; inside the app, a press posts the message to React Native.
 */
import type { TestPage } from './samples';

/** In points: so high is the button of one message. */
export const BUTTON_HEIGHT = 35;

/** A page with a button for each message. */
export const writePage = ({ messages, samples }: TestPage): string => `<!doctype html>
<html lang="en">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body { display: flex; align-items: center; justify-content: center; margin: 0; padding: 0; background: white; }
div { width: 100%; }
button { display: block; width: 100%; height: ${BUTTON_HEIGHT}px; margin: 0 auto; border: 0; background: none; color: blue; font-size: 15px; text-align: center; }
</style>
<script>${messages.map((message) => writeFunction(message, samples[message]?.data)).join('\n')}</script>
</head>
<body><div>${messages.map(writeButton).join('')}</div></body>
</html>`;

/**
 * With data `{ a: 1 }` the script gets `, data: {"a":1}` written into it as a literal; without
 * data the key is left out.
 */
const writeFunction = (message: string, data?: object) => `
function buttonClick_${message}(event) {
  event.preventDefault();
  if (!window.isYeltoApp) return;
  ReactNativeWebView.postMessage(JSON.stringify({ message: event.target.id${data ? `, data: ${JSON.stringify(data)}` : ''} }));
}`;

/**
 * The id is what the handler posts, and the message also ends a function name, so it may hold only
 * characters that an identifier allows.
 */
const writeButton = (message: string) =>
  `<button type="button" id="${message}" onclick="buttonClick_${message}(event)">${message}</button>`;
