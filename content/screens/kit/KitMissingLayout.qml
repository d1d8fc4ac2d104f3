// Stands in for a layout that hasn't been drawn yet.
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
