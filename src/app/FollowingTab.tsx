import { FollowingScreen } from '#/features/following/FollowingScreen'
import { RatingPrompt } from './RatingPrompt'

export default function FollowingTab() {
  return (
    <>
      <FollowingScreen />
      <RatingPrompt />
    </>
  )
}
