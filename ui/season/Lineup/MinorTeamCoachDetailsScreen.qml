import Quindrel
import Quindrel.Lineup

StaffPage {
    staff: screen

    MinorTeamCoachDetailsScreen { id: screen }
}
