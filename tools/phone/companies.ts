// Other companies, with whose accounts people sign in: their pages, and the part of Twitter's service that the app asks.
import { createHash } from 'node:crypto';
import type { Ask } from './requests';

export type Company = 'Apple' | 'Facebook' | 'Google' | 'Twitter';

interface Account {
  id: string;
  name?: string;
  email?: string;
}

/** How a visit of a company's page ends. */
export type Visit = Account | { failed: 'cancelled' | 'refused' | 'noServices' | 'offline' };

const sha256 = (text: string) => createHash('sha256').update(text);

/** `meet` is what the phone's user does on the page of a company. All other requests go to `service`. */
export function createCompanies(meet: (company: Company) => Visit | Promise<Visit>, service: Ask) {
  let asked = new URLSearchParams();
  let account: Visit | undefined;

  return {
    async visit(company: Company, page?: string): Promise<object> {
      const end = await meet(company);
      if (!page || ('failed' in end && end.failed === 'cancelled')) return end;
      asked = new URL(page).searchParams;
      account = end;
      const answer = 'failed' in end ? 'error=access_denied' : 'code=CODE';
      return { url: `${asked.get('redirect_uri')}?${answer}&state=${asked.get('state')}` };
    },

    /** Twitter gives the account only to the app that has opened its page. */
    async fetch(request: Request): Promise<Response> {
      const { host, pathname } = new URL(request.url);
      if (host !== 'api.x.com') return service(request);
      if (!account || 'failed' in account) return Response.json({}, { status: 401 });
      const token = `Twitter-${account.id}`;
      if (pathname === '/2/oauth2/token') {
        const form = new URLSearchParams(await request.text());
        const challenge = sha256(form.get('code_verifier') ?? '').digest('base64url');
        const isAsker = form.get('code') === 'CODE' && challenge === asked.get('code_challenge');
        return Response.json({ access_token: token }, { status: isAsker ? 200 : 400 });
      }
      const { id, name, email: confirmed_email } = account;
      const isKnown = request.headers.get('Authorization') === `Bearer ${token}`;
      return Response.json({ data: { id, name, confirmed_email } }, { status: isKnown ? 200 : 401 });
    },
  };
}
