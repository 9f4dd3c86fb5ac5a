const words = (text: string) => new Set(text.split(/\s+/));

/** The elements of written documents. Of others only the text stays. */
export const ELEMENTS =
  words(`a abbr acronym address article aside b bdi bdo big blockquote br button caption center
  cite code col colgroup dd del details dfn dir div dl dt em fieldset figcaption figure font footer form h1 h2 h3 h4 h5
  h6 header hr i img input ins kbd label legend li main mark menu nav nobr ol optgroup option p pre q rp rt ruby s samp
  section select small span strike strong sub summary sup table tbody td textarea tfoot th thead time tr tt u ul
  var wbr math mfrac mi mn mo mrow msqrt msub msup mtext`);

/** What may stand in a drawing. Others aren't shown where they stand, or draw their content again and again. */
export const SHAPES = words(`svg g a switch path rect circle ellipse line polyline polygon text tspan
  defs linearGradient radialGradient stop`);

/** Their text isn't for readers. */
export const UNREAD = words('script title iframe noembed noframes');

const ATTRIBUTES =
  words(`align alt bgcolor border bordercolor cellpadding cellspacing checked class clear color cols
  colspan compact dir disabled face frame headers height hidden hspace id label lang link leftmargin marginheight
  marginwidth media multiple name noshade nowrap open placeholder rowspan rows rules scope sectionname selected size
  span start summary text title topmargin type valign value vspace width
  cx cy d display dominant-baseline dx dy fill fill-opacity fill-rule font-family font-size font-style font-weight fx fy
  gradienttransform gradientunits letter-spacing offset opacity points preserveaspectratio r rx ry spreadmethod
  stop-color stop-opacity stroke stroke-dasharray stroke-linecap stroke-linejoin stroke-miterlimit stroke-opacity
  stroke-width text-anchor textlength transform viewbox visibility x x1 x2 y y1 y2`);

/** A picture is left out alone, for the color that is set with it may be all that makes a white text readable. */
const PICTURE = /url\((?!["']?#)(?:"[^"]*"|'[^']*'|[^"'()]*)\)/gi;

/** What loads, or multiplies the work of drawing with each element around it. */
const UNWANTED =
  /url\((?!["']?#)|(?:src|image-set)\(|@import|(?:filter|(?<!-template-|-auto-)columns|column-count|column-width)\s*:/i;

const decoded = (css: string) =>
  css.replace(/\\([\da-f]{1,6}\s?)?/gi, (_, code?: string) =>
    code ? String.fromCharCode(parseInt(code, 16)) : '',
  );

/** Comments go first, so that what is checked is what a browser reads. Nothing in the rest can end a style sheet. */
export const keptStyles = (css: string): string =>
  css
    .replace(/\/\*[^]*?(?:\*\/|$)/g, ' ')
    .replace(/(?:"[^"]*"|'[^']*'|\([^()]*\)|[^;{}])+/g, (part) => {
      const rest = part.replace(PICTURE, 'none');
      return UNWANTED.test(decoded(rest)) ? '' : rest;
    })
    .replaceAll('</', '< /');

/** A drawing given as data would bring back whatever the rules keep out. A browser skips these characters in addresses. */
const DRAWING = /^[^,]*s[\t\r\n]*v[\t\r\n]*g/i;

/** The value that an attribute is written with, or none when it is left out. */
export const keptValue = (name: string, value: string): string | undefined => {
  if (name === 'style') return keptStyles(value);
  if (name === 'src') return DRAWING.test(value) ? '' : value;
  if (name === 'href') return value.startsWith('#') ? value : undefined;
  return ATTRIBUTES.has(name.toLowerCase()) ? value : undefined;
};
