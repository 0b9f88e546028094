const TIME_LIMIT = 5000;

/** In a browser the sandbox stands in for the services that come with a phone. */
export const askPhoneService = async (name: string, body?: object) => {
  const answer = await fetch(`/services/${name}`, {
    method: body ? 'POST' : 'GET',
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(TIME_LIMIT),
  });
  if (!answer.ok) throw new Error(`The service ${name} answered ${answer.status}`);
  return answer.json();
};
