import { useEffect, useEffectEvent, useState } from 'react';
import { fetchText, SvgXml } from 'react-native-svg';

export type VectorImageProps = { uri: string; onError: () => void };

/**
 * Gives each element what the picture's own style sheet says of its classes. react-native-svg ignores the sheet, and its
 * add-on that reads it weighs 1.5 MB.
 */
const withStyles = (text: string) => {
  // Neither comments nor quotation marks may get into the attributes that take the rules.
  const svg = text.replace(/\/\*.*?\*\/|&(quot|apos|#3[49]);/gs, '');
  const styles = new Map<string, string>();
  for (const [, sheet = ''] of svg.matchAll(/<style[^>]*>(.*?)<\/style>/gs))
    for (const [, selectors = '', rules] of sheet.replace(/["']/g, '').matchAll(/([^{}]+)\{([^}]*)\}/g))
      for (const name of selectors.match(/\.[\w-]+/g) ?? []) styles.set(name, `${styles.get(name) ?? ''}${rules};`);
  const styleOf = (names: string) => names.split(/\s+/).map((name) => styles.get(`.${name}`) ?? '');
  return svg.replace(/<[^>]*\sclass="([^"]+)"[^>]*>/g, (element, names) => {
    const [attribute = '', own = ''] = /\sstyle="([^"]*)"/.exec(element) ?? [];
    // An element's own style wins over that of its classes, and so comes last.
    return element.replace(attribute, '').replace(/\sclass="[^"]+"/, ` style="${styleOf(names).join('')}${own}"`);
  });
};

/** A phone's `Image` can't draw SVG. */
export const VectorImage = ({ uri, onError }: VectorImageProps) => {
  const [picture, setPicture] = useState<{ uri: string; xml: string } | null>(null);
  const fail = useEffectEvent(onError);
  useEffect(() => {
    fetchText(uri).then(
      (text) => setPicture({ uri, xml: withStyles(text ?? '') }),
      () => fail(),
    );
  }, [uri]);
  return <SvgXml xml={picture?.uri === uri ? picture.xml : null} width="100%" height="100%" onError={onError} />;
};
