// The buttons below the result of a summon, with the player's balance above them. The lowest row holds the buttons to
// skip, stop and close. Other screens have the menu there, so a tap that was meant for the menu never costs anything.
// The button for repeated summons isn't where the previous screen has its summon buttons, so an extra tap can't start
// repeated summons. Children are the screen's own buttons to summon again. Without any, the button for repeated summons
// fills their row, and also stops the summons there.
import QtQuick
import Larkspire

Item {
    default property alias again: again.data
    property alias panelName: panel.objectName
    property alias closeName: close.objectName
    property alias closeLabel: close.labelName
    property alias skipName: skip.objectName
    property alias skipLabel: skip.labelName
    component BottomButton: KitButton { x: 24; y: 248; width: 1032; height: 120; size: 46 }

    y: parent.height - height
    width: 1080
    height: 392

    // Outside `panel`, which the code hides while items appear, so that the player always sees the balance.
    KitPill { x: 400; y: 4; width: 280; iconName: "Set_Money_Icon"; icon: "Items/Item_Diamond"; labelName: "Set_Money"; sample: "640" }
    Item {
        id: panel

        anchors.fill: parent

        Item { id: again; x: 312; y: 82 }
        BottomButton { id: close; colour: "Blue"; sample: "Close" }
    }
    KitButton {
        readonly property bool isOn: check.visible && largest !== null
        // The last of the screen's own summon buttons, or null if there are none. `Button_Continue` repeats its summon.
        readonly property KitButton largest: again.children[again.children.length - 1] || null

        objectName: "Button_Continue"
        x: 24
        y: isOn ? 248 : largest ? 82 : 74
        width: isOn || !largest ? 1032 : 276
        height: isOn ? 120 : largest ? 150 : 108
        colour: isOn ? "Red" : "Purple"
        size: isOn || !largest ? 46 : 36
        noteSize: 38
        note: isOn || !largest ? "" : largest.note
        noteSample: largest ? largest.noteSample : ""
        noteIcon: isOn || !largest ? "" : largest.noteShown
        isNoteRed: largest !== null && largest.isNoteRed
        labelName: "Set_Button_Continue"
        sample: "Keep going ×100"

        Picture { id: check; objectName: "Get_Continue_Check"; visible: false; x: 32; anchors.verticalCenter: parent.verticalCenter; width: 72; height: 72; picture: "Kit/Check" }
    }
    BottomButton { id: skip; visible: false; colour: "Grey"; sample: "Skip" }
}
