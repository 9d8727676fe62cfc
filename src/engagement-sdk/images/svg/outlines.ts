/** A circle as part of a path, to cut holes with the even-odd rule. */
export const circleOutline = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** A polygon around a point whose corners take the distances in turn, the first straight up. */
export function radialOutline(x: number, y: number, distances: number[], repeats: number) {
  const count = distances.length * repeats;
  const corners = Array.from({ length: count }, (_, index) => {
    const distance = distances[index % distances.length];
    const angle = (2 * Math.PI * index) / count;
    return `${(x + distance * Math.sin(angle)).toFixed(2)} ${(y - distance * Math.cos(angle)).toFixed(2)}`;
  });
  return `M${corners.join("L")}z`;
}

export const starOutline = (x: number, y: number, radius: number) => radialOutline(x, y, [radius, radius * 0.46], 5);

export const rounded = { strokeLinecap: "round", strokeLinejoin: "round" } as const;

/** The props of a shape that is a line with round ends. */
export const stroked = (stroke: string, strokeWidth: number) => ({ ...rounded, fill: "none", stroke, strokeWidth });
