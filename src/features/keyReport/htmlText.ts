import { Parser } from 'htmlparser2';
import type { TextStyle } from 'react-native';

/** A stretch of text in one style. */
export interface TextRun {
  text: string;
  style: TextStyle;
  /** Stands in a styled span, which may bring a line height of its own. */
  isInSpan: boolean;
  href?: string;
}

export interface Paragraph {
  runs: TextRun[];
  /** Room above it, for it is more than a new line. */
  hasGap: boolean;
  /** Sign or number of a list item. */
  marker?: string;
}

/** A text of the service: markup, or plain where "<" and "&" mean themselves. */
export type Fragment = string | null | undefined | { plain: string };

const WEIGHTS = ['normal', 'bold', '100', '200', '300', '400', '500', '600', '700', '800', '900'] as const;

const spanStyles: Record<string, (value: string) => TextStyle> = {
  'font-weight': (value) => ({ fontWeight: WEIGHTS.find((weight) => weight === value) }),
  'app-size': (value) => ({ fontSize: parseInt(value, 10) || undefined }),
  color: (value) => ({ color: value.replaceAll("'", '') }),
  'text-decoration': () => ({ textDecorationLine: 'underline' }),
};

/** The style of a span, as far as the service uses it. A name counts only as it is, without a space before it. */
export const styleOfSpan = (css: string) =>
  css.split(';').reduce<TextStyle>((style, piece) => {
    const [name = '', value = '', ...rest] = piece.split(':');
    const isKnown = rest.length === 0 && Object.hasOwn(spanStyles, name);
    return isKnown ? { ...style, ...spanStyles[name]?.(value.trim()) } : style;
  }, {});

const bold: TextStyle = { fontWeight: 'bold' };
const tagStyles: Record<string, TextStyle> = {
  ...Object.fromEntries(['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, bold])),
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
};

const APART = new Set(['p', 'ul', 'ol', 'table', 'blockquote', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']);
const BLOCKS = new Set([...APART, 'div', 'li', 'tr', 'dl', 'dt', 'dd', 'pre', 'hr', 'section', 'article']);
const UNSEEN = new Set(['script', 'style', 'title', 'template', 'noscript']);
const SAFE_LINK = /^(https?|tel|mailto):/i;

interface Level extends Omit<TextRun, 'text'> {
  tag: string;
  isUnseen: boolean;
  /** How many items a list has so far. */
  items: number;
}

const ground: Level = { tag: '', style: {}, isInSpan: false, isUnseen: false, items: 0 };

/**
 * The paragraphs of several texts, one below the other. What one of them leaves open, be it a tag or a comment, does not
 * swallow the next.
 */
export function readHtml(fragments: readonly Fragment[]): Paragraph[] {
  const paragraphs: Paragraph[] = [];
  let runs: TextRun[] = [];
  let hasGap = false;
  let marker: string | undefined;

  const endParagraph = () => {
    const last = runs.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (runs.some(({ text }) => text.trim())) {
      paragraphs.push({ runs, hasGap: hasGap && paragraphs.length > 0, marker });
      hasGap = false;
      marker = undefined;
    }
    runs = [];
  };

  const add = (given: string, { style, isInSpan, href }: Omit<TextRun, 'text'>) => {
    const isLineStart = runs.at(-1)?.text.endsWith('\n') ?? true;
    // Line breaks of the service count; spaces around them come from an indented source.
    const lines = given.replace(/[ \t]*\r?\n[ \t]*/g, '\n');
    const text = isLineStart ? lines.replace(/^[ \t\n]+/, '') : lines;
    if (text) runs.push({ text, style, isInSpan, href });
  };

  for (const fragment of fragments) {
    if (!fragment) continue;
    if (typeof fragment === 'object') {
      add(fragment.plain, ground);
      endParagraph();
      continue;
    }

    const levels = [{ ...ground }];
    const top = () => levels.at(-1) ?? ground;
    const parser = new Parser({
      onopentag(tag, { style, href, alt }) {
        const outer = top();
        if (BLOCKS.has(tag)) endParagraph();
        if (APART.has(tag)) hasGap = true;
        if (tag === 'li') {
          outer.items += 1;
          marker = outer.tag === 'ol' ? `${outer.items}.` : '•';
        }
        if (tag === 'br' && runs.length) runs.push({ text: '\n', style: outer.style, isInSpan: outer.isInSpan });
        if (tag === 'img' && alt) add(alt, outer);
        const isStyled = tag === 'span' && Boolean(style);
        levels.push({
          tag,
          style: { ...outer.style, ...tagStyles[tag], ...(isStyled && styleOfSpan(style ?? '')) },
          isInSpan: outer.isInSpan || isStyled,
          href: tag === 'a' && SAFE_LINK.test(href ?? '') ? href : outer.href,
          isUnseen: outer.isUnseen || UNSEEN.has(tag),
          items: 0,
        });
      },
      ontext(text) {
        if (!top().isUnseen) add(text, top());
      },
      onclosetag(tag) {
        levels.pop();
        if (tag === 'td' || tag === 'th') add('  ', top());
        if (BLOCKS.has(tag)) endParagraph();
        if (APART.has(tag)) hasGap = true;
      },
    });
    parser.end(fragment);
    endParagraph();
  }
  return paragraphs;
}
