import { create } from 'zustand'
import { openBox } from './box'

const name = 'userDataLocal'

/** Like all stored records it has the number of its type and its fields by their number. */
const isUserData = (record: unknown) => {
  const { typeId, 0: values, 1: flag } = Object(record)
  const isMap = typeof values === 'object' && values !== null && !Array.isArray(values)
  return typeId === 0 && isMap && (flag == null || typeof flag === 'boolean')
}

/** Whether the device holds data about the user. */
export const useUserData = create<'absent' | 'present' | 'error'>(() => 'absent')

export const openUserData = () =>
  openBox(name, (stored) => {
    const record = stored.get(name)
    const state = record === undefined ? 'absent' : isUserData(record) ? 'present' : 'error'
    useUserData.setState(state, true)
  }).opened
