/*
 * Shows the address in an iframe, with the phone component's props.
 */
import type * as phone from './WebPage';

export const WebPage: typeof phone.WebPage = ({ address, title }) => (
  <iframe src={address} title={title} style={{ flex: 1, border: 0 }} />
);
