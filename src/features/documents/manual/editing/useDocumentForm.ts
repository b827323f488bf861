import { useEffect, useRef, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type FormOptions,
  useValidatedForm,
  type ValidatedForm,
} from '@/ui/forms/useValidatedForm';
import type { DocumentInput, Kept, Saved } from './defineDocumentSave';
import { useAttachment } from './useAttachment';
import { useKeptUntilSaved } from './useKeptUntilSaved';

const NAMES = { Receipts: 'receipt', Warranties: 'warranty' } as const;

type DocumentFormOptions<Values extends FieldValues, Sent, Document> = Omit<
  FormOptions<Values>,
  'onSubmit'
> & {
  kind: keyof typeof NAMES;
  /** Without it a new one is made. */
  stored?: Document;
  /** What the server gets of that. */
  write(values: Values): Sent;
  save(input: DocumentInput<Sent>): Promise<Saved<Document>>;
  track(document: Document, isNew: boolean): void;
};

/** A receipt or a warranty as the customer writes it down, with its photo or document. */
export function useDocumentForm<Values extends FieldValues, Sent, Document extends Kept>({
  kind,
  stored,
  write,
  save,
  track,
  ...options
}: DocumentFormOptions<Values, Sent, Document>) {
  const { t } = useTranslation();
  const tellFailure = useTellFailure();
  const [known, setKnown] = useState(stored && { id: stored.id, values: options.defaultValues });
  const attachment = useAttachment(stored?.fileInfo);

  const isGivenUp = useRef(false);
  useEffect(() => {
    isGivenUp.current = false;
    return () => {
      isGivenUp.current = true;
    };
  }, []);

  const tell = (error: unknown, problem: keyof typeof TOPICS, retryAction?: () => void) => {
    // Who has left while it was being saved has said that it needn't be.
    if (isGivenUp.current) return;
    tellFailure(error, {
      message: t(`errors:Profile.${kind}.Detail.${problem}`),
      topic: `something went wrong when ${TOPICS[problem](NAMES[kind])}`,
      retryAction,
    });
  };

  const form: ValidatedForm<Values> = useValidatedForm({
    ...options,
    async onSubmit(values, { reset }) {
      Keyboard.dismiss();
      let saved: Saved<Document>;
      try {
        saved = await save({
          id: known?.id,
          values: write(values),
          before: known && write(known.values),
          file: attachment.input,
        });
      } catch (error) {
        return tell(error, 'SaveFailed', retry);
      }
      const { document, isFileUploadSuccessful, isFileDeleteSuccessful } = saved;
      if (document) track(document, known === undefined);
      if (document && isFileUploadSuccessful === false) {
        // The photo may exist nowhere else. It stays here, and goes with the next try.
        setKnown({ id: document.id, values });
        reset(values);
        return tell(new Error('File upload not successful'), 'FileUploadFailed', retry);
      }
      if (isFileDeleteSuccessful === false)
        tell(new Error('File delete not successful'), 'FileDeleteFailed');
      finish();
    },
  });
  const finish = useKeptUntilSaved({
    kind,
    isChanged: form.formState.isDirty || attachment.isChanged,
  });
  // Sends what is there by then.
  const retry = useLatestCallback(() => form.submit());
  const isLocked = form.formState.isSubmitting;
  return { form, attachment: isLocked ? { ...attachment, ...LOCKED } : attachment };
}

/** What is being saved goes as it is. */
const LOCKED = { pick: () => undefined, remove: () => undefined };

const TOPICS = {
  SaveFailed: (name: string) => `saving the ${name}`,
  FileUploadFailed: (name: string) => `uploading the ${name} file`,
  FileDeleteFailed: (name: string) => `deleting the ${name} file`,
};
