// Shown in place of a layout that doesn't exist or can't be read.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall {}
    KitPopup {
        titleName: "Set_Title"
        closeName: "Close_Button"
    }
}
