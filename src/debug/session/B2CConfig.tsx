/*
 * Lists the configuration that B2CService gives for the current policy, entry by entry. Field
 * chooses the form by the kind of value: lists, plain values, or a nested object with a heading of
 * its own. Without a policy, only the header with its subtitle is left.
 */
import { isObject } from '@/app/helpers/values';
import { B2CService } from '@/identity/provider/B2CService';
import { useAuthPolicy } from '@/identity/session/authAccessors';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { CopiedValue } from '../parts/CopiedValue';

const BLOCKS: Record<string, string> = {
  serviceConfiguration: 'Service config',
  additionalParameters: 'URL params',
};

/** What the app would ask of the identity provider now. */
export function B2CConfig() {
  const policy = useAuthPolicy();
  return (
    <MenuPage>
      <SectionHeader title="B2C context" subtitle={policy ? undefined : 'Nobody is signed in'} />
      {policy &&
        Object.entries(B2CService.getPolicyConfig(policy)).map(([name, value]) => (
          <Field key={name} name={name} value={value} />
        ))}
    </MenuPage>
  );
}

function Field({ name, value }: { name: string; value: unknown }) {
  // Arrays are asked for first because they are objects to JavaScript too. ['a', 'b'] has the
  // value "a b" and is shown on two lines.
  if (Array.isArray(value)) {
    return <CopiedValue title={name} value={value.join(' ')} shown={value.join('\n')} />;
  }
  if (!isObject(value)) return <PlainField name={name} value={value} />;
  const title = BLOCKS[name];
  // A nested object whose name is not in BLOCKS is left out, so a new block needs a title there to
  // appear.
  if (!title) return null;
  return (
    <>
      <SectionHeader title={title} />
      {Object.entries(value)
        .toSorted(([a], [b]) => a.localeCompare(b))
        .map(([entry, text]) => (
          <PlainField key={entry} name={entry} value={text} />
        ))}
    </>
  );
}

const PlainField = ({ name, value }: { name: string; value: unknown }) => (
  <CopiedValue title={name} value={String(value)} shown={String(value)} />
);
