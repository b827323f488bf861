/*
 * Shows the entries of both storages in one flat list. Headings are plain strings and entries are
 * objects, so typeof tells them apart wherever the list needs to know.
 */
import { useState } from 'react';
import { AppStorage } from '@/app/storage/appStorage';
import { EncryptedStorage } from '@/app/storage/encryptedStorage';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { CopiedValue } from '../parts/CopiedValue';

/** All that the app keeps on this device, as it was when the screen opened. */
export function Storage() {
  // The initialiser runs once, at the first render, so later writes don't move the rows.
  const [rows] = useState(() => [
    'App Storage',
    ...AppStorage.getAll(),
    '🔐 Encrypted Storage',
    ...EncryptedStorage.getAll(),
  ]);
  // The encrypted flag is part of the key, since both storages may hold an entry of the same name.
  return (
    <KeyboardAwareFlashList
      data={rows}
      keyExtractor={(row) => (typeof row === 'string' ? row : `${row.encrypted} ${row.key}`)}
      getItemType={(row) => typeof row}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <SectionHeader title={item} />
        ) : (
          <CopiedValue title={item.key} value={item.value} />
        )
      }
    />
  );
}
