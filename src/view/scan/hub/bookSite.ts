import { Endpoints } from '@/core/config';
import { WebViewPostShim } from '@/widget/page/WebViewPostShim';
import { originOf } from '@/widget/page/webAddress';

/** A page of the second-hand book site, and what is to be read there. */
export interface BookSitePage {
  address: string;
  script: string;
  isSearch: boolean;
}

/** Sends the address of the first result, or an empty text. */
export const searchPage = (code: string): BookSitePage => ({
  address: Endpoints.urlBookSiteSearch + encodeURIComponent(code),
  script: `${WebViewPostShim.postFunction}
    var link = document.querySelector('#listBox a');
    sendData(link ? link.href : '');`,
  isSearch: true,
});

const hostOf = (address: string) => originOf(address)?.replace(/^https?:\/\//, '');

/** Sends its markup. Any page can name any link: one that leaves the site's domain leads nowhere. */
export function resultPage(link: string): BookSitePage | undefined {
  const domain = hostOf(Endpoints.urlBookSiteSearch)?.replace(/^(www|search|m)\./, '');
  if (!domain || !`.${hostOf(link)}`.endsWith(`.${domain}`)) return undefined;
  return {
    address: link,
    script: `${WebViewPostShim.postFunction}
      sendData(JSON.stringify(document.documentElement.innerHTML));`,
    isSearch: false,
  };
}
