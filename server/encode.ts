import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

const encoders = {
  br: (body: Buffer) =>
    promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (body: Buffer) => promisify(gzip)(body),
}
export type Encoding = keyof typeof encoders

/** Bodies that were already made, for those who ask later. */
export type Encoded = Partial<Record<Encoding, Promise<Buffer>>>

/** The smallest encoding that an asker can read. */
export const encodingFor = (accepted: unknown): Encoding | undefined =>
  (['br', 'gzip'] as const).find((each) => String(accepted).includes(each))

export const encode = (body: Buffer, encoding: Encoding, encoded: Encoded): Promise<Buffer> =>
  (encoded[encoding] ??= encoders[encoding](body))
