/** A ticket that makes an order or a recharge cheaper. */
export class DiscountTicket {
  card_id = '';
  discount = 0;
  rule_explain = '';
  ticket_name = '';
}

/** A flight as it was found, for which tickets are asked. */
export class FoundFlight {
  airline_company = '';
  start_time = '';
  flight_number: string[] = [];
  reference_price = 0;
}
