import { reach } from 'yup';
import { WebBridgeEventSchema } from '@/navigation/webviews/bridgeSchemas';
import { safeParse } from '@/navigation/webviews/readBridgeEvent';
import type { Sample, TestPage } from './samples';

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
      ? `isValid:true\ndata:${JSON.stringify(whole.data, fieldsOf(sample))}`
      : `isValid:false\nerror:${mistake}`,
  ];
}

/** In the order of the schema, whatever the page's was. Without any, all of the data is shown as it is. */
function fieldsOf({ schema }: Sample): string[] | null {
  const data = reach(schema, 'data');
  return 'fields' in data ? Object.keys(data.fields as object) : null;
}
