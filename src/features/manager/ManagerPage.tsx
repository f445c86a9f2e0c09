/*
 * Shows a manager under a header with photo and name, with one tab for his details and one that
 * holds just an icon. The page and its info tab ask for the same details query, so they share one
 * cache entry: the page takes the name from it, the tab waits for the whole.
 */
import { IconCalendarEvent } from '@tabler/icons-react'
import { usePrefetchQuery, useQuery } from '@tanstack/react-query'
import { managerCareer, managerDetails, refreshManager } from '#/data/manager'
import { text } from '#/l10n/text'
import { Loaded } from '#/ui/Loaded'
import { ManagerPhoto } from '#/ui/Picture'
import { EntityHeader } from '#/ui/page/EntityHeader'
import { TabbedPage } from '#/ui/page/TabbedPage'
import { CareerCard } from './CareerCard'
import styles from './ManagerPage.module.css'
import { ProfileCard } from './ProfileCard'
import { TeamCard } from './TeamCard'

export default function ManagerPage({ id, name: givenName }: { id: number; name: string }) {
  const { data: manager } = useQuery(managerDetails(id))
  // The career card mounts only after the details have come. Asking here already lets both
  // requests run side by side instead of one after the other.
  usePrefetchQuery(managerCareer(id))
  // The name handed in fills the header until the details are loaded.
  const name = manager?.name ?? givenName
  return (
    <TabbedPage
      isLoud
      page="manager"
      id={id}
      name={name}
      onRefresh={() => refreshManager(id)}
      header={<EntityHeader name={name} picture={(size) => <ManagerPhoto id={id} size={size} />} />}
      tabs={[
        {
          key: 'info',
          label: text('info'),
          content: <ManagerInfo id={id} />,
        },
        {
          key: 'events',
          label: text('matches'),
          content: <IconCalendarEvent size={30} className={styles.coming} aria-hidden />,
        },
      ]}
    />
  )
}

/**
 * A manager without a team has an empty list, so the first element is undefined, which the team
 * card accepts.
 */
const ManagerInfo = ({ id }: { id: number }) => (
  <Loaded query={useQuery(managerDetails(id))}>
    {(manager) => (
      <>
        <TeamCard team={manager.teams[0]} />
        <ProfileCard manager={manager} />
        <CareerCard id={id} />
      </>
    )}
  </Loaded>
)
