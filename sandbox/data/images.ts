/*
 * Draws small pictures in memory and encodes them as PNG files. portrait chooses the colours, png
 * asks for them pixel by pixel, and chunk wraps each part of the file.
 */
import { crc32, deflateSync } from 'node:zlib';

type Colour = readonly [red: number, green: number, blue: number];

/**
 * The size counts the data alone, while the checksum covers the type as well.
 */
const chunk = (type: string, data: Buffer) => {
  const body = Buffer.concat([Buffer.from(type), data]);
  const size = Buffer.alloc(4);
  const sum = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([size, body, sum]);
};

/** A PNG file whose colours come from a function of the place. */
export const png = (width: number, height: number, colourAt: (x: number, y: number) => Colour) => {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 2, 0, 0, 0], 8);
  const rows = Buffer.alloc(height * (1 + width * 3));
  for (let y = 0, at = 0; y < height; y++) {
    // Skips the byte that opens each row and names its filter; alloc left it zero, for no filter.
    // A row of 120 pixels thus takes 361 bytes.
    at++;
    for (let x = 0; x < width; x++, at += 3) rows.set(colourAt(x, y), at);
  }
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};

const shades: Colour[] = [
  [122, 78, 191],
  [5, 123, 217],
  [17, 134, 71],
  [206, 90, 0],
  [176, 58, 98],
];

/** Head and shoulders on a coloured ground. */
export const portrait = (seed: number) => {
  const ground = shades[seed % shades.length]!;
  // Moves each part 72% of the way to white: 122 becomes 122 + 133 × 0.72, rounded to 218.
  const figure = ground.map((part) => Math.round(part + (255 - part) * 0.72)) as unknown as Colour;
  const within = (x: number, y: number, middleY: number, width: number, height: number) =>
    ((x - 60) / width) ** 2 + ((y - middleY) / height) ** 2 < 1;
  // The lower ellipse has its middle just below the picture, so only its top shows.
  return png(120, 120, (x, y) => (within(x, y, 46, 22, 26) || within(x, y, 122, 44, 42) ? figure : ground));
};
