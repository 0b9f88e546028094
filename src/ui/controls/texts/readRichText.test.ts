import {readRichText} from './readRichText';

/** A paragraph for each line: *bold*, _italic_, text<address>, # for a heading, two blanks for each list. */
const write = (html: string) =>
  readRichText(html).map(({runs, isHeading, depth, marker}) => {
    const words = runs.map(({text, isBold, isItalic, url}) => {
      const emphasised = [isBold && '*', isItalic && '_'].filter(Boolean).join('');
      return `${emphasised}${text}${emphasised}${url ? `<${url}>` : ''}`;
    });
    return `${isHeading ? '# ' : ''}${'  '.repeat(depth)}${marker ? `${marker} ` : ''}${words.join('')}`;
  });

test.each([
  {
    name: 'white space of the source',
    html: '<p>\n  One <b>bag</b>\n  of 10&nbsp;kg. </p>\n\n<p>Two</p>',
    read: ['One *bag* of 10\u00a0kg.', 'Two'],
  },
  {
    name: 'lists in lists',
    html: '<ol><li><p>Pack</p><ul><li>passport</li></ul></li><li>Fly<p>home</p></li></ol>After',
    read: ['  1. Pack', '    • passport', '  2. Fly', '  home', 'After'],
  },
  {
    name: 'line breaks, of which the last one does not show',
    html: '<p>Gate<br/>B 12<br></p><p><br></p><h2>Bags</h2>',
    read: ['Gate\nB 12', '\u00a0', '# *Bags*'],
  },
  {
    name: 'signs by their names and numbers',
    html: '&lt;b&gt; &euro;&#39;&#x2019; &unknown; &constructor; A & B < C',
    read: ["<b> €'’ &unknown; &constructor; A & B < C"],
  },
  {
    name: 'links of every spelling',
    html: `<a class="x" href='https://a.example/?b=1&amp;c=2'>a</a> <A HREF=http://b.example>b</A>`,
    read: ['a<https://a.example/?b=1&c=2> b<http://b.example>'],
  },
  {
    name: 'links that lead to no web page',
    html: '<a href="javascript:alert(1)">a</a><a href=" JavaScript:x//https://b">b</a><a data-href="https://c">c</a>',
    read: ['abc'],
  },
  {
    name: 'scripts, styles, comments and handlers',
    html: '<script>if (a<b) {"</p>"}</script >On<style>p{}</style><!-- <b> --> <i onclick="a > b">foot</i><img src=x onerror="y">',
    read: ['On _foot_'],
  },
  {name: 'ends without a start', html: '</p></b>A</i> B', read: ['A B']},
  {name: 'starts without an end', html: '<li>One<li><b>Two <a href="', read: ['• One', '• *Two*']},
  {name: 'nothing', html: ' <p> </p> ', read: []},
])('reads $name', ({html, read}) => {
  expect(write(html)).toEqual(read);
});

test('a long text of nothing but broken tags is read at once', () => {
  const start = performance.now();
  for (const piece of ['<a "', "<a 'x", '<', '<!--', '<script', '&#', '<p '])
    readRichText(piece.repeat(20_000));
  expect(performance.now() - start).toBeLessThan(2000);
});
