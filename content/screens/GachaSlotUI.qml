import QtQuick
import Larkspire
import "kit/KitTones.js" as KitTones

// A summoned item. Its empty slot is visible before the item lands.
Item {
    id: place

    readonly property int grade: parseInt(ground.picture.slice(-1)) || 0
    readonly property string tone: KitTones.glows[grade]

    width: parent?.slotSize ?? 158
    height: width

    // Laid out for a width of 158 and scaled as a whole.
    Item {
        width: 158
        height: 158
        scale: place.width / 158
        transformOrigin: Item.TopLeft

        Picture { visible: !thing.visible; anchors.fill: parent; picture: "Kit/Slot_Empty"; opacity: .55 }
        Repeater {
            model: [ground.picture, icon.picture, stars.picture]  // loaded while other items appear
            Picture { x: 79; y: 79; width: 1; height: 1; picture: modelData }
        }
        Picture {
            objectName: "Get_Particle_Panel"
            visible: false
            anchors.centerIn: parent
            width: 330
            height: 330
            picture: "Effect/Glow/" + place.tone

            Picture { anchors.centerIn: parent; width: 130; height: 130; picture: "Effect/Spark/White" }
        }
        Item {
            id: thing

            objectName: "Get_Item_Panel"
            visible: false
            anchors.fill: parent

            onVisibleChanged: if (visible) landing.restart()
            NumberAnimation { id: landing; target: thing; property: "scale"; from: 1.5; to: 1; duration: 180; easing.type: Easing.OutBack }

            Picture { visible: place.grade > 2; anchors.centerIn: parent; width: 270; height: 270; picture: "Effect/Glow/" + place.tone }
            Picture { id: ground; objectName: "Set_Class_Back"; anchors.fill: parent; picture: "Slot/Grade_2" }
            Picture { id: icon; objectName: "Set_Item_Icon"; anchors.fill: parent; anchors.margins: 15; picture: "Items/Item_Weapon_09" }
            Picture { id: stars; objectName: "Set_Star_Grade"; x: 17; y: 122; width: 124; height: 30; picture: "Slot/Stars_2" }
            Label {
                objectName: "Set_Item_Amount"
                sample: "12"
                x: 8
                y: 4
                width: 140
                height: 44
                align: Qt.AlignRight | Qt.AlignVCenter
                size: 36
            }
        }
    }
}
