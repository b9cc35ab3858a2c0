/*
 * Checks that odd tracking numbers survive the trip through the generated script, and how page
 * messages become states.
 */
import { expect, test } from 'vitest';
import { _inputText, statesIn } from './parcelTracking';

test.each(['7701', '"); throw 1; ("', "'\\\n\u2028</script>单号😀"])(
  'the number %j reaches the search field as it is',
  (number) => {
    const field = { value: '', click() {} };
    const run = new Function('document', 'setTimeout', _inputText(number));
    // Every lookup yields the same field, and the idle timer ends the script after its click.
    run({ getElementById: () => field }, () => {});
    expect(field.value).toBe(number);
  },
);

test.each([
  ['[]', [{ time: '', data: '待揽件' }]],
  ['[{"time":{},"data":"已签收"}]', [{ time: '', data: '已签收' }]],
  ['{"length":0}', undefined],
  ['hello', undefined],
])('the message %s', (message, states) => expect(statesIn(message)).toEqual(states));
