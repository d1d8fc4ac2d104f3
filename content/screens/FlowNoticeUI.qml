import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitToast {
        labelName: "Set_Notice"
        sample: "Battle power +1,204!"
        y: parent.height * .235  // between the boss's life and the news of the fight, above the tabs of a sheet
    }
}
