import kit
import Quindrel
import Quindrel.MainMenu

ScreenPage {
    screen: screen
    hasBack: false

    LoadingScreen { id: screen }

    LoadingVeil { shown: true; text: screen.message }
}
