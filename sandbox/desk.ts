import {asScript} from './front';

const markup = `<title>Korbelund</title>
<link rel="icon" href="/favicon.svg" type="image/svg+xml">
<link rel="stylesheet" href="/sandbox/page/desk.css">
<body>
<aside>
  <h1>Korbelund</h1>
  <p>This is the airline’s passenger app, as on a phone. Nothing here is real: no ticket, no money, no flight.</p>
  <p>Go on as a guest, or log in with<br><code>sanne.devries@example.com</code><br><code>demo-password</code></p>
  <p><a href="/sandbox" target="_blank">More people, bookings and switches</a></p>
</aside>
<object type="text/html" aria-label="The app"></object>
<plaintext hidden>`;

/**
 * The app is made for phones held upright: a wide window shows it on one. The frame is an object and not an
 * iframe, as the airline's web site is what those get. What follows in the page is read as a hidden text.
 */
export const desk = `<script>
  // A phone counts its window as wide as a desk's until it has read more of the page.
  if (Math.min(innerWidth, screen.width) > 600 && innerHeight > 480) {
    document.write(${asScript(markup)});
    document.querySelector('object').data = location.href;
  }
</script>`;
