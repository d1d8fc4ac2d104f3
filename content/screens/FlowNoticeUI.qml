import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitToast {
        labelName: "Set_Notice"
        sample: "Battle power +1,204!"
        y: 498 - height  // below the boss's sign, above the strength and the buttons on a sheet's edge
    }
}
