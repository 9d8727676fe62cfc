/**
 * What a browser shows in place of an outside web page: an outline of a page, in both languages, with the address that
 * the app asked for in small print. It reads that address from behind the "#" of its own.
 */
export const standInPage = `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Sample page</title>
<style>
body { background: #f3f8fb; color: #133340; font: 16px/1.5 Arial, sans-serif; margin: 0 }
main { margin: auto; max-width: 340px; padding: 40px 20px; text-align: center }
svg { max-width: 260px; width: 100% }
h1 { color: #00638d; font-size: 24px; font-weight: 600; line-height: 1.25; margin: 20px 0 8px }
p { margin: 0 0 12px }
[lang=es] { color: #4d5f68 }
footer { background: #fff; border: 1px solid #d3e2ec; border-radius: 12px; font-size: 13px; margin-top: 24px; padding: 12px 16px; text-align: left }
code { color: #4d5f68; display: block; margin-top: 2px; overflow-wrap: anywhere }
</style>
<main>
<svg aria-hidden="true" viewBox="0 0 260 170">
<rect fill="#fff" height="166" rx="14" stroke="#133340" stroke-width="4" width="256" x="2" y="2"/>
<path d="M4 36V16Q4 4 16 4h228q12 0 12 12v20z" fill="#0071b4"/>
<g fill="#fff"><circle cx="22" cy="20" r="4"/><circle cx="36" cy="20" r="4"/><rect height="14" rx="7" width="186" x="54" y="13"/></g>
<circle cx="68" cy="102" fill="#d3ecea" r="42"/>
<g fill="none" stroke="#00757a" stroke-width="3"><circle cx="68" cy="102" r="27"/><ellipse cx="68" cy="102" rx="12" ry="27"/><path d="M43 93h50M43 111h50"/></g>
<g stroke-linecap="round" stroke-width="8"><path d="M132 68h70" stroke="#133340"/><path d="M132 88h100M132 106h84" stroke="#b9d5e8"/></g>
<rect fill="#0071b4" height="22" rx="6" width="64" x="128" y="124"/>
</svg>
<h1>Sample page</h1>
<p>With a real account, the website opens here.</p>
<p lang="es">Página de muestra. Con una cuenta real, aquí se abre el sitio web.</p>
<footer><strong>Address · <span lang="es">Dirección</span></strong><code></code></footer>
</main>
<script>document.querySelector("code").textContent = location.hash.slice(1)</script></html>`;
