import type { Page } from "playwright-core";

/** The words in sight that run over two lines or are cut off, each with the text that it stands in. */
export const findBrokenWords = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const broken: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    while (texts.nextNode()) {
      const { parentElement, textContent } = texts.currentNode;
      const box = parentElement?.closest("[dir=auto]")?.getBoundingClientRect();
      if (!box?.width || !textContent) continue;
      // Addresses and long numbers may break where they must.
      for (const { 0: word, index } of textContent.matchAll(/(?<![\w@./])\p{L}{2,}(?![\p{L}@/]|\.\w)/gu)) {
        range.setStart(texts.currentNode, index);
        range.setEnd(texts.currentNode, index + word.length);
        const lines = [...range.getClientRects()].filter(({ width }) => width > 0);
        const isCut = lines.some(({ right, top }) => right > box.right + 1 || top >= box.bottom - 1);
        if (isCut || new Set(lines.map(({ top }) => top)).size > 1)
          broken.push(`${word} (${textContent.slice(0, 60)})`);
      }
    }
    return broken;
  });
