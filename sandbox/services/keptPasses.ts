import {html} from 'hono/html';
import {json, notFound, type Route} from '../route';
import {sitePage} from '../site/page';
import type {World} from '../world';

export type KeptPass = {name: string; flight: string; seat: string; code: string};
export type SharedFile = {name: string; html: string};

const keepPass = ({wallet}: World, pass: KeptPass) => {
  if (!wallet.some(({code}) => code === pass.code)) wallet.push(pass);
};

/** What the app hands over to the phone: passes to its wallet, and files to whatever the traveller chooses. */
export const keptPassRoutes: Route[] = [
  [
    'POST',
    '/services/wallet',
    (ask, world) => {
      keepPass(world, json<KeptPass>(ask) as KeptPass);
      return {json: {isAdded: true}};
    },
  ],
  [
    'GET',
    '/gp/v/save/:token',
    ({params: {token = ''}}, world) => {
      const pass: KeptPass = JSON.parse(Buffer.from(token, 'base64url').toString());
      keepPass(world, pass);
      const content = html`<p>${pass.name}, ${pass.flight}</p><p>Added. You can go back to the app.</p>`;
      return sitePage({language: 'en', title: 'The wallet of the played phone', content});
    },
  ],
  [
    'POST',
    '/services/shared-files',
    (ask, {sharedFiles}) => {
      const path = `/services/shared-files/${sharedFiles.push(json<SharedFile>(ask) as SharedFile)}`;
      return {json: {path}};
    },
  ],
  [
    'GET',
    '/services/shared-files/:number',
    ({params: {number}}, {sharedFiles}) => {
      const file = sharedFiles[Number(number) - 1];
      if (!file) return notFound;
      const page = html`<!doctype html><meta charset="utf-8"><title>${file.name}</title>`;
      // Its scripts reach nothing of the app, which has the same address.
      return {
        html: page + file.html,
        headers: {'content-security-policy': 'sandbox allow-scripts allow-modals'},
      };
    },
  ],
];
