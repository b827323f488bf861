import { WebBridgeEventSchema } from '@/navigation/webviews/bridgeSchemas';
import { safeParse } from '@/navigation/webviews/readBridgeEvent';
import type { TestPage } from './samples';

/** What the app would make of a page's message, in words. Nothing is done about it. */
export function judgeMessage(
  payload: string,
  { samples }: Pick<TestPage, 'samples'>,
): [title: string, verdict: string] {
  const url = 'about:blank';
  const [isKnown, event, error] = safeParse({ schema: WebBridgeEventSchema, payload, url });
  if (!isKnown) return ['Invalid Message', `isValid:false\ndata: NO DATA\nerror:${error}`];

  const sample = samples[event.message];
  if (!sample) return [event.message, 'isValid:true\ndata: NO DATA'];

  const [isValid, whole, mistake] = safeParse({ schema: sample.schema, payload, url });
  return [
    event.message,
    isValid
      ? `isValid:true\ndata:${JSON.stringify(whole.data)}`
      : `isValid:false\nerror:${mistake}`,
  ];
}
