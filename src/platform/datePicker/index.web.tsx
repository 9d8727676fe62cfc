import { useEffect, useRef } from "react";
import type { DatePickerProps } from "./types";

export type * from "./types";

const pad = (value: number, length: number) => String(value).padStart(length, "0");
const toText = (date?: Date) =>
  date && [pad(date.getFullYear(), 4), pad(date.getMonth() + 1, 2), pad(date.getDate(), 2)].join("-");

export function DatePicker(props: DatePickerProps) {
  const { value, minimumDate, maximumDate, accessibilityLabel, onChange, onCancel } = props;
  const input = useRef<HTMLInputElement>(null);
  const isTyping = useRef(false);

  useEffect(() => {
    input.current?.focus();
    try {
      input.current?.showPicker(); // allowed only right after a press; the field itself works without
    } catch {}
  }, []);

  const finish = () => {
    const [year, month, day] = (input.current?.value ?? "").split("-").map(Number);
    if (day && input.current?.validity.valid) onChange(new Date(year, month - 1, day));
    else onCancel();
  };

  // Typing passes through dates nobody means (year 0002): a typed date counts when the member confirms or leaves.
  return (
    <input
      aria-label={accessibilityLabel}
      defaultValue={toText(value)}
      max={toText(maximumDate)}
      min={toText(minimumDate)}
      onBlur={finish}
      onChange={() => {
        if (!isTyping.current) finish();
      }}
      onKeyDown={({ key }) => {
        isTyping.current = true;
        if (key === "Enter") finish();
        if (key === "Escape") onCancel();
      }}
      ref={input}
      style={{ font: "16px Arial, sans-serif", minHeight: 44, padding: "0 8px" }}
      type="date"
    />
  );
}
