pragma ComponentBehavior: Bound

import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Test

ScreenPage {
    screen: screen
    title: screen.title

    ClubScreen { id: screen }

    AppButton { objectName: "OpenButton"; text: "Open another"; onClicked: screen.OnOpenClick() }
    AppButton { objectName: "ReplaceButton"; text: "Replace"; onClicked: screen.OnReplaceClick() }
    AppButton { objectName: "SellButton"; text: "Sell"; onClicked: screen.OnSellClick() }
    AppButton { objectName: "PickButton"; text: "Pick"; onClicked: screen.OnPickClick() }
    AppButton { objectName: "TrainButton"; text: "Train"; onClicked: screen.OnTrainClick() }
    AppButton { objectName: "PraiseButton"; text: screen.praise; onClicked: screen.OnPraiseClick() }
    ReadingSettingsCard {}
    AppText { objectName: "Log"; Layout.fillWidth: true; text: screen.log }

    ConfirmPopupView { confirm: screen.confirm }
    StringPickerView { picker: screen.picker }
}
