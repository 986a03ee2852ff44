import kit
import Quindrel

// Points at what the tutorial speaks of: declare it within that control, under the step's name for it.
PointerMark {
    required property TutorialView tutorial

    visible: tutorial.marker === objectName
}
