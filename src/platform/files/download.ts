/** For browsers: puts a file among the downloads, and gives the address by which this page finds it for a while. */
export const download = (file: Blob, name: string) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return link.href;
};
