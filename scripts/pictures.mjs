/**
 * Draws the app's own pictures. Change one here, then: node scripts/pictures.mjs
 * It needs a Chromium: /usr/bin/chromium, or the one that the setting CHROMIUM names.
 */
import {mkdirSync} from 'node:fs';
import {chromium} from '@playwright/test';
import QRCode from 'qrcode-terminal/vendor/QRCode/index.js';
import QRErrorCorrectLevel from 'qrcode-terminal/vendor/QRCode/QRErrorCorrectLevel.js';

const blue = '#2196F3';
const paleBlue = '#BBDEFB';
const gradient = `
  <linearGradient id="blues" x2="0" y2="1"><stop stop-color="#42A5F5"/><stop offset="1" stop-color="#1565C0"/></linearGradient>`;
const gradientSquare = `${gradient}<path fill="url(#blues)" d="M-50-50H50V50H-50z"/>`;

/** The mark: an O as a round sticker, 40 across, whose corner comes off. */
const mark = (color, fold) => {
  const corner = 'M19.94 -1.55A20 20 0 0 0 -1.55 19.94z';
  return `
    <mask id="gap">
      <path fill="#fff" d="M-30-30H30V30H-30z"/>
      <path stroke="#000" stroke-width="2.6" stroke-linejoin="round" d="${corner}"/>
    </mask>
    <path mask="url(#gap)" fill="${color}" fill-rule="evenodd"
      d="M19.94 -1.55A20 20 0 1 0 -1.55 19.94zM9 0A9 9 0 1 1 -9 0A9 9 0 1 1 9 0z"/>
    <path fill="${fold}" d="${corner}"/>`;
};

const name =
  'M61 56V38M61 47a9 9 0 0 1 9-9M78 38l8.5 18L95 38M121.5 47a9 9 0 1 0-18 0 9 9 0 1 0 18 0M121.5 38V56' +
  'M133 56V38M133 47a9 9 0 0 1 18 0V56M164 28V56M157.5 38h13M196.5 47a9 9 0 1 0-18 0 9 9 0 1 0 18 0M196.5 38V56';

/** What stands in a picture's place: a frame, grey enough for light and dark backgrounds. */
const frame = (content) => `
  <path fill="#787880" fill-opacity=".12" d="M0 0H70V70H0z"/>
  <g fill="none" stroke="#9b9ba3" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${content}</g>`;

/** For the first three of a ranking: two ribbons and a disc with the place on it. */
const medal = (color, rim, digit) => [
  21,
  29,
  '0 0 21 29',
  `
  <path fill="#1E88E5" d="M2 0H8.5L13 10 6.5 13z"/>
  <path fill="#64B5F6" d="M19 0H12.5L8 10 14.5 13z"/>
  <circle cx="10.5" cy="18.5" r="10" fill="${rim}"/>
  <circle cx="10.5" cy="18.5" r="7.8" fill="${color}"/>
  <path fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" d="${digit}"/>`,
];

/** A way to pay: a sign in the service's colour, then its name, on white so that both colour schemes show it alike. */
const paymentMark = (width, color, name, sign) => [
  width,
  32,
  `0 0 ${width} 32`,
  `
  <rect width="${width}" height="32" rx="6" fill="#fff"/>
  <rect x="5" y="5" width="22" height="22" rx="6" fill="${color}"/>
  <path fill="none" stroke="#fff" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round" d="${sign}"/>
  <text x="33" y="21.5" font-family="DejaVu Sans" font-weight="bold" font-size="15" fill="#27272a">${name}</text>`,
];

