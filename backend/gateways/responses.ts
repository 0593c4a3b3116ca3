export const file = (type: string, content: string, status = 200) =>
  new Response(content, {
    status,
    // The page that asks may have no origin of its own.
    headers: { 'Content-Type': `${type}; charset=utf-8`, 'Access-Control-Allow-Origin': '*' },
  });

export const json = (body: object, status = 200) => file('application/json', JSON.stringify(body), status);
