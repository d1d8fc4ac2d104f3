import QtQuick
import Larkspire

Item {
    width: 988
    height: 250

    KitVisibleOnly {
        KitCard { anchors.fill: parent }
        Picture {
            objectName: "Set_Pet_Ground"
            x: 20
            y: 24
            width: 200
            height: 200
            picture: "Slot/Grade_3"

            Picture { objectName: "Set_Pet_Icon"; x: 18; y: 18; width: 164; height: 164; picture: "Pet/Item_Pet_01/Class_1/Icon" }
        }
        KitText { objectName: "Set_Pet_Name"; sample: "Tabby"; x: 240; y: 10; width: 500; height: 62; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 42; color: "#2a173d" }
        SlotParent { objectName: "Slot_Content_Recipe"; x: 230; y: 74; width: 540; height: 166; columns: 3; spacing: 6 }
        KitButton { objectName: "Button_Make"; x: 778; y: 50; width: 192; height: 150; size: 42; labelName: "Set_Lang_Pet_Exchange_Recipe_Slot_UI_Button_Make"; sample: "Invite" }
    }
}
