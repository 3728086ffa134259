import { box, circle, colours, drawn, line, shade, shape, tint } from '../../look';

const CAMEL = '#cf9a57';

/** A coat that hides whoever is in it, down to the ankles. Its neck is at the upper edge. */
export const coat = drawn(
  'coat',
  210,
  206,
  shape('M58 12Q22 20 20 60L8 132Q6 146 22 146Q36 146 38 134L48 84Z', shade(CAMEL)),
  shape('M152 12Q188 20 190 60L202 132Q204 146 188 146Q174 146 172 134L162 84Z', shade(CAMEL)),
  // It doesn't quite close: what she wears under it looks out.
  shape(
    'M62 8Q44 14 44 44L30 176Q30 192 46 194Q54 197 64 198L86 118H124L146 198Q156 197 164 194Q180 192 180 176L166 44Q166 14 148 8Z',
    CAMEL,
  ),
  line('M105 40V118', shade(CAMEL), 5),
  shape('M52 20Q50 -2 76 2L105 44L134 2Q160 -2 158 20Q140 48 105 56Q70 48 52 20Z', '#7a4f2e'),
  circle(120, 76, 7, '#7a4f2e') + circle(120, 106, 7, '#7a4f2e'),
  box(46, 128, 34, 9, shade(CAMEL), 4) + box(132, 128, 34, 9, shade(CAMEL), 4),
  line('M58 56L46 168', tint(CAMEL, 0.3), 6),
);

/** The knot of a black belt with its two long ends. */
export const beltEnds = drawn(
  'belt-ends',
  70,
  122,
  line('M34 14L22 92M36 14L48 96', '#23202c', 13),
  line('M22 84L20 98M47 88L49 102', colours.yellow, 6),
  box(20, 2, 30, 24, '#35313f', 8),
);

/** What one hears then. */
export const shout = drawn(
  'shout',
  320,
  230,
  shape(
    'M160 6L188 40L236 14L236 54L298 48L268 88L316 116L266 138L294 186L232 172L222 218L176 186L146 226L124 184L72 206L80 166L14 170L48 132L4 102L56 84L32 40L92 54L102 12L138 42Z',
    colours.yellow,
  ),
  shape(
    'M160 30L182 56L220 38L220 68L268 66L244 94L284 116L246 130L264 168L222 156L212 194L174 168L148 200L130 168L92 182L98 152L46 152L70 126L36 104L76 92L60 60L102 70L110 36L140 58Z',
    colours.white,
  ),
);
