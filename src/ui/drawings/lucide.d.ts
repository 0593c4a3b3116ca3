// The icons come without types of their own.
declare module '@lucide/icons/icons/*' {
  const icon: { node: [string, Record<string, string>][] };
  export default icon;
}
