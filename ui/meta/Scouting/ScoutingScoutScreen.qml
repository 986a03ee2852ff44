import Quindrel
import Quindrel.Scouting

StaffPage {
    staff: screen

    ScoutingScoutScreen { id: screen }
}
