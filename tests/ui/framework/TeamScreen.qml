import kit
import Quindrel
import Quindrel.Test

ScreenPage {
    screen: screen
    title: screen.clubName
    hasBack: false
    hasBand: true
    foot: BottomBarView { bar: screen.bottomView; current: BottomBarView.Season }

    TeamScreen { id: screen }

    AppButton { text: "Pick a club"; onClicked: screen.OnPickClick() }
    TeamPickerView { picker: screen.picker }
}
