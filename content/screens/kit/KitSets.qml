// The screen for sets of gear or skills: a list of the sets, with tabs above.
import QtQuick
import Larkspire

Item {
    id: screen

    property alias tabs: tabs.data
    readonly property alias entries: list
    default property alias content: page.data  // painted behind the list

    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    Row { id: tabs; x: 40; y: card.y - 108; spacing: 6 }
    KitPanel {
        id: card

        x: 12
        y: 420
        width: 1056
        height: screen.height - y - 40

        ButtonArea { anchors.fill: parent }  // taps on the panel don't close the screen, unlike taps beside the panel
        Item { id: page; x: 34; y: 30; width: 996; height: parent.height - 60 }
        KitScroll {
            x: 34
            y: 30
            width: 996
            height: parent.height - 60

            SlotParent { id: list; objectName: "Slot_Content_List"; width: 984; height: implicitHeight; columns: 1; spacing: 16; padding: 11 }
        }
    }
    KitCloseButton { objectName: "Button_Close"; x: 982; y: card.y - 50 }
}
