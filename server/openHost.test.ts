import { createSocket } from 'node:dgram'
import { lookup } from 'node:dns/promises'
import { once } from 'node:events'
import { isIPv6 } from 'node:net'
import { afterEach, expect, test, vi } from 'vitest'
import { findOpenHost, isOpen, names } from './openHost'

vi.mock('node:os', () => ({ networkInterfaces: () => ({ eth0: [{ address: '198.51.100.7' }] }) }))
afterEach(() => void vi.restoreAllMocks())

test.each([
  ['127.0.0.1', false],
  ['10.1.2.3', false],
  ['169.254.169.254', false],
  ['192.168.0.1', false],
  ['::1', false],
  ['::ffff:10.0.0.1', false],
  ['fd00::1', false],
  ['fe80::1', false],
  ['2002:7f00:1::', false],
  ['93.184.216.34', true],
  ['2606:2800:220:1::1', true],
])('%s is on the open internet: %j', (address, open) => {
  expect(isOpen(address)).toBe(open)
})

test.each([
  [['203.0.113.1', '2001:db8::1'], '203.0.113.1'],
  [['2001:db8::1'], '2001:db8::1'],
  [['203.0.113.1', '10.0.0.1'], null],
  [['203.0.113.1', '::1'], null],
  [['198.51.100.7'], null],
  [[], null],
])('a site at %j is asked at %j', async (addresses, asked) => {
  vi.spyOn(names, 'resolve4').mockResolvedValue(addresses.filter((it) => !isIPv6(it)))
  vi.spyOn(names, 'resolve6').mockResolvedValue(addresses.filter(isIPv6))
  const find = (url: string) => findOpenHost(new URL(url)).catch(() => null)
  expect(await find('https://site.example/1')).toBe(asked)
  // What a firewall hides at the server's own outside address has a port of its own.
  expect(await find('https://site.example:9000/1')).toBe(null)
})

test('names that nobody answers for are given up soon, and keep no other waiting', async () => {
  const silent = createSocket('udp4').bind(0, '127.0.0.1')
  await once(silent, 'listening')
  const before = names.getServers()
  names.setServers([`127.0.0.1:${silent.address().port}`])
  const asked = once(silent, 'message')
  const lost = Array.from({ length: 20 }, (_, n) =>
    findOpenHost(new URL(`http://${n}.example`)).catch(() => 'lost'),
  )
  expect(await Promise.race([lookup('localhost').then(() => 'found'), ...lost])).toBe('found')
  await asked
  expect(new Set(await Promise.all(lost))).toEqual(new Set(['lost']))
  names.setServers(before)
  silent.close()
})
