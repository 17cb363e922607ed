import {Localization} from '@/i18n/Localization';
import {NumberUtils} from './NumberUtils';
import {StringUtils} from './StringUtils';

beforeEach(() => {
  Localization.language = 'zh-CN';
});

test.each([
  ['reads the leading number', '  3.14159', 2, 3.14],
  ['stops at a thousands separator', '1,234', 2, 1],
  ['rounds halves away from zero', '-0.125', 2, -0.13],
  ['rounds by the digits one sees', '1.005', 2, 1.01],
  ['takes what is no number for 0', 'x1', 2, 0],
  ['takes nothing for 0', undefined, 2, 0],
])('toFloat %s', (_, text, digits, expected) => {
  expect(StringUtils.toFloat(text, digits)).toBe(expected);
});

test.each([
  ['keeps what was typed', 1234.5, 2, '¥1234.5'],
  ['puts the sign behind the currency', -20, 2, '¥-20'],
  ['counts up to the limit', 10_000_000, 2, '¥10000000'],
  ['keeps every digit of a larger one, and parts them', 12_345_678.905, 2, '¥12,345,678.91'],
  ['parts no decimals', -123_456_789.1234, 4, '¥-123,456,789.1234'],
  ['gives nothing for a text', '12', 2, undefined],
])('amountToString %s', (_, amount, digits, expected) => {
  expect(StringUtils.amountToString(amount, digits)).toBe(expected);
});

test.each([
  ['counts up to the limit', 10_000_000, '¥10000000', '¥10000000'],
  ['writes larger ones in units', 12_345_678.9, '1235万', '12.3M'],
  ['writes the largest in larger units', 1_234_567_890, '12.35亿', '1.2B'],
  ['tells 149 million from 100', 149_000_000, '1.49亿', '149M'],
  ['gives nothing for a text', '12', undefined, undefined],
])('shortAmount %s', (_, amount, chinese, english) => {
  expect(StringUtils.shortAmount(amount)).toBe(chinese);
  Localization.language = 'en-US';
  expect(StringUtils.shortAmount(amount)).toBe(english);
});

test.each([
  [250_000_000, '2.5亿', '250M'],
  [200_000, '20万', '200K'],
  [-25_500, '-2.6万', '-25.5K'],
  [999.5, '1000元', '1000'],
])('each language counts %d in units of its own', (amount, chinese, english) => {
  expect(StringUtils.readableAmount(amount, 1)).toBe(chinese);
  Localization.language = 'en-US';
  expect(StringUtils.readableAmount(amount, 1)).toBe(english);
});

test.each([
  ['https://server:81/path?x=1', 'server', '81'],
  ['10.0.0.1', '10.0.0.1', undefined],
  ['http://10.0.0.1：８０８０', '10.0.0.1', '8080'],
  ['HTTP://a:1', 'HTTP', ''],
  ['a:b:c', 'a', 'b:c'],
  ['', undefined, undefined],
])('splits the address "%s"', (address, host, port) => {
  expect(StringUtils.getHostAndPortFromAddress(address)).toEqual(host === undefined ? {} : {host, port});
});

test.each([
  ['an error', new Error('no paper'), 'no paper'],
  ['a text', 'no ink', 'no ink'],
  ['a record', {code: 1}, '{"code":1}'],
  ['nothing', null, '未知错误！'],
])('says what %s says', (_, error, message) => {
  expect(StringUtils.errorToErrorMessage(error)).toBe(message);
});

test.each([
  ['texts count by their number', '2', 3, 6],
  ['the number 0 is an amount', 0, 3, 0],
  ['a text that reads as 0 is none', '0', 3, undefined],
  ['nothing is none', 2, null, undefined],
  ['3% of 40.5 is 1.215, which a computer holds for a little less', 40.5, 0.03, 1.22],
  ['whole numbers keep all their digits', 1234567890123456, 1, 1234567890123456],
])('multiply: %s', (_, a, b, expected) => {
  expect(NumberUtils.multiply(a, b)).toBe(expected);
});
