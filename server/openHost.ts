import { Resolver } from 'node:dns/promises'
import { BlockList, isIP, isIPv6 } from 'node:net'
import { networkInterfaces } from 'node:os'

/** Networks that are not the open internet: nobody may have us look around in there. */
const closedNetworks = new BlockList()
for (const network of [
  '0.0.0.0/8',
  '10.0.0.0/8',
  '100.64.0.0/10',
  '127.0.0.0/8',
  '169.254.0.0/16',
  '172.16.0.0/12',
  '192.0.0.0/24',
  '192.168.0.0/16',
  '198.18.0.0/15',
  '224.0.0.0/3',
]) {
  const [address = '', length] = network.split('/')
  closedNetworks.addSubnet(address, Number(length))
}

/** In IPv6 the open internet begins with 2 or 3, but for two tunnels back into IPv4. */
export const isOpen = (address: string) =>
  isIPv6(address)
    ? /^[23][\da-f]{3}:/.test(address) && !/^(2002|2001:0?):/.test(address)
    : !closedNetworks.check(address)

/** The system's own look-up would keep every new connection waiting for a name without an answer. */
export const names = new Resolver({ timeout: 1000, tries: 1 })

async function addressesOf(host: string): Promise<string[]> {
  const name = host.replace(/^\[|\]$/g, '')
  if (isIP(name)) return [name]
  const found = await Promise.allSettled([names.resolve4(name), names.resolve6(name)])
  return found.flatMap((each) => (each.status === 'fulfilled' ? each.value : []))
}

/**
 * The address of a site on the open internet. A firewall may let the server see of itself what it
 * keeps from others, and behind a router no interface tells its outside address: so none of its
 * own addresses is asked, and no other at a port where sites don't stand.
 */
export async function findOpenHost({ hostname, port }: URL): Promise<string> {
  const addresses = await addressesOf(hostname)
  const interfaces = Object.values(networkInterfaces()).flat()
  const own = interfaces.map((each) => each?.address)
  const [address] = addresses
  if (port || !address || !addresses.every((each) => isOpen(each) && !own.includes(each))) {
    throw new Error(`${hostname} is not on the open internet`)
  }
  return address
}
