/** An address of four numbers, or a domain name of at least two parts. Nothing before or behind it. */
export function isIPAddressOrDomain(text: string) {
  return /^(\d{1,3}\.){3}\d{1,3}$/.test(text) || /^[a-z0-9][a-z0-9.-]+\.[a-z]{2,}$/i.test(text);
}

export function isPort(text: string) {
  return /^(0|[1-9]\d{0,4})$/.test(text) && Number(text) <= 65_535;
}
