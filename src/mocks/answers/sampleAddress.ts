import { Platform } from "react-native";

const PAGE = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Sample page</title>
<style>
body { color: #133340; font: 16px/1.5 sans-serif; margin: 0; padding: 48px 20px; text-align: center }
h1 { font-size: 16px; overflow-wrap: anywhere }
</style>
<main><h1></h1><p>This page stands in for the real one.</p><p lang="es">Esta página sustituye a la real.</p></main>
<script>document.querySelector("h1").textContent = location.hash.slice(1)</script></html>`;

let standIn: string | undefined;

/**
 * The address of a web page that doesn't exist. A browser shows one that tells the address, as the app has completed
 * it; a phone says that it can't find the host.
 */
export function sampleAddress(address: string): string {
  if (Platform.OS !== "web") return address;
  standIn ??= URL.createObjectURL(new Blob([PAGE], { type: "text/html" }));
  return `${standIn}#${address}`;
}
