export interface FetchedFile {
  status: number;
  /** Named in lower case. */
  headers: Record<string, string>;
  base64: () => Promise<string>;
  text: () => Promise<string>;
}

interface FileRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
}

const read = (blob: Blob, as: 'readAsDataURL' | 'readAsText') =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result ?? ''));
    reader.onerror = () => reject(new Error('The downloaded file could not be read'));
    reader[as](blob);
  });

const parseHeaders = (lines: string) =>
  Object.fromEntries(
    lines
      .split(/\r?\n/)
      .filter((line) => line.includes(':'))
      .map((line) => {
        const colon = line.indexOf(':');
        return [line.slice(0, colon).trim().toLowerCase(), line.slice(colon + 1).trim()];
      }),
  );

/**
 * Downloads a file, whatever its status and however long it takes; fails only when no reply comes.
 * The native side keeps a blob's bytes and encodes them, which spares the script thread a large copy;
 * `fetch` would carry them over twice. `onData` is called now and then while data arrives.
 */
export const fetchFile = ({ method, url, headers }: FileRequest, onData?: () => void) =>
  new Promise<FetchedFile>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, url);
    request.responseType = 'blob';
    Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
    if (onData) request.onprogress = onData;
    request.onload = () => {
      const blob = request.response as Blob;
      resolve({
        status: request.status,
        headers: parseHeaders(request.getAllResponseHeaders() ?? ''),
        base64: async () => (await read(blob, 'readAsDataURL')).replace(/^[^,]*,/, ''),
        text: () => read(blob, 'readAsText'),
      });
    };
    request.onerror = () => reject(new Error('Network Error'));
    request.onabort = () => reject(new Error('The download was aborted'));
    request.ontimeout = () => reject(new Error('The download timed out'));
    request.send();
  });
