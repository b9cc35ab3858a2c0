/*
 * Holds scripts as text, to be run inside the flight site's page. `aircraftList` reads each
 * `.flight-item` into a record and posts them all as one JSON list, the form that `readFlights`
 * expects. `capture` names its keys after the element's class, so `seat-only` arrives as
 * `seat_only`. The code behind the dash of the `.plane` id is split into legs: "AB12CD34" gives
 * "AB12" and "CD34", while "AB12" stays whole. `String.raw` keeps the backslashes of the regular
 * expressions, which a plain template would consume.
 */
import { WebViewPostShim } from '@/widget/page/WebViewPostShim';

/** The page fills and sorts its list after it has loaded, so the reading waits a second. */
const aircraftList = String.raw`${WebViewPostShim.postFunction}
function capture(elements, record, preferred) {
  var isAny = false;
  elements.each(function () {
    var element = $(this), name = element.attr('class'), text = element.text();
    if (!name || /[\r\n]/.test(text) || !text.trim()) return;
    record[name.replace(/-/g, '_').trim()] = (preferred && element.attr(preferred)) || text;
    isAny = true;
  });
  return isAny;
}

function readAll(elements, read) {
  var records = [];
  elements.each(function () {
    var record = read($(this));
    if (record) records.push(record);
  });
  return records;
}

function readSection(section) {
  var record = { 'section-flight-base': section.find('.section-flight-base').text() };
  capture(section.find('span'), record);
  return record;
}

function readSeat(row) {
  var record = { seat_type: row.find('.seat-type').text() };
  capture(row.find('span'), record, 'data-params');
  record.price = row.find('.price').text();
  record.tag_invoice = row.find('.tag-invoice').text();
  record.seat_special = row.find('.seat-special').text();
  return record;
}

function readFlight(item) {
  var record = {};
  var code = (item.find('.plane').attr('id') || '').split('-')[1];
  if (!capture(item.find('div'), record) || !code) return;
  record.start_flight_detail_time = item.find('.flight-detail-depart .flight-detail-time').text();
  record.start_flight_detail_airport = item.find('.flight-detail-depart .flight-detail-airport').text();
  record.end_flight_detail_time = item.find('.flight-detail-return .flight-detail-time').text();
  record.end_flight_detail_airport = item.find('.flight-detail-return .flight-detail-airport').text();
  record.flight_detail_section = readAll(item.find('.flight-detail-section'), readSection);
  record.seat_row = readAll(item.find('.seat-row'), readSeat);
  capture(item.find('span'), record);
  record.airline_logo = item.find('img').attr('src');
  var legs = /^(\D*\d+)(\D.*)$/.exec(code);
  record.airFlight = legs ? legs.slice(1) : [code];
  return record;
}

setTimeout(function () {
  sendData(JSON.stringify(readAll($('.flight-item'), readFlight)));
}, 1000);
`;

/**
 * Positions count from zero, so `sortBy(4)` clicks the fifth `.sort-item`, and the names below
 * hold only while the page keeps that order. The click posts nothing by itself; `aircraftList` has
 * to run after it to read the newly sorted list.
 */
const sortBy = (position: number) => `$('.sort-item').eq(${position}).click();`;

/** What runs inside the flight site's result page, with that page's own `$`. */
export const FlightScrapeScript = {
  aircraftList,
  directFlight: sortBy(0),
  startTime: sortBy(1),
  endTime: sortBy(2),
  elapsedTime: sortBy(3),
  price: sortBy(4),
};
