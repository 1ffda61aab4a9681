export {
  ComingLater as MessageTeamStack,
  ComingLater as MessagingStack,
} from '../../placeholders/ComingLater';