/** Each: its width and height in points, the part of the drawing it shows, the drawing. */
const pictures = {
  avatar: [
    50,
    50,
    '0 0 50 50',
    `
    <path fill="${paleBlue}" d="M0 0H50V50H0z"/>
    <circle cx="25" cy="19.5" r="8.5" fill="${blue}"/>
    <path fill="${blue}" d="M8 50c0-11 7-17.5 17-17.5S42 39 42 50z"/>`,
  ],
  wait70x70: [
    70,
    70,
    '0 0 70 70',
    frame(`
    <rect x="17" y="20" width="36" height="30" rx="4"/>
    <path stroke-width="4" d="M27 35h0M35 35h0M43 35h0"/>`),
  ],
  broken_image70x70: [
    70,
    70,
    '0 0 70 70',
    frame(`
    <path d="M31 20H21a4 4 0 0 0-4 4V46a4 4 0 0 0 4 4H28l4-9-5-8z"/>
    <path d="M38 20H49a4 4 0 0 1 4 4V46a4 4 0 0 1-4 4H35l4-9-5-8z"/>`),
  ],
  image70x70: [
    70,
    70,
    '0 0 70 70',
    frame(`
    <rect x="17" y="20" width="36" height="30" rx="4"/>
    <circle cx="27" cy="29" r="2.5"/>
    <path d="M18 46l10-9 7 6 7-8 10 9"/>`),
  ],
  goldMedal: medal('#FBC02D', '#F9A825', 'M8.8 16.3L11 14.8V22.2'),
  silverMedal: medal('#B0BEC5', '#90A4AE', 'M8 16.4a2.5 2.3 0 0 1 5 0c0 1.8-5 3.4-5 5.800h5'),
  copperMedal: medal('#D08A5B', '#B5683A', 'M8.2 15.600a2.4 1.9 0 1 1 2.3 2.800a2.4 2 0 1 1-2.4 2.8'),
  wechat_pay: paymentMark(150, '#07C160', 'WeChat Pay', 'M11 16.5l3.5 3.5 7-8'),
  ali_pay: paymentMark(90, '#1677FF', 'Alipay', 'M11 16.5l3.5 3.5 7-8'),
};

/**
 * Large enough for every phone: a browser knows no variants, and this is the first picture that one sees. The login
 * screen gives it its colour.
 */
const logo = {
  logo: [
    624,
    234,
    '0 0 208 78',
    `
    <g transform="translate(30 39)">${mark('#fff', '#fff')}</g>
    <path fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round" d="${name}"/>`,
  ],
};

/** A white card with a code that phones can scan. */
function codeCard(text) {
  const code = new QRCode(-1, QRErrorCorrectLevel.M);
  code.addData(text);
  code.make();
  const size = code.getModuleCount();
  const dots = code.modules.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
  return [600, 600, `-4 -4 ${size + 8} ${size + 8}`, `<path d="${dots.join('')}"/>`];
}

/** Users save it to their album to add the maker's customer service: put its own address here before publishing. */
const photos = {customer_service_qrcode: codeCard('https://www.example.com/service')};

/** What the systems show of the app; app.json names them. In pixels. */
const appPictures = {
  icon: [1024, 1024, '-32 -32 64 64', gradientSquare + mark('#fff', paleBlue)],
  'android-foreground': [1024, 1024, '-43 -43 86 86', mark('#fff', paleBlue)],
  'android-background': [1024, 1024, '-43 -43 86 86', gradientSquare],
  'android-monochrome': [1024, 1024, '-43 -43 86 86', mark('#fff', '#fff')],
  splash: [512, 512, '-32 -32 64 64', mark(blue, '#90CAF9')],
  favicon: [
    48,
    48,
    '-24 -24 48 48',
    `${gradient}<rect x="-24" y="-24" width="48" height="48" rx="11" fill="url(#blues)"/>
    <g transform="scale(.9)">${mark('#fff', paleBlue)}</g>`,
  ],
};

const browser = await chromium.launch({executablePath: process.env.CHROMIUM || '/usr/bin/chromium'});

async function draw(folder, drawings, scales, type = 'png') {
  mkdirSync(folder, {recursive: true});
  for (const scale of scales) {
    const page = await browser.newPage({deviceScaleFactor: scale});
    for (const [file, [width, height, viewBox, content]] of Object.entries(drawings)) {
      await page.setViewportSize({width, height});
      await page.setContent(
        `<body style="margin:0"><svg viewBox="${viewBox}" style="display:block">${content}</svg>`,
      );
      await page.screenshot({
        path: `${folder}/${file}${scale > 1 ? `@${scale}x` : ''}.${type}`,
        omitBackground: type === 'png',
      });
    }
    await page.close();
  }
}

await draw('src/assets/images', pictures, [1, 2, 3]);
await draw('src/assets/images', logo, [1]);
await draw('src/assets/images', photos, [1], 'jpg');
await draw('src/assets/images/app', appPictures, [1]);
await browser.close();
