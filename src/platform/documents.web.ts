import type { DocumentPlace, Download, Viewing } from './documents';

/** Browsers keep documents in the memory of the page, so a new start downloads them again. */
const documents = new Map<string, { uri: string; size: number }>();

const LONGEST_SAVING = 60_000;

const keyOf = ({ owner, address, name }: DocumentPlace) => `${owner} ${address} ${name}`;

export const findDocument = async (place: DocumentPlace) => documents.get(keyOf(place));

export async function downloadDocument(download: Download): Promise<string> {
  const { address, headers, signal } = download;
  const answer = await fetch(address, { headers, signal });
  if (!answer.ok) throw new Error(`The server answered with status ${answer.status}`);
  const content = await answer.arrayBuffer();
  if (!download.isAcceptable(new Uint8Array(content.slice(0, 16)))) {
    throw new Error('The server sent something else than the document');
  }
  // The type is left out on purpose: the viewer sets the one that it trusts.
  const uri = URL.createObjectURL(new Blob([content]));
  const former = documents.get(keyOf(download));
  if (former) URL.revokeObjectURL(former.uri);
  documents.set(keyOf(download), { uri, size: content.byteLength });
  return uri;
}

/** PDFs and pictures open over the page; what the browser can't show is saved, to be opened by other programs. */
export async function viewDocument(uri: string, viewing: Viewing): Promise<void> {
  const { name, type, onClose } = viewing;
  const canShow =
    type === 'application/pdf'
      ? // Older browsers don't say.
        navigator.pdfViewerEnabled !== false
      : /^image\/(png|jpe?g|gif|webp|bmp)$/.test(type);
  const content = await (await fetch(uri)).blob();
  // Phones choose the program by the type.
  const address = URL.createObjectURL(new Blob([content], { type }));
  if (!canShow) {
    save(address, name);
    setTimeout(() => URL.revokeObjectURL(address), LONGEST_SAVING);
    onClose();
    return;
  }
  showDialog(createView(address, viewing), viewing, () => URL.revokeObjectURL(address));
}

/** Browsers that can't hand on files save them. */
export async function shareDocument(
  uri: string,
  { name, type }: Pick<Viewing, 'name' | 'type'>,
): Promise<void> {
  const content = await (await fetch(uri)).blob();
  const files = [new File([content], name, { type })];
  if (!navigator.canShare?.({ files })) return save(uri, name);
  try {
    await navigator.share({ files });
  } catch (error) {
    // The customer has thought better of it.
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  }
}

export function deleteDocuments(): void {
  for (const { uri } of documents.values()) URL.revokeObjectURL(uri);
  documents.clear();
}

function save(uri: string, name: string) {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}

function createView(address: string, { name, type }: Viewing): HTMLElement {
  if (type === 'application/pdf') {
    return Object.assign(document.createElement('iframe'), { src: address, title: name });
  }
  return Object.assign(document.createElement('img'), { src: address, alt: name });
}

/** The browser's own dialog keeps the keyboard inside and closes with Escape. */
function showDialog(
  view: HTMLElement,
  { name, closeLabel, onClose }: Viewing,
  cleanUp: () => void,
) {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', name);
  dialog.style.cssText =
    'inset:0;width:100vw;height:100dvh;max-width:none;max-height:none;margin:0;padding:0;border:0;background:#fff';
  view.style.cssText =
    'position:absolute;top:56px;left:0;width:100%;height:calc(100% - 56px);border:0;object-fit:contain';
  const close = document.createElement('button');
  close.textContent = '✕';
  close.setAttribute('aria-label', closeLabel);
  close.style.cssText =
    'position:absolute;top:4px;right:4px;width:48px;height:48px;border:0;background:none;font-size:20px;cursor:pointer';
  close.addEventListener('click', () => dialog.close());
  // The browser's way back leaves what came last.
  const leave = () => dialog.close();
  window.addEventListener('popstate', leave);
  dialog.addEventListener('close', () => {
    window.removeEventListener('popstate', leave);
    dialog.remove();
    cleanUp();
    onClose();
  });
  dialog.append(close, view);
  document.body.append(dialog);
  dialog.showModal();
}
