import Fastify from 'fastify'

/** A yardstick: fetches one text when it starts, then sends it to whoever asks, and does nothing else. */
const text = await (await fetch(String(process.env.SERVICE_ADDRESS))).text()
const server = Fastify()
server.get('/*', (_request, reply) => reply.type('application/json').send(text))
console.log(`A bare server is at ${await server.listen({ port: 0, host: '127.0.0.1' })}`)
