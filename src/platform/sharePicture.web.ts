const NAME = 'trivona.jpg';
const TYPE = 'image/jpeg';

function download(data: string): void {
  const href = `data:${TYPE};base64,${data}`;
  Object.assign(document.createElement('a'), { href, download: NAME }).click();
}

const wasCancelled = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

/** If the browser can't share pictures, the picture is downloaded. */
export async function sharePicture(data: string): Promise<void> {
  const bytes = Uint8Array.from(atob(data), (sign) => sign.charCodeAt(0));
  const files = [new File([bytes], NAME, { type: TYPE })];
  if (!navigator.canShare?.({ files })) {
    download(data);
    return;
  }
  try {
    await navigator.share({ files });
  } catch (error) {
    if (!wasCancelled(error)) download(data);
  }
}
