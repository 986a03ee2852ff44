import kit
import Quindrel
import Quindrel.MainMenu

ScreenPage {
    screen: screen
    hasBack: false

    LoadingScreen { id: screen }

    LoadingVeil { icon: screen.ball; shown: true; text: screen.message }
}
