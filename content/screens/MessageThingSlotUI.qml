import QtQuick
import Larkspire

// An item in a notice, a question, a mail or a ranking reward. Mails and ranking rewards don't show its name.
Item {
    width: 156
    height: 156 + (name.implicitHeight > 0 ? Math.min(name.implicitHeight, name.height) + 2 : 0)

    Picture { objectName: "Set_Ground"; width: 156; height: 156; picture: "Slot/Grade_0" }
    Picture { objectName: "Set_Icon"; x: 15; y: 11; width: 126; height: 126; picture: "Items/Item_Diamond" }
    Picture { objectName: "Set_Stars"; x: 18; y: 6; width: 120; height: 29 }
    Label { objectName: "Set_Amount"; sample: "6,000"; x: 4; y: 110; width: 146; height: 42; align: Qt.AlignRight | Qt.AlignVCenter; shrink: true; size: 36 }
    KitText { id: name; objectName: "Set_Name"; sample: "Diamonds"; x: -4; y: 158; width: 164; height: 96; align: Qt.AlignHCenter | Qt.AlignTop; wrap: true; shrink: true; size: 26 }
}
